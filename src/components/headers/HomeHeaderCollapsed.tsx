import { Animated, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { readRaisedAmount } from './raisedAmount';
import { Text } from '../texts/Text';

type HomeHeaderCollapsedProps = {
  /** The scroll offset of the page under the bar. */
  scrollPosition: Animated.Value;
  amountRaised?: string;
  title?: string;
  /** Of the whole header: the bar appears once that has been scrolled away. */
  headerHeight: number;
  headerTextStyling?: StyleProp<TextStyle>;
  backgroundColor?: string;
};

const BAR_HEIGHT = 48;

/** What remains of `HomeHeader` in a page that has been scrolled. */
export function HomeHeaderCollapsed({
  scrollPosition,
  amountRaised = '£0.00',
  title,
  headerHeight,
  headerTextStyling,
  backgroundColor = colors.primary,
}: HomeHeaderCollapsedProps) {
  if (readRaisedAmount(amountRaised) === 0) {
    return <View style={[styles.empty, { backgroundColor }]} />;
  }
  const height = scrollPosition.interpolate({
    inputRange: [headerHeight, headerHeight + BAR_HEIGHT],
    outputRange: [0, BAR_HEIGHT],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View testID="HeaderContainer" style={[styles.bar, { backgroundColor, height }]}>
      <Text style={[globalStyles.tagMediumFont, styles.half, headerTextStyling]}>{title}</Text>
      <Text style={[globalStyles.baseRegularFont, styles.half, styles.right, headerTextStyling]}>
        {amountRaised}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  empty: { width: '100%', height: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing[16],
    overflow: 'hidden',
  },
  half: { flex: 1 },
  right: { textAlign: 'right' },
});
