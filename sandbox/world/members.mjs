import { causeById } from './causes.mjs';
import { sha1 } from './retailers.mjs';

export const PASSWORD = 'quillbury';

/**
 * The sample members. `donations` is the number of rows in the history; `cause` and `administers`
 * name causes by their place in the list of causes. `stamps` says how full the stamp cards are: "new",
 * "usual", or "all" that there can be. `referral` is the bonus of somebody who was invited.
 */
const MEMBERS = [
  {
    name: 'Sam Ashdown',
    email: 'sam@quillbury.test',
    cause: 0,
    donations: 27,
    mobile: '07700 900142',
    favourites: [0, 8, 15, 26, 36, 43],
  },
  {
    name: 'Nia Newcombe',
    email: 'nia@quillbury.test',
    cause: 1,
    donations: 0,
    favourites: [],
    stamps: 'new',
    // Could see how the bonus stands, but nobody invited her.
    referral: null,
  },
  {
    name: 'Alex Okafor',
    email: 'alex@quillbury.test',
    cause: 4,
    donations: 25,
    favourites: [4, 21],
    administers: [4, 7, 5],
  },
  {
    name: 'Rowan Pike',
    email: 'rowan@quillbury.test',
    cause: 'partner',
    donations: 6,
    favourites: [1, 9],
  },
  { name: 'Gail Outwood', email: 'gail@quillbury.test', cause: 2, donations: 3, favourites: [2] },
  // Each of these sees something before home when the app starts.
  {
    name: 'Inga Moorland',
    email: 'interstitial@quillbury.test',
    starts: { tenancy: 'winter-sun' },
  },
  {
    name: 'Petra Lindqvist',
    email: 'product-message@quillbury.test',
    starts: { product: 'product-1' },
  },
  {
    name: 'Dov Marchetti',
    email: 'data-message@quillbury.test',
    starts: { product: 'member-data' },
  },
  { name: 'Toby Fairweather', email: 'joined-today@quillbury.test', joinedToday: true },
  { name: 'Stella Winterbourne', email: 'streaks@quillbury.test', hasStreaks: true },
  { name: 'Cora Fullerton', email: 'all-stamps@quillbury.test', stamps: 'all' },
  // A prize greets her at the first sign-in.
  { name: 'Ines Marlow', email: 'invited@quillbury.test', stamps: 'new', isInvited: true },
  {
    name: 'Ravi Hollins',
    email: 'referral-pending@quillbury.test',
    referral: { raisedSoFar: 350, daysLeft: 21 },
  },
  {
    name: 'Mina Farrow',
    email: 'referral-success@quillbury.test',
    referral: { raisedSoFar: 500, daysLeft: 7 },
  },
  {
    name: 'Otis Garland',
    email: 'referral-expired@quillbury.test',
    referral: { raisedSoFar: 120, daysLeft: -2 },
  },
  // Has no choice of causes, but one with a long name.
  { name: 'Hanna Brook', email: 'one-cause@quillbury.test', administers: [8] },
  // The service knows little about the one's cause, for which nobody raises anything, and of none for
  // the other.
  { name: 'Blythe Marsden', email: 'plain-cause@quillbury.test', cause: 9, donations: 0 },
  {
    name: 'Noel Tarrant',
    email: 'no-cause@quillbury.test',
    cause: 9,
    donations: 0,
    hasLostCause: true,
  },
  // The services leave out of his answers what they may.
  {
    name: 'Gus Lacey',
    email: 'gaps@quillbury.test',
    donations: 0,
    hasGaps: true,
    starts: { card: 'without-content' },
  },
  // The same for somebody who administers a cause.
  { name: 'Greta Holt', email: 'admin-gaps@quillbury.test', administers: [3], hasGaps: true },
  // More than one page of favourites, the last two from shops with gaps in their data. The ids of her
  // stores are text in one answer and numbers in the other.
  {
    name: 'Fay Collinwood',
    email: 'many-favourites@quillbury.test',
    favourites: [...Array.from({ length: 28 }, (_, place) => place), -2, -1],
    hasTextIds: true,
  },
].map((sample) => ({ cause: 3, donations: 4, favourites: [0, 15], stamps: 'usual', ...sample }));

