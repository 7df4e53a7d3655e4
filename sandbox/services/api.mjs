/*
 * Answers the main API's calls from the in-memory world: signing in and up, the member's own data,
 * retailers, causes, settings and events. Handlers get the call together with the shared context,
 * change the world in place where needed and mostly wrap their result in `details`. They refuse by
 * throwing a ServiceError, whose ready reply the server sends. Changes last until a reset replaces
 * the world.
 */
import { details, pageOf, ServiceError, withHeader } from '../http.mjs';
import { KEYS } from '../settings.mjs';
import { causeById } from '../world/causes.mjs';
import { CATEGORIES } from '../world/retailers.mjs';
import { makeMember, raisedPence } from '../world/members.mjs';
import { appleSignInRoutes } from './appleSignIn.mjs';
import { causeMoneyRoutes } from './causeMoney.mjs';
import { findCause } from './findCause.mjs';
import { memberOf, openSession, sessionRoutes } from './sessions.mjs';

const withPublicKey = (routes) =>
  withHeader('X-Authorization', KEYS.API_V3_AUTHORISATION_KEY, routes);

/** The member as the service tells it: with the amount that the history adds up to. */
const memberDetails = (world, member) => ({
  user: {
    ...member.user,
    amountRaised: {
      amount: member.hasGaps ? null : (raisedPence(member) / 100).toFixed(2),
      currency: 'GBP',
    },
  },
  cause: causeById(world, member.causeId) ?? null,
});

/**
 * The answer to a sign-in carries the same member details as `GET user/me`, so both go through
 * `memberDetails`.
 */
const signIn = (world, member) => openSession(world, member, details(memberDetails(world, member)));

/**
 * For routes about a single retailer, where an unknown hash ends the request with 404.
 */
function findRetailer({ retailers }, hash) {
  const retailer = retailers.find((candidate) => candidate.hash === hash);
  if (!retailer) throw new ServiceError(404, 'Retailer not found');
  return retailer;
}

/**
 * The stats cover the whole history, not the page, and only the amount leaves declined donations
 * out. With donations of 2, 3 and a declined 5, two to a page, page 1 lists two, the amount is 5
 * and the count 3.
 */
function transactionPage(all, query) {
  const counted = all.filter(({ status }) => status !== 'Declined');
  return details({
    transactions: pageOf(all, query),
    stats: {
      totalAmount: counted.reduce((total, { donationAmount }) => total + donationAmount, 0),
      totalTransactions: all.length,
    },
    filters: {},
  });
}

/**
 * Donations under investigation are counted as pending. A status that isn't named here is counted
 * nowhere.
 */
const countByStatus = (all) => {
  const count = (...statuses) => all.filter(({ status }) => statuses.includes(status)).length;
  return {
    confirmed: count('Confirmed'),
    declined: count('Declined'),
    paid: count('Paid'),
    pending: count('Pending', 'Investigating'),
    tobepaid: count('Tobepaid'),
  };
};

const accounts = [
  [
    'POST login',
    ({ world, body }) => {
      // The typed address is trimmed and put in lower case, so the stored ones must be in lower
      // case to match; sign-up sees to that. The password has to match exactly. A request without
      // a body finds nobody and gets the 401.
      const member = world.members.find(
        ({ email, password }) =>
          email === body?.email?.trim().toLowerCase() && password === body.password,
      );
      if (!member) throw new ServiceError(401, 'Wrong e-mail address or password');
      return signIn(world, member);
    },
  ],
  [
    'POST user',
    ({ world, body }) => {
      // Apple and Facebook accounts come with a token in place of a password.
      const email = (
        body.email ?? `${body.provider ?? 'social'}-${world.nextId()}@quillbury.test`
      ).toLowerCase();
      // The address is already in lower case here, so one that differs only in capitals counts as
      // taken. This check and the one for the cause come before `makeMember`, so that a refused
      // sign-up adds no member.
      if (world.members.some((member) => member.email === email)) {
        throw new ServiceError(409, 'An account with this e-mail address already exists');
      }
      const cause = world.causes.find(({ hash }) => hash === body.causeHash);
      if (!cause) throw new ServiceError(400, 'Choose a cause to support');
      const member = makeMember(world, {
        id: world.nextId(),
        firstName: body.firstName ?? 'New',
        lastName: body.lastName ?? 'Member',
        email,
        password: body.password,
        cause,
      });
      world.members.push(member);
      return signIn(world, member);
    },
  ],
  [
    'POST login-biometric',
    ({ world, body }) => {
      // Takes the first member who has this installation ID. There is only one as long as
      // enrolling a phone removes its ID from everyone else.
      const member = world.members.find(({ biometrics }) => biometrics.has(body?.installationId));
      if (!member) throw new ServiceError(401, 'Installation ID not found');
      return signIn(world, member);
    },
  ],
  [
    'POST login-apple-id',
    () => {
      // Refuses every call, whatever the body holds.
      throw new ServiceError(404, 'No account is linked to this Apple ID');
    },
  ],
  [
    'POST login-facebook',
    () => {
      throw new ServiceError(401, 'No account is linked to this Facebook account');
    },
  ],
  ...sessionRoutes,
  ...appleSignInRoutes,
];

