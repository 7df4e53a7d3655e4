import { ServiceError } from '../http.mjs';
import { memberOf } from './sessions.mjs';

const STAMPS = 5;

const cardsOf = (member) =>
  (member.stampCards ??= {
    current: { id: `${member.id}-3`, stampsRemaining: 2 },
    completed: [{ id: `${member.id}-2`, stampsRemaining: 0 }],
    redeemed: [{ id: `${member.id}-1`, stampsRemaining: 0 }],
  });

function addStamps(member, count) {
  const cards = cardsOf(member);
  for (let added = 0; added < count; added++) {
    cards.current.stampsRemaining -= 1;
    if (cards.current.stampsRemaining > 0) continue;
    cards.completed.push(cards.current);
    const number = 1 + cards.completed.length + cards.redeemed.length;
    cards.current = { id: `${member.id}-${number}`, stampsRemaining: STAMPS };
  }
}

const programme = (member) => {
  const cards = cardsOf(member);
  return {
    programme: { maxStampCards: null, endDate: '' },
    currentStampCard: cards.current,
    completedStampCards: cards.completed,
    redeemedStampCards: cards.redeemed,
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
        const index = cards.completed.findIndex(({ id }) => id === call.params.card);
        if (index < 0) throw new ServiceError(404, 'No such full card');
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
