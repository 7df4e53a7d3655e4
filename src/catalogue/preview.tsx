/*
 * Sets what the stories have in common: they are drawn centred and padded on the canvas colour,
 * within the safe area. The two patterns go by the end of a prop's name, so placeholderTextColor
 * fits the colour one and expiryDate the date one.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { colors } from '@/theme';

import { AREA_PADDING, type Annotations } from './framework';

/** The frame around every story, and the names that call for an editor of their own. */
const cataloguePreview: Annotations = {
  decorators: [
    (Story) => (
      <SafeAreaProvider>
        <SafeAreaView style={styles.fill}>
          <View style={styles.frame}>
            <Story />
          </View>
        </SafeAreaView>
      </SafeAreaProvider>
    ),
  ],
  parameters: { controls: { matchers: { color: /(background|color)$/i, date: /Date$/ } } },
};

export default cataloguePreview;

/**
 * Declared below its use, which works because the decorator reads it while drawing, after the
 * module has loaded.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  frame: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: AREA_PADDING,
    backgroundColor: colors.monoCanvas,
  },
});
