/*
 * Shows one page of the summary playback carousel in the catalogue, with full, logo-free and
 * minimal data. The stories differ only in their `statsItemData`; all of them render through
 * `Page`, which supplies the animated distance the item needs.
 */
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { about, controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { getPictureAddress } from '@/platform/picture/getPictureAddress';
import { SummaryPlaybackCarouselItem } from '@/screens/donations/playback/SummaryPlaybackCarouselItem';
import { colors, spacing } from '@/theme';
import { HERONMERE_LOGO, LANTERNHOUSE_LOGO } from '@/theme/assets';

/**
 * The names in `order` are those of the exported stories, so renaming or adding a story means
 * changing this list too.
 */
export default {
  title: 'Atoms/SummaryPlaybackCarouselItem',
  component: SummaryPlaybackCarouselItem,
  order: ['Basic', 'WithoutLogos', 'MinimalData'],
  parameters: about(
    'A carousel item component used to display summary playback information with icons, logos, and descriptions.',
  ),
  argTypes: controls(
    property(
      'statsItemData',
      'The data object containing all the necessary details for the carousel item.',
      { control: 'object' },
    ),
  ),
} satisfies Presentation<typeof SummaryPlaybackCarouselItem>;

type ItemStory = Story<typeof SummaryPlaybackCarouselItem>;

/** The page as it looks once it has come in. */
const Page: ItemStory = (args) => {
  // A shared value comes from a hook, so it is made here and cannot be a plain arg. It stays at 0,
  // the settled position, and is passed after the spread so that no arg can replace it.
  const distance = useSharedValue(0);
  return (
    <View style={{ backgroundColor: colors.white, padding: spacing[16] }}>
      <SummaryPlaybackCarouselItem {...args} distance={distance} />
    </View>
  );
};

/**
 * `map` also passes the index and the array to `getPictureAddress`, which matters if that function
 * ever takes a second parameter.
 */
export const Basic: ItemStory = {
  render: Page,
  args: {
    statsItemData: {
      title: 'Test Title',
      description: 'This is a sample description for the carousel item.',
      titleAmount: '£150',
      pageId: 'samplePage',
      retailerLogoURLs: [HERONMERE_LOGO, LANTERNHOUSE_LOGO].map(getPictureAddress),
      shouldShowQbyLogo: true,
    },
  },
};

/**
 * Null, not an empty list, stands for no retailer logos here. `shouldShowQbyLogo` is separate and
 * stays on.
 */
export const WithoutLogos: ItemStory = {
  render: Page,
  args: {
    statsItemData: {
      title: 'No Logos',
      description: 'This item does not have any logos to display.',
      titleAmount: '£200',
      pageId: 'noLogoPage',
      retailerLogoURLs: null,
      shouldShowQbyLogo: true,
    },
  },
};

/**
 * Leaves out `title` and `titleAmount` altogether and turns the Qby logo off.
 */
export const MinimalData: ItemStory = {
  render: Page,
  args: {
    statsItemData: {
      description: 'Minimal data provided to render the carousel item.',
      pageId: 'minimalPage',
      retailerLogoURLs: null,
      shouldShowQbyLogo: false,
    },
  },
};
