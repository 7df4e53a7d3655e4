/*
 * Shows the streak header with sample texts and a button that logs to the console.
 */
import type { Presentation, Story } from '@/catalogue/framework';
import { StreaksHeader } from '@/screens/rewards/StreaksHeader';

export default {
  title: 'Molecules/StreaksHeader',
  component: StreaksHeader,
} satisfies Presentation<typeof StreaksHeader>;

/**
 * The week is seven false entries; currentStreak is a separate value and is not calculated from
 * them.
 */
export const Basic: Story<typeof StreaksHeader> = {
  args: {
    currentStreak: 1,
    weeklyStreak: Array(7).fill(false),
    contentText: 'Today we’ve added a stamp to your Stamp card, come back tomorrow for another.',
    buttonText: 'View my stamp card',
    onPress: () => console.log('pressed'),
  },
};
