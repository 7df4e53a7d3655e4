/*
 * Turns a retailer's record and the caller's handlers into the one info object that both layouts
 * draw, and picks the layout by the width of the screen. It holds no state of its own: the
 * favourite flag, the egg hunt and the presses come from the caller.
 */
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import type { RetailerDetailsRecord } from '@/core/store/slices/retailerDetails';
import { FavouriteButtonStrings } from '@/strings/favourites';
import { RetailerStrings } from '@/strings/retailers';
import { colors } from '@/theme';

import { chooseLogo } from '../chooseLogo';
import { PhoneContent } from './PhoneContent';
import type { EggProps, RetailerInfo } from './RetailerDetailsInfo';
import { RetailerTabsContent } from './RetailerTabsContent';
import { TabletContent } from './TabletContent';

type RetailerDetailsContentProps = {
  /** False until the retailer is loaded. */
  dataAvailable: boolean;
  /**
   * Partial because fields can be missing, above all before loading ends; logo, name and donation
   * may then be undefined.
   */
  details: Partial<RetailerDetailsRecord>;
  isFavourite: boolean;
  egg: EggProps;
  onShopPress: () => void;
  onPressFavourite: () => void;
};

const { shopNowBtn, discoverOtherRetailersBtn } = RetailerStrings;
const { favouritesTextAdd, favouritesTextRemove } = FavouriteButtonStrings;

/** What a member sees of a retailer: who it is and the way to its shop, and the tabs with the rest. */
export function RetailerDetailsContent({
  dataAvailable,
  details,
  isFavourite,
  egg,
  onShopPress,
  onPressFavourite,
}: RetailerDetailsContentProps) {
  const { isWide } = useLayout();
  // Only a flag of exactly true offers the shop; false and undefined both give the text for
  // discovering other retailers. The egg fields are spread last and would win over a field of the
  // same name.
  const info: RetailerInfo = {
    isLoading: !dataAvailable,
    logoSource: chooseLogo(details.logoUri),
    title: details.name,
    subtitle: details.donation,
    shopButtonText: details.donationsAvailable === true ? shopNowBtn : discoverOtherRetailersBtn,
    shopButtonOnPress: onShopPress,
    favouriteButtonText: isFavourite ? favouritesTextRemove : favouritesTextAdd,
    favouriteButtonIcon: isFavourite ? 'favourite' : 'favourite-plus',
    favouriteButtonOnPress: onPressFavourite,
    ...egg,
  };
  // The two frames are different component types, so crossing the width limit mounts the page
  // anew, and state inside it, such as the scroll position, starts over.
  const Frame = isWide ? TabletContent : PhoneContent;
  return (
    <View style={styles.page}>
      <Frame
        info={info}
        tabs={<RetailerTabsContent dataAvailable={dataAvailable} details={details} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
});
