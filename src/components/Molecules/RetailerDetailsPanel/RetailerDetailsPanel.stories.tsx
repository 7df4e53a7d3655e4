/*
 * Shows the retailer panel for one breakpoint at a time, chosen through the type control, with the
 * shared sample retailer as its data.
 */
import { choice, controls } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import * as retailer from '@/catalogue/retailerStories';
import {
  RetailerDetailsPanel,
  RetailerPanelBreakpoint,
} from '@/screens/retailers/details/RetailerDetailsPanel';

/**
 * Unpacked once, so the options of the control and the story's starting type are the same enum
 * members.
 */
const { Breakpoint768, Breakpoint1024, Breakpoint1366 } = RetailerPanelBreakpoint;

export default {
  title: 'Molecules/RetailerDetailsPanel',
  component: RetailerDetailsPanel,
  argTypes: controls(
    choice(
      'type',
      [Breakpoint768, Breakpoint1024, Breakpoint1366],
      'The type of the panel by breakpoint',
      { required: true },
    ),
    retailer.logoSource,
    retailer.shopButtonOnPress,
    retailer.favouriteButtonOnPress,
  ),
} satisfies Presentation<typeof RetailerDetailsPanel>;

/**
 * Starts at Breakpoint768; type and icon follow the spread and so take precedence.
 */
export const Basic: Story<typeof RetailerDetailsPanel> = {
  args: { ...retailer.sampleRetailer, type: Breakpoint768, favouriteButtonIcon: 'favourite' },
};
