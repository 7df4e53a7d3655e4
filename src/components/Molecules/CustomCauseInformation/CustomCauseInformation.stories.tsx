/*
 * Catalogue entry for the information block of a custom cause, showing its logo with the amount
 * raised and supporter count.
 */
import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { getPictureAddress } from '@/platform/picture/getPictureAddress';
import { CustomCauseInformation } from '@/screens/causes/tab/CustomCauseDetails';
import { AMBERVALE_LOGO } from '@/theme/assets';

export default {
  title: 'Molecules/CustomCauseInformation',
  component: CustomCauseInformation,
  argTypes: controls(
    property(
      'causeInformation',
      'The information to display for the cause. If not provided, the loading state is shown.',
    ),
    property('imageHeight', 'Preferred height of the image in case this is changeable'),
    property('imageWidth', 'Preferred width of the image in case this is changeable'),
  ),
} satisfies Presentation<typeof CustomCauseInformation>;

/**
 * The bundled logo is turned into an address first, because `image` is given here in the { uri }
 * form. Dropping `causeInformation` brings up the loading state, according to its control
 * description; the image size of 240 by 55 is passed separately from it.
 */
export const Basic: Story<typeof CustomCauseInformation> = {
  args: {
    causeInformation: {
      image: { uri: getPictureAddress(AMBERVALE_LOGO) },
      amountRaised: '£2,000.48 raised',
      supporters: '1,858 supporters',
    },
    imageHeight: 55,
    imageWidth: 240,
  },
};
