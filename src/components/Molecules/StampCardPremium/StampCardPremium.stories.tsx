/*
 * Shows a stamp card at the start of its progress, in a full-width frame. The controls allow its
 * texts, status and number of stamps to be changed one by one.
 */
import { controls, number, style, text } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { StampCardPremium } from '@/screens/rewards/programme/StampCardPremium';

export default {
  title: 'Molecules/StampCardPremium',
  component: StampCardPremium,
  decorators: [inFrame({ width: '100%' })],
  argTypes: controls(
    text('id', 'Unique id of the stamp card'),
    text('title', 'The text that is displayed as a title in a message box', { required: true }),
    text('text', 'The text that is displayed as a body in a message box', { required: true }),
    text('pillText', 'The text of the pill component', { required: true }),
    text('status', 'The status of the stamp card', { required: true }),
    number('completedStamps', 'The number of completed stamps', { required: true }),
    style('button', 'The object with the data for the button in completed state', {
      summary: "{ text: '' }",
    }),
  ),
} satisfies Presentation<typeof StampCardPremium>;

/**
 * The values are independent and have to be kept consistent by hand: no completed stamps out of
 * five matches '5 shops left', but raising completedStamps to 2 leaves that text as it is. No
 * button is given, since it belongs to the completed state.
 */
export const Basic: Story<typeof StampCardPremium> = {
  args: {
    id: '1',
    title: 'Win up to £3,000 a month!',
    text: 'Shop 5 times to enter the monthly prize drawn.',
    pillText: '5 shops left',
    status: 'progress',
    completedStamps: 0,
  },
};
