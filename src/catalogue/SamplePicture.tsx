import { Picture } from '@/platform/picture';

import { pictureUrl } from './sampleData';

const source = { uri: pictureUrl() };

/** A small picture for where a component takes any element. */
export const SamplePicture = ({ size }: { size: number }) => (
  <Picture source={source} resizeMode="contain" style={{ width: size, height: size }} />
);
