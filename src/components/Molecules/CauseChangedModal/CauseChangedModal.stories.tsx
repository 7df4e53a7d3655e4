/*
 * Catalogue entry for the modal confirming a change of cause. The story is a function component
 * because visibility has to change over time: a button opens the modal, and either of its handlers
 * closes it. Only the starting visibility and the header image come from args, while the texts are
 * fixed in the markup.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { boolean, controls, fn } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Button } from '@/components/buttons/Button';
import { CauseChangedModal } from '@/screens/causes/change/CauseChangedModal';

export default {
  title: 'Molecules/CauseChangedModal',
  component: CauseChangedModal,
  argTypes: controls(
    boolean('modalVisible', "Toggle the visibility of the 'cause changed' modal", {
      required: true,
    }),
    fn('onContinuePress', 'Function to be called when pressing the continue button', {
      action: 'onClose',
    }),
  ),
} satisfies Presentation<typeof CauseChangedModal>;

export const Basic: Story<typeof CauseChangedModal> = ({ headerImage, ...args }) => {
  // The arg only seeds this state on first mount. A later change to the `modalVisible` control
  // does not move an already mounted story.
  const [modalVisible, setModalVisible] = useState(args.modalVisible);
  const close = () => setModalVisible(false);
  return (
    <View>
      <Button text="open modal" onPress={() => setModalVisible(true)} />
      <CauseChangedModal
        headerText="You now support"
        descriptionText="Any new donations you raise will now directly go to them."
        buttonText="Continue"
        causeName="The Ambervale Foundation"
        headerImage={headerImage}
        causeLogo=""
        modalVisible={modalVisible}
        onContinuePress={close}
        onBackPress={close}
      />
    </View>
  );
};
Basic.args = { modalVisible: false };
