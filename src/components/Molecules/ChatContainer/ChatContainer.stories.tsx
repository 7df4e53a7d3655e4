/*
 * Catalogue entry for the scripted chat view, shown in a full area with a short exchange of system
 * and user messages.
 */
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { ChatContainer } from '@/screens/reminder/success/ChatContainer';

export default {
  title: 'Molecules/ChatContainer',
  component: ChatContainer,
  decorators: [inFullArea()],
} satisfies Presentation<typeof ChatContainer>;

/**
 * The button and the message list are both filed under key 1, so keep the keys matched when adding
 * further entries.
 */
export const Basic: Story<typeof ChatContainer> = {
  args: {
    buttonConfig: { 1: { text: 'Press me!', onPress: () => console.log('pressed') } },
    onOpenImage: () => console.log('opened image'),
    messageScript: {
      1: [
        { type: 'system', content: 'Hello world' },
        { type: 'user', content: 'hello' },
        { type: 'system', content: 'welcome to the app' },
      ],
    },
  },
};
