/** The one programme of the stamps service that the app takes part in. */
export const STAMP_PROGRAMME = 2;

export const STAMPS_OF_A_CARD = 5;
