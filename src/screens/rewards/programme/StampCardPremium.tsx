/*
 * Draws one stamp card from its props: a black header with texts and a pill, a row of stamps, and
 * a button if the card is full. The status decides whether it is full, and the number of completed
 * stamps only fills the row. The card keeps no state and does not enter itself: a press goes to
 * the callback of the parent, which knows the card.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { SVG, SvgType } from '@/components/illustrations';
import { InfoPill } from '@/components/texts/InfoPill';
import { Text } from '@/components/texts/Text';
import { STAMPS_OF_A_CARD } from '@/core/rewards/stampProgramme';
import { RewardScreenStrings as strings } from '@/strings/rewards';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { StampCardEntry } from './programme';

/** White letters this small cannot be read on the theme's lighter green. */
const FULL_GREEN = '#017d43';

/**
 * The id becomes optional here, since it serves only as part of the testID.
 */
type StampCardPremiumProps = Omit<StampCardEntry, 'id'> & {
  id?: string;
  isTablet?: boolean;
  /**
   * Called without the id, so the parent has to bind the card itself, as the carousel does for
   * each item.
   */
  onRedeemPress?: () => void;
};

/** One stamp card. A full one has the button that enters it into the prize draw. */
export function StampCardPremium({
  id = '',
  title,
  text,
  pillText,
  status,
  completedStamps,
  button,
  isTablet = false,
  onRedeemPress,
}: StampCardPremiumProps) {
  // Selects the green pill and allows the button. A card with all its stamps but another status
  // gets neither.
  const isFull = status === 'confirm';
  // Goes with the maximum widths below. At 343, borders of 1 and padding of 16 on each side leave
  // 309 for the stamps: six of 48 take 288, a seventh would not fit. At 440 there are 406, and six
  // of 60 take 360.
  const size = isTablet ? 60 : 48;
  // An empty pillText leaves the pill out. The stamps form a single image for screen readers,
  // whose label gives the count once instead of stopping at each stamp. The button needs both a
  // full card and a button entry in the data.
  return (
    <View testID={`StampCard${id}`} style={[styles.card, { maxWidth: isTablet ? 440 : 343 }]}>
      <View style={styles.header}>
        <View testID="StampCardHeader" style={styles.headerRow}>
          <View style={styles.name}>
            <Text style={[globalStyles.miniMediumFont, globalStyles.colorWhite]}>
              {strings.stampCard}
            </Text>
            <SVG type={SvgType.Premium} />
          </View>
          {pillText !== '' && (
            <InfoPill
              text={pillText}
              backgroundColor={isFull ? FULL_GREEN : 'transparent'}
              containerStyle={[styles.pill, isFull && styles.fullPill]}
              textStyle={{ color: isFull ? colors.white : colors.primary }}
            />
          )}
        </View>
        <Text style={[globalStyles.miniRegularFont, globalStyles.colorWhite]}>
          {`${title}\n${text}`}
        </Text>
      </View>
      <View
        accessible
        role="img"
        aria-label={strings.accessibility.stamps(completedStamps, STAMPS_OF_A_CARD)}
        style={styles.stamps}
      >
        {Array.from({ length: STAMPS_OF_A_CARD }, (_, index) => {
          // Positions start at 0, so 3 completed stamps fill positions 0, 1 and 2. With 0 none is
          // filled, and a number above the length of the row fills it without adding stamps.
          const completed = index < completedStamps;
          const testID = `Stamp-${completed ? 'completed' : 'incompleted'}`;
          // The position is enough as a key, because the stamps never change order or number.
          return (
            <SVG
              key={index}
              type={SvgType.StampPremium}
              customProps={{ completed, size, testID }}
            />
          );
        })}
      </View>
      {isFull && button && (
        <View style={styles.claim}>
          <Button {...button} hugType="centered" testID="ClaimButton" onPress={onRedeemPress} />
        </View>
      )}
    </View>
  );
}

/**
 * The clipping makes the black header follow the rounded corners. Stamps are spread from edge to
 * edge, so a wider card widens the gaps between them.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  header: { gap: spacing[12], padding: spacing[16], backgroundColor: '#000' },
  headerRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing[8],
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  pill: {
    borderWidth: borderWidth[1],
    borderColor: colors.primary,
    paddingVertical: spacing[4],
  },
  fullPill: { borderColor: colors.white },
  stamps: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing[16],
    paddingVertical: spacing[24],
  },
  claim: { paddingHorizontal: spacing[16], paddingBottom: spacing[16] },
});
