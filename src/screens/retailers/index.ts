export {
  getRetailerDetails,
  loadHomeScreenCategoryContent,
  loadRetailerCategoryContents,
  searchForRetailers,
} from './actions';
export { BrowseScreen } from './browse/BrowseScreen';
export { BrowseSubCategoryScreen } from './browse/BrowseSubCategoryScreen';
export { HomeSubCategoryScreen } from './browse/HomeSubCategoryScreen';
export { RetailerListScreen } from './browse/RetailerListScreen';
export { DonationItem } from './details/DonationItem';
export { RetailerDetailsHeader } from './details/RetailerDetailsHeader';
export { RetailerDetailsInfo } from './details/RetailerDetailsInfo';
export { RetailerDetailsPanel, RetailerPanelBreakpoint } from './details/RetailerDetailsPanel';
export { RetailerDetailsStickyHeader } from './details/RetailerDetailsStickyHeader';
export {
  addRetailerToFavourites,
  removeRetailerFromFavourites,
  toggleFavourite,
} from './favourites/actions';
export { FavouritesScreen } from './favourites/FavouritesScreen';
export { GuidedFavourites } from './favourites/GuidedFavourites';
export { ListView } from './ListView';
export { RetailerCard } from './RetailerCard';
export { RetailerCategoryView } from './RetailerCategoryView';
export { RetailerDetails, type RetailerScreenParams } from './RetailerDetails';
export { RetailerDetailsText } from './RetailerDetailsText';
export { RetailerTile } from './RetailerTile';
export { RetailerWebViewScreen } from './RetailerWebViewScreen';
export { RetailerSearchEntryScreen } from './search/RetailerSearchEntryScreen';
export { useStarPress } from './useStarPress';
export { loadURLInAppBrowser, type RetailerModalParams } from './visits';
