import { Asset } from 'expo-asset';

/** For what takes only the address of a picture, never a packaged one. */
export function getPictureAddress(picture: number): string {
  const { localUri, uri } = Asset.fromModule(picture);
  return localUri ?? uri;
}
