/*
 * Catalogue entry for the logo image, which takes its source, dimensions and background colour as
 * separate props.
 */
import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { logoUrl } from '@/catalogue/sampleData';
import { LogoImage } from '@/components/pictures/LogoImage';

export default {
  title: 'Molecules/LogoImage',
  component: LogoImage,
  argTypes: controls(
    property('width', 'width of the image'),
    property('height', 'height of the image'),
    property('source', 'logo source for image presented'),
    property('containerBackgroundColor', 'Background color for the image container'),
  ),
} satisfies Presentation<typeof LogoImage>;

/**
 * Equal height and width of 80 give a square; the container background is left unset.
 */
export const Basic: Story<typeof LogoImage> = {
  args: { source: { uri: logoUrl() }, height: 80, width: 80 },
};
