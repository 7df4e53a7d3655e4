/*
 * Shows whether a card was entered into the prize draw, and lets the member try again if it was
 * not. The route params hold the outcome, so a retry that succeeds changes the params and the same
 * screen turns from failure to success. On success it also tells the cards screen below to load
 * again. Messages to either screen go through one helper, which first looks the screen up in the
 * stack.
 */
import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { RetryButton } from '@/components/buttons/RetryButton';
import { Link } from '@/components/buttons/Link';
import { SVG, SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { RewardScreenStrings as strings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Celebration } from './Celebration';
import { enterCard } from './enterCard';

type StampcardSubmissionResultProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: { isSuccessful?: boolean; cardToRedeem?: string } };
};

/**
 * Used by both outcomes, so a member can also leave a failure without trying again.
 */
const returnToCards = () => navigate(ROUTES.RewardsMainScreen);

/** Whether a full stamp card has got into the prize draw. */
export function StampcardSubmissionResult({ navigation, route }: StampcardSubmissionResultProps) {
  // Without params the screen shows the failure.
  const { isSuccessful = false, cardToRedeem = '' } = route.params ?? {};
  const { isTabletDevice, pageMargin } = useLayout();
  const { top, bottom } = useSafeAreaInsets();

  /** For screens of this stack that may have been left meanwhile. */
  const tell = (screen: string, params: object) => {
    // Finds nothing if the screen is no longer in this stack, and the message is then dropped.
    const open = navigation.getState().routes.find(({ name }) => name === screen);
    // The source aims the params at the route with that key. Without it they would go to the
    // focused route. They are merged, so setting isSuccessful leaves cardToRedeem in place.
    if (open) navigation.dispatch({ ...CommonActions.setParams(params), source: open.key });
  };
  /** Also who goes back by a gesture must not find the card there to be entered again. */
  const refreshCards = () => tell(ROUTES.RewardsMainScreen, { refresh: true });

  // Reads the params as they are on opening. A later success by retry does not run this again, so
  // each opening is logged once, with its first outcome.
  const begin = useEffectEvent(() => {
    Analytics.reward(isSuccessful ? 'displayedRedeemSuccess' : 'displayedRedeemFail');
    adobeTrackState(isSuccessful ? 'Reward Redeemed' : 'Reward Redeem Failed');
    // After a failure the card has not been entered, so the cards are left as they are.
    if (isSuccessful) refreshCards();
  });
  useEffect(() => begin(), []);

  const [isTrying, setIsTrying] = useState(false);
  // Keeps the button loading while the card is entered again. A false answer leaves the failure on
  // show, with the button ready for another try.
  const tryAgain = async () => {
    setIsTrying(true);
    const isEntered = await enterCard(cardToRedeem);
    setIsTrying(false);
    if (!isEntered) return;
    // Sets the param of this very screen, which then renders the success view. Going through the
    // helper means nothing happens if the member left during the wait.
    tell(ROUTES.StampcardSubmissionResult, { isSuccessful: true });
    // Needed here too, because the opening effect has already run and does not follow the changed
    // param.
    refreshCards();
  };

  const size = isTabletDevice ? 72 : 56;
  const titleStyle = isTabletDevice ? globalStyles.largeMediumFont : globalStyles.baseMediumFont;
  // Called as a function, not used as a component. A component created inside the render would be
  // a new type each time, and React would mount its text anew.
  const title = (text: string) => (
    <Text role="heading" style={[titleStyle, styles.text]}>
      {text}
    </Text>
  );
  // The insets are padding of the content, so the page scrolls under the system bars while its
  // text starts and ends clear of them.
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
          <Button text={strings.rewardSubmittedButton} hugType="mini" onPress={returnToCards} />
        </View>
      ) : (
        <View testID="StampacrdSubmissionFailed" style={styles.view}>
          <SVG
            type={SvgType.SemanticError}
            svgProps={{ width: size, height: size, testID: 'SemanticErrorSvg' }}
          />
          {title(strings.rewardSubmissionFailedTitle)}
          <RetryButton
            text={strings.rewardTryAgainButton}
            isLoading={isTrying}
            onPress={tryAgain}
          />
          <Link
            text={strings.rewardSubmittedButton}
            textStyle={{ color: colors.semanticInformation }}
            onPress={returnToCards}
          />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * The content grows to the height of the screen so that either view is centred, and it scrolls
 * when it is taller. In the body text the 280 comes last and overrides the 440 of text.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'center' },
  view: { alignItems: 'center', gap: spacing[24], paddingVertical: spacing[24] },
  text: { color: colors.ink500, textAlign: 'center', maxWidth: 440 },
  // Two lines of much the same length.
  body: { maxWidth: 280 },
});
