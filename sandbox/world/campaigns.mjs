/*
 * Builds the sample content as plain objects, filed by content type and then by reference.
 * createCampaignContent makes small helpers around the site's address and the list of shops, and
 * each helper fills in defaults that an entry may override. Shops are written by name and turned
 * into hashes while the content is built, so the shops must exist before it. Pictures come in two
 * shapes: a uid with a filename, or a record with a whole address. createLandingPages stands
 * apart: it needs neither site nor shops, and some of its field names are in snake case.
 */
import { block, INK } from './blocks.mjs';

/** Pages, messages and interstitials that the content team makes without a release. */
const picture = (filename) => ({ uid: 'quillbury', filename });

/**
 * A function and not a fixed list, because the links need the site's address and the hashes of
 * shops. Each call makes new blocks, so campaigns do not share them. In the carousel one card has
 * a primary button and the other a secondary one, which gives the app both forms to draw.
 */
const CAMPAIGN_BLOCKS = ({ site, hashOf }) => [
  block('title', { text: 'Gifts that give twice', alignment: 'Left', colour: INK }),
  block('subtitle', { text: 'Once to them, once to your cause', alignment: 'Left', colour: '' }),
  block('generalImage', {
    image: picture('gifts.png'),
    imageWidth: 1280,
    imageHeight: 720,
    padding: 0,
    destination: 'qby://search',
  }),
  block('bodyText', {
    text: 'Start your winter shopping here. Every gift raises a donation, and it never costs you a penny more.',
    alignment: 'Left',
    colour: INK,
  }),
  block('callToAction', { text: 'Find a brand', type: 'primary', destination: 'qby://search' }),
  block('horizontalLine', { colour: 'e6e6e6' }),
  block('imageColumns', {
    fontColour: INK,
    columns: [
      ['For readers', 'A stack of stories', 'gift-books.png', 'Books', 'Pagewright Books'],
      ['For tea drinkers', 'A pot that pours', 'gift-tea.png', 'Tea', 'Teapot Lane'],
      ['For good dogs', 'A bowl of treats', 'gift-dog.png', 'Treats', 'Good Dog Larder'],
      ['For gardeners', 'Something to grow', 'gift-plants.png', 'Plants', 'Mossbank Nurseries'],
    ].map(([title, subtitle, filename, buttonText, shop]) => ({
      title,
      subtitle,
      image: picture(filename),
      callToAction: true,
      buttonText,
      destination: `qby://retailer/${hashOf(shop)}`,
    })),
  }),
  block('carousel', {
    loop: true,
    slideDelay: 5,
    cards: [
      {
        title: { text: 'Wrap it' },
        bodyText: { text: 'Paper, ribbon and cards raise donations too.' },
        image: {
          image: picture('wrapping.png'),
          imageWidth: 1280,
          imageHeight: 480,
          padding: 0,
        },
        primaryButton: {
          text: 'See ribbons',
          destination: `qby://retailer/${hashOf('Ribbon & Twine')}`,
        },
      },
      {
        title: { text: 'Post it' },
        bodyText: { text: 'Flowers arrive by themselves.' },
        image: {
          image: picture('flowers.png'),
          imageWidth: 1280,
          imageHeight: 480,
          padding: 0,
        },
        secondaryButton: {
          text: 'Send flowers',
          destination: `qby://retailer/${hashOf('Petalpost')}`,
        },
      },
    ],
  }),
  block('animation', { image: picture('present.json') }),
  block('video', { embedId: 'winter-gifts' }),
  block('spacer', { height: 8 }),
  block('share', {
    buttonText: 'Tell a friend',
    messageTitle: 'Gifts that give twice',
    messageBody: 'I shop through quillbury, and my cause gets a donation.',
  }),
  block('linkButton', { buttonText: 'How donations work', buttonLink: `${site}/terms/` }),
];

/**
 * Some entries point at others by id: the winter-night page names the assets snow-phone and
 * snow-tablet, and the film message names first-film. Whoever renames an asset must change both
 * places, since nothing here checks that they match.
 */
