/*
 * Shows the campaign card in the catalogue together with a button that brings it back and a line
 * of text that reveals how the layout moves. The story is a component with its own state, since
 * closing and reopening the card has to change `visible` while the story runs.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { boolean, controls, fn, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/texts/Text';
import { CampaignCard } from '@/screens/content/CampaignCard';
import { colors, spacing } from '@/theme';

export default {
  title: 'Molecules/CampaignCard',
  component: CampaignCard,
  argTypes: controls(
    boolean('visible', 'Toggle the visibility of the card', { required: true }),
    fn('onClose', 'Function to be called when pressing the close button', { required: true }),
    text('headingText', 'The text used for the card header', { required: true }),
    text('descriptionText', 'The text used for the card description'),
    text('buttonText', 'The text used for the card button'),
    fn('buttonOnPress', 'Function to be called when pressing the card button'),
    text('imageUri', 'URI for the image displayed'),
    text(
      'backgroundColor',
      'Colour of the background, in hex or name format like #FFFFFF or "white"',
      { required: true },
    ),
    boolean('isTablet', 'Overrides the tablet check, to see both layouts in the catalogue'),
  ),
} satisfies Presentation<typeof CampaignCard>;

export const Basic: Story<typeof CampaignCard> = (args) => {
  // `args.visible` only sets the first value. After that the button sets it to true and the card's
  // close sets it to false; both props follow the spread below, so the state wins over the args.
  const [visible, setVisible] = useState(args.visible);
  return (
    <View style={{ width: '100%' }}>
      <Button text="Display Card" onPress={() => setVisible(true)} />
      <CampaignCard {...args} visible={visible} onClose={() => setVisible(false)} />
      <Text style={{ marginTop: spacing[24] }}> Sample Text to show transition</Text>
    </View>
  );
};
// The story is a function, so its args are attached afterwards. `isTablet: false` picks the phone
// layout whatever the device.
Basic.args = {
  visible: true,
  headingText: 'Never miss a donation!',
  descriptionText:
    'Our Donation Reminder will pop up every time a donation is available as you shop',
  buttonText: 'Learn more',
  imageUri: pictureUrl(),
  isTablet: false,
  backgroundColor: colors.semanticInformation,
  buttonOnPress: () => {},
};
