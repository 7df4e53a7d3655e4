/*
 * Sets up the monthly playback as a stack of two screens and reports once that the journey was
 * displayed. The carousel is declared first and so is the default start; the overview's way back
 * relies on the carousel lying below it.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';

import { carouselOptions, playbackStackOptions } from './playbackStack';
import { SummaryPlaybackMonthlyCarousel } from './SummaryPlaybackMonthlyCarousel';
import { SummaryPlaybackMonthlyOverview } from './SummaryPlaybackMonthlyOverview';

const Stack = createStackNavigator();

/** How the last month went for a cause: a playback, then an overview to share. */
export function SummaryPlaybackMonthlyTrayScreen() {
  // Describes the link the app was opened with, and either value may be missing.
  const { screen, param } = useAppSelector((state) => state.appState.initialDeepLinkState);

  // Absent values are left out of the event altogether instead of being sent as undefined. Note
  // the change of name: the stored param is sent as params.
  const reportDisplay = useEffectEvent(() =>
    Analytics.experimentAction(Event.CauseStatsJourneyDisplayed, {
      ...(screen && { screen }),
      ...(param && { params: param }),
    }),
  );
  // Runs on mount only, so a later change of the link state doesn't report a second journey.
  useEffect(() => {
    reportDisplay();
  }, []);

  return (
    <Stack.Navigator screenOptions={playbackStackOptions}>
      <Stack.Screen
        name={ROUTES.SummaryPlaybackMonthlyCarouselScreen}
        component={SummaryPlaybackMonthlyCarousel as React.ComponentType}
        options={carouselOptions}
      />
      <Stack.Screen
        name={ROUTES.SummaryPlaybackMonthlyOverviewScreen}
        component={SummaryPlaybackMonthlyOverview as React.ComponentType}
      />
    </Stack.Navigator>
  );
}
