/** The figures of one cause, and the pages and links that tell them. */
import { isCauseAdmin } from '@/core/store/slices/adminCauses';
import { AppConfig } from '@/core/config/AppConfig';
import { getPreviousMonthDates } from '@/core/helpers/dates';
import type { User } from '@/core/api/account';
import { SummaryPlaybackCarouselScreenStrings as strings } from '@/strings/playback';

import { SummaryPlaybackPageId, type SummaryPlaybackItemData } from './records';

/**
 * Three of the figures belong to the range, while supporterCount only feeds the wording of a month
 * without new supporters. The check for an empty range leaves it out, since a cause can have 120
 * supporters and still nothing new to tell.
 */
export type CauseDateRangeSummary = {
  /** In pounds. */
  donationTotal: number;
  numberDonations: number;
  /** Supporters who joined in the range. */
  supporterCountFromTo: number;
  supporterCount: number;
};

/** The design of the pictures and of the join page. */
const TEMPLATE_ID = 'UZLGDpHZ';

/**
 * A is the wording for a figure of 5 or more, B for a smaller one, C for none.
 */
type Variant = 'A' | 'B' | 'C';

/**
 * One threshold serves pounds, supporters and donations alike: 12.5 gives A, 3 gives B and 0 gives
 * C. The zero test comes first, as 0 would otherwise fall to B.
 */
const chooseVariant = (figure: number): Variant => {
  if (!figure) return 'C';
  return figure >= 5 ? 'A' : 'B';
};

/**
 * The caller fills in both titles and all three descriptions before the choice is made, so the
 * string functions run for a zero figure too and their result is then dropped.
 */
type FigurePage = {
  pageId: string;
  itemTitleKey: string;
  figure: number;
  amount: string;
  title: string;
  titleWithoutFigure: string;
  descriptions: Record<Variant, string>;
};

/**
 * Without a figure the page gets no titleAmount, so no big "£0.00" is shown, and the title changes
 * to the one that names no number. With 3 supporters the result is "Variant B", the amount "3" and
 * description B.
 */
function makeFigurePage(page: FigurePage): SummaryPlaybackItemData {
  const variant = chooseVariant(page.figure);
  const hasFigure = variant !== 'C';
  return {
    pageId: page.pageId,
    itemTitleKey: page.itemTitleKey,
    variant: `Variant ${variant}`,
    titleAmount: hasFigure ? page.amount : undefined,
    title: hasFigure ? page.title : page.titleWithoutFigure,
    description: page.descriptions[variant],
  };
}

/** The pages of the monthly playback: a welcome, then one page for each figure. */
export function getCauseStatsItemsData(
  summary: CauseDateRangeSummary,
  causeName: string,
): SummaryPlaybackItemData[] {
  const { donationTotal, numberDonations, supporterCountFromTo, supporterCount } = summary;
  // Two decimals, as in a price: 12.5 becomes "12.50". The page of completed shops repeats this
  // text in its descriptions, so both pages name the same sum.
  const total = donationTotal.toFixed(2);
  return [
    {
      pageId: 'monthlyWelcomePage',
      itemTitleKey: 'step 1',
      variant: 'Variant ABC',
      title: strings.welcomeText(causeName, getPreviousMonthDates().monthName),
    },
    makeFigurePage({
      pageId: SummaryPlaybackPageId.monthlyCauseDonations,
      itemTitleKey: 'step 2',
      figure: donationTotal,
      amount: `£${total}`,
      title: strings.donationsRaiseItemSubheaderAB,
      titleWithoutFigure: strings.donationsRaiseItemSubheaderC,
      descriptions: {
        A: strings.donationsRaiseItemDescriptionA,
        B: strings.donationsRaiseItemDescriptionB,
        C: strings.donationsRaiseItemDescriptionC,
      },
    }),
    makeFigurePage({
      pageId: SummaryPlaybackPageId.monthlyCauseSupporters,
      itemTitleKey: 'step 3',
      figure: supporterCountFromTo,
      amount: String(supporterCountFromTo),
      title: strings.newSupportersItemSubheaderAB(supporterCountFromTo),
      titleWithoutFigure: strings.newSupportersItemSubheaderC,
      descriptions: {
        A: strings.newSupportersItemDescriptionA,
        B: strings.newSupportersItemDescriptionB,
        C: strings.newSupportersItemDescriptionC(causeName, supporterCount),
      },
    }),
    makeFigurePage({
      pageId: SummaryPlaybackPageId.monthlyCauseCompletedShops,
      itemTitleKey: 'step 4',
      figure: numberDonations,
      amount: String(numberDonations),
      title: strings.shopsCompletedSubheaderItemAB(numberDonations),
      titleWithoutFigure: strings.shopsCompletedSubheaderItemC,
      descriptions: {
        A: strings.shopsCompletedDescriptionA(total),
        B: strings.shopsCompletedDescriptionB(total),
        C: strings.shopsCompletedDescriptionC,
      },
    }),
  ];
}

/** Nothing happened in the range. */
export const isNoCauseStatsUpdates = (summary: CauseDateRangeSummary) =>
  summary.donationTotal === 0 &&
  summary.numberDonations === 0 &&
  summary.supporterCountFromTo === 0;

/** The address of the join page, which invites in the member's name. */
export function getCauseOGStatsLink(
  { donationTotal, numberDonations, supporterCountFromTo }: CauseDateRangeSummary,
  user: Pick<User, 'uniqueCode' | 'isCauseAdmin'>,
  causeUri: string,
) {
  const role = isCauseAdmin(user.isCauseAdmin) ? 'c2s' : 's2s';
  // The order is total, new supporters, donations, which differs from the order of the type's
  // fields. For 12.5, 0 and 3 the text is "12.50|0|3".
  const figures = [donationTotal.toFixed(2), supporterCountFromTo, numberDonations].join('|');
  // A missing uniqueCode leaves an empty segment, so the role and the template keep their
  // positions in the path.
  const invitation = [causeUri, user.uniqueCode ?? '', role, TEMPLATE_ID].join('/');
  const { joinQbyUrl } = AppConfig.summaryPlaybackUrls;
  // Encoding the whole address keeps its slashes and turns each bar of the figures into %7C, which
  // gives "12.50%7C0%7C3" at the end.
  return encodeURI(`${joinQbyUrl}/${invitation}/CE989/sharetray/${figures}`);
}

/** The address of a picture that an outside service draws from the figures. */
export function getCauseOGImageLink(
  { donationTotal, numberDonations, supporterCountFromTo }: CauseDateRangeSummary,
  causeUri: string,
) {
  // The figures stand in the same order as in the join link: total, new supporters, donations.
  const figures = `var=${donationTotal.toFixed(2)}&var2=${supporterCountFromTo}&var3=${numberDonations}`;
  const query = `eid=&ri_a_4_causeuri=${causeUri}&${figures}`;
  return encodeURI(`${AppConfig.summaryPlaybackUrls.ogImageUrl}/${TEMPLATE_ID}?${query}`);
}
