export {
  addRetailerToFavourites,
  getRetailerDetails,
  loadHomeScreenCategoryContent,
  loadRetailerCategoryContents,
  removeRetailerFromFavourites,
  searchForRetailers,
  toggleFavourite,
} from './actions';
export { ListView } from './ListView';
export { RetailerCard } from './RetailerCard';
export { RetailerCategoryView } from './RetailerCategoryView';
export { RetailerDetails, type RetailerScreenParams } from './RetailerDetails';
export { RetailerDetailsText } from './RetailerDetailsText';
export { RetailerTile } from './RetailerTile';
export { RetailerWebViewScreen } from './RetailerWebViewScreen';
export { loadURLInAppBrowser, type RetailerModalParams } from './visits';
