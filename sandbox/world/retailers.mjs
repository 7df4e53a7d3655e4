/*
 * Builds the fixed set of shops and categories that the sandbox serves. makeRetailers gathers
 * three sources, the SHOPS table, the groups of BIG_DONATION_HASHES and two odd cases, and passes
 * each through makeRetailer, so that all records start from one shape. Nothing is random: ids come
 * from a row's position and most other values from the name, so the same site address gives equal
 * records on each call. Moving or renaming a row therefore changes what others may refer to.
 */
import { createHash } from 'node:crypto';

/**
 * Gives 40 lower-case hex digits. makeRetailer falls back on it for the hash, so renaming a shop
 * in SHOPS also changes its hash.
 */
export const sha1 = (text) => createHash('sha1').update(text).digest('hex');

/**
 * Invented shops: name, category path, percentage, fixed amount (pounds or nothing).
 * One of the two rates may be missing; without both the shop pays nothing at the moment.
 */
const SHOPS = [
  ['Marrow & Thyme', 'groceries', '2%', null],
  ['Basketful', 'groceries', '1.5%', '£3'],
  ['Green Pantry', 'groceries', '4%', null],
  ['Cornerstone Foods', 'groceries', null, '£2.50'],
  ['Teapot Lane', 'groceries', '6%', null],
  ['Loafers Bakery', 'groceries', '5%', null],
  ['Orchard Crate', 'groceries', null, '£5'],
  ['The Wine Ledger', 'groceries', '8%', null],
  ['Pagewright Books', 'books-and-gifts', '5%', null],
  ['Inkwell Stationers', 'books-and-gifts', '7%', null],
  ['Ribbon & Twine', 'books-and-gifts', '6%', null],
  ['Cardsmith', 'books-and-gifts', '10%', null],
  ['Story Barn', 'books-and-gifts', '4.5%', null],
  ['Puzzle Attic', 'books-and-gifts', '3%', null],
  ['Petalpost', 'books-and-gifts', '9%', null],
  ['Fernway Travel', 'travel', '3%', null],
  ['Slow Trains', 'travel', '1%', null],
  ['Harbour Stays', 'travel', '4%', null],
  ['Kite & Compass', 'travel', '5%', null],
  ['Cabin Fever Breaks', 'travel', null, '£12'],
  ['Skylark Flights', 'travel', null, '£4'],
  ['Bright Circuit', 'electronics', '2%', null],
  ['Volt & Valve', 'electronics', '1.5%', null],
  ['Lensfolk', 'electronics', '3%', null],
  ['Quiet Kettle Co', 'electronics', '2.5%', null],
  ['Pixel Pantry', 'electronics', '3.5%', null],
  ['Paws & Whistle', 'pets', '5%', null],
  ['Feather Fin Fur', 'pets', '4%', null],
  ['Good Dog Larder', 'pets', '7%', '£2'],
  ['Trowel & Fork', 'home-and-garden', '4%', null],
  ['Linenfold', 'home-and-garden', '6%', null],
  ['Oak Ladder', 'home-and-garden', '3%', null],
  ['The Paint Shelf', 'home-and-garden', '5%', null],
  ['Mossbank Nurseries', 'home-and-garden', '8%', null],
  ['Lampwick', 'home-and-garden', '7%', null],
  ['Tidy Nook', 'home-and-garden', '2.5%', null],
  ['Thistle & Wool', 'fashion', '7%', null],
  ['Sundial Shoes', 'fashion', '6%', null],
  ['Coat Peg', 'fashion', '5%', null],
  ['Little Puddles', 'fashion', '8%', null],
  ['Second Bloom', 'fashion', '10%', null],
  ['Northerly Outdoor', 'fashion', '4%', null],
  ['Brass Button', 'fashion', '6.5%', null],
  ['Soap & Cedar', 'health-and-beauty', '9%', null],
  ['Clearwell Opticians', 'health-and-beauty', '5%', '£6'],
  ['Daily Dose', 'health-and-beauty', '4%', null],
  ['Rosehip Road', 'health-and-beauty', '8%', null],
  ['Stretch Studio', 'health-and-beauty', null, '£7.50'],
  ['Half Time Sports', 'sport-and-hobbies', '4%', null],
  ['Spoke & Chain', 'sport-and-hobbies', '3%', null],
  ['Tin Whistle Music', 'sport-and-hobbies', '2%', null],
  ['Needle & Hook', 'sport-and-hobbies', '9%', null],
  ['Closed For Now', 'sport-and-hobbies', null, null],
];

/**
 * Each categoryPath must equal the category text of the retailers that belong to it. No row of
 * SHOPS uses insurance-and-bills: that category is filled by makeRetailers alone. Children are
 * bare names without a path, and no retailer here refers to them.
 */
