import { createContext, useContext, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, spacing } from '@/theme';

import type { Decorator } from './types';

/** Between the story and the edges of its area. */
export const AREA_PADDING = spacing[16];

const AreaHeight = createContext(0);

/** The room of a story, which scrolls when the story is taller. */
export function StoryArea({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height - 2 * AREA_PADDING)}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <AreaHeight value={height}>{children}</AreaHeight>
      </ScrollView>
    </View>
  );
}

type FullAreaProps = { share?: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/** As wide as a story can be, and as high, or a share of that: what scrolls knows no percentages. */
export function FullArea({ share = 1, style, children }: FullAreaProps) {
  const height = useContext(AreaHeight) * share;
  return <View style={[styles.full, { height }, style]}>{children}</View>;
}

/** Decorators: a view with this style around the story, or the full area. */
export const inFrame = (style: ViewStyle): Decorator =>
  function Framed(Story) {
    return (
      <View style={style}>
        <Story />
      </View>
    );
  };

export const inFullArea = (props?: Omit<FullAreaProps, 'children'>): Decorator =>
  function FillingArea(Story) {
    return (
      <FullArea {...props}>
        <Story />
      </FullArea>
    );
  };

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: colors.monoCanvas },
  content: { flexGrow: 1 },
  full: { width: '100%' },
});
