/*
 * Makes up the figures that the app shows about causes and members: donation totals, leaderboards,
 * referrals and the yearly summary. The sample members' own transactions give real sums, and since
 * they are only a few of the supporters, the rest is estimated from a cause's donationTotal.
 * Amounts of transactions are in pence, while donationTotal and the answers are in pounds, so sums
 * are divided by 100 on the way. Some routes ask for a fixed header, others for a signed-in
 * member.
 */
import { details, Reply, withHeader } from '../http.mjs';
import { KEYS } from '../settings.mjs';
import { causeById } from '../world/causes.mjs';
import { raisedPence } from '../world/members.mjs';
import { createMessages } from '../world/messages.mjs';
import { findCause } from './findCause.mjs';
import { memberOf } from './sessions.mjs';

/**
 * Parses the limits once and returns a test for many dates. Both limits belong to the range.
 */
const between = ({ startDate, endDate }) => {
  const from = new Date(startDate);
  const until = new Date(endDate);
  return (text) => new Date(text) >= from && new Date(text) <= until;
};

const A_DAY = 24 * 60 * 60 * 1000;
/** What an order raises on average. */
const USUAL_POUNDS = 2.6;

/** A cause's orders in so many days: it raised what it has in some four years. */
const usualOrders = (cause, days) =>
  Math.round(((cause?.donationTotal ?? 0) * days) / 1500 / USUAL_POUNDS);

const withProxyToken = (routes) =>
  withHeader('Authorization', `Bearer ${KEYS.ITERABLE_AUTH_TOKEN}`, routes);

/** The service's proxy in front of the marketing platform. */
export const marketingProxy = {
  name: 'marketing proxy',
  routes: withProxyToken([
    [
      'GET donations/stats/',
      ({ world, query }) => {
        const within = between(query);
        const causeId = Number(query.causeId);
        // Declined donations are left out of both the sum and the count.
        const donations = world.transactions.filter(
          (donation) =>
            donation.causeId === causeId &&
            donation.status !== 'Declined' &&
            within(donation.donationDate),
        );
        const pence = donations.reduce((total, { donationAmount }) => total + donationAmount, 0);
        // The sample members are a few of the supporters; the others' part goes by the cause's size.
        const days = (new Date(query.endDate) - new Date(query.startDate)) / A_DAY;
        // A cause with a donationTotal of 15000 gets 15000 * 30 / 1500 / 2.6, rounded to 115
        // orders, for 30 days. These add 115 * 2.6 = 299 pounds to the members' own donations. An
        // unknown cause gets no orders and no error.
        const orders = usualOrders(causeById(world, causeId), days);
        return {
          donationTotal: Number((pence / 100 + orders * USUAL_POUNDS).toFixed(2)),
          numberDonations: donations.length + orders,
        };
      },
    ],
    [
      'POST users/getByEmail',
      ({ world, body }) => {
        // An email that nobody has leaves "user" undefined instead of raising an error.
        const member = world.members.find(({ email }) => email === body?.email);
        const dataFields = member && {
          firstName: member.user.firstName,
          nickname: member.user.firstName,
          profile: { city: 'Leeds' },
          tags: ['winter', 'books'],
          empty: null,
        };
        return { user: member && { email: member.email, dataFields } };
      },
    ],
  ]),
};

/** The marketing platform itself. */
export const marketing = {
  name: 'marketing platform',
  routes: withHeader('Api-Key', KEYS.ITERABLE_API_KEY, [
    [
      'GET embedded-messaging/messages',
      ({ world, query }) => {
        const placements = createMessages(world);
        const reader = world.members.find(({ email }) => email === query.email);
        // For a reader with gaps the first message of the first placement loses its elements, so
        // createMessages must supply at least that one.
        if (reader?.hasGaps) delete placements[0].embeddedMessages[0].elements;
        return { placements };
      },
    ],
    ['POST embedded-messaging/events/:event', () => ({})],
  ]),
};

