import { View } from 'react-native';

import { spacing } from '@/theme';

type SpacerProps = {
  /** `height` comes from the content service and may be a text. */
  data?: { height?: number | string | null };
};

/** The block "spacer" of content pages: a vertical gap. */
export function Spacer({ data }: SpacerProps) {
  const height = Number(data?.height);
  return <View style={{ height: height > 0 ? height : spacing[16] }} />;
}
