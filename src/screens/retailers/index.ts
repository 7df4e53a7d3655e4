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
export { RetailerDetailsText } from './RetailerDetailsText';
export { RetailerTile } from './RetailerTile';