export function createCampaignContent({ site, retailers }) {
  // The name must match exactly. One that is not in the list throws here, so renaming a shop
  // without changing this content stops the build of all of it, and no link is made with a missing
  // hash.
  const hashOf = (name) => retailers.find((retailer) => retailer.name === name).hash;
  // The folder in the address matches the web site's asset route, which picks the picture by its
  // filename.
  const file = (filename) => ({ url: `${site}/assets/quillbury/${filename}` });
  // Both tablet positions share one picture, so a message needs two files at the most.
  const everywhere = (phone, tablet) => ({
    phone: file(phone),
    tabletPortrait: file(tablet),
    tabletLandscape: file(tablet),
  });

  // The campaigns that name no page of their own share this one object, so a change made to it in
  // place would show in all of them.
  const page = { backgroundColour: 'fff7eb', closeIconColour: INK, campaignTag: 'winter' };
  // The fields come last and replace whole values, without merging. A campaign that only adds
  // background pictures must therefore spread the shared page into its own, or it loses the
  // colours and the tag. An empty list of blocks and an undefined page replace the defaults too,
  // which is how the two incomplete samples come about. Without fields, the spread adds nothing.
  const campaign = (contentReference, fields) => ({
    uid: contentReference,
    contentReference,
    page,
    modularBlocks: CAMPAIGN_BLOCKS({ site, hashOf }),
    ...fields,
  });

  // An entry names only what differs from these defaults. The media type is image unless the entry
  // says otherwise, so one with an animation or a film must set it beside its lottie or video
  // field. Button and media have no default. Colours are hex digits without a hash sign, except
  // for dismiss, which holds a colour's name.
  const message = (fields, colours) => ({
    content: {
      imageStyle: 'above',
      logo: '1',
      title: '',
      paragraph: '',
      secondaryParagraph: '',
      htmlParagraph: '',
      secondaryHtmlParagraph: '',
      dismissCtaText: 'Maybe later',
      mediaType: 'image',
      ...fields,
    },
    colours: {
      background: 'ffffff',
      title: INK,
      paragraph: INK,
      secondaryParagraph: '',
      dismiss: 'ink400',
      ...colours,
    },
  });
  // The app link differs from button to button, while the web link leads to the site's front page
  // each time.
  const leadingTo = (title, appLink) => ({ appLink, link: { title, href: site } });

  // Placeholders such as {{ FIRST_NAME }} stay in the texts as they are; nothing here fills them
  // in. In the carousel the place of a shop chooses its picture: Fernway Travel at 0 becomes
  // pick-0 with the travel slide, and Pagewright Books at 1 becomes pick-1 with the books. A third
  // shop would get the books slide as well.
  return {
    mobile_app_modular_template: {
      'winter-gifts': campaign('winter-gifts'),
      // The pictures behind a page come by their ids, or with their records.
      'winter-night': campaign('winter-night', {
        page: {
          ...page,
          backgroundImagePhone: 'snow-phone',
          backgroundImageTablet: 'snow-tablet',
        },
      }),
      'winter-morning': campaign('winter-morning', {
        page: {
          ...page,
          backgroundImagePhone: file('snow.svg'),
          backgroundImageTablet: file('snow.svg'),
        },
      }),
      'without-blocks': campaign('without-blocks', { modularBlocks: [] }),
      'without-page': campaign('without-page', { page: undefined }),
    },
    asset: {
      'snow-phone': { uid: 'snow-phone', filename: 'snow.svg' },
      'snow-tablet': { uid: 'snow-tablet', filename: 'snow.svg' },
      'first-film': { uid: 'first-film', embedId: 'first-film' },
    },
    single_page_message: {
      welcome: message({
        imageStyle: 'centred',
        title: 'Good to have you here',
        htmlParagraph: '<p>Hello {{ FIRST_NAME }}! You now raise for <b>{{ CAUSE_NAME }}</b>.</p>',
        secondaryParagraph: 'Choose the shops you love, and find them here whenever you need them.',
        callToAction: leadingTo('Choose favourites', 'qby://guided-favourites'),
        image: everywhere('welcome-cause.png', 'welcome-cause-tablet.png'),
      }),
      'day-zero': message({
        title: 'Your first donation is one order away',
        paragraph: 'Start here, shop as you always do, and your cause gets a donation.',
        callToAction: leadingTo('Find a brand', 'qby://search'),
        image: everywhere('welcome-shop.png', 'welcome-shop-tablet.png'),
      }),
      'product-1': message({
        title: 'See what your shopping has done',
        htmlParagraph: '<p>You have raised {{ AMOUNT_RAISED }} so far. <b>Thank you!</b></p>',
        callToAction: leadingTo('Your donations', 'qby://donations'),
        image: everywhere('welcome-raise.png', 'welcome-raise-tablet.png'),
      }),
      'member-data': message({
        imageStyle: 'centred',
        title: 'Hi {{nickname}}',
        paragraph: 'How does the weather look in {{profile.city}}?',
        callToAction: leadingTo('Plan a trip', 'qby://offers'),
        image: everywhere('slide-travel.png', 'slide-travel.png'),
      }),
      'app-streaks-experiment': message({
        imageStyle: 'centred',
        title: 'Meet streaks',
        paragraph: 'Come back every day and collect a stamp.',
        callToAction: leadingTo('Start', 'qby://streaks'),
        mediaType: 'lottie',
        lottie: { file: { url: 'streak.json', uid: 'streak' } },
      }),
      // Files may come with their whole address.
      animated: message({
        title: 'Every day counts',
        paragraph: 'See your donations grow.',
        callToAction: leadingTo('Your donations', 'qby://donations'),
        mediaType: 'lottie',
        lottie: { file: { url: `${site}/assets/streak/streak.json`, uid: 'streak' } },
      }),
      film: message({
        title: 'A film in one minute',
        paragraph: 'How a shop becomes a donor.',
        callToAction: leadingTo('Find a brand', 'qby://search'),
        mediaType: 'video',
        video: { embeddedYoutubeVideo: [{ uid: 'first-film' }] },
      }),
    },
    interstitial: {
      'winter-sun': {
        uid: 'winter-sun',
        title: 'Winter sun interstitial',
        contentReference: 'winter-sun',
        startDate: '2024-01-01T00:00:00.000Z',
        endDate: '2036-12-31T23:59:59.000Z',
        heading: 'Winter sun',
        subheading: '',
        description: '<p>Up to half price on the last seats, and a donation on top.</p>',
        retailerHash: hashOf('Fernway Travel'),
        voucherCode: 'SUN10',
        offerExpiry: '2036-08-31T00:00:00.000Z',
        image: { file: file('slide-travel.png') },
        callToAction: {
          appLink: `qby://retailer/${hashOf('Fernway Travel')}`,
          link: { title: 'Shop now', href: site },
        },
      },
    },
    tenancy_carousel: {
      'winter-picks': {
        title: 'Winter picks',
        slides: ['Fernway Travel', 'Pagewright Books'].map((shop, index) => ({
          uid: `pick-${index}`,
          title: shop,
          slideTitle: shop,
          slideDescription: '<p>A good day to shop</p>',
          image: { file: file(index ? 'slide-books.png' : 'slide-travel.png') },
          retailerHash: hashOf(shop),
          callToAction: { appLink: `qby://retailer/${hashOf(shop)}` },
          startDate: '2024-01-01',
          endDate: '2036-12-31',
          product: ['ios', 'android'],
        })),
      },
    },
  };
}

/** The pages of one picture, by their uid. */
export const createLandingPages = () => ({
  'first-gift': {
    uid: 'first-gift',
    content_reference: 'first-gift',
    heading: 'The first gift is on us',
    subheading: 'This week only',
    description: 'Shop with any brand, and we add £1 to the donation that your cause gets.',
    image: picture('slide-food.png'),
    cta_button_title: 'See offers',
    destination: 'qby://offers',
  },
});
