/*
 * Shows the loading spinner in the catalogue, with controls for its test ID, colour and speed.
 */
import { about, controls, number, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Loader } from '@/components/loading/Loader';

export default {
  title: 'Atoms/Loader',
  component: Loader,
  parameters: about('A loader component used within mobile applications'),
  argTypes: controls(
    text('testID'),
    text('color', 'The color of the spinner', { summary: 'color' }),
    number('durationMs', 'The duration of a complete animation in milliseconds', {
      defaultValue: 1000,
    }),
  ),
} satisfies Presentation<typeof Loader>;

/**
 * `durationMs` is left out, so the speed is the component's own, listed above as 1000 ms a turn.
 */
export const Basic: Story<typeof Loader> = { args: { color: 'red' } };
