/*
 * Draws one linked card with its scheme, last digits, expiry date and a delete button that hands
 * the card's id to the caller. A pending card also gets a pill on it and a note under it. The size
 * and the width rule are exported, so that the box shown when there are no cards can take the same
 * room.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { SVG } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { InfoPill } from '@/components/texts/InfoPill';
import { LINE_SLOP, Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { InstoreScreenStrings, PaymentCardStrings } from '@/strings/instore';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { PAYMENT_CARD_MASK } from '@/theme/assets';
import { lightShadow } from '@/theme/shadows';
import { globalStyles } from '@/theme/textStyles';

import type { PaymentCardDetails } from './types';

/**
 * The same facts as a linked card has, except that the colour may be left out; `PaymentCard` then
 * falls back to a dark ink that the white texts can be read on.
 */
type PaymentCardProps = Omit<PaymentCardDetails, 'color'> & {
  color?: string;
  /**
   * Called with the id alone. Asking the member first is up to the caller, as nothing is confirmed
   * here.
   */
  onDelete: (cardId: PaymentCardDetails['cardId']) => void;
};

/**
 * The width is an upper limit, applied in `useCardWidth`; the height is a lower one, used as
 * `minHeight`.
 */
export const CARD_SIZE = { width: 328, height: 192 };

/** A small phone has less room than a card would like. */
export function useCardWidth() {
  const { width, pageMargin } = useLayout();
  // With page margins of 16, a window of 320 leaves 320 - 32 = 288 for the card, while one of 400
  // would leave 368 and is held at 328.
  return Math.min(CARD_SIZE.width, width - 2 * pageMargin);
}

/** A linked payment card, drawn as one. */
export function PaymentCard({
  cardSchemeType,
  last4digits,
  cardId,
  color = colors.ink500,
  expiryDate,
  pending,
  onDelete,
}: PaymentCardProps) {
  // Needed twice: on the outer box, which also limits the line length of the note, and on the
  // mask, which is positioned absolutely and has no right edge set. The scheme mark is Visa for
  // exactly 'VISA' and Mastercard for other values.
  const width = useCardWidth();
  return (
    <View style={{ width }}>
      <View testID="PaymentCard" style={[styles.card, { backgroundColor: color }]}>
        <Picture source={PAYMENT_CARD_MASK} accessible={false} style={[styles.mask, { width }]} />
        <View style={styles.row}>
          {pending && (
            <InfoPill
              text={PaymentCardStrings.pendingStatus}
              backgroundColor={colors.white}
              containerStyle={styles.pill}
              textStyle={globalStyles.colorInk500}
            />
          )}
          <Pressable
            testID="PaymentCard-Delete"
            role="button"
            aria-label={`${PaymentCardStrings.deleteLabel} ${last4digits}`}
            hitSlop={LINE_SLOP}
            onPress={() => onDelete(cardId)}
            activeOpacity={0.5}
            style={styles.delete}
          >
            <SVG type="Trash" />
            <Text style={styles.text}>{PaymentCardStrings.deleteLabel}</Text>
          </Pressable>
        </View>
        <View style={[styles.row, styles.bottom]}>
          <View style={styles.facts}>
            <View style={styles.number}>
              <Text style={styles.text}>{PaymentCardStrings.cardNumberMask}</Text>
              <Text style={styles.text}>{last4digits}</Text>
            </View>
            <Text style={styles.text}>{PaymentCardStrings.expirationLabel(expiryDate)}</Text>
          </View>
          <SVG type={cardSchemeType === 'VISA' ? 'Visa' : 'Mastercard'} />
        </View>
      </View>
      {pending && (
        <Text style={styles.note}>
          {`${InstoreScreenStrings.pendingText1} `}
          <Text style={globalStyles.preminiSemiBoldFont}>{InstoreScreenStrings.pendingBold}</Text>
          {` ${InstoreScreenStrings.pendingText2}`}
        </Text>
      )}
    </View>
  );
}

/**
 * An absolute child is placed from the inner edge of its parent's border, so the mask is moved out
 * by the border's width at the top, bottom and left. The automatic left margin of `delete` keeps
 * the button at the right end even when no pill stands before it.
 */
const styles = StyleSheet.create({
  card: {
    // Large fonts need more.
    minHeight: CARD_SIZE.height,
    justifyContent: 'space-between',
    gap: spacing[12],
    padding: spacing[24],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
    ...lightShadow,
  },
  // Over the border as well.
  mask: {
    position: 'absolute',
    top: -borderWidth[1],
    bottom: -borderWidth[1],
    left: -borderWidth[1],
    borderRadius: borderRadius[8],
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: spacing[8],
  },
  bottom: { alignItems: 'flex-end' },
  pill: { borderWidth: borderWidth[1], borderColor: colors.semanticWarning },
  delete: { flexDirection: 'row', alignItems: 'center', gap: spacing[4], marginLeft: 'auto' },
  facts: { flexShrink: 1 },
  number: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing[4] },
  text: { ...globalStyles.miniRegularFont, ...globalStyles.colorWhite },
  note: {
    ...globalStyles.preminiRegularFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[12],
  },
});
