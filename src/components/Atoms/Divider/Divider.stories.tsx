/*
 * Shows the divider across the full width of its frame, as a solid line at first.
 */
import { about, choice, controls, style, text } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { Divider } from '@/components/lists/Divider';

export default {
  title: 'Atoms/Divider',
  component: Divider,
  parameters: about('A divider component used within mobile applications'),
  decorators: [inFrame({ width: '100%' })],
  argTypes: controls(
    choice('type', ['solid', 'text'], 'The display style of the divider'),
    text('text', 'The text used when "text" type is chosen', { defaultValue: 'undefined' }),
    style('lineStyle', 'An overriding style for the line'),
    style('textStyle'),
  ),
} satisfies Presentation<typeof Divider>;

/**
 * text is set although type is solid: by its row it is used with the "text" type, so switching the
 * type leaves 'or' ready to show.
 */
export const Basic: Story<typeof Divider> = { args: { text: 'or', type: 'solid' } };
