/*
 * Shows a voucher code, its expiry if there is one, and a link that copies the code. The expiry
 * passes through formatExpiry, which tells plain dates from moments in time and hands back what it
 * cannot read. The link's press puts the code on the clipboard and then notifies the caller. Texts
 * and link share a row that wraps when there is too little room.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { clipboard } from '@/platform/clipboard';
import { OffersScreenStrings } from '@/strings/offers';
import { borderRadius, borderWidth, colors, fontSize, lineHeight, spacing } from '@/theme';
import { fontFamilyStyles } from '@/theme/textStyles';

import { Link } from '../buttons/Link';
import { useLayout } from '../layout/useLayout';
import { Text } from '../texts/Text';

type OfferDetailsProps = {
  code: string;
  /** A date ("2022-07-30") or a date and time. */
  expiry?: string | null;
  /** Called after the code has been copied. */
  onCopyPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Where the texts would get less, the link goes below them. */
const DATE_WIDTH = 96;

/**
 * Checks the shape alone: 2022-02-31 matches and is turned down later as no real day.
 */
const PLAIN_DATE = /^\d{4}-\d{2}-\d{2}$/;

function formatExpiry(expiry: string): string {
  // A date without a time is the same day everywhere, whatever the device's time zone.
  const isPlainDate = PLAIN_DATE.test(expiry);
  // The Date constructor reads a bare date as midnight UTC, which in New York is still the evening
  // before, so 2022-07-30 would show as the 29th. Parsing it with a pattern gives local midnight
  // instead. A value with a time goes to the constructor and is shown in the device's own zone.
  const date = isPlainDate ? parse(expiry, 'yyyy-MM-dd', new Date()) : new Date(expiry);
  // An unreadable expiry such as "soon" is shown as it came; format would throw on an invalid
  // date.
  if (!isValid(date)) return expiry;
  return format(date, isPlainDate ? 'dd/MM/yyyy' : 'dd/MM/yyyy - HH:mm');
}

/** A voucher code with a link that copies it. */
export function OfferDetails({ code, expiry, onCopyPress, containerStyle }: OfferDetailsProps) {
  // The least width of the texts follows the letter size: at a scale of 1.5 it is 144, so the link
  // wraps sooner.
  const { fontScale } = useLayout();
  const copy = () => {
    clipboard.setText(code);
    onCopyPress?.();
  };
  return (
    <View testID="OfferDetailsContainer" style={[styles.box, containerStyle]}>
      <View style={styles.row}>
        <View style={[styles.texts, { minWidth: DATE_WIDTH * fontScale }]}>
          <Text style={styles.code} numberOfLines={3}>
            {code}
          </Text>
          {expiry != null && (
            <Text style={styles.expiry}>{OffersScreenStrings.expiresOn(formatExpiry(expiry))}</Text>
          )}
        </View>
        <Link
          text={OffersScreenStrings.copyCode}
          accessibilityLabel={OffersScreenStrings.accessibility.copyCode(code)}
          onPress={copy}
          textStyle={styles.copy}
          containerStyle={styles.copyLink}
        />
      </View>
    </View>
  );
}

const text = { fontSize: fontSize.zunyMini, lineHeight: lineHeight.zunyMini };

/**
 * The automatic left margin keeps the link at the right edge, even when it has wrapped onto a line
 * of its own.
 */
const styles = StyleSheet.create({
  box: {
    borderWidth: borderWidth[1],
    borderStyle: 'dashed',
    borderColor: colors.ink300,
    borderRadius: borderRadius[4],
    padding: spacing[12],
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing[12],
  },
  texts: { flex: 1 },
  code: {
    ...fontFamilyStyles.fontSemiBold,
    ...text,
    color: colors.ink500,
    marginBottom: spacing[4],
  },
  expiry: { ...fontFamilyStyles.fontRegular, ...text, color: colors.ink400 },
  copy: { marginRight: 0 },
  copyLink: { marginLeft: 'auto' },
});
