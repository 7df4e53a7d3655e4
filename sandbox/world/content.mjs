/*
 * Builds what the content service can answer with, in one go, from a world whose retailers and
 * causes are already there. Small helpers turn shop names and filenames into the nested shapes of
 * slides, cards, offers and pages. These fill the home page and the offers page, which go with the
 * shorter entries into one table, by content type and then by id. Other modules add their own
 * entries to that table before it is returned beside the older cache and the landing pages. Ends
 * of offers and the payment day count from the world's clock at the time of the call and do not
 * move on afterwards.
 */
import { block, INK, text } from './blocks.mjs';
import { createCampaignContent, createLandingPages } from './campaigns.mjs';
import { createDailyTasks } from './dailyTasks.mjs';
import { createFees } from './fees.mjs';
import { createGaps, createLandingPagesWithGaps } from './gaps.mjs';
import { createPrizeDraw } from './prizeDraw.mjs';
import { createReminderContent } from './reminder.mjs';

/** The content service's entries, for both of its caches. Only offers end: soon, or in some weeks. */

const FROM = '2024-01-01T00:00:00.000Z';
/**
 * Only the winter banner on the home page ends here. Slides write their dates out as plain days,
 * and offers take theirs from inDays.
 */
const UNTIL = '2036-12-31T23:59:59.000Z';
const DAY = 24 * 60 * 60 * 1000;

/**
 * Names a picture by uid and filename, without an address. The file helper in createContent gives
 * a full url instead, and the two shapes are not interchangeable: each field below keeps to the
 * one it has.
 */
const asset = (filename) => ({ uid: 'quillbury', filename });

/**
 * Needs every shop that is named below to be in world.retailers, and at least 15 causes, since the
 * featured list reads places up to 14. If one is missing, reading its hash or name throws, and
 * there is no content at all rather than content with a hole in it.
 */
