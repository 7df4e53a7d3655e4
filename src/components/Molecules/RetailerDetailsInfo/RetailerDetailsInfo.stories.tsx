/*
 * Shows the retailer info block, mixing control descriptions written here with the logo and press
 * handler ones shared by the retailer stories. A change to a shared entry therefore shows up in
 * those stories too.
 */
import { controls, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import * as retailer from '@/catalogue/retailerStories';
import { pictureUrl } from '@/catalogue/sampleData';
import { RetailerDetailsInfo } from '@/screens/retailers/details/RetailerDetailsInfo';

export default {
  title: 'Molecules/RetailerDetailsInfo',
  component: RetailerDetailsInfo,
  argTypes: controls(
    text('title', 'The title of the retailer', { required: true }),
    text('subtitle', 'The subtitle of the retailer', { required: true }),
    retailer.logoSource,
    text('shopButtonText', 'The text for the shop button', { required: true }),
    retailer.shopButtonOnPress,
    text('favouriteButtonText', 'The text for the favourite button', { required: true }),
    text('favouriteButtonIcon', 'The icon name for the favourite button', { required: true }),
    retailer.favouriteButtonOnPress,
    text('testID', 'A test ID', { defaultValue: 'RetailerDetailsInfo' }),
  ),
} satisfies Presentation<typeof RetailerDetailsInfo>;

/**
 * Order matters: the logo and the icon come after the sample retailer, so they replace values of
 * the same name in it, and the other sample values pass through unchanged.
 */
export const Basic: Story<typeof RetailerDetailsInfo> = {
  args: {
    ...retailer.sampleRetailer,
    logoSource: { uri: pictureUrl() },
    favouriteButtonIcon: 'favourite',
  },
};
