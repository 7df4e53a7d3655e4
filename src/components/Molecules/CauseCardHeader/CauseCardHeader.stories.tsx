/*
 * Catalogue entry for the header part of a cause card, which is imported from the same module as
 * the card itself.
 */
import { choice, controls, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { CauseCardHeader } from '@/screens/causes/signUp/CauseCard';

export default {
  title: 'Molecules/CauseCardHeader',
  component: CauseCardHeader,
  argTypes: controls(
    text('title', 'The text for the title', { required: true }),
    text('location', 'The text for the location', { required: true }),
    choice('size', ['small', 'medium', 'large'], 'The size of component to render'),
    style('containerStyle', 'The container style used', { defaultValue: 'Container Style' }),
  ),
} satisfies Presentation<typeof CauseCardHeader>;

/**
 * Starts at the smallest of the three sizes offered by the `size` control; `containerStyle` is
 * left unset.
 */
export const Basic: Story<typeof CauseCardHeader> = {
  args: { title: 'Cause name', location: 'Dublin', size: 'small' },
};
