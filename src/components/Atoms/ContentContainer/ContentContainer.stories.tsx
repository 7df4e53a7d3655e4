/*
 * Shows the container over the full area with a picture and a line of text. The picture is picked
 * from three of the app's own once, at load, so it stays the same across renders.
 */
import { about } from '@/catalogue/controls';
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { ContentContainer } from '@/components/cards/ContentContainer';
import { Text } from '@/components/texts/Text';

export default {
  title: 'Atoms/ContentContainer',
  component: ContentContainer,
  parameters: about(
    'A component used within mobile applications to display some content with image',
  ),
  decorators: [inFullArea()],
} satisfies Presentation<typeof ContentContainer>;

export const Basic: Story<typeof ContentContainer> = {
  args: { isLandscape: false, imageSource: { uri: pictureUrl() } },
  // content follows the spread, so it wins over args.
  render: (args) => <ContentContainer {...args} content={<Text>This is the content</Text>} />,
};