export function makeMember(
  world,
  {
    id,
    firstName,
    lastName,
    email,
    password,
    cause,
    administers = [],
    mobile = '',
    joined = world.now(),
    starts = {},
    hasStreaks = false,
    stamps = 'new',
    isInvited = false,
    referral,
  },
) {
  const adminCauses = administers.map(({ id: causeId, hash, name, uri }) => ({
    id: causeId,
    hash,
    name,
    uri,
  }));
  return {
    id,
    email,
    password,
    causeId: cause.id,
    favourites: [],
    transactions: [],
    biometrics: new Map(),
    stamps,
    stampCards: undefined,
    hasStreaks,
    referral,
    user: {
      id,
      hash: sha1(email),
      firstName,
      lastName,
      emailAddress: email,
      avatar: `${world.site}/images/no-image.svg`,
      adminCauses,
      isCauseAdmin: adminCauses,
      uniqueCode: sha1(email).slice(0, 8).toUpperCase(),
      mobile,
      registrationDate: joined.toISOString(),
    },
    udo: {
      android_app_interstitial_product: starts.product,
      ios_app_interstitial_product: starts.product,
      android_app_interstitial_tenancy: starts.tenancy,
      ios_app_interstitial_tenancy: starts.tenancy,
      personalisation: false,
      panel_personalisation: 'default',
      ad_inventory_app_banner: 'winter-banner',
      ad_inventory_ios_app_campaign_card: starts.card ?? 'reminder-card',
      ad_inventory_android_app_campaign_card: starts.card ?? 'reminder-card',
      history_installed_ios_dr: false,
      experiment_referral_improvements_allocated: isInvited ? 'treatment' : undefined,
    },
  };
}

export function addSampleMembers(world) {
  const partnerCause = world.causes.find(({ partnerUri }) => partnerUri?.startsWith(world.edition));
  MEMBERS.forEach((sample, index) => {
    const [firstName, lastName] = sample.name.split(' ');
    const member = makeMember(world, {
      id: 42 + index,
      firstName,
      lastName,
      email: sample.email,
      password: PASSWORD,
      cause:
        sample.cause === 'partner' ? (partnerCause ?? world.causes[3]) : world.causes[sample.cause],
      administers: sample.administers?.map((place) => world.causes[place]),
      mobile: sample.mobile,
      joined: sample.joinedToday ? world.now() : new Date('2021-03-14T09:30:00.000Z'),
      starts: sample.starts,
      hasStreaks: sample.hasStreaks,
      stamps: sample.stamps,
      isInvited: sample.isInvited,
      referral: sample.referral,
    });
    member.hasGaps = sample.hasGaps;
    member.hasTextIds = sample.hasTextIds;
    member.favourites = sample.favourites.map((place) => world.retailers.at(place).hash);
    world.members.push(member);
    addHistory(world, member, sample.donations);
    if (sample.hasLostCause) member.causeId = undefined;
  });
}

const STATUSES = [
  'Pending',
  'Pending',
  'Confirmed',
  'Tobepaid',
  'Paid',
  'Paid',
  'Declined',
  'Investigating',
  'Paid',
];
const EXTRA_TYPES = { 6: 'Goodwill', 11: 'CompetitionPrize', 17: 'Referral', 22: 'ZodaRizovo' };
/** The age of a shop's donation whose visit is not known any more. */
const WITHOUT_VISIT = 14;
/** The age of a donation that was worked out to half a penny. */
const ODD = 8;
const DAY = 24 * 60 * 60 * 1000;

function addHistory(world, member, count) {
  for (let age = count; age >= 1; age--) {
    const retailer = world.retailers[(age * 7 + member.id) % 50];
    const when = new Date(world.now().getTime() - age * 11 * DAY - age * 3_700_000);
    const extraType = EXTRA_TYPES[age];
    addTransaction(world, member, {
      when,
      retailer: extraType || age === WITHOUT_VISIT ? undefined : retailer,
      transactionType: extraType ?? 'Retailer',
      status: extraType ? 'Paid' : STATUSES[age % STATUSES.length],
      transactionValue: extraType ? null : 1499 + ((age * 977) % 9000),
      donationAmount: extraType ? 500 : 55 + ((age * 137) % 640) + (age === ODD ? 0.5 : 0),
    });
  }
}

export function addTransaction(
  world,
  member,
  {
    when,
    retailer,
    transactionType = 'Retailer',
    status = 'Pending',
    transactionValue,
    donationAmount,
  },
) {
  const cause = causeById(world, member.causeId);
  const transaction = {
    id: world.nextId(),
    memberId: member.id,
    causeId: cause?.id,
    transactionType,
    status,
    donationAmount,
    transactionValue,
    donationDate: when.toISOString(),
    transactionDate: when.toISOString(),
    causeName: cause?.name,
    comments: status === 'Declined' ? 'The shop told us that the order was returned.' : null,
    ...(retailer && { visit: { retailerName: retailer.name, retailerLogo: retailer.logoUri } }),
  };
  world.transactions.unshift(transaction);
  member.transactions.unshift(transaction);
  return transaction;
}

export const raisedPence = (member) =>
  member.transactions
    .filter(({ status }) => status !== 'Declined')
    .reduce((total, { donationAmount }) => total + donationAmount, 0);
