import { useEffect, useState } from 'react';

import { useLayout } from '@/components/layout/useLayout';
import { reportFailure } from '@/core/analytics/reportFailure';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { getCauseDetails } from '@/core/causes/causeDetails';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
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
  return ROUTES.SignUpOptions;
}

/** Shows a visitor the cause that they are about to support. */
export function SignUpCauseInfoScreen({ route }: SignUpCauseInfoScreenProps) {
  const { causeHash = '', name = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { isWide } = useLayout();
  const { cause, isLoading } = useAppSelector((state) => state.causeDetails);
  const [toggles, setToggles] = useState<Record<string, boolean | undefined>>({});

  useScreenDisplayedEvent('signUpCauseInfo');
  useEffect(() => {
    dispatch(getCauseDetails(causeHash, ROUTES.SignUpCauseInfo));
  }, [causeHash, dispatch]);
  useEffect(() => {
    // The client reports a failure; the link and the number then stay hidden.
    ApiClient.getFeatureToggles().then(setToggles, () => {});
  }, []);

  const support = async () => {
    // The route's cause, not the loaded one: the button works before the cause has arrived.
    dispatch(setCurrentlySelectedCauseDetails(causeHash, name));
    navigate(await findNextRoute());
  };

  const Layout = isWide ? TabletCauseInfo : PhoneCauseInfo;
  return (
    <Layout
      cause={cause}
      // The store may still hold the cause that was looked at before.
      isLoading={isLoading || cause.hash !== causeHash}
      showUrl={toggles['mobile-app-cause-details-url'] ?? false}
      showCharity={toggles['mobile-app-cause-details-charity'] ?? false}
      onSupport={support}
    />
  );
}
