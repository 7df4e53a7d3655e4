/*
 * Shows the progress bar in the catalogue, with controls for its colours, the timing of its phases
 * and the two flags that end it. The story starts in the loading state with colours from the
 * theme.
 */
import { about, controls, number, property, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { ProgressBar } from '@/components/loading/ProgressBar';
import { colors } from '@/theme';

/**
 * The completion phase has no duration of its own: it takes half of `initialDurationMs`, so 1000
 * ms at the start means 500 ms at the end.
 */
export default {
  title: 'Atoms/ProgressBar',
  component: ProgressBar,
  parameters: about('A progress component used within mobile applications'),
  argTypes: controls(
    text('testID'),
    text(
      'color',
      'The color of the progress bar when not errored, and the background color on error',
      { summary: 'color' },
    ),
    text('containerColor', 'The color of the background when not errored', { summary: 'color' }),
    text('errorColor', 'The color of progress bar on error', { summary: 'color' }),
    number(
      'initialDurationMs',
      'The duration of the initial animation, and double the duration of the completion animation',
      { defaultValue: 1000 },
    ),
    number('crawlDurationMs', 'The duration for the delayed loading part of the animation', {
      defaultValue: 30000,
    }),
    property('completeAnimation', 'Flag to indicate if the animation should rush to completion'),
    property(
      'errored',
      'Flag to indicate if the animation should show the errored state on completion',
      { control: 'boolean' },
    ),
  ),
} satisfies Presentation<typeof ProgressBar>;

/**
 * With `completeAnimation` false the bar does not rush to its end. `errorColor` matters only once
 * `errored` is set as well, when `color` moves from the bar to the background.
 */
export const Basic: Story<typeof ProgressBar> = {
  args: {
    containerColor: colors.monoCanvas,
    color: colors.forest,
    errorColor: colors.fire,
    completeAnimation: false,
  },
};
