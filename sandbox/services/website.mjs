/*
 * Answers for the web pages that the app leads to, among them pretend shops, fixed texts, small
 * forms and a film player, with three smaller services beside them. Each service is a name and a
 * list of routes, and a route pairs a method and path with a handler. Shopping runs over two
 * requests: the visit stores a record in world.visits, and the purchase finds it there by id and
 * credits its member. Handlers write markup as strings and escape outside text where they put it
 * in.
 */
import { escape, html, Reply, ServiceError } from '../http.mjs';
import { picture, TYPEFACE } from '../pictures.mjs';
import { addTransaction } from '../world/members.mjs';
import { addStamps } from './rewards.mjs';
import { memberByFingerprint } from './sessions.mjs';

/**
 * Callers pass the title as plain text, since it is escaped here. The body goes in as markup, so a
 * caller must escape the names and address values that it puts there.
 */
export const page = (title, body) =>
  html(`<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${escape(title)}</title><style>
body{font:16px/1.5 system-ui,sans-serif;color:#0c4758;background:#fff7eb;margin:0;padding:24px}main{max-width:560px;margin:0 auto;background:#fff;border-radius:16px;padding:24px}
h1{font-size:24px;margin:0 0 16px}button{font:600 16px system-ui;background:#ffd44a;color:#0c4758;border:0;border-radius:24px;padding:14px 24px;min-height:48px;cursor:pointer}
img{width:96px;height:96px;border-radius:12px}li{margin:8px 0}small{color:#5a7a85}</style><main><h1>${escape(title)}</h1>${body}</main></html>`);

/** A pretend film, whichever was asked for: its picture moves while it plays. */
const film = (
  plays,
) => `<!doctype html><html lang="en"><meta charset="utf-8"><title>A pretend film</title><style>
body{margin:0;overflow:hidden}button{all:unset;position:fixed;inset:0;cursor:pointer}
i{position:absolute;inset:0;background:url(/assets/quillbury/film.png) center/cover;animation:pan 9s ease-in-out infinite alternate paused}
svg{position:absolute;inset:0;margin:auto;height:26%;transition:opacity .3s}b{position:absolute;left:0;bottom:0;height:5px;background:#ffd44a;animation:run 62s linear forwards paused}
.plays *{animation-play-state:running}.plays svg{opacity:0}@keyframes pan{to{transform:scale(1.25) translateX(-6%)}}@keyframes run{from{width:0}to{width:100%}}</style>
<button class="${plays ? 'plays' : ''}" aria-label="Play or pause" onclick="this.classList.toggle('plays')"><i></i><svg viewBox="0 0 72 72"><circle cx="36" cy="36" r="36" fill="#0c4758"/><path d="M28 21v30l25-15z" fill="#fff" stroke="#fff" stroke-width="4" stroke-linejoin="round"/></svg><b></b></button></html>`;

const findShop = ({ retailers }, uri) => {
  const retailer = retailers.find((candidate) => candidate.uri === uri);
  if (!retailer) throw new ServiceError(404, 'Shop not found');
  return retailer;
};

/**
 * Prices are in pence: 1250 shows as £12.50. The shop's buttons send the place in this list and
 * the purchase looks it up, so a new order changes what an already open shop page buys.
 */
const PRODUCTS = [
  ['The small one', 1250],
  ['The sensible one', 3999],
  ['The big one', 12900],
];

/** In whole pence. */
const donationFor = ({ headlineRates: { percentage, monetary } }, price) =>
  Math.round(
    percentage ? (price * parseFloat(percentage)) / 100 : Number(monetary?.slice(1) ?? 0) * 100,
  );

