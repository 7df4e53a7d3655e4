/*
 * Draws a title, a line of copy and a button, all with literal placeholders in braces for their
 * words; pressing the button does nothing.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/texts/Text';
import { colors, fontSize, spacing } from '@/theme';
import { fontFamilyStyles } from '@/theme/textStyles';

/** Something to show in a dialog or a drawer. */
export const SampleContent = () => (
  <View style={styles.content}>
    <Text style={[styles.text, { marginBottom: spacing[8] }]}>{'{title}'}</Text>
    <Text style={[styles.text, styles.last]}>{'{copy}'}</Text>
    <Button text="{label}" onPress={() => {}} style={styles.last} />
  </View>
);

/**
 * `last` goes on the copy as well as on the button, so both keep the same space beneath them,
 * while the title sets its smaller gap in place.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing[16] },
  text: { ...fontFamilyStyles.fontHeavy, fontSize: fontSize.base, color: colors.ink500 },
  last: { marginBottom: spacing[16] },
});
