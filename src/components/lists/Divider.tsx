/*
 * Draws a thin horizontal rule, whole or parted by a word.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Text } from '../texts/Text';

type DividerProps = {
  /** A line alone, or two lines with a word between them. */
  type?: 'solid' | 'text';
  text?: string;
  lineStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Only 'solid' gives the bare line. With `type` left out the row is drawn, even when there is no
 * `text` to put in it.
 */
export function Divider({ type, text, lineStyle, textStyle }: DividerProps) {
  // The row uses this one element twice, so `lineStyle` and the test identifier apply to both
  // halves.
  const line = <View testID="DividerLine" style={[styles.line, lineStyle]} />;
  if (type === 'solid') return line;
  return (
    <View style={styles.row}>
      {line}
      <Text
        style={[globalStyles.miniRegularFont, globalStyles.colorInk400, styles.text, textStyle]}
      >
        {text}
      </Text>
      {line}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, flexGrow: 1, backgroundColor: colors.ink100 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { marginHorizontal: spacing[16] },
});