const shop = [
  [
    'GET retailer/:uri/visit/',
    ({ world, params, query }) => {
      // Comes first, so that an unknown shop ends in a 404 before a visit is stored.
      const retailer = findShop(world, params.uri);
      const member = memberByFingerprint(world, query.fp);
      // Keeps the shop and the member, if one was found, so the purchase needs only this id and
      // the product.
      const visit = { id: world.nextId(), alertId: query.alertId, retailer, member };
      world.visits.push(visit);
      const buttons = PRODUCTS.map(
        ([name, price], index) =>
          `<li><button name="product" value="${index}">Buy ${escape(name.toLowerCase())} for £${(price / 100).toFixed(2)}</button></li>`,
      ).join('');
      return page(
        retailer.name,
        `<img src="${retailer.logoUri}" alt=""><p>A pretend shop. ${
          member
            ? `What ${escape(member.user.firstName)} buys here raises a donation.`
            : 'The link names no member, so buying raises nothing.'
        }</p><form method="get" action="/purchase/${visit.id}/"><ul>${buttons}</ul></form>`,
      );
    },
  ],
  [
    'GET purchase/:visit/',
    ({ world, params, query }) => {
      const visit = world.visits.find(({ id }) => String(id) === params.visit);
      // A missing product turns into NaN, and 3 lies past the end. Either yields undefined, which
      // the next line answers with a 404.
      const product = PRODUCTS[Number(query.product)];
      if (!visit || !product) throw new ServiceError(404, 'That basket is gone');
      // A percentage wins over a fixed sum: at 5% a price of 3999 gives 199.95, rounded to 200
      // pence. Otherwise the first character of the fixed sum is cut off as its currency sign, so
      // £2.50 gives 250. A shop with neither gives 0.
      const donation = donationFor(visit.retailer, product[1]);
      if (visit.member && donation > 0) {
        addTransaction(world, visit.member, {
          when: world.now(),
          retailer: visit.retailer,
          transactionValue: product[1],
          donationAmount: donation,
        });
        addStamps(visit.member, 1);
      }
      return page(
        'Thank you',
        `<p>You bought ${escape(product[0].toLowerCase())}. The donation of £${(donation / 100).toFixed(2)} shows in the app's history.</p>`,
      );
    },
  ],
];

/**
 * Each path has a title and a text. The text is set into its paragraph unescaped, so an ampersand
 * or angle bracket in it must be written as an entity.
 */
const PAGES = {
  'terms/': ['Terms', 'Use quillbury kindly and shop as yourself.'],
  'terms/referral/': ['Invitation terms', 'Invite people who would like to be invited.'],
  'stampcardpremium/terms': [
    'Stamp card terms',
    'Each full stamp card is one entry into the monthly prize draw.',
  ],
  'stamp-card-winners/': [
    'Last month’s winners',
    'Maud, Tomasz and Priya won a donation for their causes.',
  ],
  'privacy/': ['Privacy notice', 'We keep what we need and nothing else.'],
  'account/': ['Your account', 'Your details and what you told us that you prefer.'],
  'support-a-good-cause': ['Change your cause', 'Choose whom your donations help.'],
  'password/forgot/': [
    'Forgotten password',
    'The sample members all use the password that the start page shows.',
  ],
  'register-your-good-cause': [
    'Register a cause',
    'Tell us about the cause that you would like to see here.',
  ],
  'donation-reminder/': [
    'Donation reminder',
    'The reminder tells you when the shop you are in gives donations.',
  ],
  // A partner edition's help centre has a host of its own, at which the sandbox answers too.
  'hc/en-gb': ['Help centre', 'Questions and answers live here.'],
};

const pages = Object.entries(PAGES).map(([path, [title, text]]) => [
  `GET ${path}`,
  () => page(title, `<p>${text}</p>`),
]);

/**
 * The two reminder pages belong together: the first hands the fingerprint on in a hidden field,
 * and the second finds the member by it. It is escaped because it stands inside an attribute.
 */
