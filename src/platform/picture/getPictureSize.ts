import { Image } from 'expo-image';

import type { GetPictureSize } from './types';

/** Loads the picture the way it is shown later, so that it is fetched only once. */
export const getPictureSize: GetPictureSize = async (uri) => {
  const picture = await Image.loadAsync(uri);
  const { width, height } = picture;
  picture.release();
  return { width, height };
};
