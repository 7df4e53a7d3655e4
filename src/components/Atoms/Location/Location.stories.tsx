/*
 * Shows the location label in the catalogue, with controls for its text and container style.
 */
import { about, controls, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Location } from '@/screens/causes/pieces/Location';

export default {
  title: 'Atoms/Location',
  component: Location,
  parameters: about('A Location component to be used within mobile applications'),
  argTypes: controls(
    text('text', 'The text for the location', { required: true }),
    style('containerStyle', 'The container style used', { defaultValue: 'Container Style' }),
  ),
} satisfies Presentation<typeof Location>;

/**
 * The required text is enough to draw it; without a `containerStyle` the label keeps its own
 * layout.
 */
export const Basic: Story<typeof Location> = { args: { text: 'Dublin' } };
