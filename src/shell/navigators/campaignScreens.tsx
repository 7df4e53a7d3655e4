/*
 * Declares the stacks for campaign pages, modular templates and single-page messages, all shown as
 * modals. Only the campaign landing page gets its header here, with a close button that reports
 * the dismissal and then goes to the Home tab; the others leave their headers to the stack's
 * settings and to the screens themselves.
 */
import { CloseButton } from '@/components/buttons/CloseButton';
import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import {
  CampaignLandingPage,
  ModularCampaignLandingPage,
  ModularTemplateScreen,
  SinglePageMessage,
} from '@/screens/campaigns';
import { globalHeaderOptions, HeaderType } from '@/theme/navigationStyles';

import { modal, still, type Screens } from './ScreenStack';

/** Whichever tab has led to a campaign, it closes to home. */
const closeToHome = () => {
  Analytics.campaign('campaignDismiss');
  navigate(ROUTES.HomeTab);
};

/**
 * A component of its own because useLayout is a hook, which may not be called from the options
 * function below. The margin thus follows the layout when it changes.
 */
function CloseCampaign() {
  const { columnMargin } = useLayout();
  return (
    <CloseButton
      showLabel={false}
      size={24}
      onPress={closeToHome}
      touchableStyle={{ marginRight: columnMargin }}
    />
  );
}

/** What the content team makes opens above the tabs. */
export const CAMPAIGN_SCREENS: Screens = {
  [ROUTES.CampaignLandingStack]: {
    options: still,
    screenOptions: modal,
    screens: {
      [ROUTES.CampaignLandingPage]: {
        screen: () => CampaignLandingPage,
        // The shared options are spread first so that the keys after them win.
        options: () => ({
          ...globalHeaderOptions(HeaderType.WHITE),
          headerShown: true,
          title: '',
          // Takes away the default back button, which would lead to the previous screen instead of
          // home and would skip the dismissal event.
          headerLeft: () => null,
          headerRight: () => <CloseCampaign />,
        }),
      },
    },
  },
  [ROUTES.ModularCampaignLandingStack]: {
    options: still,
    screenOptions: modal,
    screens: {
      [ROUTES.ModularCampaignLandingPage]: { screen: () => ModularCampaignLandingPage },
    },
  },
  [ROUTES.ModularTemplateStack]: {
    screenOptions: modal,
    screens: { [ROUTES.ModularTemplatePage]: { screen: () => ModularTemplateScreen } },
  },
  [ROUTES.SinglePageMessageStack]: {
    screenOptions: modal,
    screens: { [ROUTES.SinglePageMessage]: { screen: () => SinglePageMessage } },
  },
};
