/*
 * Wraps the callbacks of `Image.getSize` in a promise, which rejects when the size cannot be had.
 */
import { Image } from 'react-native';

import type { GetPictureSize } from './types';

export const getPictureSize: GetPictureSize = (uri) =>
  new Promise((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });
