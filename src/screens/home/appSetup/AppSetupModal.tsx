/*
 * Shows the setup steps as cards and sends the member to the place where an open step can be done.
 * Progress comes from useAppSetupProgressBarSteps, which feeds both the header title and the state
 * of the cards, so the two agree. The screen keeps no progress of its own: a tap only records an
 * event and leads elsewhere, and a card changes once the hook reports the step as done.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { isIOS } from '@/core/config/device';
import { buildTrackedUrl } from '@/core/links/visitLinks';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { AppSetupModalScreen } from '@/strings/home';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { AppSetupStepCard } from './AppSetupStepCard';
import { Rocket, Shoes, SuccessTick } from './setupPictures';
import { useAppSetupProgressBarSteps } from './useAppSetupProgressBarSteps';

function turnReminderOn() {
  Analytics.experimentAction('appSetupModalActivateDRTapped');
  // iOS opens a tracked web address through openAuthenticatedUrl; other platforms stay in the app
  // and go straight to the permission screen nested in the reminder stack. The second card picks
  // its description by the same test, so change both together.
  if (isIOS()) {
    openAuthenticatedUrl(buildTrackedUrl(AppConfig.donationReminderUrls.mandatoryDRIos));
  } else {
    navigate(ROUTES.DonationReminderGuideStack, { screen: ROUTES.DonationReminderPermission });
  }
}

/**
 * Raising a donation starts from browsing retailers, so this card opens the browse page and
 * completes nothing itself.
 */
function raiseDonation() {
  Analytics.experimentAction('appSetupModalRaiseDonationTapped');
  navigate(ROUTES.BrowseMainPage);
}

/** What there is left to do before the app is set up. */
export function AppSetupModal({
  navigation,
}: {
  /**
   * Asks for setOptions alone, so a caller can pass a small object in place of a full navigation
   * prop.
   */
  navigation: Pick<NavigationProp<ParamListBase>, 'setOptions'>;
}) {
  const { steps, completedSteps, totalSteps } = useAppSetupProgressBarSteps();

  // A layout effect runs before the screen is painted, so the title with its counts doesn't appear
  // late. It runs again when a count changes while the modal is open.
  useLayoutEffect(() => {
    navigation.setOptions({ title: AppSetupModalScreen.title(completedSteps, totalSteps) });
  }, [navigation, completedSteps, totalSteps]);

  // The empty dependency list ties the event to mounting: changes in progress redraw the modal
  // without reporting another display.
  useEffect(() => {
    Analytics.experimentAction('appSetupModalDisplayed');
  }, []);

  // The first card is fixed as completed and has no onPress, so it reads as a step already behind
  // the member. The other two swap their picture for the tick when their flag turns true, but are
  // handed onPress either way.
  return (
    <ScrollView testID="AppSetupModal" style={styles.screen} contentContainerStyle={styles.content}>
      <Text testID="AppSetupModalDescription" style={styles.description}>
        {AppSetupModalScreen.description}
      </Text>
      <AppSetupStepCard
        completed
        icon={<SuccessTick />}
        title={AppSetupModalScreen.stepFirstTitle}
        description={AppSetupModalScreen.stepFirstDescription}
      />
      <AppSetupStepCard
        completed={steps.drEnabled}
        icon={steps.drEnabled ? <SuccessTick /> : <Rocket />}
        title={AppSetupModalScreen.stepSecondTitle}
        description={
          isIOS()
            ? AppSetupModalScreen.stepSecondDescriptionIos
            : AppSetupModalScreen.stepSecondDescriptionAndroid
        }
        onPress={turnReminderOn}
      />
      <AppSetupStepCard
        completed={steps.donationRaised}
        icon={steps.donationRaised ? <SuccessTick /> : <Shoes />}
        title={AppSetupModalScreen.stepThirdTitle}
        description={AppSetupModalScreen.stepThirdDescription}
        onPress={raiseDonation}
      />
    </ScrollView>
  );
}

/**
 * The description's bottom margin adds to the gap of the content, which sets it further from the
 * first card than the cards are from each other.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { gap: spacing[8], paddingHorizontal: spacing[16], paddingVertical: spacing[24] },
  description: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk500,
    textAlign: 'center',
    marginBottom: spacing[16],
  },
});
