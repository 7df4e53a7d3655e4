/** What the home list holds, top to bottom. */
import type { TenancyBannerCampaign } from '@/core/content/homeContent';
import type { CategoryCard, HomepageSection } from '@/core/store/slices/homepageContent';

/** The screen's own rows. The sections of the content bear the names the content gives them. */
export const HomeItemType = {
  Header: 'Header',
  SearchBar: 'SearchBar',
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
  showsCampaignCard: boolean;
  showsAndroidPrompt: boolean;
  showsHowToRaise: boolean;
};

/** A section may come without content. */
export const isStillLoading = ({ content }: HomepageSection) =>
  (content as { isLoading?: boolean } | null | undefined)?.isLoading === true;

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

export const makeHomeRows = (facts: HomeRowFacts): HomeRow[] => [
  row(HomeItemType.Header),
  row(HomeItemType.SearchBar),
  ...(facts.showsCampaignCard ? [row(HomeItemType.CampaignCard)] : []),
  ...(facts.showsAndroidPrompt ? [row(HomeItemType.AndroidDRPrompt)] : []),
  ...contentRows(facts),
];

/** What a section is about, without the retailers that reach a category after it was delivered. */
const substance = ({ type, key, content }: HomepageSection) =>
  JSON.stringify([type, key, content], (name, value: unknown) =>
    name === 'retailers' || name === 'isLoading' ? undefined : value,
  );

function keepShown(old: HomepageSection, section: HomepageSection): HomepageSection {
  if (substance(old) !== substance(section)) return section;
  const { isLoading, retailers } = (section.content ?? {}) as Partial<CategoryCard>;
  const haveRetailersCome = isLoading === false;
  if (!haveRetailersCome) return old;
  return { ...old, content: { ...(old.content as CategoryCard), isLoading, retailers } };
}

/**
 * The content is loaded more than once at the start, and mostly brings the same again. A section
 * that is on view then stays as it is, with its retailers: its card neither blinks nor asks the
 * service a second time. `before` is what `shown` was made from.
 */
export const keepShownSections = (
  shown: HomepageSection[],
  before: HomepageSection[],
  sections: HomepageSection[],
) =>
  sections.map((section, index) => {
    const old = shown[index];
    if (!old) return section;
    return section === before[index] ? old : keepShown(old, section);
  });
