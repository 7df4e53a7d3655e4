/*
 * Builds the causes of the sandbox from short rows. makeCauses joins the written causes, the
 * partner editions' defaults and the 25 clubs, and makeCause turns each row into a full record,
 * filling in what the row leaves out. An id that no row names comes from the place in the joined
 * list, so a row put in the middle shifts the ids of later ones.
 */
import { readFileSync } from 'node:fs';
import { sha1, slug } from './retailers.mjs';

/**
 * Read once, at import, from beside this module, whatever the working directory is. The sandbox
 * settings read the same file, which keeps the ids and hashes of a build equal to those here.
 */
const defaultCauses = JSON.parse(
  readFileSync(new URL('./defaultCauses.json', import.meta.url), 'utf8'),
);

/** The causes that partner editions start with, under the ids and hashes that their builds name. */
const DEFAULT_CAUSES = Object.entries(defaultCauses).map(([edition, { id, hash, name }]) => [
  name,
  'Norwich, Norfolk',
  740,
  9320,
  { id, hash, partnerUri: `${edition}-default` },
]);

const LONG_INFO =
  '<p>We started in a church hall with two kettles and a borrowed table. Today forty volunteers run a shop, a kitchen and a minibus for everyone in the valley who needs a hand. Donations pay for fuel, food and the roof.</p>'.repeat(
    3,
  );

/** name, town, supporters, raised (pounds), and what differs from an ordinary cause */
const CAUSES = [
  ['Marsh Lane Food Bank', 'Leeds, West Yorkshire', 10250, 48234.5, { id: 15 }],
  ['Owls Hill Primary School', 'Ludlow, Shropshire', 212, 3120.75, { isRegisteredCharity: false }],
  ['Harbour Rowing Club', 'Whitby, North Yorkshire', 87, 940.2, { isRegisteredCharity: false }],
  ['Fernbrook Hospice', 'Hexham, Northumberland', 4310, 91250, {}],
  ['Barnaby Cat Rescue', 'Stroud, Gloucestershire', 1530, 12780.1, {}],
  ['Valley Mountain Rescue', 'Keswick, Cumbria', 2640, 33410, {}],
  ['Quiet Seeds Community Garden', 'Bristol', 1, 4.2, { isRegisteredCharity: false }],
  ['Brand New Brass Band', 'Barnsley, South Yorkshire', 0, 0, { isRegisteredCharity: false }],
  [
    'The Friends of the Upper Wharfedale Railway Footbridge, Signal Box and Station Clock Trust',
    'Skipton, North Yorkshire',
    64,
    610,
    { info: LONG_INFO },
  ],
  ['Plain Cause', null, 12, 35, { bare: true }],
  ['Ambervale North Juniors', 'Ambervale', 320, 4100, { partnerUri: 'ambervale-north' }],
  ['Ambervale South Juniors', 'Ambervale', 280, 3650, { partnerUri: 'ambervale-south' }],
  [
    'Lanternhouse Youth Theatre',
    'Norwich, Norfolk',
    410,
    5230,
    { partnerUri: 'lanternhouse-theatre' },
  ],
  [
    'Lanternhouse Reading Room',
    'Norwich, Norfolk',
    96,
    880,
    { partnerUri: 'lanternhouse-reading' },
  ],
  ['Heronmere Wetlands Trust', 'Heronmere', 1890, 27650, { partnerUri: 'heronmere-wetlands' }],
  ['Heronmere Sailing School', 'Heronmere', 140, 1210, { partnerUri: 'heronmere-sailing' }],
];

// Enough hits for one search word to fill several pages.
const CLUBS = [
  'Alder',
  'Birch',
  'Cedar',
  'Dale',
  'Elm',
  'Firth',
  'Grange',
  'Hazel',
  'Ivy',
  'Juniper',
  'Kestrel',
  'Larch',
  'Maple',
  'Nettle',
  'Oakley',
  'Poplar',
  'Quarry',
  'Rowan',
  'Spruce',
  'Thorn',
  'Upton',
  'Vale',
  'Willow',
  'Yew',
  'Zephyr',
].map((name, index) => [
  `${name} Football Club`,
  'Sheffield, South Yorkshire',
  20 + index,
  100 + 13 * index,
  {},
]);

const makeCause =
  (site) =>
  ([name, town, numberOfSupporters, raised, special], index) => {
    // Without an id of its own, the second row gets 21 + 1 = 22. The hash comes from the name, so
    // renaming a cause changes its hash, uri and addresses, and causeMoney.mjs also finds its
    // extra donations by name.
    const {
      bare,
      id = 21 + index,
      hash = sha1(`cause ${name}`),
      isRegisteredCharity = true,
      partnerUri = null,
      info,
    } = special;
    // A bare cause has null for website, info and logos, and no charity record. Spreading null or
    // false adds nothing, so a cause without a town has no locations key at all. The total stays a
    // number while the amount is text with two decimals: 4.2 becomes 4.20.
    return {
      id,
      hash,
      name,
      uri: slug(name),
      url: `${site}/causes/${slug(name)}/`,
      website: bare ? null : `www.${slug(name).slice(0, 30)}.example`,
      info: bare
        ? null
        : (info ??
          `<p>${name} looks after people, places and animals close to home &amp; runs on donations like yours.</p>`),
      logo: bare ? null : `causes/${slug(name)}.png`,
      logoHttps: bare ? null : `${site}/pictures/causes/${slug(name)}.png`,
      status: 1,
      isPublic: true,
      isRegisteredCharity: bare ? undefined : isRegisteredCharity,
      partnerUri,
      numberOfSupporters,
      donationTotal: raised,
      amountRaised: { amount: raised.toFixed(2), currency: 'GBP' },
      ...(town && { locations: { search: { formattedLocation: town } } }),
      ...(!bare &&
        isRegisteredCharity && {
          charity: {
            registrationNumber: String(1100000 + id),
            contactEmail: `hello@${slug(name).slice(0, 30)}.example`,
          },
        }),
    };
  };

/**
 * The clubs come last, so another partner edition moves their ids up by one and leaves those of
 * the written causes alone.
 */
export const makeCauses = (site) => [...CAUSES, ...DEFAULT_CAUSES, ...CLUBS].map(makeCause(site));

/**
 * Compares strictly, so an id given as text finds nothing. The result is undefined when no cause
 * matches.
 */
export const causeById = ({ causes }, id) => causes.find((cause) => cause.id === id);
