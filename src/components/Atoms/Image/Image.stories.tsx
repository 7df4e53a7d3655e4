/*
 * Shows a logo at 200 by 200. The rows are plain properties, and turnOffBorderRadius is the one
 * that names its control, a boolean.
 */
import { about, controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Image } from '@/components/pictures/Image';
import { getPictureAddress } from '@/platform/picture/getPictureAddress';
import { HERONMERE_LOGO } from '@/theme/assets';

export default {
  title: 'Atoms/Image',
  component: Image,
  parameters: about('An image for reuse in the app'),
  argTypes: controls(
    property('width', 'width of the image'),
    property('height', 'height of the image'),
    property('source', 'logo source for image presented'),
    property('turnOffBorderRadius', 'turn off border radius which is there by default', {
      control: 'boolean',
    }),
    property('containerBackgroundColor', 'Background color for the image container'),
  ),
} satisfies Presentation<typeof Image>;

/**
 * The asset goes through getPictureAddress, whose result fills the uri field of the source object.
 * It is worked out once, at load.
 */
export const Basic: Story<typeof Image> = {
  args: { source: { uri: getPictureAddress(HERONMERE_LOGO) }, height: 200, width: 200 },
};
