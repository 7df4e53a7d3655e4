/*
 * Draws the closed line of a donation: logo, date and shop on the left, status and amount on the
 * right, then a chevron. The whole line is one pressable, and whether it is expanded is decided by
 * the parent, which gets each press and passes the new state back down.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { Icon } from '@/components/pictures/Icon';
import type { ImageSource } from '@/components/pictures/Image';
import { LogoImage } from '@/components/pictures/LogoImage';
import { Text } from '@/components/texts/Text';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import { DonationStrings } from '@/strings/donations';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

const { accessibility } = DonationStrings;

type TransactionSummaryProps = {
  transaction: MappedTransaction;
  expanded: boolean;
  /**
   * Called for opening and for closing alike; TransactionDetail passes its toggle.
   */
  onPressExpand: () => void;
};

/** Where the names would get less, the amounts go below them. */
const DATE_WIDTH = 80;

/** The line of a donation that is always in view. */
export function TransactionSummary({
  transaction,
  expanded,
  onPressExpand,
}: TransactionSummaryProps) {
  // An empty logo string leaves the picture out, and the words move to the left edge.
  const { retailerLogo, createdDate, retailerName, status, donationAmount } = transaction;
  // The font scale widens the least room for the names: at 1.5 they need 80 * 1.5 = 120. If the
  // words have 250 in all and the amounts take 140, both no longer fit and the amounts wrap below.
  const { isTabletDevice, fontScale } = useLayout();
  const font = isTabletDevice ? globalStyles.tinyRegularFont : globalStyles.miniRegularFont;
  const dateFont = isTabletDevice ? globalStyles.miniLightFont : globalStyles.preminiLightFont;
  // The chevron is a labelled image and not a button, as the press belongs to the line around it.
  return (
    <Pressable
      testID="transactionSummaryTouchable"
      role="button"
      aria-expanded={expanded}
      onPress={onPressExpand}
      activeOpacity={0.6}
      style={styles.line}
    >
      {retailerLogo !== '' && (
        <LogoImage
          type="brand"
          width={80}
          height={80}
          source={retailerLogo as ImageSource}
          containerBackgroundColor={colors.white}
          containerStyle={styles.logo}
        />
      )}
      <View style={styles.words}>
        <View style={[styles.names, { minWidth: DATE_WIDTH * fontScale }]}>
          <Text style={[dateFont, globalStyles.colorInk400]}>{createdDate}</Text>
          <Text style={[font, globalStyles.colorInk500]} numberOfLines={2}>
            {retailerName}
          </Text>
        </View>
        <View style={styles.amounts}>
          <Text style={[font, globalStyles.colorInk400]}>{status}</Text>
          <Text style={[font, globalStyles.colorInk500]}>{donationAmount}</Text>
        </View>
      </View>
      <View
        role="img"
        aria-label={expanded ? accessibility.hideDetails : accessibility.showDetails}
        style={styles.chevron}
      >
        <Icon
          name={expanded ? 'chevron-up' : 'chevron-down'}
          size={isTabletDevice ? 24 : 16}
          color={colors.ink500}
        />
      </View>
    </Pressable>
  );
}

/**
 * The automatic margin keeps the amounts at the right edge, both beside the names and on a line of
 * their own after wrapping.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  logo: { marginRight: spacing[8] },
  words: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing[8],
  },
  names: { flex: 1 },
  amounts: { alignItems: 'flex-end', marginLeft: 'auto' },
  chevron: { marginLeft: spacing[8] },
});
