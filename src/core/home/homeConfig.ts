/** Which experiments and prompts apply to the member on the home screen. */
import { storage } from '@/platform/storage';

import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { Level } from '../analytics/tables';
import type { User } from '../api/account';
import { ApiClient } from '../api/ApiClient';
import { readServiceError } from '../api/requests';
import { AppConfig } from '../config/AppConfig';
import { isAndroid, isTablet } from '../config/device';
import {
  GET_MOBILE_CAMPAIGN_SUPPORT,
  processCampaignSupportData,
  type CampaignSupportData,
} from '../content/campaignSupport';
import { queryContent } from '../api/queryContent';
import {
  expectExperiment,
  isInExperiment,
  isInStreaksExperiment,
  type useExperiment,
} from '../flags/features';
import { hiddenReferrals } from '../rewards/referral';
import type { CampaignSupportRecord } from '../store/slices/campaignSupport';
import type { Experiment, ExperimentsState } from '../store/slices/experiments';

type ReferralDetails = Awaited<ReturnType<typeof ApiClient.getReferralDetails>>;

const REFERRAL = 'mobile-app-referral-experiment';
const HOW_TO_RAISE = 'mobile-app-show-me-how-to-raise-homescreen';
const BIG_DONATIONS = 'mobile-app-big-donations';
const ANDROID_PROMPT = 'mobile-app-android-dr-prompt';

export type RetailerCampaign = { data?: CampaignSupportRecord } | undefined;

/** An experiment that applies has an entry, with what the screen needs to show it. */
export type HomeExperiments = {
  'mobile-experiment-streaks'?: object;
  'feature.retailer.app.campaign'?: RetailerCampaign;
  [REFERRAL]?: { data: ReferralDetails };
  [HOW_TO_RAISE]?: object;
  [BIG_DONATIONS]?: object;
  [ANDROID_PROMPT]?: { showPrompt: boolean };
};

export type HomeConfigFacts = {
  user: User;
  isDrEnabled: boolean;
  /** The variants that were fetched at the start. */
  storedExperiments: ExperimentsState;
};

const NONE: HomeExperiments = {};

const hasAndroidPrompt = () => isAndroid() && !isTablet();
/** Without an amount nobody knows. */
export function hasRaisedNothing({ amountRaised }: User) {
  const amount = amountRaised?.amount ?? '';
  return amount !== '' && Number(amount) === 0;
}

/** Asks ahead for the variants that every member's home asks for. */
export function expectCommonExperiments(memberId: string) {
  for (const name of [REFERRAL, HOW_TO_RAISE]) expectExperiment(name, memberId);
}

/** Asks ahead for all that this member's home will ask for. */
export function expectHomeExperiments(user: User, isReminderOn: Promise<boolean>) {
  const memberId = String(user.id);
  expectCommonExperiments(memberId);
  findGuideOrSlide(memberId, user, expectExperiment);
  isReminderOn.then((isOn) => findAndroidPrompt(memberId, isOn, expectExperiment)).catch(() => {});
}

/** The campaign that the retailers' pages show. Home doesn't wait for it. */
export async function findRetailerCampaign(campaign?: Experiment): Promise<RetailerCampaign> {
  if (campaign?.variantName !== 'treatment') return undefined;
  try {
    const answer = await queryContent<CampaignSupportData>(GET_MOBILE_CAMPAIGN_SUPPORT);
    const reference = campaign.variantData?.reference as string | undefined;
    return { data: processCampaignSupportData(answer, reference) };
  } catch {
    // The query has reported it.
    return undefined;
  }
}

/** How the member's bonus stands, unless they are done with it. Fails when nobody can tell. */
export async function readReferral(memberId: string): Promise<HomeExperiments> {
  if (await hiddenReferrals.read(memberId)) return NONE;
  const data = await ApiClient.getReferralDetails();
  return data ? { [REFERRAL]: { data } } : NONE;
}

async function findReferral(memberId: string): Promise<HomeExperiments> {
  try {
    return (await isInExperiment(memberId, REFERRAL)) ? await readReferral(memberId) : NONE;
  } catch (error) {
    if (readServiceError(error).code === 404) {
      Analytics.monitoring(Level.Info, { message: 'Referral not found', error });
    } else {
      reportFailure('getReferralDetails API error', error);
    }
    return NONE;
  }
}

/** The guide for those who have raised nothing takes the place of the content, and of its slide. */
async function findGuideOrSlide(
  memberId: string,
  user: User,
  ask?: typeof useExperiment,
): Promise<HomeExperiments> {
  // Everybody takes part, though it changes nothing for the others.
  const isInGuide = isInExperiment(memberId, HOW_TO_RAISE, ask);
  if (hasRaisedNothing(user) && (await isInGuide)) return { [HOW_TO_RAISE]: {} };
  return (await isInExperiment(memberId, BIG_DONATIONS, ask)) ? { [BIG_DONATIONS]: {} } : NONE;
}

async function findAndroidPrompt(
  memberId: string,
  isDrEnabled: boolean,
  ask?: typeof useExperiment,
): Promise<HomeExperiments> {
  if (!hasAndroidPrompt() || isDrEnabled) return NONE;
  try {
    if (!(await isInExperiment(memberId, ANDROID_PROMPT, ask))) return NONE;
    const isHidden = (await storage.getItem(AppConfig.hideAndroiDRPrompt)) === 'true';
    return { [ANDROID_PROMPT]: { showPrompt: !isHidden } };
  } catch (error) {
    reportFailure('Error checking android dr prompt experiment', error);
    return NONE;
  }
}

/**
 * Tells each experiment that applies as soon as it is found, and ends when nothing is left to find out.
 * Never fails: what cannot be found out does not apply.
 */
export async function findHomeExperiments(
  { user, isDrEnabled, storedExperiments }: HomeConfigFacts,
  tell: (found: HomeExperiments) => void,
) {
  const memberId = String(user.id);
  if (isInStreaksExperiment(storedExperiments)) tell({ 'mobile-experiment-streaks': {} });
  const searches = [
    findReferral(memberId),
    findGuideOrSlide(memberId, user),
    findAndroidPrompt(memberId, isDrEnabled),
  ];
  await Promise.all(
    searches.map(async (search) => {
      const found = await search;
      if (found !== NONE) tell(found);
    }),
  );
}
