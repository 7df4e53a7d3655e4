/*
 * Shows a retailer offer card with a background picture and a logo over sample texts. The frame is
 * a full-width row that centres its content, so the card sits in the middle at its own width.
 */
import { boolean, controls, fn, number, text } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { logoUrl, pictureUrl } from '@/catalogue/sampleData';
import { TenancyCard } from '@/screens/content/TenancyCard';

export default {
  title: 'Molecules/TenancyCard',
  component: TenancyCard,
  decorators: [inFrame({ width: '100%', flexDirection: 'row', justifyContent: 'center' })],
  argTypes: controls(
    text('backgroundImage', 'The url of the image to be displayed in the card', { required: true }),
    text('retailerLogo', 'The url of the retailer logo to be displayed in the card', {
      required: true,
    }),
    text('title', 'The title of the card, usually the donation rate', { required: true }),
    text('subtitle', 'The subtitle of the card, usually a description of the retailer offer', {
      required: true,
    }),
    fn('onPress', 'The action to be triggered when pressing the card', { required: true }),
    number('width', 'The width of the card', { required: true }),
    boolean('isTablet', 'Should the tablet version of the card be displayed'),
    text('testId', 'Optional test id for the container'),
  ),
} satisfies Presentation<typeof TenancyCard>;

/**
 * The card gets a fixed width of 304 in its phone form. Width and isTablet are separate args, so
 * switching to the tablet form does not change the width by itself. Both pictures are passed as
 * plain address strings, not as source objects.
 */
export const Basic: Story<typeof TenancyCard> = {
  args: {
    backgroundImage: pictureUrl(),
    retailerLogo: logoUrl(),
    title: 'Up to 3.5% donation',
    subtitle: 'Shop for smart devices at eBay and get double donations',
    onPress: () => {},
    width: 304,
    isTablet: false,
  },
};
