/*
 * Loads the success content and the choice of the tour together, then shows one of three pages.
 * iOS gets `IOSSuccess`; elsewhere the tour flag decides between the onboarding slides and the
 * plain page built from the content. The display is reported on mount, apart from the loading, so
 * it counts even when the load fails. A failed load leads to a page with a retry and a way out.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseButton } from '@/components/buttons/CloseButton';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { Loaded } from '@/components/loading/Loaded';
import { Loader } from '@/components/loading/Loader';
import { useLoaded } from '@/components/loading/useLoaded';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { isIOS } from '@/core/config/device';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { loadReminderSuccess } from '@/core/reminder/content';
import { hasReminderTour } from '@/core/reminder/tour';
import { useAppSelector } from '@/core/store';
import { colors } from '@/theme';

import { AndroidSuccess } from './AndroidSuccess';
import { DRSuccessAndroidOnboarding } from './DRSuccessAndroidOnboarding';
import { IOSSuccess } from './IOSSuccess';

/**
 * Both requests run at the same time, and the result is there when the slower one is done. If
 * either fails, the whole load fails, so the page never has to deal with half a result.
 */
async function load(memberId: string) {
  const [content, showsTour] = await Promise.all([
    loadReminderSuccess(memberId),
    hasReminderTour(memberId),
  ]);
  return { content, showsTour };
}

/** Tells the member that the reminder is on. */
export function DRSuccessScreen({ route }: { route: { params?: { route?: string } } }) {
  // Turned into a string because the loaders take the member's id as one. It is also the key
  // handed to `useLoaded`.
  const memberId = useAppSelector((state) => String(state.appState.user.id));
  const success = useLoaded(load, memberId);

  // Each platform has its own events: iOS sends one and returns, the others send an account event
  // with the route the member came by, and an Adobe state. The route may be missing and is then
  // sent as undefined.
  const reportDisplay = useEffectEvent(() => {
    if (isIOS()) {
      Analytics.experimentAction('iOSBackToAppEnableSuccessDisplayed');
      return;
    }
    Analytics.account('displayedAndroidDRSuccess', { route: route.params?.route });
    adobeTrackState('Android DR Success');
  });
  useEffect(() => reportDisplay(), []);

  return (
    <Loaded
      of={success}
      placeholder={
        <View style={styles.waiting}>
          <Loader size={48} color={colors.primary} />
        </View>
      }
      failure={<Failure isLoading={success.isLoading} reload={success.reload} />}
    >
      {({ content, showsTour }) => {
        // The platform is asked first, so the tour flag has no effect on iOS.
        if (isIOS()) return <IOSSuccess memberId={memberId} />;
        return showsTour ? (
          <DRSuccessAndroidOnboarding isSuccess />
        ) : (
          <AndroidSuccess {...content} />
        );
      }}
    </Loaded>
  );
}

/** The screen has no header, and an iPhone no key, to leave it by. */
function Failure({ isLoading, reload }: { isLoading: boolean; reload: () => void }) {
  // This page draws its own top edge, so the inset keeps the close button below the status bar or
  // notch.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.failure, { paddingTop: top }]}>
      <CloseButton onPress={() => navigate(ROUTES.HomeMainPage)} />
      <FullScreenErrorRetry isLoading={isLoading} onPress={reload} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  failure: { flex: 1, backgroundColor: colors.white },
});
