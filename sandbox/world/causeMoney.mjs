/** What administrators see of the donations to their cause. Amounts are in pence. */

/** How many donations came from supporters who are no sample members. */
const FROM_OTHERS = {
  'Barnaby Cat Rescue': 20,
  'Valley Mountain Rescue': 5000,
  'The Friends of the Upper Wharfedale Railway Footbridge, Signal Box and Station Clock Trust': 12,
};

const FIRST_NAMES = [
  'Bea',
  'Cal',
  'Dee',
  'Eli',
  'Fern',
  'Gus',
  'Hope',
  'Idris',
  'Juno',
  'Kit',
  'Lola',
];
const LAST_NAMES = ['Marlow', 'Nash', 'Orchard', 'Penrose', 'Quayle', 'Rushton', 'Sorrell'];
const STATUSES = ['Pending', 'Pending', 'Investigating', 'Confirmed', 'Tobepaid', 'Declined'];
const HOUR = 60 * 60 * 1000;

/** What differs from an ordinary donation, by its place in the list. */
const SPECIAL = {
  3: {
    transactionType: 'Referral',
    status: 'Paid',
    reason: 'Welcome bonus',
    transactionValue: null,
  },
  5: { status: 'Queued' },
  8: { userName: undefined },
  11: { donationAmount: 150.5 },
  14: { transactionType: 'Goodwill', reason: 'Sorry that your order was not tracked' },
};

/** Each cause has donors and amounts of its own. */
function makeDonation(world, cause, place) {
  const lot = cause.id + place;
  return {
    id: cause.id * 100_000 + place,
    // The latest ones are still on their way.
    status: place < 18 ? STATUSES[place % STATUSES.length] : 'Paid',
    donationAmount: 80 + ((lot * 389) % 1177),
    transactionValue: 1500 + ((lot * 977) % 9000),
    donationDate: new Date(world.now().getTime() - (place + 1) * 7 * HOUR).toISOString(),
    transactionType: 'Retailer',
    userName: `${FIRST_NAMES[lot % FIRST_NAMES.length]} ${LAST_NAMES[lot % LAST_NAMES.length]}`,
    reason: null,
    ...SPECIAL[place],
  };
}

const asSeenByCause = (world, { visit, comments, memberId, ...donation }) => {
  const { firstName, lastName } = world.members.find(({ id }) => id === memberId).user;
  return { ...donation, userName: `${firstName} ${lastName}`, reason: comments };
};

/** Newest first. */
export function donationsTo(world, cause) {
  const ofMembers = world.transactions
    .filter(({ causeId }) => causeId === cause.id)
    .map((donation) => asSeenByCause(world, donation));
  const ofOthers = Array.from({ length: FROM_OTHERS[cause.name] ?? 0 }, (_, place) =>
    makeDonation(world, cause, place),
  );
  return [...ofMembers, ...ofOthers].sort((a, b) => b.donationDate.localeCompare(a.donationDate));
}

/** Sums by status. What is not on its way any more has been paid. */
export function sumsOf(world, cause) {
  const donations = donationsTo(world, cause);
  const sumOf = (status) =>
    donations
      .filter((donation) => donation.status === status)
      .reduce((total, { donationAmount }) => total + donationAmount, 0);
  const open = {
    Tobepaid: sumOf('Tobepaid'),
    Confirmed: sumOf('Confirmed'),
    Pending: sumOf('Pending'),
    Investigating: sumOf('Investigating'),
  };
  const onItsWay = Object.values(open).reduce((total, sum) => total + sum, 0);
  return { Paid: Math.max(0, Math.round(cause.donationTotal * 100) - onItsWay), ...open };
}

/** What each quarter brought, newest first, as a share of all that a cause has raised. */
const SHARES = [0.04, 0.05, 0.09, 0.03, 0.06];
const LEAST_PAID = 15;

/** A cause's payments in pounds, newest first. That of the current quarter is still to come. */
export const statementsOf = ({ donationTotal }, now) =>
  SHARES.map((share, age) => {
    const quarter = new Date(
      Date.UTC(now.getUTCFullYear(), 3 * (Math.floor(now.getUTCMonth() / 3) - age)),
    );
    return {
      title: quarter.toLocaleDateString('en-GB', {
        month: 'long',
        year: 'numeric',
        timeZone: 'UTC',
      }),
      value: Number((donationTotal * share).toFixed(2)),
      paid: age > 0,
    };
  }).filter(({ value }) => value >= LEAST_PAID);
