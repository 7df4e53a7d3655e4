/*
 * Looks up a list of bars by type and draws each as a pulsing `LoadingContent`, stacked with a
 * gap. Colours the caller leaves out stay undefined, so the defaults of `LoadingContent` apply.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { borderRadius, spacing } from '@/theme';

import { LoadingContent } from './LoadingContent';

type Bar = { height: number; maxWidth?: number };

/**
 * A bar without `maxWidth` runs the whole width of its container, as the first one of `header`
 * does.
 */
const shapes = {
  top: [
    { height: 16, maxWidth: 240 },
    { height: 8, maxWidth: 144 },
  ],
  bottom: [
    { height: 16, maxWidth: 216 },
    { height: 8, maxWidth: 128 },
  ],
  header: [{ height: 32 }, { height: 24, maxWidth: 68 }],
  multiline: [
    { height: 8, maxWidth: 337 },
    { height: 8, maxWidth: 255 },
    { height: 8, maxWidth: 308 },
    { height: 8, maxWidth: 134 },
  ],
} satisfies Record<string, Bar[]>;

/**
 * Names the bars in their test IDs by position, so it must be at least as long as the longest
 * shape, now the four bars of `multiline`.
 */
const NAMES = ['One', 'Two', 'Three', 'Four'];

type LoadingTextProps = {
  type: keyof typeof shapes;
  alignment?: 'left' | 'center';
  primaryColor?: string;
  secondaryColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Pulsing bars where lines of text will appear. */
export function LoadingText({
  type,
  alignment = 'left',
  containerStyle,
  ...colors
}: LoadingTextProps) {
  // Bars are as wide as the container up to their `maxWidth`: in one of 200, those of `top`
  // measure 200 and 144.
  return (
    <View
      testID="LoadingText"
      style={[styles.lines, alignment === 'center' && styles.centred, containerStyle]}
    >
      {shapes[type].map((bar, index) => (
        <LoadingContent
          key={index}
          visible
          duration={1500}
          testID={`LoadingText${NAMES[index]}-${type}`}
          containerStyle={[styles.bar, bar]}
          {...colors}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: spacing[8] },
  centred: { alignItems: 'center', justifyContent: 'center' },
  bar: { width: '100%', borderRadius: borderRadius[2] },
});
