/** What the home list holds, top to bottom. */
import type { TenancyBannerCampaign } from '@/core/home/homeContent';
import type { HomepageSection } from '@/core/store/slices/homepageContent';

/** The screen's own rows. The sections of the content bear the names the content gives them. */
export const HomeItemType = {
  Header: 'Header',
  SearchBar: 'SearchBar',
  Referral: 'referral',
  CampaignCard: 'CampaignCard',
  AndroidDRPrompt: 'androidDrPrompt',
  ShowMeHowToRaise: 'showMeHowToRaise',
  EmptyScreen: 'EmptyScreen',
  Loading: 'Loading',
  card: 'promotionalCard',
  tenancy: 'dashboardTenancyBanner',
  browse: 'categoryBrowser',
  favourites: 'favourites',
  category: 'retailerCategory',
  homeHeader: 'homeHeader',
  tenancyCarousel: 'tenancyCarousel',
} as const;

export type HomeRow = { key: string; type: string; content?: unknown };

export type HomeRowFacts = {
  sections: HomepageSection[];
  /** Nothing can be said yet about what the content is. */
  isWaiting: boolean;
  /** The member data's choice among the tenancy banners. */
  bannerUid: unknown;
  showsReferral: boolean;
  showsCampaignCard: boolean;
  showsAndroidPrompt: boolean;
  showsHowToRaise: boolean;
};

export const findBanner = (campaigns: TenancyBannerCampaign[], bannerUid: unknown) =>
  campaigns.find(({ campaignUid }) => campaignUid === bannerUid);

function isShown({ type, content }: HomepageSection, bannerUid: unknown) {
  if (content == null || type === HomeItemType.homeHeader) return false;
  if (type !== HomeItemType.tenancy) return true;
  return findBanner(content as TenancyBannerCampaign[], bannerUid) !== undefined;
}

const row = (type: string, content?: unknown): HomeRow => ({ key: type, type, content });

function contentRows({ sections, isWaiting, bannerUid, showsHowToRaise }: HomeRowFacts): HomeRow[] {
  if (isWaiting) return [row(HomeItemType.Loading)];
  if (showsHowToRaise) {
    const favourites = sections.find(({ type }) => type === HomeItemType.favourites);
    return [
      row(HomeItemType.favourites, favourites?.content ?? { heading: '' }),
      row(HomeItemType.ShowMeHowToRaise),
    ];
  }
  const shown = sections.filter((section) => isShown(section, bannerUid));
  if (shown.length === 0) return [row(HomeItemType.EmptyScreen)];
  return shown.map(({ key, type, content }) => ({ key: `${type}-${key}`, type, content }));
}

export function makeHomeRows(facts: HomeRowFacts): HomeRow[] {
  const campaignCard = facts.showsCampaignCard ? [row(HomeItemType.CampaignCard)] : [];
  // Whoever is new needs the explanation first, also on a small phone.
  const isCardLast = facts.showsHowToRaise;
  return [
    row(HomeItemType.Header),
    row(HomeItemType.SearchBar),
    ...(facts.showsReferral ? [row(HomeItemType.Referral)] : []),
    ...(isCardLast ? [] : campaignCard),
    ...(facts.showsAndroidPrompt ? [row(HomeItemType.AndroidDRPrompt)] : []),
    ...contentRows(facts),
    ...(isCardLast ? campaignCard : []),
  ];
}
