/*
 * Shows two counts, one above the other: the cards beside a small drawing, and the redeemed
 * rewards in a paler text below. It keeps no state and formats whatever numbers and words it is
 * given.
 */
import { StyleSheet, View } from 'react-native';

import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { SVG } from '../illustrations';
import { Text } from '../texts/Text';

type StampCardSummaryProps = {
  /**
   * Goes both into the drawing and into the text beside it, so the two agree.
   */
  numberOfCards: number;
  numberOfReedemedRewards: number;
  /**
   * Follows the number after a space: 3 and "cards" read "3 cards". The caller picks singular or
   * plural, as nothing here adapts the word to the count.
   */
  numberOfCardsTitle: string;
  numberOfReedemedRewardsTitle: string;
};

/** How many stamp cards the member has, and how many became rewards. */
export function StampCardSummary({
  numberOfCards,
  numberOfReedemedRewards,
  numberOfCardsTitle,
  numberOfReedemedRewardsTitle,
}: StampCardSummaryProps) {
  return (
    <View style={styles.column}>
      <View style={styles.cards}>
        <View style={styles.drawing}>
          <SVG type="StampCard" customProps={{ stampCardNumber: numberOfCards }} />
        </View>
        <Text style={[globalStyles.tinyMediumFont, globalStyles.colorWhite]}>
          {`${numberOfCards} ${numberOfCardsTitle}`}
        </Text>
      </View>
      <Text style={[globalStyles.miniRegularFont, styles.rewards]}>
        {`${numberOfReedemedRewards} ${numberOfReedemedRewardsTitle}`}
      </Text>
    </View>
  );
}

/**
 * The drawing sits centred in a square of fixed size, so its box keeps the same room in the row
 * whatever is drawn.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  cards: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: spacing[4],
  },
  drawing: {
    width: spacing[32],
    height: spacing[32],
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing[4],
  },
  rewards: { color: colors.ink200 },
});
