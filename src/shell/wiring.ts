/**
 * What has to stand before anything is drawn: the lower rooms get what they need of this one, and
 * the outside services whose keys are set get them.
 */
import { AppConfig } from '@/core/config/AppConfig';
import { configureFlagr } from '@/core/flags/flagClient';
import { callRequestInterceptor, httpClient, stayApart } from '@/core/http/httpClient';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { provideScreenTree } from '@/core/navigation/tree';
import {
  explainEndedSession,
  navigateToScreen as navigateToScreenPort,
  showPageOnItsWay,
  tellUnopenedPage,
} from '@/core/ports';
import { leaveEndedSession } from '@/core/session/end';
import { store } from '@/core/store';
import { loginError } from '@/core/store/slices/appState';
import { crashReporter } from '@/platform/crashReporter';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { facebookLogin } from '@/platform/facebookLogin';
import { productAnalytics } from '@/platform/productAnalytics';
import { LoginScreenStrings } from '@/strings/signIn';

import { navigateToScreen } from './navigateToScreen';
import { SCREEN_TREE } from './navigators/screenTree';
import { followPage } from './PageOnItsWay';
import { showUnopenedPage } from './UnopenedPageMessage';

provideScreenTree(() => SCREEN_TREE);
// The table of targets loads with the first of them.
navigateToScreenPort.provide((...target) => navigateToScreen(...target));
explainEndedSession.provide(() => loginError(LoginScreenStrings.error.sessionOver));
tellUnopenedPage.provide(showUnopenedPage);
showPageOnItsWay.provide(followPage);

callRequestInterceptor(AppConfig.appName);
requestHandler.onSessionOver = () =>
  store.dispatch(leaveEndedSession(store.getState().appState.initialNavigationState));
configureFlagr({
  endpoint: AppConfig.diceUrl,
  // The start waits for some variants, and can do without each.
  post: (url, body) => httpClient.post(url, body, { timeout: AppConfig.apiTimeoutMs }),
});

if (AppConfig.catalogueEnabled) {
  // What its stories invent belongs in nobody's figures. The marketing platform starts with the app only.
  stayApart();
} else {
  crashReporter.initialise(AppConfig.crashReporterDsn, {
    environment: AppConfig.IS_PRODUCTION ? 'production' : 'staging',
    release: `${AppConfig.AppVersion}+${AppConfig.BundleVersion}`,
  });
  productAnalytics.initialise(AppConfig.productAnalyticsAppId);
  facebookLogin.initialise(AppConfig.facebookAppId);
  dynamicLinks.initialise(AppConfig.dynamicLinksOrigin);
}
