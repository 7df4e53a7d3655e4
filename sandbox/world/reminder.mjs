/** What the content service says about the donation reminder. */
export function createReminderContent({ site, retailers }) {
  // Only builds the address: a file name with no picture behind it goes unnoticed here.
  const asset = (filename) => ({ url: `${site}/assets/quillbury/${filename}` });
  // One picture serves all three screen sizes, yet each size gets an object of its own.
  const everywhere = (filename) => ({
    phone: asset(filename),
    tabletPortrait: asset(filename),
    tabletLandscape: asset(filename),
  });
  // The names must match those in SHOPS letter for letter. A name that is not found leaves
  // undefined in the list, and taking name, uri and logoUri from it further down then throws. The
  // order is that of the names here, not that of the retailers.
  const shops = ['Pagewright Books', 'Thistle & Wool', 'Petalpost'].map((name) =>
    retailers.find((retailer) => retailer.name === name),
  );
  // Both entries of mobile_app_modular_template hold this same object, so changing it through one
  // would change the other.
  const film = {
    page: {},
    modularBlocks: [{ video: { video: [{ embedId: 'how-to-reminder' }] } }],
  };

  // The first level is the kind of content and the second the entry within it. The
  // videoContentReference of tab2 is the key of an entry in mobile_app_modular_template, so the
  // two must be renamed together. The visit links are built from each shop's uri: Pagewright Books
  // leads to /retailer/pagewright-books/visit/ below the site.
  return {
    android_dr_setting: {
      'dr-android-setting-default': {
        tab1: {
          tabContent: [
            {
              mediaType: 'image',
              carouselTitle: 'Never miss a donation',
              description: 'A little alert tells you when a shop donates.',
              image: everywhere('benefit-bell.png'),
            },
            {
              mediaType: 'lottie',
              carouselTitle: 'One tap',
              description: 'Tap the alert and shop as usual.',
              lottie: { file: { url: 'tap.json', uid: 'drl1' } },
            },
            {
              mediaType: 'image',
              carouselTitle: 'Free for you',
              description: 'The shop pays, and your cause gets it.',
              image: everywhere('benefit-coin.png'),
            },
          ],
          drEnableContent: { description: 'You are all set. Look out for alerts while you shop.' },
          drDisableContent: { description: 'Switch it on to get alerts while you shop.' },
        },
        tab2: {
          title: 'How it works',
          description: 'A short film shows the steps.',
          videoContentReference: 'how_to_dr_settings_android',
        },
      },
    },
    android_dr_success_screen: {
      'android-dr-success-default': {
        headerTitle: 'Donation Reminder enabled',
        contentTitle: 'Try it out',
        contentText: '<p>Visit one of <b>these shops</b>:</p>',
        retailersList: shops.map(({ name, uri, logoUri }) => ({
          image: { url: logoUri },
          retailerLink: { href: `${site}/retailer/${uri}/visit/`, title: name },
        })),
        callToAction: { ctaText: 'Go to Home' },
      },
    },
    android_dr_permissions: {
      android_dr_accessibility_permissions: {
        termsTitle: 'What we ask for',
        lessInfoContent: '<p>The reminder reads the <b>address of the page</b> you visit.</p>',
        moreInfoContent: '<p>It does not read <b>what you type</b>.</p>',
        agreeButtonText: 'Agree to continue',
        disagreeButtonText: 'Disagree',
      },
    },
    mobile_app_modular_template: { how_to_dr_settings: film, how_to_dr_settings_android: film },
  };
}

/** The journey's pages by their references, as the GraphQL service tells them. */
export function createJourneyPages({ site }) {
  // Wraps each node in the edges-and-node form of GraphQL lists. Called with nothing, it gives an
  // empty edges list rather than null.
  const connection = (...nodes) => ({ edges: nodes.map((node) => ({ node })) });
  const address = (filename) => ({ url: `${site}/assets/quillbury/${filename}` });
  // The picture is given for phones only. The tablet list is there but empty, so whoever reads its
  // first node must expect none.
  const picture = (filename) => ({
    phoneConnection: connection(address(filename)),
    tabletConnection: connection(),
  });
  // The size is a fixed 260 by 120 whatever the file holds, and it sits beside the url in the same
  // node.
  const step = (title, description, filename) => ({
    title,
    description,
    imageConnection: connection({
      ...address(filename),
      dimension: { height: 120, width: 260 },
    }),
  });
  // The pages for Android and iOS differ only in their guide, so a change to the headings or the
  // button here reaches both.
  const infoPage = (guide) => ({
    modal_title: 'How to switch it on',
    heading_text: 'Three short steps',
    subheading_text: 'It takes a minute.',
    cta: { label: 'Enable now', url: '' },
    guide,
  });

  // The keys are the references by which a page is looked up. Both info pages use the same three
  // pictures and differ in the wording of their steps.
  return {
    'mdr-welcome': {
      heading_text: 'Welcome!',
      subheading_text: 'One step left before you start.',
      cta: { label: 'Continue', url: '' },
      background_image: picture('journey-welcome.png'),
    },
    'mdr-enable': {
      heading_text: 'Switch on the Donation Reminder',
      subheading_text: 'It tells you when the shop you are in donates.',
      cta: { label: 'Enable now', url: '' },
      link: { label: 'Learn more', url: null },
      background_image: picture('journey-reminder.png'),
      heading_image: picture('benefit-bell.png'),
    },
    'mdr-info-android': infoPage({
      step_one: step('Find it', 'Open your Accessibility settings.', 'reminder-step-find.png'),
      step_two: step('Switch it on', 'Turn the toggle on.', 'reminder-step-switch.png'),
      step_three: step('Allow it', 'Tap “Allow”, and you are done.', 'reminder-step-allow.png'),
    }),
    'mdr-info-ios': infoPage({
      step_one: step('Find it', 'Open the extensions of Safari.', 'reminder-step-find.png'),
      step_two: step('Switch it on', 'Turn the toggle on.', 'reminder-step-switch.png'),
      step_three: step('Allow it', 'Allow it on every site.', 'reminder-step-allow.png'),
    }),
  };
}
