import { useAppSelector } from '@/core/store';

const TOTAL_STEPS = 3;

export type AppSetupSteps = {
  completedSteps: number;
  totalSteps: number;
  steps: { drEnabled: boolean; donationRaised: boolean };
};

/** How far the member is with setting up the app. Having an account is the first step. */
export function useAppSetupProgressBarSteps(): AppSetupSteps {
  const drEnabled = useAppSelector((state) => state.appState.DREnabled);
  const amount = useAppSelector((state) => state.appState.user.amountRaised?.amount);
  // An amount that is missing says nothing about the member, who is then not asked for more.
  const donationRaised = Number(amount) !== 0;
  return {
    completedSteps: 1 + Number(drEnabled) + Number(donationRaised),
    totalSteps: TOTAL_STEPS,
    steps: { drEnabled, donationRaised },
  };
}
