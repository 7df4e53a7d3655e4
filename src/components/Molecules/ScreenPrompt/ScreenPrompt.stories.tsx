/*
 * Shows the screen prompt with a title, a paragraph and a coloured container; the media is added
 * in the render function.
 */
import { controls, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { SamplePicture } from '@/catalogue/SamplePicture';
import { ScreenPrompt } from '@/screens/donations/history/ScreenPrompt';
import { colors } from '@/theme';

export default {
  title: 'Molecules/ScreenPrompt',
  component: ScreenPrompt,
  argTypes: controls(
    text('title', 'title to be used in screen prompt', { required: true }),
    text('paragraph', 'paragraph to be used in screen prompt', { required: true }),
  ),
} satisfies Presentation<typeof ScreenPrompt>;

export const Basic: Story<typeof ScreenPrompt> = {
  args: {
    title: 'this is the title',
    paragraph: 'this is the content',
    containerStyle: { backgroundColor: colors.semanticInformation },
  },
  // The sample picture comes before the spread, so a mediaComponent in the args would replace it.
  // The size of 120 belongs to this default picture.
  render: (args) => <ScreenPrompt mediaComponent={<SamplePicture size={120} />} {...args} />,
};