export const CATEGORIES = [
  { name: 'Groceries', categoryPath: 'groceries', children: ['Fresh food', 'Drinks'] },
  {
    name: 'Books and gifts',
    categoryPath: 'books-and-gifts',
    children: ['Books', 'Gifts and cards'],
  },
  { name: 'Travel', categoryPath: 'travel', children: ['Stays', 'Journeys'] },
  { name: 'Electronics', categoryPath: 'electronics', children: [] },
  { name: 'Fashion', categoryPath: 'fashion', children: ['Clothes', 'Shoes'] },
  { name: 'Home and garden', categoryPath: 'home-and-garden', children: ['Inside', 'Outside'] },
  { name: 'Health and beauty', categoryPath: 'health-and-beauty', children: [] },
  { name: 'Pets', categoryPath: 'pets', children: [] },
  { name: 'Sport and hobbies', categoryPath: 'sport-and-hobbies', children: [] },
  { name: 'Insurance and bills', categoryPath: 'insurance-and-bills', children: [] },
];

/** The app names the retailers of its big-donations page by hash, four to a category. */
const BIG_DONATION_HASHES = {
  'Talkabout Mobile, Pocketline, Simple Sim, Ringwell':
    'e09c82a25de41fc8571b9eb82b0c9a5851aa8b55 ec26d5952d7d250b2cdc60ae98c5ae3cdc9f846b 3b3b24546ecf3d015be2891b8c5715d8a0c07a55 c94ca2c4ca15cebf612323427655c72c2cd02ab2',
  'Hearthguard, Four Walls Cover, Roof & Rafter, Doorstep Insurance':
    '883e721f32a3bc4c13db7614bf4b0d1bd37e5580 90760fc2c47d91b3f466ac51050879f021962622 7cb7b209e6d8db526e5ed6fae02bebbde4acf358 424421233928f2f80ac4740f0a41b8c76ce631f4',
  'Milestone Motor, Steady Driver, Hubcap Cover, Lanewise':
    '05d1645a361da202ebe4d1aedbea0ca2325a661a 979fe78833e193c1f6a2a137196bc789fff776f7 9d4abcba49d2f23c36cb1e752585188a20162a38 2963143f3b2e51f976d861217ff2da43fef741ea',
  'Suitcase Cover, Wander Well, Postcard Insurance, Gap Year Guard':
    '8e792f86438d8943cee85372270a7db75de5631a 1f82cd8f0eabf16f730da8e98da5c3a27e1890d8 4c91cd78044ed6bc95f4b27d10915ca08ca86422 8e3850b1fa003d061390968ce259dd1c141710a4',
  'Waggy Cover, Nine Lives, Vetfund, Basket & Bowl':
    'ea0708a17dc871ac02f402370e3eee1cece68b66 902bf903f1f84f6c927c57412ca06d0c6f776ceb 534c88b3ee179492db1644fe0b380ffe266dc319 03bb8c4c3d644adaf74f8711ba7db285f0100f5a',
  'Forecourt Friends, Second Gear, Wheel Deal Yard, Plain Sailing Cars':
    'b7d4702857b5b2633013952381a51edd8fc9e43d ae0aada6199aafe2f6880b337835c7d0e8db598e 6f5fd02c2660b8d511989048d2a179f14fd2afc7 4d9532001420c46bbfc13a14341a10eeac74d937',
  'Lagoon Holidays, Far Meadow Tours, Deckchair Direct, Summit & Shore':
    'a1bab026be7a98402f3d1251077968ed64b673ce 325f4603223ff93ba75403dc6198a280faa16025 4e1a169caeaaa97ec6374294cb2d2ad2b900fd63 19131e67fc38c142d35ef513740ba9701b5e294c',
  'Villagefibre, Sofa Stream, Hillside Broadband, Aerial & Co':
    '240fd95c98746da3d81602b37aa925fca3cfe448 7c0ada81011b5de488cce6ba368e111082be1e87 5d37d6948fc8054fe4177b3a2deac2b760e0ea1c db2914ba4baa1df0878cf15e581f57d936728190',
  'Warm Meadow Energy, Tidewheel Power, Sunny Side Electric, Kind Gas':
    'ce050024a9b76c3eae27104475af2cf74bf7570f 40dfaec9dc390b1f8dbb10c1f998d71f898f4bb0 a116f88b0e5e465e6618eafbe405bbf60f335a36 9881f2043b672d1ae30fb3e2ed80855c015144a0',
  'Pennywise Savings, Jar & Ledger, Fair Loan Co, Acorn Cards':
    '942154e5cb1d3b3fda020bc2383d2af09a43de09 eb4b0f0766e97f3dbc70e739aa1cc58f0e36f2cf a4b85e0d2516dd19f95c9ad640ccc0b6326f630d 98294e008498c83d0b831329202d907f4bf73d11',
};