const ownData = [
  ['GET user/me', (call) => details(memberDetails(call.world, memberOf(call)))],
  ['GET user/me/udo', (call) => details({ UDO: memberOf(call).udo })],
  [
    'POST user/me/cause',
    (call) => {
      const member = memberOf(call);
      // `findCause` also serves `GET cause/:reference`, so a bare ID is given the `id:` form of a
      // reference. The member keeps only the ID, and `memberDetails` looks the cause up again for
      // each answer.
      const cause = findCause(call.world, `id:${call.body?.causeId}`);
      member.causeId = cause.id;
      return details({ cause });
    },
  ],
  [
    'POST user/me/biometrics',
    (call) => {
      // A phone signs in one member.
      call.world.members.forEach(({ biometrics }) => biometrics.delete(call.body.installationId));
      // Comes after the ID has been deleted everywhere. If one member enrols a phone and then
      // another does, only the second is left with it, and `login-biometric` finds that one.
      memberOf(call).biometrics.set(call.body.installationId, call.body.publicKey);
      return details({ success: true });
    },
  ],
  [
    'DELETE user/me/biometrics/:id',
    (call) => {
      // An ID that isn't enrolled is no error: the delete does nothing and the answer is still a
      // success.
      memberOf(call).biometrics.delete(call.params.id);
      return details({ success: true });
    },
  ],
  [
    'GET user/me/favourites/retailers',
    (call) =>
      details({
        retailers: pageOf(memberOf(call).favourites, call.query).map((hash) =>
          findRetailer(call.world, hash),
        ),
      }),
  ],
  [
    'PUT user/me/favourites/retailers/:hash',
    (call) => {
      const member = memberOf(call);
      // Looked up before it is stored, because listing the favourites looks each hash up again,
      // and a single unknown one would turn the whole list into a 404.
      const retailer = findRetailer(call.world, call.params.hash);
      // Adding a favourite twice leaves one entry, in its first place.
      if (!member.favourites.includes(retailer.hash)) member.favourites.push(retailer.hash);
      return details({ retailer });
    },
  ],
  [
    'DELETE user/me/favourites/retailers/:hash',
    (call) => {
      const member = memberOf(call);
      // A hash that isn't among the favourites changes nothing, and no retailer is looked up for
      // it.
      member.favourites = member.favourites.filter((hash) => hash !== call.params.hash);
      return details({});
    },
  ],
  ['GET user/me/transactions', (call) => transactionPage(memberOf(call).transactions, call.query)],
  [
    'GET user/me/transactions/stats',
    (call) => details({ stats: countByStatus(memberOf(call).transactions) }),
  ],
  [
    'GET user/me/transactions/:id',
    (call) => {
      // The path `stats` fits this route's `:id` too. It goes to the stats route only because that
      // one stands earlier and the router takes the first match.
      const { transactions, hasGaps } = memberOf(call);
      // For a member whose history has gaps the answer is a success without a `transaction`, not a
      // 404. `memberDetails` likewise gives such a member a null amount.
      if (hasGaps) return details({});
      // Parameters from the path are text, so the ID is turned into text for the comparison.
      const transaction = transactions.find(({ id }) => String(id) === call.params.id);
      if (!transaction) throw new ServiceError(404, 'Donation not found');
      return details({ transaction });
    },
  ],
];

/**
 * All of these want the public key in their header. The bulk route answers every hash in the order
 * asked, with null for an unknown retailer, where the single route answers 404.
 */
const retailers = withPublicKey([
  [
    'POST retailer/bulk',
    ({ world, body }) =>
      details({
        retailers: (body ?? []).map((hash) => ({
          hash,
          retailer: world.retailers.find((retailer) => retailer.hash === hash) ?? null,
        })),
      }),
  ],
  [
    'GET retailer/:hash',
    ({ world, params }) => details({ retailer: findRetailer(world, params.hash) }),
  ],
  [
    'GET retailers/categories/',
    () =>
      details({ results: CATEGORIES.map(({ name, categoryPath }) => ({ name, categoryPath })) }),
  ],
  [
    'GET retailers/categories/:path*',
    ({ world, params, query }) => {
      // "food/2" gives the root "food" and the child "2"; "food" alone leaves the child undefined,
      // which means the whole category.
      const [rootPath, childPath] = params.path.split('/');
      const root = CATEGORIES.find(({ categoryPath }) => categoryPath === rootPath);
      if (!root) throw new ServiceError(404, 'Category not found');
      // Children have no paths of their own but are numbered from 1 by their place in the list, so
      // reordering the names changes which path leads to which.
      const children = root.children.map((name, index) => ({
        name,
        categoryPath: `${rootPath}/${index + 1}`,
      }));
      const inRoot = world.retailers.filter(({ category }) => category === rootPath);
      // Retailers know only their root category, so they are dealt out to its children in turn.
      // With three children, child 2 gets those at index 1, 4 and 7.
      const found = childPath
        ? inRoot.filter((_, index) => index % children.length === Number(childPath) - 1)
        : inRoot;
      // The count is taken before the list is cut to the `retailers` asked for, so a request for 5
      // out of 12 still tells 12. Without that parameter the whole list is sent.
      return details({
        result: {
          category: { name: root.name, categoryPath: params.path },
          totalRetailerCount: found.length,
          subCategories: childPath ? [] : children,
          retailers: found.slice(0, Number(query.retailers ?? found.length)),
        },
      });
    },
  ],
]);

