/*
 * Describes the offer card's props for the controls table and shows the card once, with sample
 * texts and picture addresses from the catalogue's sample data.
 */
import { controls, fn, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { logoUrl, pictureUrl } from '@/catalogue/sampleData';
import { OfferCard } from '@/screens/offers/OfferCard';

export default {
  title: 'Molecules/OfferCard',
  component: OfferCard,
  argTypes: controls(
    text('offerTitle', 'The title of the offer', { required: true }),
    text('offerDescription', 'The description of the offer', { required: true }),
    text('offerCode', 'The offer code', { required: true }),
    text('offerExpiry', 'The expiry date of the offer code', { required: true }),
    text('pillText', 'The text of the pill component', { required: true }),
    text('logoUrl', 'Image uri of the offer logo', { required: true }),
    text('backgroundUrl', 'Image uri of the offer background', { required: true }),
    fn('onItemPress', 'Used to determine the onPress action on the card item', {
      required: true,
      action: 'onPress',
      defaultValue: 'unedfined',
    }),
    fn('onLinkPress', 'Used to determine the onPress action on the link', {
      required: true,
      action: 'onPress',
      defaultValue: 'undefined',
    }),
    text('accessibilityLabel', 'The accessibility ID for the offer card', {
      defaultValue: 'undefined',
    }),
    text('testID', 'A test ID', { defaultValue: 'OfferCard' }),
  ),
} satisfies Presentation<typeof OfferCard>;

/**
 * The outer braces in the description are literal text and just the inner expression is evaluated:
 * five copies of the 24-character phrase, joined by four hyphens, make 126 characters with the
 * braces. The expiry is a UTC timestamp, so its calendar day depends on the time zone: 23:00 on 30
 * July is already 31 July one hour further east.
 */
export const Basic: Story<typeof OfferCard> = {
  args: {
    offerTitle: 'Up to 3.5% donation',
    offerDescription: `{${Array(5).fill('voucher code description').join('-')}}`,
    backgroundUrl: pictureUrl(),
    logoUrl: logoUrl(),
    offerExpiry: '2022-07-30T23:00:00.000Z',
    onItemPress: () => {},
  },
};
