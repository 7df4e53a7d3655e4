import { within } from '../helpers/within';
import { useExperiment } from './features';

const LONGEST_WAIT_MS = 5000;

/** For a member who has pressed a button or looks at a spinner: who waits too long is in no variant. */
export const findVariant = (...question: Parameters<typeof useExperiment>) =>
  within(LONGEST_WAIT_MS, useExperiment(...question)).catch(() => null);

export const findVariantName = async (...question: Parameters<typeof useExperiment>) =>
  (await findVariant(...question))?.variantName;