/**
 * These routes ask for no key of their own here. The bulk route turns the IDs into numbers,
 * answers in the world's order and leaves unknown ones out; without a body the list is empty,
 * because `?.` cuts the whole chain short.
 */
const causes = [
  [
    'GET cause/:reference',
    ({ world, params }) => details({ cause: findCause(world, params.reference) }),
  ],
  [
    'POST causes/bulk',
    ({ world, body }) =>
      details({ causes: world.causes.filter(({ id }) => body?.map(Number).includes(id)) }),
  ],
  ...causeMoneyRoutes,
  ['GET whitelabels/:edition/excluded-retailers', () => details({ excludedRetailers: [] })],
  [
    'GET whitelabels/:edition',
    ({ world }) =>
      details({
        partnerSlugs: world.causes
          .map(({ partnerUri }) => partnerUri)
          .filter((uri) => uri?.startsWith(world.edition)),
      }),
  ],
];

const policy = (uid, version, texts) => ({ uid, _version: version, ...texts });

/**
 * The terms depend on the `whitelabel` asked for: "quillbury" gets the three common policies, any
 * other name also a partner's, and "lanternhouse" the choice of two besides. The feature toggles
 * are the shared object itself, so a switch on the control page shows in the next answer.
 */
const settings = withPublicKey([
  [
    'GET terms',
    ({ query }) =>
      details({
        terms: {
          userTerms: policy('user-terms', 3, {
            statement:
              'I am 16 or over and accept the <a href="/terms/">terms</a> and the <a href="/privacy/">privacy notice</a>.',
          }),
          marketingPreferences: policy('marketing', 2, {
            agreement: 'Tell me how my cause is doing and where I can raise more.',
          }),
          privacy: policy('privacy', 1, {}),
          // One edition asks by a choice of two, of which neither is made yet.
          ...(query.whitelabel === 'lanternhouse' && {
            marketingPreferencesRadioGroup: policy('marketing-choice', 1, {
              heading: 'May we tell you how your cause is doing?',
              agreetext: 'Yes, please',
              disagreetext: 'No, thanks',
            }),
          }),
          ...(query.whitelabel !== 'quillbury' && {
            [`marketingPreferences_${query.whitelabel}`]: policy('partner-marketing', 1, {
              agreement: 'Let our partner write to me as well.',
            }),
          }),
        },
      }),
  ],
  ['GET feature-toggles', ({ toggles }) => details({ flags: toggles })],
  [
    'GET donation_confirmation/:id',
    ({ world, params }) => {
      const transaction = world.transactions.find(({ id }) => String(id) === params.id);
      if (!transaction) throw new ServiceError(404, 'Donation not found');
      // The transaction knows its donor only by ID. That member must be in the world, or reading
      // the first name below throws and the answer is a 500.
      const member = world.members.find(({ id }) => id === transaction.memberId);
      return details({
        donationConfirmation: {
          donationAmount: transaction.donationAmount,
          user: { firstName: member.user.firstName },
          retailer: { name: transaction.visit?.retailerName ?? '' },
          cause: { name: transaction.causeName },
        },
      });
    },
  ],
]);

/**
 * Events are acknowledged and not kept by these handlers; their bodies can be seen in the
 * sandbox's request log. The first two want a different key from the one for retailers and
 * settings.
 */
const events = [
  ...withHeader('X-Authorization', KEYS.API_V3_API_KEY, [
    ['POST analytics/event', () => details({ success: true })],
    ['POST analytics/event/bulk', () => details({ success: true })],
  ]),
  [
    'POST analytics/event/iterable',
    (call) => {
      // The member isn't needed for the answer, but if the lookup throws, the event is refused.
      memberOf(call);
      return details({ success: true });
    },
  ],
];

/**
 * The name is also the key under which faults are set for this service and its label on the
 * control page. The order of the routes counts, as the first match wins.
 */
export const api = {
  name: 'main API',
  routes: [...accounts, ...ownData, ...retailers, ...causes, ...settings, ...events],
};
