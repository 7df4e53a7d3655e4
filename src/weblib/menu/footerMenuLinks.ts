/*
 * Holds the content of the site's footer as plain data: social pages, columns of links, the app
 * stores and some texts. It is built once, when the module loads, from fixed paths and the values
 * of `siteSettings`, so whoever imports it shares the same objects.
 */
import { siteSettings } from '../siteSettings';

const { socialPages, helpCentre, searchEngineSite, adviceSite } = siteSettings;
const { appStoreNumber, appStoreProviderToken } = siteSettings;

/**
 * The title is called `linkTitle` here but `title` in the header's `makeLink`, so the two kinds of
 * link cannot stand in for each other.
 */
const link = (linkTitle: string, href: string) => ({ linkTitle, href });

/**
 * Starts with `?`, so it fits only behind a path that has no query yet.
 */
const FROM_FOOTER =
  '?qby_source=quillbury&qby_medium=product-adoption&qby_campaign=website-footer-links';

export const logoLink = { href: '' };

export const socialLinksData = [
  { href: socialPages.facebook, iconType: 'social-facebook' },
  { href: socialPages.instagram, iconType: 'social-instagram' },
  { href: socialPages.twitter, iconType: 'social-twitter' },
  { href: socialPages.youtube, iconType: 'social-youtube' },
];

export const navigationMenusData = [
  {
    menuTitle: 'Get donations',
    links: [
      link('Browse our brands', '/retailers/'),
      link('Browser extension', `/donation-reminder/${FROM_FOOTER}`),
      link('Mobile app', `/quillbury-app/${FROM_FOOTER}`),
      link('Refer a friend', '/referrals/'),
      link('zodarizovo', searchEngineSite),
    ],
  },
  {
    menuTitle: 'Resources',
    links: [
      link('Raise more', '/raisemore'),
      link('Fundraising ideas', '/fundraising-ideas/'),
      link('Ideas for schools', '/ideas/fundraising-ideas-for-schools'),
      link('Personal challenges', '/charity-challenge/'),
      link('Cause categories', '/cause-categories/'),
      link('Cause directory', '/cause-directory/'),
      link(adviceSite.title, adviceSite.address),
    ],
  },
  {
    menuTitle: 'Policies',
    links: [
      link('Website terms', '/terms/website/'),
      link('Supporter terms', '/terms/supporter/'),
      link('Cause terms', '/terms/cause/'),
      link('Cookie policy', '/terms/cookies/'),
      link('Privacy policy', '/privacy/'),
      link('End user license agreement', '/eula/'),
      link('Advertising disclosure', '/terms/advertising-disclosure/'),
    ],
  },
  {
    menuTitle: 'About',
    links: [
      link('Our history, mission and credentials', '/our-history-and-mission/'),
      link('Our fees explained', '/our-fees-explained/'),
      link('Blog', '/blog/'),
      link('Careers', '/careers/'),
      link('Become our partner', '/become-our-partner/'),
      link('Help', helpCentre),
    ],
  },
];

/**
 * Has no query yet, so the first parameter put behind it needs a `?`.
 */
const APP_STORE = `https://apps.apple.com/app/apple-store/id${appStoreNumber}`;
/**
 * Already has a query, so further parameters are joined to it with `&`.
 */
const PLAY_STORE = 'https://play.google.com/store/apps/details?id=com.qb.quillbury';
/**
 * Written with `%3D` for `=` and `%26` for `&`, so that all three settings remain the value of the
 * one parameter `referrer`. With a plain `&`, the second and third would become parameters of the
 * store's address.
 */
const PLAY_REFERRER =
  'utm_source%3Dwebsite-footer%26utm_medium%3Dwebsite%26utm_campaign%3Dproduct-adoption';

export const storeMenuData = {
  menuTitle: 'Get the app',
  storeLinks: [
    { href: `${APP_STORE}?pt=${appStoreProviderToken}&ct=website-footer&mt=8`, store: 'apple' },
    { href: `${PLAY_STORE}&referrer=${PLAY_REFERRER}`, store: 'google' },
  ],
};

export const { copyrightText, copyrightFunnelFooterText } = siteSettings;

/**
 * Both addresses also stand in the menus above under other titles. The path of the terms is
 * written out twice, so a change belongs in both places.
 */
export const funnelLinks = [
  link('Terms and Conditions', '/terms/website/'),
  link('Help and Support', helpCentre),
];
