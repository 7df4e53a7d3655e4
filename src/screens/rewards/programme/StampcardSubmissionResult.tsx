import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { SVG, SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { STAMP_PROGRAMME } from '@/core/rewards/stampProgramme';
import { RewardScreenStrings as strings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Celebration } from './Celebration';

type StampcardSubmissionResultProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: { isSuccessful?: boolean; cardToRedeem?: string } };
};

const returnToCards = (refresh: boolean) => navigate(ROUTES.RewardsMainScreen, { refresh });

/** Tells whether the card is in the draw, as it is when only the answer to an earlier try was lost. */
async function enterCard(cardId: string) {
  try {
    await ApiClient.redeemStampCard(STAMP_PROGRAMME, cardId);
    return true;
  } catch {
    const { redeemedStampCards } = await ApiClient.getCardsForProgramme(STAMP_PROGRAMME);
    return redeemedStampCards?.some(({ id }) => String(id) === cardId) ?? false;
  }
}

/** Whether a full stamp card has got into the prize draw. */
export function StampcardSubmissionResult({ navigation, route }: StampcardSubmissionResultProps) {
  const { isSuccessful = false, cardToRedeem = '' } = route.params ?? {};
  const { isTablet, pageMargin } = useLayout();
  const { top, bottom } = useSafeAreaInsets();

  const reportDisplayed = useEffectEvent(() => {
    Analytics.reward(isSuccessful ? 'displayedRedeemSuccess' : 'displayedRedeemFail');
    adobeTrackState(isSuccessful ? 'Reward Redeemed' : 'Reward Redeem Failed');
  });
  useEffect(() => reportDisplayed(), []);

  useEffect(() => {
    if (!isSuccessful) return;
    // Also who goes back by a gesture must not find the card there to be entered again.
    const cards = navigation
      .getState()
      .routes.find(({ name }) => name === ROUTES.RewardsMainScreen);
    if (cards) {
      navigation.dispatch({ ...CommonActions.setParams({ refresh: true }), source: cards.key });
    }
  }, [isSuccessful, navigation]);

  const tryAgain = async () => {
    try {
      const isEntered = await enterCard(cardToRedeem);
      if (isEntered) navigation.setParams({ isSuccessful: true });
    } catch {
      // The client has reported it, and the page says already that the card was not entered.
    }
  };

  const size = isTablet ? 72 : 56;
  const titleStyle = isTablet ? globalStyles.largeMediumFont : globalStyles.baseMediumFont;
  const title = (text: string) => (
    <Text role="heading" style={[titleStyle, styles.text]}>
      {text}
    </Text>
  );
  return (
    <ScrollView
      style={styles.screen}
      alwaysBounceVertical={false}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: pageMargin, paddingTop: top, paddingBottom: bottom },
      ]}
    >
      {isSuccessful ? (
        <View testID="StampacrdSubmittedScreen" style={styles.view}>
          <Celebration>
            <SVG
              type={SvgType.SemanticSuccess}
              svgProps={{ width: size, height: size, testID: 'SemanticSuccessSvg' }}
            />
          </Celebration>
          {title(strings.rewardSubmittedTitle)}
          <Text style={[globalStyles.tinyRegularFont, styles.text, styles.body]}>
            {strings.rewardSubmittedBody}
          </Text>
          <Button
            text={strings.rewardSubmittedButton}
            hugType="mini"
            onPress={() => returnToCards(true)}
          />
        </View>
      ) : (
        <View testID="StampacrdSubmissionFailed" style={styles.view}>
          <SVG
            type={SvgType.SemanticError}
            svgProps={{ width: size, height: size, testID: 'SemanticErrorSvg' }}
          />
          {title(strings.rewardSubmissionFailedTitle)}
          <Button text={strings.rewardTryAgainButton} hugType="mini" onPress={tryAgain} />
          <Link
            text={strings.rewardSubmittedButton}
            textStyle={{ color: colors.semanticInformation }}
            onPress={() => returnToCards(false)}
          />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'center' },
  view: { alignItems: 'center', gap: spacing[24], paddingVertical: spacing[24] },
  text: { color: colors.ink500, textAlign: 'center', maxWidth: 440 },
  // Two lines of much the same length.
  body: { maxWidth: 280 },
});
