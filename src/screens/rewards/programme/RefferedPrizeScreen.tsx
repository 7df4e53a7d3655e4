/*
 * Enters an invited member into the prize draw as soon as the screen opens, and then shows how it
 * went. The load gives true or false, which selects the picture and the texts, and the button
 * notes the result before it lets the member into the app. An entry that throws or exceeds the
 * time limit skips all this and opens the app directly. The way out is the same in both cases: a
 * flag in the store is cleared, and the screen itself does not navigate.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { SVG, SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { within } from '@/core/helpers/within';
import { notePrize } from '@/core/rewards/prizeNotes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ReferredScreen as strings, RewardScreenStrings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Celebration } from './Celebration';
import { enterPrizeDraw } from './enterPrizeDraw';

/**
 * The tick is placed against the view of Celebration, which is as large as the gift. With a right
 * offset of -25 it spans 49 to 97 across a gift that ends at 72, so it sticks out by 25.
 */
const Gift = () => (
  <Celebration>
    <SVG
      type={SvgType.DecoratedStampGift}
      svgProps={{ width: GIFT, height: GIFT, testID: 'DecoratedStampGiftSvg' }}
    />
    <SVG
      type={SvgType.SemanticSuccess}
      svgProps={{ width: TICK, height: TICK, style: styles.tick, testID: 'SemanticSuccessSvg' }}
    />
  </Celebration>
);

const Failure = () => (
  <SVG
    type={SvgType.SemanticError}
    svgProps={{ width: GIFT, height: GIFT, testID: 'SemanticErrorSvg' }}
  />
);

/** Welcomes a member who was invited, with a first entry into the prize draw. */
export function RefferedPrizeScreen() {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector((state) => state.appState.user.id);
  const { pageMargin } = useLayout();
  const { top, bottom } = useSafeAreaInsets();
  const openApp = () => dispatch(setInitialNavigationState({ isReferredUser: false }));

  // The member id goes in as the second argument and comes back as the id to enter.
  const entry = useLoaded(async (id) => {
    try {
      // The await matters: a promise returned bare would reject outside this try, and the catch
      // would not run.
      return await within(AppConfig.apiTimeoutMs, enterPrizeDraw(id));
    } catch (error) {
      // The entry runs on, and the next sign-in tells how it went.
      reportFailure('The prize of an invited member takes too long', error);
      // A failed load draws nothing, not even the button, so without this the member would be left
      // on a blank screen.
      openApp();
      // Thrown again so that the load counts as failed. Otherwise it would end with undefined, and
      // the error picture would show while the app opens.
      throw error;
    }
  }, memberId);
  // Runs once per mount and does not wait for the entry, so screens that end in a timeout are
  // counted too.
  useEffect(() => {
    Analytics.experimentAction('ReferralPrizeDrawDisplayed');
  }, []);

  /** What has failed is tried again at the next sign-in. */
  const continueToApp = (isEntered: boolean) => {
    // Not awaited: the app opens at once, and a failure to store the note is only reported.
    notePrize(memberId, { isShown: isEntered }).catch((error) =>
      reportFailure('Error storing that the prize was shown', error),
    );
    openApp();
  };

  return (
    <View style={styles.screen}>
      <Loaded of={entry} failure={null}>
        {(isEntered) => (
          <ScrollView
            alwaysBounceVertical={false}
            contentContainerStyle={[
              styles.content,
              {
                paddingHorizontal: pageMargin,
                paddingTop: top + spacing[24],
                paddingBottom: bottom + spacing[24],
              },
            ]}
          >
            {isEntered ? <Gift /> : <Failure />}
            <View style={styles.texts}>
              <Text role="heading" style={[globalStyles.baseMediumFont, styles.text]}>
                {isEntered ? strings.title : RewardScreenStrings.rewardSubmissionFailedTitle}
              </Text>
              {isEntered && (
                <Text style={[globalStyles.tinyRegularFont, styles.text]}>{strings.subtitle}</Text>
              )}
            </View>
            <Button
              text={strings.buttonText}
              hugType="mini"
              style={styles.button}
              onPress={() => continueToApp(isEntered)}
            />
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}

/**
 * Also the size of the error picture, so both outcomes take up the same room. The offsets of the
 * tick below are fitted to this number and the next.
 */
const GIFT = 72;
const TICK = 48;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing[24] },
  // Over the upper right corner of the gift.
  tick: { position: 'absolute', top: -15, right: -25 },
  texts: { gap: spacing[8], maxWidth: 440 },
  text: { color: colors.ink500, textAlign: 'center' },
  button: { width: 160 },
});
