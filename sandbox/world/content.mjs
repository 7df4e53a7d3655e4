/** The content service's entries, for both of its caches. Dates lie far off, so nothing expires. */

const FROM = '2024-01-01T00:00:00.000Z';
const UNTIL = '2036-12-31T23:59:59.000Z';

const asset = (filename) => ({ uid: 'quillbury', filename });

export function createContent(world) {
  const { site, edition } = world;
  const file = (filename) => ({ url: `${site}/assets/quillbury/${encodeURIComponent(filename)}` });
  const shop = (name) => world.retailers.find((retailer) => retailer.name === name);
  const shops = (category) => world.retailers.filter((retailer) => retailer.category === category);
  const hashes = (category) => shops(category).map(({ hash }) => ({ hash }));

  const card = (fields) => ({
    textColour: '0c4758',
    textAlignment: 'Left',
    backgroundColour: 'ffd44a',
    backgroundImage: asset('promo-phone.png'),
    backgroundImageTabletPortrait: asset('promo-tablet.png'),
    backgroundImageTabletLandscape: asset('promo-tablet.png'),
    buttonAlignment: 'Left',
    showButton: true,
    solidButton: true,
    buttonColour: '0c4758',
    buttonTextColour: 'ffffff',
    destination: '',
    destinationRetailer: '',
    destinationUrl: '',
    supporterOnly: false,
    adminOnly: false,
    ...fields,
  });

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
                    destinationUrl: `qby://retailer/${shop('Ribbon & Twine').hash}`,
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
              subhead: 'Insurance and travel raise the most.',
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
    endDate: UNTIL,
    image: { file: file(picture) },
    retailerDeepLink: '',
    termsAndConditions: 'One use for each customer. Not with other offers.',
    ...extra,
  });

  const offerSection = (sectionTitle, campaignCards) => ({
    campaignCards: { campaignCards: { sectionTitle, campaignCards } },
  });

  const offers = {
    modularBlocks: [
      {
        promotionalCarousel: {
          promotionalCarousel: [
            {
              carousel: [
                {
                  ...card({
                    headerText: 'Gifts that give twice',
                    subhead: 'Extra donations this month',
                    buttonText: 'Take a look',
                    destination: `qby://retailer/${shop('Ribbon & Twine').hash}`,
                  }),
                  _metadata: { uid: 'promo-gifts' },
                  cardTitle: 'Gifts that give twice',
                  textColour: '#0c4758',
                  backgroundColour: '#ffd44a',
                  buttonColour: '#0c4758',
                  buttonTextColour: '#ffffff',
                  backgroundImage: file('promo-phone.png'),
                  backgroundImageTabletPortrait: file('promo-tablet.png'),
                  backgroundImageTabletLandscape: file('promo-tablet.png'),
                },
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
      ]),
      offerSection('Ending soon', [
        offer('o5', 'Oak Ladder', '15% off bookcases', 'offer-bookcases.png'),
        offer('o6', 'Good Dog Larder', 'Half-price first box', 'offer-dog.png', {
          voucherCode: 'GOODDOG',
        }),
        offer('o7', 'Teapot Lane', 'Free tin with two packs of tea', 'offer-tea.png'),
      ]),
    ],
  };

  const welcome = (uid, heading, content, picture) => ({
    _metadata: { uid },
    heading,
    content,
    cardImage: { type: 'image', file: { ...file(picture), uid } },
    imageLg: file(picture),
    callToAction: { title: '', href: '' },
    phoneCloseColour: 'dark',
    tabletCloseColour: 'dark',
  });

  const explained = (title, paragraphs) => ({
    uid: title,
    contentReference: title,
    page: {
      backgroundColour: 'fff7eb',
      backgroundImagePhone: null,
      backgroundImageTablet: null,
      closeIconColour: '0c4758',
      campaignTag: '',
    },
    modularBlocks: [
      { title: { title: [{ text: title, alignment: 'Left', colour: '0c4758' }] } },
      ...paragraphs.map((text) => ({ bodyText: { bodyText: [{ text }] } })),
    ],
  });

  /** The newer cache: content type and id, or an entry's uid. */
  const entries = {
    home_header: { [`${edition}_home_header`]: { uid: 'home-header', title: 'Home header' } },
    mobile_app_modular_home: { homepage: home },
    mobile_app_modular_template: {
      mobile_app_trending_offers: offers,
      supporter_donations_explained: explained('How your donations work', [
        'You shop, the shop pays a commission, and your cause gets it as a donation. It never costs you anything.',
        'A new donation is <b>pending</b> until the time for returns is over. Then it is confirmed and paid out.',
      ]),
      cause_donations_explained: explained('How your cause is paid', [
        'Confirmed donations are paid to your cause four times a year.',
      ]),
      activity_donation_sample: explained('Thank you, {{supporterName}}', [
        '{{retailerName}} has told us about your purchase: {{donationAmount}} for {{causeName}}.',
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
          image: { phone: file('reminder-card.png'), tabletPortrait: file('reminder-card.png') },
          backgroundColour: '#fff7eb',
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
                'Start at quillbury, then buy what you need.',
                'welcome-shop.png',
              ),
              welcome(
                'w2',
                'Raise free donations',
                'The shop pays. You never do.',
                'welcome-raise.png',
              ),
              welcome(
                'w3',
                'See the difference',
                'Watch your cause grow with every order.',
                'welcome-cause.png',
              ),
            ],
          },
        ],
      },
    },
    signup_cause_search_strings: {
      [`signup_cause_search_strings_${edition}`]: {
        header: 'Choose a club',
        subHeader: 'Pick the one you love.',
        searchPlaceholder: "Start typing a club's name...",
      },
    },
  };

  const featured = [4, 0, 3, 5, 14, 1].map((place) => world.causes[place]);

  /** The older cache: content type, then the entry's reference or uid. */
  const storedEntries = {
    mobile_app_featured_cause_list: {
      featured_causes: featured.map((cause, index) => ({
        cause_name: cause.name,
        cause_description: 'Every order helps this cause a little further.',
        cause_hash: cause.hash,
        cause_logo: asset(`cause-${index + 1}.png`),
        cause_image: asset(`cause-${index + 1}.png`),
      })),
    },
  };

  return { entries, storedEntries };
}
