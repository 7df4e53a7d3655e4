/*
 * Lets a reader open and close the modal from a button in the catalogue. The story owns the open
 * flag: the button sets it, and the header's close action and the modal's own onClose both clear
 * it through the same function.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { boolean, controls, property, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { SampleContent } from '@/catalogue/SampleContent';
import { Button } from '@/components/buttons/Button';
import { Header } from '@/components/headers/Header';
import { Modal } from '@/components/overlays/Modal';
import { NavigationStrings } from '@/strings/navigation';

export default {
  title: 'Molecules/Modal',
  component: Modal,
  argTypes: controls(
    boolean('visible', 'Toggle the visibility of the modal', { required: true }),
    property(
      'onClose',
      'Function to be called when pressing the close button or the modal backdrop',
      { summary: '() => void', action: 'onClose', control: false },
    ),
    text('children', 'The elements to display in the modal', { required: true, control: false }),
  ),
} satisfies Presentation<typeof Modal>;

export const Basic: Story<typeof Modal> = ({ visible, height }) => {
  // The visible arg is read on the first render alone, as the starting value. Changing the control
  // afterwards leaves a mounted story as it is; with the default of false the modal waits for the
  // button.
  const [isOpen, setIsOpen] = useState(visible);
  const close = () => setIsOpen(false);
  return (
    <View>
      <Button text="open modal" onPress={() => setIsOpen(true)} />
      <Modal visible={isOpen} height={height} onClose={close}>
        <Header title="some title">
          <Header.HeaderAction
            icon="close"
            accessibilityLabel={NavigationStrings.close}
            onPress={close}
          />
        </Header>
        <SampleContent />
      </Modal>
    </View>
  );
};
Basic.args = { visible: false };
