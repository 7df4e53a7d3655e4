/*
 * Shows the five animal icons side by side in a row that wraps, all drawn with the same args.
 * `Cat` stands in for the others as the documented component.
 */
import { StyleSheet, View } from 'react-native';

import type { Presentation, Story } from '@/catalogue/framework';

import { Cat, Dog, Hedgehog, Paw, Rabbit } from './icons';

export default { title: 'Atoms/Icon', component: Cat } satisfies Presentation<typeof Cat>;

export const DecoratedIcons: Story<typeof Cat> = {
  args: { width: 48, height: 48 },
  // An SVG width may be a string, hence `Number`. The gap is half an icon: 48 gives 24.
  render: (args) => (
    <View style={[styles.row, { gap: Number(args.width) / 2 }]}>
      <Dog {...args} />
      <Cat {...args} />
      <Hedgehog {...args} />
      <Paw {...args} />
      <Rabbit {...args} />
    </View>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
