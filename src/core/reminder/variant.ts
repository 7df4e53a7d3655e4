import { useExperiment } from '../flags/features';
import { within } from '../helpers/within';

const LONGEST_WAIT_MS = 5000;

/** For a member who has pressed a button or looks at a spinner: who waits too long is in no variant. */
export const findVariantName = (experiment: string, memberId: string) =>
  within(LONGEST_WAIT_MS, useExperiment(experiment, memberId)).then(
    (variant) => variant?.variantName,
    () => undefined,
  );
