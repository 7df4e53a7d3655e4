/*
 * Shows the closing message of the programme, with the member's first name in the heading. It
 * loads nothing and offers no action: the parent puts it in place of the cards once the programme
 * is completed.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { SVG, SvgType } from '@/components/illustrations';
import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { useAppSelector } from '@/core/store';
import { RewardScreenStrings as strings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/** For members who have entered every card that the programme allows. */
export function RewardCompleteScreen() {
  // May be missing. The heading then falls back to an empty text, as a template would otherwise
  // print the word undefined.
  const firstName = useAppSelector((state) => state.appState.user.firstName);
  const { pageMargin } = useLayout();
  // Added to the normal spacing rather than replacing it, so the last line keeps its distance
  // above whatever takes up that room.
  const bottom = useBottomRoom();
  useScreenDisplayedEvent('rewardComplete');

  return (
    <ScrollView
      testID="reward-complete-screen"
      alwaysBounceVertical={false}
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: pageMargin, paddingBottom: spacing[24] + bottom },
      ]}
    >
      <SVG type={SvgType.RewardStar} />
      <View style={styles.title}>
        <Text role="heading" style={[globalStyles.largeMediumFont, styles.text]}>
          {`${strings.rewardCompleteTitle}, ${firstName ?? ''}!`}
        </Text>
      </View>
      <Text style={[globalStyles.tinyRegularFont, styles.text]}>
        {strings.rewardCompleteDescriptionStart}
        <Text style={globalStyles.tinySemiBoldFont}>
          {` ${strings.rewardCompleteDescriptionRewardNumber} `}
        </Text>
        {strings.rewardCompleteDescriptionEnding}
      </Text>
      <Text style={[globalStyles.tinyRegularFont, styles.text, styles.thanks]}>
        {strings.rewardCompleteDescriptionPartTwo}
      </Text>
    </ScrollView>
  );
}

/**
 * Because the content may grow, a short text is centred in the screen, and a long one scrolls. The
 * line under the title is the border of a view that the centring shrinks to the width of the
 * title. In the last paragraph thanks comes after text, so its 280 overrides the 440.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[24],
    paddingTop: spacing[24],
  },
  title: { borderBottomWidth: spacing[8], borderBottomColor: colors.primary },
  text: { color: colors.ink500, textAlign: 'center', maxWidth: 440 },
  // Two lines of much the same length.
  thanks: { maxWidth: 280 },
});
