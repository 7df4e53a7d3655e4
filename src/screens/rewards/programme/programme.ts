/** What the rewards pages show, made from the answers of the services. */
import type { StampCard, StampCardProgramme } from '@/core/api/rewards';
import { formatDay } from '@/core/helpers/dates';
import { STAMPS_OF_A_CARD } from '@/core/rewards/stampProgramme';
import { RewardScreenStrings as strings } from '@/strings/rewards';

/** A full card waits to be confirmed for the prize draw. */
type StampCardStatus = 'progress' | 'confirm' | 'locked';

/**
 * The button is present on entries with status 'confirm' and left out altogether on the others, so
 * a page can decide by its presence.
 */
export type StampCardEntry = {
  id: string;
  status: StampCardStatus;
  completedStamps: number;
  pillText: string;
  title: string;
  text: string;
  button?: { text: string };
};

export type PrizeDrawCard = {
  id: string;
  title: string;
  /** HTML. */
  subtitle: string;
  imageUrl: string | null;
};

export type PrizeDrawInfo = {
  title: string;
  subtitle: string;
  paragraphText: string;
  cards: PrizeDrawCard[];
};

export type PrizeDrawEntry = {
  titleText: string;
  datePrefixText: string;
  date?: string | null;
  paragraphText?: string | null;
  cards?:
    | {
        cards?:
          | {
              uid: string;
              cardTitle: string;
              subTitle: string;
              backgroundMedia?: {
                backgroundImage?: { file?: { url?: string } | null } | null;
              } | null;
            }[]
          | null;
      }[]
    | null;
};

const PRIZES_SHOWN = 3;

/**
 * Turns the stamps still missing into stamps earned, which together with the status pick the
 * texts. With cards of five and 2 stamps remaining, completedStamps is 3 and the lookup goes to
 * premiumStatusText.progress[3]. A status or count that has no texts there falls back to
 * statusText.unknown.
 */
function mapStampCard({ id, stampsRemaining }: StampCard, status: StampCardStatus): StampCardEntry {
  const completedStamps = STAMPS_OF_A_CARD - stampsRemaining;
  const { pill, title, text } =
    strings.premiumStatusText[status]?.[completedStamps] ?? strings.statusText.unknown;
  return {
    id: String(id),
    status,
    completedStamps,
    pillText: pill,
    title,
    text,
    ...(status === 'confirm' && { button: { text: strings.premiumRedeemCta } }),
  };
}

/**
 * A missing card and an empty object both count as no card. If an empty object passed, subtracting
 * its stampsRemaining would give NaN.
 */
const isCard = (card: StampCardProgramme['currentStampCard']): card is StampCard =>
  Object.keys(card ?? {}).length > 0;

/** All that the member has ever earned, whatever has become of the cards. */
export function countStamps(answer: StampCardProgramme) {
  const { currentStampCard: current, completedStampCards, redeemedStampCards } = answer;
  // Cards waiting and cards already entered both count, so the total stays the same when a card
  // moves from one list to the other. One of each and a current card with 2 of five stamps
  // remaining give 2 × 5 + 3 = 13.
  const fullCards = (completedStampCards?.length ?? 0) + (redeemedStampCards?.length ?? 0);
  const onCurrentCard = isCard(current) ? STAMPS_OF_A_CARD - current.stampsRemaining : 0;
  return fullCards * STAMPS_OF_A_CARD + onCurrentCard;
}

/** The full cards come first. */
export function mapProgramme(answer: StampCardProgramme | null | undefined) {
  if (!answer) return { stampCards: [], isProgrammeCompleted: false };
  const { programme, currentStampCard, completedStampCards, redeemedStampCards } = answer;
  const stampCards = (completedStampCards ?? []).map((card) => mapStampCard(card, 'confirm'));
  if (isCard(currentStampCard)) stampCards.push(mapStampCard(currentStampCard, 'progress'));
  return {
    stampCards,
    // Without a limit there is no last card.
    isProgrammeCompleted: (redeemedStampCards ?? []).length === programme.maxStampCards,
  };
}

export function mapPrizeDrawContent(entry: PrizeDrawEntry): PrizeDrawInfo {
  // Without a day the subtitle is empty, so the prefix does not stand alone. Prizes come from the
  // first group of the entry, cut to PRIZES_SHOWN, and a missing link in the chain down to the
  // image gives null.
  const day = formatDay(entry.date);
  return {
    title: entry.titleText,
    subtitle: day ? `${entry.datePrefixText} ${day}` : '',
    paragraphText: entry.paragraphText ?? '',
    cards: (entry.cards?.[0]?.cards ?? []).slice(0, PRIZES_SHOWN).map((card) => ({
      id: card.uid,
      title: card.cardTitle,
      subtitle: card.subTitle,
      imageUrl: card.backgroundMedia?.backgroundImage?.file?.url ?? null,
    })),
  };
}
