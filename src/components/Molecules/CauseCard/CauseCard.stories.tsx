/*
 * Catalogue entry for the cause card, drawn inside a frame 288 wide. The controls describe each
 * editable prop, and the single story fills them with sample values, taking its picture address
 * from the shared sample data.
 */
import { controls, fn, other, text } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { CauseCard } from '@/screens/causes/signUp/CauseCard';

export default {
  title: 'Molecules/CauseCard',
  component: CauseCard,
  decorators: [inFrame({ width: 288 })],
  argTypes: controls(
    text('name', 'The name of the cause', { required: true }),
    text('location', 'The location of the cause', { required: true }),
    text('amountRaised', 'Amount raised', { required: true }),
    text('supporters', 'Number of Supporters', { required: true }),
    other('imageUrl', "{ uri: '' }", 'Image uri of the cause', {
      required: true,
      summary: 'string',
      control: 'object',
    }),
    fn('onPress', 'Used to determine the onPress action', { required: true, defaultValue: 'null' }),
    text('accessibilityLabel', 'The accessibility ID for cause card', {
      defaultValue: 'undefined',
    }),
    text('testID', 'A test ID', { defaultValue: 'CauseCard' }),
  ),
} satisfies Presentation<typeof CauseCard>;

/**
 * The amount and supporter count are finished display strings, currency sign and wording included,
 * so the sample hands the card no bare numbers to format. `pictureUrl()` runs once when the module
 * loads, not on each render.
 */
export const Basic: Story<typeof CauseCard> = {
  args: {
    name: 'Charity',
    imageUrl: { uri: pictureUrl() },
    location: 'London',
    amountRaised: '£2,000.48 raised',
    supporters: '260 supporters',
    type: 'small',
    onPress: () => {},
  },
};
