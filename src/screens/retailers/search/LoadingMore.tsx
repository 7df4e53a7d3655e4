/*
 * Draws a centred spinner with the loading text below it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Loader } from '@/components/Loader';
import { Text } from '@/components/Text';
import { RetailerSearchStrings } from '@/strings';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/**
 * The caller's `style` comes after the box's own, so it can add to the box, as a margin does, or
 * override it.
 */
export const LoadingMore = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <Loader color={colors.ink500} size={height[24]} />
    <Text style={styles.text}>{RetailerSearchStrings.loadingMore}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { ...globalStyles.miniMediumFont, ...globalStyles.colorInk500, marginTop: spacing[8] },
});