export function createContent(world) {
  // The edition becomes part of ids, as in the home header, the welcome cards and the texts for
  // the cause search. It also picks the causes whose partnerUri is the edition followed by
  // "-default", which join the end of the featured list with picture 3.
  const { site, edition } = world;
  /** The last moment of the day that is so many days ahead. */
  const inDays = (days) =>
    `${new Date(world.now().getTime() + days * DAY).toISOString().slice(0, 10)}T23:59:59.000Z`;
  // The filename is encoded as a single part of the path, so a slash in it would become %2F:
  // pictures have to lie directly in the quillbury folder.
  const file = (filename) => ({ url: `${site}/assets/quillbury/${encodeURIComponent(filename)}` });
  // Matches the whole name exactly and gives undefined if there is none. Callers read the hash
  // straight away, so a shop that is renamed in the list of retailers has to be renamed here too.
  const shop = (name) => world.retailers.find((retailer) => retailer.name === name);
  const shops = (category) => world.retailers.filter((retailer) => retailer.category === category);
  // Keeps the order of world.retailers, and gives an empty list for a category that no retailer
  // has.
  const hashes = (category) => shops(category).map(({ hash }) => ({ hash }));

  // The fields come last, so whatever a caller passes replaces the default, even if it is
  // undefined. Colours are written as hex digits without a leading #.
  const card = (fields) => ({
    textColour: INK,
    textAlignment: 'Left',
    backgroundColour: 'ffd44a',
    backgroundImage: asset('promo-insurance.png'),
    backgroundImageTabletPortrait: asset('promo-insurance-tablet.png'),
    backgroundImageTabletLandscape: asset('promo-insurance-tablet.png'),
    buttonAlignment: 'Left',
    showButton: true,
    solidButton: true,
    buttonColour: INK,
    buttonTextColour: 'ffffff',
    destination: '',
    destinationRetailer: '',
    destinationUrl: '',
    supporterOnly: false,
    adminOnly: false,
    ...fields,
  });

  // The retailer's name is both the title and the key by which its hash is found. That hash
  // appears twice, on its own and in the link for the app, while the link for the web leads to the
  // site's front page. The description goes into a paragraph unescaped, so it has to be valid
  // HTML.
  const slide = (uid, retailerName, slideTitle, slideDescription, picture) => ({
    uid,
    title: retailerName,
    slideType: 'tenancy',
    slideTitle,
    slideDescription: `<p>${slideDescription}</p>`,
    image: { file: file(picture) },
    retailerHash: shop(retailerName).hash,
    callToAction: { appLink: `qby://retailer/${shop(retailerName).hash}`, link: { href: site } },
    startDate: '2024-01-01',
    endDate: '2036-12-31',
    product: ['ios', 'android'],
  });

  // The path selects the retailers and the heading is only text, so the two may differ, as
  // "Something to wear" does from "fashion". Only the first eight shops are kept, or fewer if the
  // category is smaller. One flag sets both the accent and the background.
  const category = (heading, description, path, accent = false) => ({
    retailerCategory: {
      retailerCategory: [
        {
          heading,
          description,
          retailers: hashes(path).slice(0, 8),
          accent,
          showBackground: accent,
        },
      ],
    },
  });

  // Each block is an object with a single key, which tells its kind, and the array gives the order
  // of the blocks. The banner's uid, winter-banner, is also what makeMember writes into
  // ad_inventory_app_banner for each member, so change both together.
  const home = {
    modularBlocks: [
      {
        tenancyCarousel: {
          tenancyCarousel: [
            {
              title: 'Top picks',
              audienceSegment: ['default'],
              slides: [
                slide(
                  's1',
                  'Fernway Travel',
                  'Winter sun',
                  'Up to 3% of your booking for your cause',
                  'slide-travel.png',
                ),
                slide(
                  's2',
                  'Pagewright Books',
                  'A book for every stocking',
                  'Up to 5% donation',
                  'slide-books.png',
                ),
                slide(
                  's3',
                  'Marrow & Thyme',
                  'Fill the larder',
                  'Up to 2% donation on every shop',
                  'slide-food.png',
                ),
              ],
            },
          ],
        },
      },
      { favourites: { favourites: [{}] } },
      {
        dashboardTenancyBanner: {
          dashboardTenancyBanner: [
            {
              campaigns: [
                {
                  campaignReference: 'winter',
                  campaignId: 'Winter gifts',
                  campaignType: 'app',
                  startDate: FROM,
                  endDate: UNTIL,
                  _metadata: { uid: 'winter-banner' },
                  mobileAppData: {
                    phone: asset('banner-phone.png'),
                    tabletPortrait: asset('banner-tablet.png'),
                    tabletLandscape: asset('banner-tablet.png'),
                    destinationUrl: 'qby://modularcampaign/winter-gifts',
                  },
                },
              ],
            },
          ],
        },
      },
      category('Groceries', 'Food and drink for every day', 'groceries'),
      {
        promotionalCard: {
          promotionalCard: [
            card({
              headerText: 'Big shop coming up?',
              subhead: 'Insurance raises the most',
              buttonText: 'See all offers',
              destination: 'qby://offers',
            }),
          ],
        },
      },
      category('Something to wear', 'Clothes, coats and shoes', 'fashion', true),
      category('Home and garden', 'For inside and out', 'home-and-garden'),
      { categoryBrowser: { categoryBrowser: [{ buttonText: 'Browse all brands' }] } },
    ],
  };

  // Offers run for 45 days unless extra says otherwise, because extra is spread last. With the
  // clock at 1 June 2024 an offer ends on 16 July, but o5 passes inDays(2) and ends on 3 June at
  // 23:59:59 UTC. A null picture leaves image as null, for offers without one.
  const offer = (uid, retailerName, description, picture, extra = {}) => ({
    uid,
    retailerHash: shop(retailerName).hash,
    rateTextOverride: '',
    description: `<p>${description}</p>`,
    voucherCode: '',
    lozengeText: '',
    hideExpiryDate: false,
    expiryDateTextOverride: '',
    startDate: FROM,
    endDate: inDays(45),
    image: picture && { file: file(picture) },
    retailerDeepLink: '',
    termsAndConditions: 'One use for each customer. Not with other offers.',
    ...extra,
  });

  /** On tablets these cards are as small as on phones, so one picture serves both. */
  const promotion = (uid, backgroundColour, fields) => ({
    ...card(fields),
    _metadata: { uid },
    cardTitle: fields.headerText,
    textColour: 'ffffff',
    backgroundColour,
    buttonColour: 'ffd44a',
    buttonTextColour: INK,
    backgroundImage: file(`${uid}.png`),
    backgroundImageTabletPortrait: file(`${uid}.png`),
    backgroundImageTabletLandscape: file(`${uid}.png`),
  });

  // The name campaignCards occurs at three levels: the kind of block, an object with the title,
  // and the list of offers. Here the middle level is an object, where the carousel and the blocks
  // of the home page have a list.
  const offerSection = (sectionTitle, campaignCards) => ({
    campaignCards: { campaignCards: { sectionTitle, campaignCards } },
  });

  // The uid of a promotion also names its picture, so promo-gifts needs promo-gifts.png. Its
  // colours are set after the fields are spread and cannot be changed from here, unlike those of a
  // plain card. Nothing sorts offers by date: "Ending soon" holds true because each of its three
  // offers sets its own end, 2, 3 or 5 days ahead.
  const offers = {
    modularBlocks: [
      {
        promotionalCarousel: {
          promotionalCarousel: [
            {
              carousel: [
                promotion('promo-gifts', '8a3d5c', {
                  headerText: 'Gifts that give twice',
                  subhead: 'Extra donations this month',
                  buttonText: 'Take a look',
                  destination: 'qby://campaign/first-gift',
                }),
                promotion('promo-seaside', '1d5c7f', {
                  headerText: 'A weekend by the sea',
                  subhead: 'Rooms with a view for less',
                  buttonText: 'Find a room',
                  destination: `qby://retailer/${shop('Harbour Stays').hash}`,
                }),
                promotion('promo-outdoors', '2c6347', {
                  headerText: 'Out into the hills',
                  subhead: 'Tents, boots and coats',
                  buttonText: 'Gear up',
                  destination: `qby://retailer/${shop('Northerly Outdoor').hash}`,
                }),
              ],
            },
          ],
        },
      },
      offerSection('Top offers', [
        offer('o1', 'Thistle & Wool', '10% off everything knitted', 'offer-knitwear.png', {
          voucherCode: 'WOOLLY10',
          lozengeText: 'New',
        }),
        offer('o2', 'Pagewright Books', 'Three paperbacks for the price of two', 'offer-books.png'),
        offer('o3', 'Harbour Stays', '£20 off two nights by the sea', 'offer-seaside.png', {
          voucherCode: 'SEAAIR',
        }),
        offer('o4', 'Soap & Cedar', 'A free bar of soap with every order', 'offer-soap.png', {
          rateTextOverride: '12%',
        }),
        offer('o8', 'Sundial Shoes', 'Free returns for a hundred days', null, {
          lozengeText: 'New',
        }),
        offer('o9', 'Lampwick', 'A second lamp at half price', null, {
          voucherCode: 'BRIGHT50',
          expiryDateTextOverride: inDays(24).slice(0, 10),
        }),
        offer('o10', 'Petalpost', 'Ten more stems in every bouquet', null),
        offer('o11', 'Spoke & Chain', 'A free service with every bike', null, {
          termsAndConditions: '',
        }),
        offer('o12', 'Green Pantry', '£5 off your first box', null, {
          voucherCode: 'FIRSTBOX',
          hideExpiryDate: true,
        }),
      ]),
      offerSection('Ending soon', [
        offer('o5', 'Oak Ladder', '15% off bookcases', 'offer-bookcases.png', {
          voucherCode: 'SHELFLIFE',
          endDate: inDays(2),
        }),
        offer('o6', 'Good Dog Larder', 'Half-price first box', 'offer-dog.png', {
          voucherCode: 'GOODDOG',
          endDate: inDays(3),
        }),
        offer('o7', 'Teapot Lane', 'Free tin with two packs of tea', 'offer-tea.png', {
          voucherCode: 'TEATIN',
          endDate: inDays(5),
        }),
      ]),
    ],
  };

  // Takes the picture's name without its extension and makes two files of it: welcome-shop gives
  // welcome-shop.png and welcome-shop-tablet.png. A card without a link still has a callToAction
  // with title and href, so that all cards have the same shape.
  const welcome = (uid, heading, content, picture, callToAction = { title: '', href: '' }) => ({
    _metadata: { uid },
    heading,
    content,
    cardImage: { type: 'image', file: { ...file(`${picture}.png`), uid } },
    imageLg: file(`${picture}-tablet.png`),
    callToAction,
    phoneCloseColour: 'dark',
    tabletCloseColour: 'dark',
  });

  // The caller has to state the size, as nothing here opens the picture. Both pages that show
  // how-it-works.png pass 720 by 192, so a new picture of another size means changing both.
  const contentPicture = (filename, imageWidth, imageHeight) =>
    block('generalImage', {
      image: asset(filename),
      imageWidth,
      imageHeight,
      padding: 0,
      destination: '',
    });

  // The reference serves as uid and as contentReference, and callers repeat it as the key in
  // entries. All three have to stay the same.
  const contentPage = (contentReference, modularBlocks) => ({
    uid: contentReference,
    contentReference,
    page: {
      backgroundColour: 'fff7eb',
      backgroundImagePhone: null,
      backgroundImageTablet: null,
      closeIconColour: INK,
      campaignTag: '',
    },
    modularBlocks,
  });

  // The entry holds finished text and not a timestamp. With the clock at 1 June 2024, on a machine
  // set to UTC, this gives "1 July 2024".
  const nextPaymentDay = new Date(inDays(30)).toLocaleDateString('en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });

  /** The newer cache: content type and id, or an entry's uid. */
  const entries = {
    home_header: { [`${edition}_home_header`]: { uid: 'home-header', title: 'Home header' } },
    mobile_app_modular_home: { homepage: home },
    mobile_app_modular_template: {
      mobile_app_trending_offers: offers,
      supporter_donations_explained: contentPage('supporter_donations_explained', [
        text('title', 'How your donations work'),
        contentPicture('how-it-works.png', 720, 192),
        text('subtitle', 'Free for you'),
        text(
          'bodyText',
          'You shop, the brand pays a commission, and your cause gets it as a donation. It never costs you anything.',
        ),
        block('horizontalLine', { colour: 'cedade' }),
        text('subtitle', 'Pending'),
        text(
          'bodyText',
          'The brand has told us about your order. It waits until the time for returns is over, which can take some weeks.',
        ),
        text('subtitle', 'Confirmed'),
        text(
          'bodyText',
          'The brand has agreed to pay. Your cause gets the money with its next payment.',
        ),
        text('subtitle', 'Declined'),
        text('bodyText', 'The order was returned or cancelled, so nothing was paid.'),
        block('callToAction', {
          text: 'Find a brand',
          type: 'primary',
          destination: 'qby://search',
        }),
        block('linkButton', { buttonText: 'Your donations', buttonLink: 'qby://donations' }),
      ]),
      cause_donations_explained: contentPage('cause_donations_explained', [
        text('title', 'How your cause is paid'),
        text(
          'bodyText',
          'Confirmed donations are paid to your cause four times a year, as soon as they add up to £15.',
        ),
      ]),
      activity_donation_sample: contentPage('activity_donation_sample', [
        text('title', 'Thank you, {{supporterName}}'),
        text('subtitle', '{{donationAmount}} for {{causeName}}'),
        text('bodyText', '{{retailerName}} has told us about your purchase.'),
        block('horizontalLine', { colour: 'cedade' }),
        contentPicture('how-it-works.png', 720, 192),
        block('callToAction', { text: 'Find a brand', type: 'primary', destination: 'qby://home' }),
        block('share', {
          buttonText: 'Share',
          messageTitle: 'I raised {{donationAmount}}',
          messageBody: 'For {{causeName}}, just by shopping.',
        }),
      ]),
    },
    mobile_app_campaign_card: Object.fromEntries(
      ['reminder-card', 'default-safari-extensions-ios'].map((id) => [
        id,
        {
          uid: id,
          contentReference: id,
          title: 'Donation reminder',
          heading: 'Never miss a donation',
          description: 'Get a gentle nudge whenever the shop you are in gives donations.',
          button: {
            destination: {
              href: `${site}/donation-reminder/?u=[USER_ID]&i=[INSTALLATION_ID]`,
              title: 'Find out more',
            },
          },
          image: {
            phone: file('reminder-card.png'),
            tabletPortrait: file('reminder-card-tablet.png'),
          },
          backgroundColour: 'fff7eb',
        },
      ]),
    ),
    mobile_app_welcome_carousel: {
      [`${edition}_welcome_cards`]: {
        iosEntries: [],
        androidEntries: [],
        defaultEntries: [
          {
            carousel: [
              welcome(
                'w1',
                'Shop as you always do',
                'Start at quillbury, then buy what you need. Every kind of shop joins in, from groceries to holidays.',
                'welcome-shop',
              ),
              welcome(
                'w2',
                'Raise free donations',
                'The shop pays a commission for your visit, and your cause gets it as a donation. You never pay a penny more.',
                'welcome-raise',
              ),
              welcome(
                'w3',
                'See the difference',
                'Choose a charity, a school or a club, and watch its total grow with every order.',
                'welcome-cause',
                { title: 'Meet a cause', href: `${site}/causes/${world.causes[0].uri}/` },
              ),
            ],
          },
        ],
      },
    },
    mobile_app_next_payment: {
      next: { uid: 'next-payment-date', title: 'Next payment', paymentDate: nextPaymentDay },
    },
    signup_cause_search_strings: {
      [`signup_cause_search_strings_${edition}`]: {
        header: 'Choose a cause',
        subHeader: 'Pick the one you love.',
        searchPlaceholder: "Start typing a cause's name...",
      },
    },
  };

  // The order counts if two features give the same type and id: the later one wins, and any of
  // them wins over the entries above.
  for (const feature of [
    createReminderContent(world),
    createCampaignContent(world),
    createFees(world),
    createDailyTasks(world),
    createPrizeDraw(world),
    createGaps(world),
  ]) {
    // Merges one type at a time, because several features add to types that already have entries.
    // Fees and gaps both bring mobile_app_modular_template, and assigning that type whole would
    // drop the offers page.
    for (const [type, more] of Object.entries(feature)) {
      // A type that is new here, such as mobile_app_daily_task, starts as undefined, which spreads
      // to nothing. An entry with an id already in use is replaced whole, not merged field by
      // field. A null entry keeps its key, so without-entry stays in the table as null.
      entries[type] = { ...entries[type], ...more };
    }
  }

  /** Causes with the number of their picture. */
  const featured = [
    ...[4, 0, 3, 5, 14, 1].map((place, index) => [world.causes[place], index + 1]),
    ...world.causes
      .filter(({ partnerUri }) => partnerUri === `${edition}-default`)
      .map((cause) => [cause, 3]),
  ];

  /** The older cache: content type, then the entry's reference or uid. */
  const storedEntries = {
    mobile_app_featured_cause_list: {
      mobile_app_featured_cause_list: {
        featured_causes: featured.map(([cause, picture]) => ({
          cause_name: cause.name,
          cause_description: 'Every order helps this cause a little further.',
          cause_hash: cause.hash,
          cause_logo: asset(`cause-${picture}.png`),
          cause_image: asset(`cause-${picture}.png`),
        })),
      },
    },
  };

  // Landing pages stay out of the table of entries and have only one level, the page's key. Those
  // with gaps are spread last and would replace a page of the same key.
  return {
    entries,
    storedEntries,
    landingPages: { ...createLandingPages(), ...createLandingPagesWithGaps() },
  };
}
