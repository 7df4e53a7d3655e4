import { useCallback, useLayoutEffect } from 'react';

import { useLayout } from '@/components/layout/useLayout';
import { ifLoaded, Loaded, loadOf } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { getCauseDetails, getCauseInfoStarted } from '@/core/causes/causeDetails';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { signUpRoute } from '@/core/session/signUpRoute';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';
import { storage } from '@/platform/storage';

import { PhoneCauseInfo } from './PhoneCauseInfo';
import { TabletCauseInfo } from './TabletCauseInfo';

type SignUpCauseInfoScreenProps = { route: { params?: { causeHash?: string; name?: string } } };

/** A sign-up that began with Apple goes on with what Apple told. */
async function findNextRoute() {
  try {
    const record = JSON.parse((await storage.getItem(AppConfig.appleSignInInitiated)) ?? 'null');
    if (record?.active != null) return ROUTES.SignUpOptionsContinueSocialScreen;
  } catch (error) {
    reportFailure('Error fetching content from local storage', error);
  }
  return signUpRoute();
}

/** Shows a visitor the cause that they are about to support. */
export function SignUpCauseInfoScreen({ route }: SignUpCauseInfoScreenProps) {
  const { causeHash = '', name = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { isWide } = useLayout();
  const { cause, isLoading, isError } = useAppSelector((state) => state.causeDetails);
  const toggles = useLoaded(ApiClient.getFeatureToggles);
  // Without them the link and the number stay hidden.
  const isOn = ifLoaded(toggles);

  useScreenDisplayedEvent('signUpCauseInfo');
  const loadCause = useCallback(() => {
    // Puts away what the store still tells of an earlier cause, a failure too.
    dispatch(getCauseInfoStarted());
    dispatch(getCauseDetails(causeHash, ROUTES.SignUpCauseInfo));
  }, [causeHash, dispatch]);
  useLayoutEffect(loadCause, [loadCause]);
  const reload = () => {
    loadCause();
    toggles.reload();
  };

  const support = async () => {
    // The route's cause, not the loaded one: the button works before the cause has arrived.
    dispatch(setCurrentlySelectedCauseDetails(causeHash, name));
    navigate(await findNextRoute());
  };

  const Layout = isWide ? TabletCauseInfo : PhoneCauseInfo;
  const hasFailed = isError && !isLoading;
  return (
    <Loaded of={loadOf(hasFailed ? 'failed' : { value: cause }, { isLoading, reload })}>
      {() => (
        <Layout
          cause={cause}
          // The store may still hold the cause that was looked at before.
          isLoading={isLoading || cause.hash !== causeHash}
          showUrl={isOn?.['mobile-app-cause-details-url'] ?? false}
          showCharity={isOn?.['mobile-app-cause-details-charity'] ?? false}
          onSupport={support}
        />
      )}
    </Loaded>
  );
}
