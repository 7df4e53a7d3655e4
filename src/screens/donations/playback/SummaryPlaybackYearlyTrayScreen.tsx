/*
 * Fetches the yearly summary once for the whole journey and holds back the stack of carousel and
 * overview until it is there. The display is reported on mount, whatever becomes of the fetch, and
 * a failed fetch leads to the cause tab.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';

import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';

import { carouselOptions, playbackStackOptions } from './playbackStack';
import { SummaryPlaybackYearlyCarousel } from './SummaryPlaybackYearlyCarousel';
import { SummaryPlaybackYearlyContext } from './SummaryPlaybackYearlyContext';
import { SummaryPlaybackYearlyOverview } from './SummaryPlaybackYearlyOverview';
import { useFetchSummaryPlaybackYearlyData } from './useFetchSummaryPlaybackYearlyData';

const Stack = createStackNavigator();

/** The member's year on Donation Day: a playback, then an overview to share. */
export function SummaryPlaybackYearlyTrayScreen() {
  const { screen, param } = useAppSelector((state) => state.appState.initialDeepLinkState);
  const { summaryPlayback, error } = useFetchSummaryPlaybackYearlyData();

  // The link event goes first and only if a screen was named; its params are added only if there
  // are some. Spreading an undefined value adds nothing.
  const reportDisplay = useEffectEvent(() => {
    if (screen) {
      const params = param && { params: param };
      Analytics.dataPlayback(Event.DataPlaybackDeeplinkUsed, { screen, ...params });
    }
    Analytics.dataPlayback(Event.DataPlaybackJourneyDisplayed);
  });
  // The empty list keeps this to one report per mount, although the event reads values from the
  // store.
  useEffect(() => {
    reportDisplay();
  }, []);

  // Navigation is a side effect and so waits until after the render. Until the screen is left, a
  // failed fetch without a summary keeps showing the spinner.
  useEffect(() => {
    if (error) navigate(ROUTES.CauseTab);
  }, [error]);

  // Both screens read the context through a hook that throws without a value, so the navigator
  // must not mount earlier.
  if (!summaryPlayback) return <FullScreenSpinner />;
  return (
    <SummaryPlaybackYearlyContext value={summaryPlayback}>
      <Stack.Navigator screenOptions={playbackStackOptions}>
        <Stack.Screen
          name={ROUTES.SummaryPlaybackYearlyCarouselScreen}
          component={SummaryPlaybackYearlyCarousel}
          options={carouselOptions}
        />
        <Stack.Screen
          name={ROUTES.SummaryPlaybackYearlyOverviewScreen}
          component={SummaryPlaybackYearlyOverview}
        />
      </Stack.Navigator>
    </SummaryPlaybackYearlyContext>
  );
}
