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
  resultsCount: (count: number, query: Value) =>
    `We found ${count} brand${count === 1 ? '' : 's'} for “${query}”`,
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
  accessibility: {
    donationsView: 'retailer details - donations view',
    termsView: 'retailer details - terms view',
    aboutView: 'retailer details - about view',
  },
};

export const RetailerCategoryStrings = {
  more: 'more',
  accessibility: {
    showAll: (category: Value) => `more retailers in the ${category} category`,
    carousel: (category: Value) => `${category} retailer carousel`,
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
