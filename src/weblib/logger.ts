import { describeFailure } from '../core/helpers/failure';

/** A failure as a whole can hold tokens or the API key: only its message is written. */
export const messageOf = (failure: unknown) => describeFailure(failure).message;

export const logger = {
  warn: (text: string) => console.warn(text),
  error: (text: string, failure: unknown) => console.error(text, messageOf(failure)),
};
