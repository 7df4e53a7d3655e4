/*
 * Lets the user test the connection by hand and then go on from where they were stopped. A press
 * begins a new entry, asks for the network state and ends in one of three ways: a pause and
 * another try, a resumed start, or a return to the last route.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { RetryButton } from '@/components/buttons/RetryButton';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { setInitialNavigationState } from '@/core/appState/actions';
import { getCurrentNetworkState, handleNetworkState } from '@/core/appState/network';
import { returnToRoute } from '@/core/navigation/navigationRef';
import { beginEntry } from '@/core/session/entries';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { OfflineStrings } from '@/strings/shared';
import { spacing } from '@/theme';

import { resumeStart } from '../startup';
import { failureText, FailureLayout } from './FailureLayout';

const RETRY_PAUSE_MS = 2000;

/** Shown when a start or a sign-in found no connection. */
export function OfflineScreen() {
  const dispatch = useAppDispatch();
  const isSigningIn = useAppSelector((state) => state.appState.isLoading);
  const lastRoute = useAppSelector((state) => state.appState.lastRoute);
  const [isChecking, setIsChecking] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    Analytics.offline();
    return () => clearTimeout(pause.current);
  }, []);

  const checkNetworkIsAvailable = async () => {
    // Makes this check the newest entry. If a link or another start begins one during the wait,
    // `isOvertaken` turns true and the result is dropped, so that it cannot navigate over the
    // newer one.
    const isOvertaken = beginEntry();
    setIsChecking(true);
    try {
      await getCurrentNetworkState();
    } catch {
      if (isOvertaken()) return;
      // The button stays busy for two seconds counted from the failure, not from the press. The
      // handle is kept in a ref so that unmounting can cancel the timer.
      pause.current = setTimeout(() => setIsChecking(false), RETRY_PAUSE_MS);
      dispatch(handleNetworkState(false, lastRoute));
      return;
    }
    if (isOvertaken()) return;
    // Without a last route it was the start itself that got stuck, so that is what goes on.
    if (!lastRoute) {
      dispatch(resumeStart());
      return;
    }
    dispatch(setInitialNavigationState({ appIsLoading: false, appIsOffline: false }));
    // Runs in a later task, after the offline flag has been cleared.
    setTimeout(() => returnToRoute(lastRoute), 0);
  };

  // Stands below the hooks, which React needs in the same order on every render.
  if (isSigningIn) return null;
  return (
    <FailureLayout glyph="connection-error" title={OfflineStrings.title}>
      <Text style={[failureText, styles.description]}>{OfflineStrings.description}</Text>
      <RetryButton
        text={OfflineStrings.button}
        isLoading={isChecking}
        onPress={checkNetworkIsAvailable}
      />
    </FailureLayout>
  );
}

const styles = StyleSheet.create({ description: { marginBottom: spacing[32] } });
