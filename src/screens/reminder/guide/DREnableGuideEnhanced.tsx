/*
 * Shows a three-page picture guide to switching the reminder on, and opens the system settings on
 * request. The pages come from one constant list; the component itself holds the height of the
 * visible area, whether the hint is showing, and a ref that remembers that it has been shown. The
 * first tap on the link or on next brings up the hint, and later taps on the link go straight to
 * the settings, as the finish button does. Page views and taps are reported to analytics along the
 * way.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import type { ViewableItemsChanged } from '@/components/carousels/PaginatedCarousel';
import { SequenceMessage, type SequenceMessageItem } from '@/components/carousels/SequenceMessage';
import { InfoPill } from '@/components/texts/InfoPill';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { makeImagePath } from '@/core/content/pictures';
import { links } from '@/platform/links';
import { Picture } from '@/platform/picture';
import { AndroidDREnhancedOnboardingStrings as strings } from '@/strings/reminder';
import { colors, spacing } from '@/theme';
import { SAMSUNG_DR_ENABLE_STEP_ONE, SAMSUNG_DR_ENABLE_STEP_TWO } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { ACCESSIBILITY_SETTINGS } from '../accessibilitySettings';
import { ControlsHint } from './ControlsHint';

/** Moving, and too large to come with the app. */
const TOGGLE_AND_ALLOW = makeImagePath({
  uid: 'donationreminder',
  filename: 'samsung-toggle-and-allow.gif',
});

/**
 * A bundled picture is a number in React Native, a remote one an object with its address.
 */
type Step = { pill: string; title: string; picture: number | { uri: string | null } };

/**
 * The order counts: the first entry gets the settings link, and a page's place gives the number in
 * its analytics event.
 */
const STEPS: Step[] = [
  { pill: strings.pillTextOne, title: strings.titleOne, picture: SAMSUNG_DR_ENABLE_STEP_ONE },
  { pill: strings.pillTextTwo, title: strings.titleTwo, picture: SAMSUNG_DR_ENABLE_STEP_TWO },
  { pill: strings.pillTextThree, title: strings.titleThree, picture: { uri: TOGGLE_AND_ALLOW } },
];

/** The bar with the controls lies over the end of the page. */
const CONTROLS_HEIGHT = 85;

/**
 * The step fills the area left above the controls, so that its content is centred there: an area
 * of 700 gives a minimum of 615. Before the first layout the area is 0, and the lower limit keeps
 * -85 from becoming a height.
 */
const renderStepContent = (
  { pill, title, picture }: Step,
  areaHeight: number,
  link?: ReactNode,
) => (
  <View style={[styles.step, { minHeight: Math.max(areaHeight - CONTROLS_HEIGHT, 0) }]}>
    <InfoPill
      text={pill}
      backgroundColor={colors.semanticInformationFill}
      containerStyle={styles.pill}
    />
    <Text style={styles.title}>{title}</Text>
    {link}
    <Picture source={picture} resizeMode="contain" style={styles.picture} />
  </View>
);

/**
 * Logs only if the page in view is not before the first changed one. Shown 1 with changed 1 logs
 * screen 2; shown 0 with changed 1 logs nothing. An empty list on either side is passed over too.
 */
const reportPage: ViewableItemsChanged<SequenceMessageItem> = ({ viewableItems, changed }) => {
  const [shown] = viewableItems;
  const [first] = changed;
  if (shown?.index == null || first?.index == null || shown.index < first.index) return;
  Analytics.experimentAction(`andDREnablescreen${shown.index + 1}displayed`);
};

/**
 * A phone that cannot open the settings leaves the member on the guide; the failure goes to
 * monitoring only.
 */
function openSettings() {
  Analytics.experimentAction('andDREnableSettingsDisplayed');
  links
    .sendIntent(ACCESSIBILITY_SETTINGS)
    .catch(({ message }: Error) => Analytics.monitoring(Level.Error, { error: message }));
}

/** Leads through Samsung's settings picture by picture. */
export function DREnableGuideEnhanced() {
  const [areaHeight, setAreaHeight] = useState(0);
  const [isHintVisible, setIsHintVisible] = useState(false);
  // A ref, because next reads it after an await, when a state value from its render could be out
  // of date.
  const wasHinted = useRef(false);

  /** Tells how to come back here from the settings, once and before the member first goes there. */
  const showHint = () => {
    // Set on showing, not on closing, so a hint that was merely dismissed does not come back
    // either.
    wasHinted.current = true;
    setIsHintVisible(true);
    Analytics.experimentAction('andDREnableModalDisplayed');
  };
  const dismissHint = () => {
    // The dialog reports its end also when its own button has closed it.
    if (!isHintVisible) return;
    setIsHintVisible(false);
    Analytics.experimentAction('andDREnableModalDismissed');
  };

  const next = async () => {
    await Analytics.experimentAction('andDREnableNextTapped');
    if (!wasHinted.current) showHint();
  };

  const link = (
    <Link
      text={strings.linkText}
      onPress={() => (wasHinted.current ? openSettings() : showHint())}
    />
  );
  return (
    <>
      <SequenceMessage
        withHeader={false}
        sequenceDataArray={STEPS.map((step, index) => ({
          media: renderStepContent(step, areaHeight, index === 0 && link),
        }))}
        backText={strings.back}
        nextText={strings.next}
        finishText={strings.settings}
        onBackPress={() => Analytics.experimentAction('andDREnableBackTapped')}
        onNextPress={next}
        onFinishTextPress={openSettings}
        onViewableItemsChanged={reportPage}
        onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height)}
      />
      <ControlsHint
        isVisible={isHintVisible}
        onDismiss={dismissHint}
        onOpenSettings={() => {
          // Closed without dismissHint, so that going on to the settings is not counted as a
          // dismissal.
          setIsHintVisible(false);
          openSettings();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  step: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[16],
    paddingHorizontal: spacing[16],
  },
  pill: { minWidth: 104, alignSelf: 'center' },
  title: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    maxWidth: 440,
    textAlign: 'center',
  },
  picture: { width: 260, height: 520 },
});
