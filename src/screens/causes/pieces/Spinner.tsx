import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { LoadingText } from '@/components/loading/LoadingText';
import { Skeleton } from '@/components/loading/Skeleton';
import { spacing } from '@/theme';

/** Stands for a list or a text of a cause page that is loading. */
export const Spinner = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Skeleton style={[styles.lines, style]}>
    <LoadingText type="top" />
    <LoadingText type="multiline" />
  </Skeleton>
);

const styles = StyleSheet.create({ lines: { gap: spacing[16], paddingVertical: spacing[32] } });
