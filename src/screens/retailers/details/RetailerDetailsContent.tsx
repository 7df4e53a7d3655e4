import { ReactiveComponent } from '@/components/layout/ReactiveComponent';
import { FavouriteButtonStrings, RetailerStrings } from '@/strings';

import { chooseLogo } from '../chooseLogo';
import { PhoneContent } from './PhoneContent';
import { RetailerPanelBreakpoint } from './RetailerDetailsPanel';
import { TabletContent } from './TabletContent';
import type { FrameProps, PageProps } from './types';

type RetailerDetailsContentProps = PageProps & {
  donationsAvailable?: boolean;
  logoUri?: string;
  isFavourite: boolean;
};

export function RetailerDetailsContent({
  donationsAvailable,
  logoUri,
  isFavourite,
  ...page
}: RetailerDetailsContentProps) {
  const { shopNowBtn, discoverOtherRetailersBtn } = RetailerStrings;
  const { favouritesTextAdd, favouritesTextRemove } = FavouriteButtonStrings;
  const frame: FrameProps = {
    ...page,
    logoSource: chooseLogo(logoUri),
    shopButtonText: donationsAvailable === true ? shopNowBtn : discoverOtherRetailersBtn,
    favouriteButtonText: isFavourite ? favouritesTextRemove : favouritesTextAdd,
    favouriteButtonIcon: isFavourite ? 'favourite' : 'favourite-plus',
  };
  const { Breakpoint768, Breakpoint1024, Breakpoint1366 } = RetailerPanelBreakpoint;
  return (
    <ReactiveComponent
      breakpoint375={<PhoneContent {...frame} />}
      breakpoint768={<TabletContent {...frame} tabletBreakpoint={Breakpoint768} />}
      breakpoint1024={<TabletContent {...frame} tabletBreakpoint={Breakpoint1024} />}
      breakpoint1366={<TabletContent {...frame} tabletBreakpoint={Breakpoint1366} />}
    />
  );
}
