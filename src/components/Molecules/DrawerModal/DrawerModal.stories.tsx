/*
 * Catalogue entry for the drawer modal. The story opens it with a button and closes it through
 * `onDrawerClose`, keeping the state locally because the drawer is told its visibility through a
 * prop.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { boolean, controls, fn, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { SampleContent } from '@/catalogue/SampleContent';
import { Button } from '@/components/buttons/Button';
import { DrawerModal } from '@/components/overlays/DrawerModal';

export default {
  title: 'Molecules/DrawerModal',
  component: DrawerModal,
  argTypes: controls(
    boolean('visible', 'Toggle the visibility of the modal', { required: true }),
    fn(
      'onDrawerClose',
      'Function to be called when pressing the close button or the modal backdrop',
      { required: true },
    ),
    text('children', 'The elements to display in the modal', { required: true, control: false }),
  ),
} satisfies Presentation<typeof DrawerModal>;

/**
 * Only `args.visible` is read, and only as the initial state. The content is fixed to the sample
 * content, which fits the `children` control being switched off.
 */
export const Basic: Story<typeof DrawerModal> = (args) => {
  const [isOpen, setIsOpen] = useState(args.visible);
  return (
    <View>
      <Button text="open modal" onPress={() => setIsOpen(true)} />
      <DrawerModal visible={isOpen} onDrawerClose={() => setIsOpen(false)}>
        <SampleContent />
      </DrawerModal>
    </View>
  );
};
Basic.args = { visible: false };
