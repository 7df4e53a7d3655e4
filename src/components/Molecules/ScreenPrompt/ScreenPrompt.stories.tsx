import { View } from 'react-native';

import { controls, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { Picture } from '@/platform/picture';
import { ScreenPrompt } from '@/screens/donations';
import { colors } from '@/theme';

export default {
  title: 'Molecules/ScreenPrompt',
  component: ScreenPrompt,
  argTypes: controls(
    text('title', 'title to be used in screen prompt', { required: true }),
    text('paragraph', 'paragraph to be used in screen prompt', { required: true }),
  ),
} satisfies Presentation<typeof ScreenPrompt>;

const picture = { uri: pictureUrl() };

export const Basic: Story<typeof ScreenPrompt> = {
  args: {
    title: 'this is the title',
    paragraph: 'this is the content',
    containerStyle: { backgroundColor: colors.semanticInformation },
  },
  render: (args) => (
    <ScreenPrompt
      mediaComponent={
        <View style={{ width: 120, height: 120 }}>
          <Picture source={picture} style={{ width: '100%', height: '100%' }} />
        </View>
      }
      {...args}
    />
  ),
};
