/*
 * Puts an explanation, a how-to video and a list of questions on one scrolling page. The store
 * drives it: one flag swaps the enable button for a badge, another lays a spinner over the page.
 * Pressing the button opens the reminder page and records the step. The video panel fills in once
 * its embed id is there, and the support link in the last answer opens the mail app.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useLayout } from '@/components/layout/useLayout';
import { Accordion } from '@/components/lists/Accordion';
import { AccordionItem } from '@/components/lists/AccordionItem';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Icon } from '@/components/pictures/Icon';
import { ModularVideo } from '@/components/pictures/ModularVideo';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { adobeTrackState } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { useAppSelector } from '@/core/store';
import { links } from '@/platform/links';
import { Picture } from '@/platform/picture';
import { DRGuideStrings as strings } from '@/strings/reminder';
import { borderRadius, borderWidth, colors, spacing, textColors } from '@/theme';
import { DR_GUIDE_TOP } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { openReminderPage } from './openReminderPage';
import { useHowToVideo } from './useHowToVideo';

/**
 * Goes with the display and view events here. DonationReminderTrayModal sends the same event names
 * with false, so this flag is what separates the two screens in the analytics.
 */
const EVENT_DATA = { isIOSImproveDRTrayExperiment: true };

/**
 * Pairs of question and plain-text answer. The question serves as React key, so no two may be
 * equal. The index gives the view keys test-1 to test-4, and the fifth item, which needs a link in
 * its answer, is written out below as test-5; a fifth pair added here would collide with that key.
 */
const QUESTIONS = [
  [strings.donationReminderFAQFirstQuestion, strings.donationReminderFAQFirstAnswer],
  [strings.donationReminderFAQSecondQuestion, strings.donationReminderFAQSecondAnswer],
  [strings.donationReminderFAQThirdQuestion, strings.donationReminderFAQThirdAnswer],
  [strings.donationReminderFAQFourthQuestion, strings.donationReminderFAQFourthAnswer],
];

/**
 * The tap is recorded first and the page opened next, with the view event last, so a throw while
 * opening leaves the tap counted but not the view.
 */
function enable() {
  Analytics.experimentAction('trayDRImprovementTappedEnable');
  openReminderPage();
  Analytics.account('viewDonationReminder', EVENT_DATA);
}

/**
 * openURL returns a promise that rejects when the link cannot be opened, for instance with no mail
 * app set up. The catch reports that instead of leaving an unhandled rejection; the member sees no
 * message.
 */
const writeToSupport = () =>
  links
    .openURL(`mailto:${AppConfig.supportLink}`)
    .catch((error) => reportFailure('The mail to the support could not be opened', error));

/**
 * Takes the place of the enable button, so a reminder that is on offers nothing to press here.
 */
const EnabledBadge = () => (
  <View testID="DonationReminderEnable-BadgeEnabled" style={styles.badge}>
    <Icon name="semantic-success" iconSet="zuny-icons" size={20} color={colors.semanticSuccess} />
    <Text style={styles.badgeText}>{strings.donationReminderEnabled}</Text>
  </View>
);

/** Everything about the reminder on one page, for iPhones in the experiment. */
export function DonationReminderEnable() {
  const isReminderOn = useAppSelector((state) => state.appState.DREnabled);
  // While this is true the spinner is rendered as a sibling after the ScrollView, not instead of
  // it. The page stays mounted, so its scroll position is kept through the wait.
  const isRechecked = useAppSelector((state) => state.appState.DREnabledLoading);
  // Without an id no player is rendered, yet the panel around it stays with a minHeight of 240, so
  // the questions below do not jump when the video arrives.
  const embedId = useHowToVideo('how_to_dr_settings', true);
  // The window width less spacing[32] becomes the player's width: with a window of 390 and a
  // spacing of 32, that is 358.
  const { width } = useLayout();
  // Added as padding inside the scrolled content, so the background runs to the screen's edge
  // while the last question can still be scrolled clear of the home indicator.
  const { bottom } = useSafeAreaInsets();
  // Both reports belong to the mounting of the page. A change of the store's flags rerenders it
  // without counting another display.
  useEffect(() => {
    Analytics.account('displayedDrScreen', EVENT_DATA);
    adobeTrackState('account DR settings', EVENT_DATA);
  }, []);

  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <View testID="DonationReminderEnable" style={styles.content}>
          <Picture source={DR_GUIDE_TOP} resizeMode="contain" style={styles.top} />
          <View style={[styles.panel, styles.explanation]}>
            <Text role="heading" style={styles.title}>
              {strings.donationReminderTitle}
            </Text>
            <Text style={styles.description}>{strings.donationReminderDescription}</Text>
            {isReminderOn ? (
              <EnabledBadge />
            ) : (
              <Button
                testID="DonationReminderEnable-Button"
                hugType="centered"
                text={strings.donationReminderEnable}
                onPress={enable}
              />
            )}
          </View>
          <View style={[styles.panel, styles.video]}>
            {embedId ? (
              <ModularVideo data={{ embedId }} platform={{ width: width - spacing[32] }} />
            ) : null}
          </View>
          <View style={styles.panel}>
            <Accordion>
              {QUESTIONS.map(([question, answer], index) => (
                <AccordionItem
                  key={question}
                  viewKey={`test-${index + 1}`}
                  title={question}
                  description={answer}
                />
              ))}
              <AccordionItem viewKey="test-5" title={strings.donationReminderFAQFifthQuestion}>
                <Text style={styles.answer}>{strings.donationReminderFAQFifthAnswer}</Text>
                <View style={styles.address}>
                  <Text style={styles.answer}>{strings.donationReminderFAQBeforeAddress}</Text>
                  <Link
                    text={`${AppConfig.supportLink}.`}
                    textStyle={[globalStyles.tinyLightFont, { color: textColors.information }]}
                    containerStyle={styles.mail}
                    onPress={writeToSupport}
                  />
                </View>
              </AccordionItem>
            </Accordion>
          </View>
        </View>
      </ScrollView>
      {isRechecked && <FullScreenSpinner />}
    </View>
  );
}

/**
 * The top picture is 327 by 200 but never wider than its parent: in a parent 320 wide the box
 * becomes 320 by 200, and resizeMode contain fits the picture in undistorted. The address row
 * wraps, so a long mail address moves below its lead-in text, and flexShrink lets it break if it
 * is still too wide.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.monoCanvas },
  content: { alignItems: 'center', gap: spacing[8] },
  top: { width: 327, height: 200, maxWidth: '100%' },
  panel: { width: '100%', backgroundColor: colors.white },
  explanation: { gap: spacing[16], paddingHorizontal: spacing[16], paddingVertical: spacing[24] },
  title: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  description: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    textAlign: 'center',
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    minHeight: 36,
    borderWidth: borderWidth[1],
    borderStyle: 'dashed',
    borderColor: colors.semanticSuccess,
    borderRadius: borderRadius[4],
    backgroundColor: colors.colorSemanticSuccessFill,
  },
  badgeText: { ...globalStyles.miniSemiBoldFont, color: textColors.success },
  video: { minHeight: 240, alignItems: 'center', justifyContent: 'center' },
  answer: { ...globalStyles.tinyLightFont, ...globalStyles.colorInk500 },
  address: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing[4] },
  mail: { flexShrink: 1 },
});
