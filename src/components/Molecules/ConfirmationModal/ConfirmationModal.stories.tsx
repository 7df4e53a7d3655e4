/*
 * Catalogue entry for the confirmation modal. The story holds visibility in local state: its
 * button sets the state to true, and every way out of the modal that it wires up runs the same
 * `close`. Texts and layout flags come from args and can be edited through the controls.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import { boolean, controls, other, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { SamplePicture } from '@/catalogue/SamplePicture';
import { Button } from '@/components/buttons/Button';
import { ConfirmationModal } from '@/components/overlays/ConfirmationModal';
import { globalStyles } from '@/theme/textStyles';

export default {
  title: 'Molecules/ConfirmationModal',
  component: ConfirmationModal,
  argTypes: controls(
    boolean('visible', 'Toggle the visibility of the modal', { required: true }),
    other('body', 'element', 'The elements to display in the modal body'),
    property('titleCloseBtnText', 'text to be displayed on title close'),
  ),
} satisfies Presentation<typeof ConfirmationModal>;

/**
 * Built once at module level, so each render passes the same element to the modal.
 */
const body = (
  <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk400]}>
    This is the body of the modal.
  </Text>
);

/**
 * The args are spread before the explicit props, so the local `visible`, body, header picture and
 * handlers win over any args of the same name. Moving the spread to the end would let
 * `args.visible` (false) keep the modal shut.
 */
export const Basic: Story<typeof ConfirmationModal> = (args) => {
  const [visible, setVisible] = useState(args.visible);
  const close = () => setVisible(false);
  return (
    <View>
      <Button text="open modal" onPress={() => setVisible(true)} />
      <ConfirmationModal
        {...args}
        body={body}
        headerMediaComponent={<SamplePicture size={56} />}
        visible={visible}
        onCancel={close}
        onContinue={close}
        onTitleCloseBtnCancel={close}
        onHeaderCloseBtn={close}
        onModalClose={close}
      />
    </View>
  );
};
Basic.args = {
  titleText: 'The title of the modal',
  visible: false,
  cancelButtonText: 'Cancel',
  continueButtonText: 'Continue',
  padding: 16,
  titleCloseBtnText: 'Close',
  isTablet: false,
  isHeaderVisible: true,
  headerCloseBtnText: 'Close',
};