/**
 * The order of steps matters. Lower case comes first because the next pattern keeps only a-z and
 * digits, and "&" becomes "and" before it would be swept away as a sign. "Marrow & Thyme" turns
 * into "marrow and thyme" and then "marrow-and-thyme". A run of other signs becomes a single
 * hyphen, so trimming one at each end is enough. Names that differ only in case or such signs get
 * the same slug.
 */
export const slug = (name) =>
  name
    .toLowerCase()
    .replace(/&/g, 'and')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

const description = (name) =>
  `<p><b>${name}</b> gives a donation every time you shop through quillbury. Open the shop from here, fill your basket as usual and the donation reaches your cause at no cost to you.</p><p>Most donations show in your history within two days.</p>`;

/**
 * Shared by all retailers, even by "Unsaid", whose other texts are taken away.
 */
const CONDITIONS =
  '<ul><li>Donations are worked out on the price without VAT and delivery.</li><li>Gift cards and returned goods raise no donation.</li><li>Finish your order in one go: leaving for another site may lose the donation.</li></ul>';

/**
 * The hash is worked out from the name only when none is passed. A null category puts the retailer
 * in no category, and a null rate leaves that rate out.
 */
function makeRetailer(site, id, name, category, percentage, monetary, hash = sha1(name)) {
  // Spreading null adds nothing, so a missing rate has no key at all instead of a null value.
  // "Basketful" gets both keys, and "Closed For Now" gets an empty object.
  const headlineRates = {
    ...(percentage && { percentage }),
    ...(monetary && { monetary }),
  };
  // A percentage brings a second line for sale items and a fixed amount brings one line, so
  // "Basketful" has three rates, "Orchard Crate" one and "Closed For Now" an empty list.
  const rates = [
    percentage && { rate: percentage, description: 'Everything in the shop' },
    percentage && { rate: '1%', description: 'Sale items' },
    monetary && { rate: monetary, description: 'Your first order' },
  ].filter(Boolean);
  // Every third shop opens in the app's own browser, so that both ways can be tried.
  const inApp = id % 3 === 1;
  // The slug names both the page and the logo file, so the two change together with the name. All
  // four browser settings share one value: id 103 leaves 1 when divided by 3 and opens in the app,
  // while 101 leaves 2 and does not.
  return {
    id,
    hash,
    name,
    uri: slug(name),
    category,
    logoUri: `${site}/pictures/retailers/${slug(name)}.png`,
    headlineRates,
    rates,
    description: description(name),
    conditions: CONDITIONS,
    appSettings: {
      internalBrowserPhoneIos: inApp,
      internalBrowserPhoneAndroid: inApp,
      internalBrowserTabletIos: inApp,
      internalBrowserTabletAndroid: inApp,
    },
  };
}

/** What real services leave out, and how they write signs. In no category: only their fans see them. */
const makeOddRetailers = (site) =>
  [
    { name: 'Salt &amp; Tar', headlineRates: { monetary: '&pound;4' } },
    { name: 'Unsaid', headlineRates: undefined, rates: undefined, description: undefined },
  ].map((oddities, index) => ({
    ...makeRetailer(site, 901 + index, oddities.name.replace('&amp;', '&'), null, null, '&pound;4'),
    logoUri: `${site}/images/no-image.svg`,
    ...oddities,
  }));

/**
 * Ids lie in separate bands: shops from 101, big donations from 301 and the odd ones from 901.
 * SHOPS can grow to 200 rows before it runs into the second band.
 */
export function makeRetailers(site) {
  // A row put in the middle shifts the id of every later shop, and with it which of them open in
  // the app; a row added at the end leaves the others alone.
  const shops = SHOPS.map(([name, category, percentage, monetary], index) =>
    makeRetailer(site, 101 + index, name, category, percentage, monetary),
  );
  // Names and hashes are paired by their place in the row, so both lists need the same order and
  // length. The id counts four to a row: a fifth name would take the id of the next row's first.
  // "Roof & Rafter", row 1 and column 2, gets id 301 + 4 + 2 = 307 and £10 + (7 + 22) = £39. The
  // remainder by 70 keeps amounts between £10 and £79.
  const bigOnes = Object.entries(BIG_DONATION_HASHES).flatMap(([names, hashes], row) =>
    names
      .split(', ')
      .map((name, column) =>
        makeRetailer(
          site,
          301 + row * 4 + column,
          name,
          'insurance-and-bills',
          null,
          `£${10 + ((row * 7 + column * 11) % 70)}`,
          hashes.split(' ')[column],
        ),
      ),
  );
  // The odd ones lay their own fields over a finished record. "Salt &amp; Tar" thus keeps that
  // spelling as its name, while its uri and hash come from "Salt & Tar".
  return [...shops, ...bigOnes, ...makeOddRetailers(site)];
}
