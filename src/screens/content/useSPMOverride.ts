/** What a start of the app puts in front of the home screen. */
export type StartMessage = {
  /** False until the choice has been made. */
  spmResolved: boolean;
  /** The reference of a campaign to show over the home screen. */
  interstitial: string | null;
  /** The message is about a product rather than about the service. */
  isProductSPM: boolean;
};

const NO_MESSAGE: StartMessage = { spmResolved: true, interstitial: null, isProductSPM: false };

/** The app has no messages to choose from, so the home screen never waits for one. */
export const useSPMOverride = (): StartMessage => NO_MESSAGE;
