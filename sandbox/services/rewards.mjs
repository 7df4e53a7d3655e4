/*
 * Keeps the stamp cards of each member and moves them from current to completed to redeemed. The
 * cards are made on first use from the member's kind of beginning and then live on the member, so
 * reading, stamping and redeeming all work on the same lists. Stamps fill the current card, and
 * only a completed card can be redeemed.
 */
import { ServiceError } from '../http.mjs';
import { memberOf } from './sessions.mjs';

const STAMPS = 5;

/** The cards that a sample member begins with. */
const BEGINNINGS = {
  new: { maxStampCards: null, current: null, completed: 0, redeemed: 0 },
  usual: { maxStampCards: null, current: 2, completed: 1, redeemed: 1 },
  all: { maxStampCards: 1, current: null, completed: 0, redeemed: 1 },
};

/**
 * Ids are numbered in the order of taking: "usual" gets 1 for the redeemed card, 2 for the
 * completed one and 3 for the current one with 2 stamps to go. The function "take" goes on
 * counting in the inner object, not in the returned copy, whose "number" stays as it was.
 */
function begin(member) {
  const { maxStampCards, current, completed, redeemed } = BEGINNINGS[member.stamps];
  const cards = { maxStampCards, number: 0, current: {}, completed: [], redeemed: [] };
  const take = (stampsRemaining) => ({ id: `${member.id}-${++cards.number}`, stampsRemaining });
  for (let count = 0; count < redeemed; count++) cards.redeemed.push(take(0));
  for (let count = 0; count < completed; count++) cards.completed.push(take(0));
  if (current) cards.current = take(current);
  return { ...cards, take };
}

const cardsOf = (member) => (member.stampCards ??= begin(member));

/**
 * Stamps run over into the next card. With 2 remaining, 3 more stamps bring it to 1, then to 0,
 * which completes it and starts a card of 5, and the last leaves that one at 4.
 */
export function addStamps(member, count) {
  const cards = cardsOf(member);
  for (let added = 0; added < count; added++) {
    // A member may begin with an empty object for a card, which has no id and no count to reduce.
    if (!cards.current.id) cards.current = cards.take(STAMPS);
    cards.current.stampsRemaining -= 1;
    if (cards.current.stampsRemaining > 0) continue;
    cards.completed.push(cards.current);
    cards.current = cards.take(STAMPS);
  }
}

const programme = (member) => {
  const { maxStampCards, current, completed, redeemed } = cardsOf(member);
  return {
    programme: { maxStampCards, endDate: '2034-12-31T23:59:59.000Z' },
    currentStampCard: current,
    completedStampCards: completed,
    redeemedStampCards: redeemed,
  };
};

export const stamps = {
  name: 'stamps',
  routes: [
    ['GET 1.0/programmes/:id/cards', (call) => programme(memberOf(call))],
    [
      'POST 1.0/programmes/:id/cards/:card/redeem',
      (call) => {
        const cards = cardsOf(memberOf(call));
        const isAsked = ({ id }) => id === call.params.card;
        // Only completed cards are searched. A card that is still filling or was already redeemed
        // is told apart as 409 from an unknown one, which is 404.
        const index = cards.completed.findIndex(isAsked);
        if (index < 0) {
          throw [cards.current, ...cards.redeemed].some(isAsked)
            ? new ServiceError(409, 'That card is not full, or has been entered')
            : new ServiceError(404, 'No such card');
        }
        // The splice takes the card out and hands it to the redeemed list in one step, so it is
        // never in both.
        cards.redeemed.push(...cards.completed.splice(index, 1));
        return { success: true };
      },
    ],
    [
      'POST 1.0/programmes/:id/addStamp',
      (call) => {
        addStamps(memberOf(call), 1);
        return { success: true };
      },
    ],
    [
      'POST 1.0/programmes/:id/bulkAddStamps',
      (call) => {
        addStamps(memberOf(call), call.body?.length ?? 0);
        return { success: true };
      },
    ],
  ],
};
