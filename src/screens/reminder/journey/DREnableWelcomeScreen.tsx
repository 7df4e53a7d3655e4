/*
 * Fills JourneyPage with the welcome words as step one. Its button dispatches continueJourney,
 * which follows the link from the content or, without one, goes on to the enable page.
 */
import { useEffect } from 'react';

import { useAppDispatch } from '@/core/store';

import { continueJourney, reportStep } from './actions';
import { JourneyPage } from './JourneyPage';
import { useMDRJourney } from './MandatoryJourney';

/** Greets the new member. There is no way back from here. */
export function DREnableWelcomeScreen() {
  const { welcomePage } = useMDRJourney();
  const dispatch = useAppDispatch();
  useEffect(() => reportStep('drWelcomeDisplayed'), []);
  return (
    <JourneyPage
      {...welcomePage}
      name="DREnableWelcomeScreen"
      step={1}
      onPress={() => dispatch(continueJourney(welcomePage.cta))}
    />
  );
}
