import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { ChatContainer } from '@/screens/reminder';

export default {
  title: 'Molecules/ChatContainer',
  component: ChatContainer,
  decorators: [inFullArea()],
} satisfies Presentation<typeof ChatContainer>;

export const Basic: Story<typeof ChatContainer> = {
  args: {
    buttons: [{ text: 'Press me!', onPress: () => console.log('pressed') }],
    onOpenImage: () => console.log('opened image'),
    onFinishedDisplayingMessages: () => {},
    messageScript: [
      [
        { type: 'system', content: 'Hello world' },
        { type: 'user', content: 'hello' },
        { type: 'system', content: 'welcome to the app' },
      ],
    ],
  },
};