export const causeStats = {
  name: 'cause statistics',
  routes: withProxyToken([
    [
      'GET causes/:id/',
      ({ world, params }) => {
        // The prefix makes findCause go by the numeric id, as a bare number would be taken for a
        // hash.
        const cause = findCause(world, `id:${params.id}`);
        return {
          supporterCountFromTo: Math.floor(cause.numberOfSupporters / 40),
          supporterCount: cause.numberOfSupporters,
        };
      },
    ],
  ]),
};

const FIRST_NAMES = 'Ada Ben Cleo Dev Esme Finn Grace Hugo Iris Jude'.split(' ');

/**
 * Forty supporters with falling amounts: index 0 is "Ada A." with 310.4, index 1 "Ben H." with
 * 310.4 / 1.35, about 229.93. As the list is fixed, a leaderboard looks the same on each request.
 */
const SUPPORTERS = Array.from({ length: 40 }, (_, index) => ({
  name: `${FIRST_NAMES[index % 10]} ${String.fromCharCode(65 + ((index * 7) % 26))}.`,
  amountRaised: 310.4 / (1 + index * 0.35),
}));

/** Who raised most for a cause: the sample members, and others made up to its size. */
function leaderboardOf({ world, params }) {
  // Sample members keep what they really raised; only the made-up supporters are scaled.
  const cause = findCause(world, `id:${params.id}`);
  const members = world.members
    .filter(({ causeId }) => causeId === cause.id)
    .map((member) => ({
      id: member.id,
      name: `${member.user.firstName} ${member.user.lastName.slice(0, 1)}.`,
      amountRaised: raisedPence(member) / 100,
    }));
  // Fills up to the cause's number of supporters: with 12 supporters and 3 sample members, 9 are
  // added. Without the lower limit of 0, a negative end would make slice keep most of the list
  // instead of none.
  const others = SUPPORTERS.slice(0, Math.max(0, cause.numberOfSupporters - members.length));
  const total = others.reduce((sum, { amountRaised }) => sum + amountRaised, 0);
  // Shrinks the made-up amounts so that together they do not exceed what the cause has received:
  // 540 against a donationTotal of 270 gives 0.5. They are never enlarged. With no others the
  // total is 0, but then there is nothing to multiply either.
  const share = Math.min(1, cause.donationTotal / total);
  // Sorting comes before numbering, so position 1 is the highest amount, and rounding comes last,
  // so it cannot change the order. Made-up supporters have no id, which keeps them from being
  // taken for the signed-in member.
  return [
    ...members,
    ...others.map(({ name, amountRaised }) => ({ name, amountRaised: amountRaised * share })),
  ]
    .sort((one, other) => other.amountRaised - one.amountRaised)
    .map(({ id, name, amountRaised }, index) => ({
      id,
      user: { name, avatar: `${world.site}/images/no-image.svg` },
      leaderboard: { amountRaised: Number(amountRaised.toFixed(2)), position: index + 1 },
    }));
}

export const supporterList = {
  name: 'supporter list',
  routes: [
    [
      'GET causes/:id/supporter-list',
      (call) => {
        // Only the check for a session matters here; the list is the same for all members.
        memberOf(call);
        // Positions start at 1 and indexes at 0, so slicing from position 15 begins with position
        // 16. The defaults give positions 1 to 15.
        const from = Number(call.query.exclusiveFromPosition ?? 0);
        const until = from + Number(call.query.limit ?? 15);
        return { supporterList: leaderboardOf(call).slice(from, until) };
      },
    ],
    [
      'GET causes/:id/supporter-list/me',
      (call) => {
        // A member who supports another cause is not on this leaderboard, so "supporter" is then
        // undefined, while a member with gaps gets null for the whole answer.
        const { id: ownId, hasGaps } = memberOf(call);
        return hasGaps ? null : { supporter: leaderboardOf(call).find(({ id }) => id === ownId) };
      },
    ],
  ],
};

