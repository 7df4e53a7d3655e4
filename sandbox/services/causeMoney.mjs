/*
 * Answers an administrator's questions about the money of a cause. Each route passes through one
 * wrapper, which looks up the signed-in member, then the cause, and compares the two before any
 * figures are gathered, so the functions handed to it only shape an answer.
 */
import { details, pageOf, ServiceError } from '../http.mjs';
import { donationsTo, statementsOf, sumsOf } from '../world/causeMoney.mjs';
import { findCause } from './findCause.mjs';
import { memberOf } from './sessions.mjs';

/** Only its administrators see what a cause gets from whom. */
function administeredCause(call) {
  const { adminCauses } = memberOf(call).user;
  const cause = findCause(call.world, call.params.id);
  // Compares ids because the path may name the cause by its hash or by "id:" and its id.
  if (!adminCauses.some(({ id }) => id === cause.id)) throw new ServiceError(403, 'Not your cause');
  return cause;
}

const forCause = (path, answer) => [
  `GET causes/:id/${path}`,
  (call) => details(answer(call.world, administeredCause(call), call.query)),
];

export const causeMoneyRoutes = [
  forCause('transactions', (world, cause, query) => {
    // The whole list is kept beside the page cut from it, so that totalTransactions counts all
    // donations and not just those on the page.
    const all = donationsTo(world, cause);
    return {
      transactions: pageOf(all, query),
      stats: {
        totalAmount: Math.round(cause.donationTotal * 100),
        totalTransactions: all.length,
      },
      filters: {},
    };
  }),
  forCause('transactions/stats', (world, cause) => ({
    stats: { ...sumsOf(world, cause), Declined: 0 },
  })),
  forCause('donations/totals', (world, cause) => ({ totals: sumsOf(world, cause) })),
  forCause('statements', (world, cause) => ({ statements: statementsOf(cause, world.now()) })),
];
