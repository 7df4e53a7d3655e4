import { reportFailure } from '@/core/analytics/reportFailure';
import type { User } from '@/core/api/account';
import { ApiClient } from '@/core/api/ApiClient';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { notePrize, readPrizeNote } from '@/core/rewards/prizeNotes';
import { STAMP_PROGRAMME, STAMPS_OF_A_CARD } from '@/core/rewards/stampProgramme';

import { enterCard } from './enterCard';
import { countStamps } from './programme';

const BONUS = 'experiment_referral_improvements_allocated';

type MemberId = User['id'];

async function enterFullCard(id: string | number) {
  const isEntered = await enterCard(id);
  if (!isEntered) reportFailure('Error while redeeming stamp card, RefferedPrizeScreen');
  return isEntered;
}

async function giveAndEnter(memberId: MemberId) {
  const isOver = requestHandler.watchSession();
  // An answer may come late: whatever is asked for next would be for whoever has signed in since.
  const checkSession = () => {
    if (isOver()) throw new Error('The member has signed out');
  };
  const getCards = async () => {
    checkSession();
    const programme = await ApiClient.getCardsForProgramme(STAMP_PROGRAMME);
    checkSession();
    return programme;
  };

  const before = await getCards();
  const stamps = countStamps(before);
  const { stampsBefore = Infinity } = await readPrizeNote(memberId);
  const [fullCard] = before.completedStampCards ?? [];
  const isEntered = fullCard && (await enterFullCard(fullCard.id));
  // The app was closed before the answer, or that was lost. Without a full card there is nothing left to do.
  if (stamps >= stampsBefore + STAMPS_OF_A_CARD) return isEntered ?? true;

  checkSession();
  await notePrize(memberId, { stampsBefore: stamps });
  await ApiClient.addBulkStamps(STAMP_PROGRAMME, STAMPS_OF_A_CARD, BONUS).catch((error) =>
    reportFailure('Error while adding stamps, RefferedPrizeScreen', error),
  );
  const { completedStampCards } = await getCards();
  // The service may still list the card that has just been entered.
  const newCard = completedStampCards?.find(({ id }) => id !== fullCard?.id);
  const isNewEntered = newCard !== undefined && (await enterFullCard(newCard.id));
  return isNewEntered || isEntered === true;
}

/** By session. */
const runs = new Map<number, Promise<boolean>>();

/**
 * Gives an invited member a card full of stamps, enters it into the prize draw, and tells whether that
 * worked. Something else may take the screen's place for a while, and then it begins anew: what is under
 * way or has worked is not done a second time.
 */
export function enterPrizeDraw(memberId: MemberId) {
  const { session } = requestHandler;
  const begin = () =>
    giveAndEnter(memberId).catch((error) => {
      reportFailure('Error while entering the prize draw, RefferedPrizeScreen', error);
      return false;
    });
  const run = runs.get(session) ?? begin();
  runs.set(session, run);
  run.then((hasWorked) => hasWorked || runs.delete(session));
  return run;
}
