import { Analytics } from './Analytics';
import { Level } from './tables';

/** Tells the service that something failed, and with which error; `details` say what it concerned. */
export const reportFailure = (message: string, error?: unknown, details?: object) =>
  void Analytics.monitoring(Level.Error, { message, error, ...details });
