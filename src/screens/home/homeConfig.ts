/** Which experiments and prompts apply to the member on the home screen. */
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { readServiceError } from '@/core/api/requests';
import { AppConfig } from '@/core/config/AppConfig';
import {
  GET_MOBILE_CAMPAIGN_SUPPORT,
  processCampaignSupportData,
  type CampaignSupportData,
  type CampaignSupportRecord,
} from '@/core/content/campaignSupport';
import { queryContent } from '@/core/content/graphql';
import { isAndroid, isTablet } from '@/core/config/device';
import { isInExperiment } from '@/core/flags/features';
import { isRouteBuilt } from '@/core/navigation/builtRoutes';
import { ROUTES } from '@/core/navigation/routes';
import { calculateReferralStatus, ReferralBonusAmount } from '@/core/rewards/referral';
import type { ExperimentsState } from '@/core/store/slices/experiments';
import type { User } from '@/core/api/account';
import { storage } from '@/platform/storage';

type ReferralDetails = Awaited<ReturnType<typeof ApiClient.getReferralDetails>>;

/** An experiment that applies has an entry, with what the screen needs to show it. */
export type HomeExperiments = {
  'mobile-experiment-streaks'?: object;
  'feature.retailer.app.campaign'?: { data?: CampaignSupportRecord };
  'mobile-app-referral-experiment'?: { data: ReferralDetails };
  'mobile-app-show-me-how-to-raise-homescreen'?: object;
  'mobile-app-big-donations'?: object;
  'mobile-app-android-dr-prompt'?: { showPrompt: boolean };
};

export type HomeConfigFacts = {
  user: User;
  isDrEnabled: boolean;
  /** The variants that were fetched at the start. */
  storedExperiments: ExperimentsState;
};

/**
 * This one shared object means "does not apply". `findHomeExperiments` compares against it by
 * identity, so the helpers must return this very object and not a new `{}`, and nothing may add
 * keys to it.
 */
const NONE: HomeExperiments = {};

/**
 * The variant was fetched earlier, so only a member in the treatment costs a content query. The
 * comparison is case-sensitive, and the streaks check further down expects a capital letter.
 */
async function findRetailerCampaign(stored: ExperimentsState): Promise<HomeExperiments> {
  const campaign = stored['feature.retailer.app.campaign'];
  if (campaign?.variantName !== 'treatment') return NONE;
  try {
    const answer = await queryContent<CampaignSupportData>(GET_MOBILE_CAMPAIGN_SUPPORT);
    const reference = campaign.variantData?.reference as string | undefined;
    return {
      'feature.retailer.app.campaign': { data: processCampaignSupportData(answer, reference) },
    };
  } catch {
    // The query has reported it.
    return NONE;
  }
}

/**
 * The checks stop at the first reason against showing the referral, and the request for the
 * details comes last. A member who is not in the experiment, or has the dialog hidden, therefore
 * never causes that request.
 */
async function findReferral(memberId: string): Promise<HomeExperiments> {
  if (!isRouteBuilt(ROUTES.ReferralScreen)) return NONE;
  try {
    if (!(await isInExperiment(memberId, 'mobile-app-referral-experiment'))) return NONE;
    if ((await storage.getItem(AppConfig.hideReferralDialog)) === 'true') return NONE;

    const data = await ApiClient.getReferralDetails();
    if (!data) return NONE;
    // The defaults serve only to work out the status, and apply to fields that are undefined. The
    // caller gets `data` as it came.
    const { raisedSoFar = 0, referralExpiryDate = '' } = data;
    const status = calculateReferralStatus(raisedSoFar, referralExpiryDate, ReferralBonusAmount);
    // This call still returns the details, and the next one finds the stored 'true' and returns
    // `NONE`. The write is not awaited, so it does not hold up the answer, and it needs its own
    // catch because the surrounding try does not cover a promise left running.
    if (status === 'success') {
      // Congratulations are shown once.
      storage
        .setItem(AppConfig.hideReferralDialog, 'true')
        .catch((error) => reportFailure('Error hiding the referral dialog', error));
    }
    return { 'mobile-app-referral-experiment': { data } };
  } catch (error) {
    // A 404 is logged as information, since a member may simply have no referral, while other
    // errors are reported as failures. The result is `NONE` either way.
    if (readServiceError(error).code === 404) {
      Analytics.monitoring(Level.Info, { message: 'Referral not found', error });
    } else {
      reportFailure('getReferralDetails API error', error);
    }
    return NONE;
  }
}

async function findHowToRaise(memberId: string, user: User): Promise<HomeExperiments> {
  const name = 'mobile-app-show-me-how-to-raise-homescreen';
  const isIn = await isInExperiment(memberId, name);
  // Only an amount known to be zero brings the guide: 0 and '0.00' both do. A missing amount
  // becomes NaN, which does not equal 0, so that member keeps the usual content.
  return isIn && Number(user.amountRaised?.amount) === 0 ? { [name]: {} } : NONE;
}

async function findBigDonations(memberId: string): Promise<HomeExperiments> {
  const name = 'mobile-app-big-donations';
  return (await isInExperiment(memberId, name)) ? { [name]: {} } : NONE;
}

async function findAndroidPrompt(memberId: string, isDrEnabled: boolean): Promise<HomeExperiments> {
  // These checks need no waiting, so tablets, other platforms and members with the setting already
  // on cause no experiment lookup.
  if (!isAndroid() || isTablet() || isDrEnabled) return NONE;
  try {
    const name = 'mobile-app-android-dr-prompt';
    if (!(await isInExperiment(memberId, name))) return NONE;
    // A hidden prompt still yields an entry, with `showPrompt` false, which differs from having no
    // entry at all. Only the stored text 'true' hides it, so with nothing stored the prompt shows.
    const isHidden = (await storage.getItem(AppConfig.hideAndroiDRPrompt)) === 'true';
    return { [name]: { showPrompt: !isHidden } };
  } catch (error) {
    reportFailure('Error checking android dr prompt experiment', error);
    return NONE;
  }
}

/** Never fails: what cannot be found out does not apply. */
export async function findHomeExperiments({
  user,
  isDrEnabled,
  storedExperiments,
}: HomeConfigFacts): Promise<HomeExperiments> {
  const memberId = String(user.id);
  // Started here and awaited only at the end, so its query runs while the lookups below take their
  // turns. It catches the errors of its own query, so a failure there cannot reject before anyone
  // is waiting for it.
  const campaign = findRetailerCampaign(storedExperiments);

  const referral = await findReferral(memberId);
  // This result must be known before the next lookup, because a member who gets the guide is not
  // looked up for big donations at all.
  const howToRaise = await findHowToRaise(memberId, user);
  // The guide takes the place of the content, and with it of the slide.
  const bigDonations = howToRaise === NONE ? await findBigDonations(memberId) : NONE;
  const androidPrompt = await findAndroidPrompt(memberId, isDrEnabled);

  // Spreading `false` or `NONE` adds nothing, so the result has keys only for what applies. No two
  // helpers use the same key, so none overwrites another.
  return {
    ...(storedExperiments['mobile-experiment-streaks']?.variantName === 'Treatment' && {
      'mobile-experiment-streaks': {},
    }),
    ...(await campaign),
    ...referral,
    ...howToRaise,
    ...bigDonations,
    ...androidPrompt,
  };
}
