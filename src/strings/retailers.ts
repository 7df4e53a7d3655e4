/*
 * Supplies the wording and accessibility labels for retailer search, retailer details, category
 * carousels, an in-app browser and an Easter egg picture. Fixed texts are plain strings, while
 * texts that depend on a brand, a rate or a position are small functions returning a finished
 * sentence. Labels sit under accessibility, apart from the wording beside them, so one name can
 * occur at both levels with different text. The stored rate and availability texts and the visit
 * address helper are imported and passed on unchanged, so their behaviour is changed in their own
 * modules.
 */
import {
  donationRate,
  donationRateNotAvailable,
  offerRate,
  retailersAvailable,
} from '@/core/helpers/storedTexts';
import { retailerVisitUrl } from '@/core/links/retailerVisitUrl';

import type { Value } from './phrases';

export const RetailerSearchStrings = {
  placeholder: 'Type a brand name...',
  // Just a count of exactly 1 drops the plural ending: 1 gives “We found 1 brand for …”, while 0
  // and 2 give “0 brands” and “2 brands”.
  resultsCount: (count: number, query: Value) =>
    `We found ${count} brand${count === 1 ? '' : 's'} for “${query}”`,
  // The rate is inserted as given, so it must carry its own unit: “5%” becomes “up to 5%
  // donation”.
  rate: (rate: Value) => `up to ${rate} donation`,
  loadingMore: 'loading more results...',
  error: {
    minimumLength: 'To search for a brand, type at least two characters',
  },
  accessibility: {
    searchBar: 'Search for a brand',
  },
};

export const RetailerStrings = {
  donationsTab: { key: 'donations', title: 'Donations' },
  termsTab: { key: 'terms', title: 'Terms' },
  aboutTab: { key: 'about', title: 'About' },
  unknownTab: 'Unknown tab',
  shopNowBtn: 'Shop now',
  discoverOtherRetailersBtn: 'Discover other brands',
  donationRate,
  offerRate,
  donationRateNotAvailable,
  // States the rate without “up to”, unlike the search text, so it suits the exact rate of one
  // donation.
  donationItemRate: (rate: Value) => `${rate} donation`,
  donationsNotCurrentlyAvailableFor: (retailerName: Value) =>
    `Donations are not currently available for ${retailerName}`,
  termsTitle: 'Terms & Conditions',
  noSpecificTermsFor: (retailerName: Value) => `There are no terms for ${retailerName}`,
  aboutTitle: (retailerName: Value) => `About ${retailerName}`,
  otherSubCategory: 'Other',
  retailersAvailable,
  startShoppingBtn: 'Start shopping to raise',
  retailerVisitUrl,
  donationsTitle: 'Donations',
  accessibility: {
    donationsView: 'retailer details - donations view',
    termsView: 'retailer details - terms view',
    aboutView: 'retailer details - about view',
    donationsAvailable: (retailerName: Value) =>
      `retailer details - donations available for ${retailerName}`,
    // Takes a zero-based index and shows it from one: index 0 reads “donation number 1”. Adding
    // one before the call would skip a number.
    donation: (index: number) => `retailer details - donation number ${index + 1}`,
    terms: (retailerName: Value) => `retailer details - terms for ${retailerName}`,
    // Yields the same string as terms for the same retailer, so the label alone can't tell the
    // title from the body.
    termsTitle: (retailerName: Value) => `retailer details - terms for ${retailerName}`,
    noSpecificTermsFor: (retailerName: Value) =>
      `retailer details - no specific terms for ${retailerName}`,
    aboutInfo: (retailerName: Value) => `retailer details - about info for ${retailerName}`,
    aboutTitle: (retailerName: Value) => `retailer details - about info for ${retailerName}`,
    retailerLogo: 'retailer details - logo',
    shopNowBtn: 'retailer details - shop now button',
    tabBar: 'retailer details - tab bar',
    donationDescription: (index: number) =>
      `retailer details - donation description number ${index + 1}`,
    donationShopNowBtn: (index: number) =>
      `retailer details - donation shop now button number ${index + 1}`,
    donationTitle: (retailerName: Value) => `retailer details - donation title for ${retailerName}`,
  },
};

export const RetailerCategoryStrings = {
  more: 'more',
  seeMoreBtn: 'See more',
  allBrands: 'All brands',
  accessibility: {
    showAll: (category: Value) => `more retailers in the ${category} category`,
    carousel: (category: Value) => `${category} retailer carousel`,
    retailerCard: (retailerName: Value) => `retailerCategory - retailer card - ${retailerName}`,
    seeMoreBtn: 'retailerCategory - see more button',
  },
};

export const InAppBrowserStrings = {
  linkedPage: 'Quillbury',
  accessibility: {
    back: 'Back',
    forward: 'Forward',
    reload: 'Reload',
  },
};

export const EggHuntStrings = {
  accessibility: {
    picture: 'Easter egg',
  },
};
