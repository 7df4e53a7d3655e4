import { View, type ViewProps } from 'react-native';

import { MiscStrings } from '@/strings/shared';

/** Surrounds the blocks that stand for what is on its way: a screen reader hears of it, once. */
export const Skeleton = ({
  'aria-label': name = MiscStrings.accessibility.loadingIndicator,
  ...view
}: ViewProps) => <View accessible role="progressbar" aria-label={name} {...view} />;
