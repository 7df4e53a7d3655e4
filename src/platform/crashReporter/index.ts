import { sayInert } from '../sayInert';
import type { CrashReporter } from './types';

type Sdk = typeof import('@sentry/react-native');

/** Loaded only for a build that has somewhere to report to. */
let sdk: Promise<Sdk> | undefined;

function withSdk(task: (sdk: Sdk) => void) {
  if (!sdk) return sayInert('crash reports');
  sdk.then(task).catch((error) => console.warn('The crash reporter failed.', error));
}

export const crashReporter: CrashReporter = {
  initialise: (dsn, build) => {
    if (dsn) sdk = import('@sentry/react-native');
    withSdk(({ init }) =>
      init({
        dsn,
        ...build,
        sendDefaultPii: false,
        // Addresses and log lines can hold a member's session, and these are kept as breadcrumbs.
        beforeBreadcrumb: () => null,
      }),
    );
  },
  setUserId: (id) => withSdk(({ setUser }) => setUser({ id })),
  setAttributes: (attributes) => withSdk(({ setTags }) => setTags(attributes)),
  recordError: (error) => withSdk(({ captureException }) => void captureException(error)),
};