export const referrals = {
  name: 'referrals',
  routes: [
    [
      'GET referral',
      (call) => {
        const { referral } = memberOf(call);
        // This service has no envelope for its errors.
        if (!referral) return new Reply(404, { code: 404, message: 'No referral' });
        // Counted from the present moment on each request, so a referral with 3 days left always
        // ends three days ahead.
        const expiry = new Date(call.world.now().getTime() + referral.daysLeft * A_DAY);
        return details({
          raisedSoFar: referral.raisedSoFar,
          referralExpiryDate: expiry.toISOString(),
        });
      },
    ],
  ],
};

/**
 * The share text is put together from the number and the title, so these two have to read as one
 * phrase.
 */
const page = (screen_type, big_number, title_text, body_text, retailer_logo_urls = null) => ({
  screen_type,
  big_number,
  title_text,
  body_text,
  share_text: `${big_number} ${title_text}`,
  retailer_logo_urls,
});

/** What the member raised; members who raised nothing have no pages of their own. */
function summariseMember(member) {
  // Returning an empty list drops a transaction, so this filters and unwraps in one go: what
  // remains are the visits of transactions that were not declined.
  const visits = member.transactions.flatMap(({ status, visit }) =>
    visit && status !== 'Declined' ? visit : [],
  );
  if (visits.length === 0) return { pages: [], cards: [] };

  const raised = `£${(raisedPence(member) / 100).toFixed(2)}`;
  // Keyed by name, so two orders at one shop count as one brand. The shop keeps its first place in
  // the order, with the logo of its latest entry in the list.
  const shops = new Map(
    visits.map(({ retailerName, retailerLogo }) => [retailerName, retailerLogo]),
  );
  const pages = [
    page('personal total', raised, 'raised by you', 'Every order counted.'),
    page(
      'personal retailers',
      String(shops.size),
      shops.size === 1 ? 'shop visited' : 'shops visited',
      'These were your favourites.',
      [...shops.values()].slice(0, 3),
    ),
  ];
  // The id is added only to the member's own pages, and as text.
  return {
    pages: pages.map((item) => ({ ...item, supporter_id: String(member.user.id) })),
    cards: [
      `You raised ${raised} without spending a penny extra`,
      `You shopped with ${shops.size} different brands`,
    ],
  };
}

export const summaryPlayback = {
  name: 'summary playback',
  routes: [
    [
      'GET wrapped-yearly',
      (call) => {
        const member = memberOf(call);
        const { pages, cards } = summariseMember(member);
        const cause = causeById(call.world, member.causeId);
        // The best month is taken as 50 usual days. A donationTotal of 15000 gives 192 orders,
        // 499.2 pounds and so "£499"; without a cause it is "£0".
        const bestMonth = `£${Math.round(usualOrders(cause, 50) * USUAL_POUNDS).toLocaleString('en-GB')}`;
        return details({
          wrappedData: {
            personal: pages,
            cause: [
              page(
                'cause biggest month donations',
                bestMonth,
                'in the best month',
                'November was a good one.',
              ),
              page(
                'cause tb percent',
                '38%',
                'came by the reminder',
                'A little nudge goes a long way.',
              ),
            ],
            general: [
              page('general total', '£2.1m', 'raised by everyone', 'For thousands of causes.'),
            ],
          },
          wrappedSummaryData: {
            page_title: 'Your year',
            first_content_title: 'Highlights',
            stats_cards: [
              ...cards,
              `November was the best month of your cause: ${bestMonth}`,
              '38% of its donations came by the reminder',
              'Together we raised £2.1m for good causes',
            ],
            second_content_title: 'Did you know?',
            bullet_points: [
              'Most donations come from everyday shopping.',
              'A holiday raises as much as forty baskets of groceries.',
            ],
            share_text: 'My year of free donations',
          },
        });
      },
    ],
  ],
};
