/*
 * Catalogue entry for the placeholder shown while cause information loads, with controls for
 * picture position and size.
 */
import { choice, controls } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { LoadingCauseInformation } from '@/screens/causes/pieces/LoadingCauseInformation';

export default {
  title: 'Molecules/LoadingCauseInformation',
  component: LoadingCauseInformation,
  argTypes: controls(
    choice('imageAlign', ['top', 'right'], 'The position of the image relative to the text'),
    choice('imageSize', ['S', 'M', 'L'], 'The size of the image to render'),
  ),
} satisfies Presentation<typeof LoadingCauseInformation>;

/**
 * Begins with the picture above the text at the middle size; 'right' is the other alignment
 * offered.
 */
export const Basic: Story<typeof LoadingCauseInformation> = {
  args: { imageAlign: 'top', imageSize: 'M' },
};