const forms = [
  [
    'GET donation-reminder-ios-learn-more/',
    ({ query }) =>
      page(
        'Donation reminder',
        `<p>The reminder is an extension of your browser.</p><form method="get" action="/donation-reminder-added/"><input type="hidden" name="fp" value="${escape(query.fp)}"><button>Add the extension</button></form>`,
      ),
  ],
  [
    'GET donation-reminder-added/',
    ({ world, query }) => {
      const member = memberByFingerprint(world, query.fp);
      // The mark stays on the member in the shared world after this request. An unknown
      // fingerprint changes nothing and gets the same page.
      if (member) member.udo.history_installed_ios_dr = true;
      return page(
        'Donation reminder',
        '<p>The extension is there.</p><p><a href="qby://dr-success">Back to the app</a></p>',
      );
    },
  ],
  ['GET embed/:video', ({ query }) => html(film(query.autoplay === '1'))],
  [
    'GET support-a-good-cause/step-1/',
    ({ query }) =>
      page(
        'Support a cause',
        `<ul>${Object.entries(query)
          .map(([key, value]) => `<li>${escape(key)}: ${escape(value)}</li>`)
          .join('')}</ul>`,
      ),
  ],
  [
    'GET claim/missing-donation/new/',
    () => page('Missing donation', '<p>Which donation is missing?</p>'),
  ],
  [
    'GET claim/missing-donation/new/:id/',
    ({ params }) =>
      page('Ask about a donation', `<p>Your question is about donation ${escape(params.id)}.</p>`),
  ],
  [
    'GET settings/cause/:path*',
    ({ params }) => page('Your cause', `<p>The page ${escape(params.path)} of the web site.</p>`),
  ],
  [
    'GET account/:path*',
    ({ params }) => page('Your account', `<p>The page ${escape(params.path)} of the web site.</p>`),
  ],
  [
    'GET causes/:uri/',
    ({ world, params }) => {
      const cause = world.causes.find(({ uri }) => uri === params.uri);
      if (!cause) throw new ServiceError(404, 'Cause not found');
      // The info is markup already, so escaping it would show its tags as text. A cause without
      // info has null there, which becomes an empty body.
      return page(cause.name, cause.info ?? '');
    },
  ],
];

const NO_IMAGE =
  '<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96"><rect width="96" height="96" fill="#edf1f2"/></svg>';

/**
 * The asset route ignores the uid and picks by filename alone, so one filename under two uids is
 * the same picture.
 */
export const website = {
  name: 'web site',
  routes: [
    ...shop,
    ...pages,
    ...forms,
    ['GET assets/:uid/:filename', ({ params }) => picture(`assets/${params.filename}`)],
    [
      'GET images/no-image.svg',
      () => new Reply(200, NO_IMAGE, { 'Content-Type': 'image/svg+xml' }),
    ],
  ],
};

export const helpCentre = {
  name: 'help centre',
  routes: [['GET :path*', () => page('Help centre', '<p>Questions and answers live here.</p>')]],
};

export const joinSite = {
  name: 'join site',
  routes: [
    [
      'GET :path*',
      ({ params }) => page('Join quillbury', `<p>You were invited: ${escape(params.path)}</p>`),
    ],
  ],
};

/**
 * The order is that of the figures from the render route: var, var2, var3. A fourth card needs a
 * fourth figure, because drawFigures reads the length of each.
 */
const FIGURE_CARDS = [
  ['#ffd44a', 'raised'],
  ['#59d9c8', 'new supporters'],
  ['#abdbf5', 'shops completed'],
];

/** The picture of a cause's month. */
const drawFigures = (figures) => {
  // Cards are 340 wide and start at 70, 430 and 790, which leaves gaps of 20 and a margin of 70 on
  // both sides of the 1200. Up to six characters, such as £48.20, get size 88; longer figures,
  // such as £1250.75, shrink to 64.
  const cards = FIGURE_CARDS.map(
    ([color, label], index) =>
      `<g transform="translate(${70 + index * 360} 190)"><rect width="340" height="300" rx="24" fill="${color}"/><text x="170" y="160" font-size="${figures[index].length > 6 ? 64 : 88}" font-weight="700">${escape(figures[index])}</text><text x="170" y="226" font-size="34">${label}</text></g>`,
  ).join('');
  // Later shapes cover earlier ones, so the background and circles must come before the cards. The
  // texts inherit font, centring and ink colour from the root.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="630" font-family="Figtree" text-anchor="middle" fill="#0c4758">${TYPEFACE}<rect width="1200" height="630" fill="#fff7eb"/><circle cx="1120" cy="60" r="150" fill="#ffefce"/><circle cx="60" cy="610" r="110" fill="#ffefce"/><text x="600" y="120" font-size="56" font-weight="700">Last month on quillbury</text>${cards}<text x="600" y="566" font-size="34">Thank you!</text></svg>`;
};

/**
 * The template's name plays no part. The pound sign is added here, so the address carries the
 * first figure without it.
 */
export const shareImages = {
  name: 'share images',
  routes: [
    [
      'GET render/:template',
      ({ query }) =>
        new Reply(200, drawFigures([`£${query.var}`, `${query.var2}`, `${query.var3}`]), {
          'Content-Type': 'image/svg+xml',
        }),
    ],
  ],
};
