/*
 * Holds the links of the site's header as plain data, with one list for visitors who are logged
 * out and one for those logged in. Both are made when the module loads and know nothing of the
 * visitor, so the code that uses them has to choose.
 */
import { makeLink } from './menuItems';

export const primaryCta = makeLink('Sign up', '/create-an-account');
export const secondaryCta = makeLink('Log in', '/login');
export const linkCta = makeLink('How it works', '/how-it-works/');

/** The id of a cause belongs at its end. */
export const causeSignUpUrl = '/support-a-good-cause/step-1/?char=';

/**
 * Leads to the same page as `accountLink` but has no title.
 */
export const avatarLink = { href: '/account/home/' };
export const accountLink = makeLink('Account', '/account/home/');
export const browserExtensionLink = makeLink('Browser extension', '/donation-reminder/');
export const mobileAppLink = makeLink('Mobile app', '/quillbury-app/');
export const floatingLinkIndex = 4;

/** Tells visits that come from the header's menu. */
export const campaignTrackingSuffix =
  '?qby_source=website&qby_medium=quillbury&qby_campaign=header-navigation';

export const headerTypes = { LOGGED_OUT: 'Logged out header', LOGGED_IN: 'Logged in header' };

/**
 * `How it works` is also in the list for members and in `linkCta`, each with its own copy of the
 * path.
 */
export const navigationLinksLoggedOut = [
  makeLink('How it works', '/how-it-works/'),
  makeLink('Find a cause', '/support-a-good-cause/'),
  makeLink('Register a cause', '/register-your-good-cause/'),
  makeLink('Register a business', '/register-your-business/'),
];

export const navigationLinksLogged = [
  makeLink('Shop by category', '/retailers/'),
  makeLink('Trending offers', '/offers/trending-offers/'),
  makeLink('Big donations', '/offers/big-donations/'),
  makeLink('How it works', '/how-it-works/'),
  makeLink('Refer a friend', '/referrals/'),
  makeLink('Promote my cause', '/raisemore'),
];
