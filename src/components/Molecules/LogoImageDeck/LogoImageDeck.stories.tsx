/*
 * Catalogue entry for a deck of overlapping logos, with a description added through `parameters`.
 */
import { about, controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { logoUrl } from '@/catalogue/sampleData';
import { LogoImageDeck } from '@/components/pictures/LogoImageDeck';

export default {
  title: 'Molecules/LogoImageDeck',
  component: LogoImageDeck,
  parameters: about(
    'A component that displays up to three logo images in an overlapping deck formation.',
  ),
  argTypes: controls(
    property('cardSize', 'Size of each card in pixels', { control: 'number' }),
    property('logos', 'Array of logo configurations', { control: 'object' }),
  ),
} satisfies Presentation<typeof LogoImageDeck>;

/**
 * One object used for all three cards, so they share a single address and look alike.
 */
const logo = {
  type: 'brand',
  source: { uri: logoUrl() },
  containerBackgroundColor: '#f0f0f0',
};

/**
 * Three logos fill the deck to the maximum named in its description, each card 80 pixels in size.
 */
export const Basic: Story<typeof LogoImageDeck> = {
  args: { logos: [logo, logo, logo], cardSize: 80 },
};
