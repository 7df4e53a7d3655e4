/*
 * Loads the words of the journey for the member and hands them to the pages through a context.
 * While DREnabledLoading is set, a spinner takes the place of the pages. A failed or late load
 * switches the journey flag off in the store, and nothing is drawn here.
 */
import { createContext, useContext, type ReactNode } from 'react';

import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { setHasMDRFlowBeenDisplayed, setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { within } from '@/core/helpers/within';
import { loadJourney, type MDRJourneyData } from '@/core/reminder/journey';
import { setJourneyBroken } from '@/core/reminder/status';
import { useAppDispatch, useAppSelector } from '@/core/store';

const DREnableContext = createContext<MDRJourneyData | null>(null);

/**
 * Throws instead of returning null, so the pages can read their words without checking.
 */
export function useMDRJourney() {
  const journey = useContext(DREnableContext);
  if (!journey) {
    throw new Error(
      '[DREnableContext]: value is not set! useMDRJourney must be used within a DREnableContext Provider',
    );
  }
  return journey;
}

/**
 * Stands in place of the whole app and brings the words of the journey to its pages. Without them the
 * member goes straight into the app.
 */
export function MandatoryJourney({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector((state) => state.appState.user.id);
  const isRechecked = useAppSelector((state) => state.appState.DREnabledLoading);

  const journey = useLoaded(async (id) => {
    try {
      // The time limit turns a service that never answers into a failure.
      const pages = await within(AppConfig.apiTimeoutMs, loadJourney(String(id)));
      dispatch(setHasMDRFlowBeenDisplayed(true));
      return pages;
    } catch (error) {
      reportFailure(`Error fetching Mandatory DR pages data: ${error}`);
      // Remembered outside the store, so that a later check does not lead back into the journey.
      setJourneyBroken(true);
      dispatch(setInitialNavigationState({ isDREnableFlow: false }));
      // Thrown on so that Loaded takes its failure path and never hands missing pages to the
      // children.
      throw error;
    }
  }, memberId);

  if (isRechecked) return <FullScreenSpinner />;
  return (
    <Loaded of={journey} failure={null}>
      {(pages) => <DREnableContext value={pages}>{children}</DREnableContext>}
    </Loaded>
  );
}
