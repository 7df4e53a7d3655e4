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
        // Addresses and log lines can hold a member's session or e-mail address, and these are kept as
        // breadcrumbs. This reaches the phone's own part of the SDK too, which `beforeBreadcrumb` doesn't.
        maxBreadcrumbs: 0,
      }),
    );
  },
  setUserId: (id) => withSdk(({ setUser }) => setUser({ id })),
  setAttributes: (attributes) => withSdk(({ setTags }) => setTags(attributes)),
  recordError: (error) => withSdk(({ captureException }) => void captureException(error)),
};
