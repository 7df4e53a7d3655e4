/*
 * Catalogue entry for the promotional card on the donation confirmation screen, combining a title,
 * a link and a picture.
 */
import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { DonationConfirmationPromoCard } from '@/screens/donations/confirmation/DonationConfirmationPromoCard';
import { globalStyles } from '@/theme/textStyles';

export default {
  title: 'Molecules/DonationConfirmationPromoCard',
  component: DonationConfirmationPromoCard,
  argTypes: controls(
    property('title', 'title to display on card'),
    property('linkTitle', 'linkTitle to display on card'),
    property('imageUrl', 'image url for image in the card'),
  ),
} satisfies Presentation<typeof DonationConfirmationPromoCard>;

/**
 * Each style array pairs a font with a colour. Title and link share the same ink colour and differ
 * only in weight, semi-bold against regular.
 */
export const Basic: Story<typeof DonationConfirmationPromoCard> = {
  args: {
    title: 'This donation adds a stamo to your card!',
    linkTitle: 'Check your Stamp Card',
    imageUrl: { uri: pictureUrl() },
    titleStyle: [globalStyles.preminiSemiBoldFont, globalStyles.colorInk500],
    linkTitleStyle: [globalStyles.preminiRegularFont, globalStyles.colorInk500],
    // Pressing the link only writes to the console, so the story stays in place.
    onLinkPress: () => console.log('onLinkPress'),
  },
};
