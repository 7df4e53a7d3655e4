import type { FileOf } from './types';

/** The bundler's number stands for all sizes of a packaged picture: the phone takes the one that fits. */
export const fileOf: FileOf = (source) => ({
  address: typeof source === 'number' ? source : source?.uri,
  scale: 1,
});
