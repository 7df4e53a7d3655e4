/** The rooms of src/, from the lowest up. A file imports from its own room and those before it. */
const rooms = [
  'platform',
  'core',
  '(theme|strings)',
  'components',
  'screens',
  'catalogue',
  'shell',
];

/** The folders of src/core in the same manner. */
const core = [
  // What the app knows by itself,
  'config',
  'helpers',
  // whom it talks to,
  'http',
  'native',
  'navigation',
  'analytics',
  'api',
  // what it remembers,
  'store',
  'appState',
  'ports',
  // and a folder for each subject. The session brings them together.
  'links',
  'flags',
  'content',
  'causes',
  'rewards',
  'reminder',
  'home',
  'session',
];
const inCore = (folders) => `^src/core/(${folders.join('|')})[/.]`;

/** Which features of src/screens a feature may use, through their index.ts. All others meet by route. */
const shop = ['content', 'retailers'];
const features = {
  content: [],
  campaigns: ['content'],
  retailers: ['content'],
  offers: shop,
  instore: shop,
  causes: shop,
  donations: [...shop, 'offers', 'instore', 'causes'],
  reminder: [],
  rewards: shop,
  home: [...shop, 'offers', 'instore', 'causes', 'donations', 'reminder', 'rewards'],
  account: ['signIn', 'content'],
  causeAdmin: ['content', 'causes', 'donations', 'account'],
};

/** Packages that need a phone. Those that only draw, such as gestures, are free to all. */
const phonePackages = [
  'expo-',
  '@expo/vector-icons',
  '@sentry/',
  '@iterable/',
  '@adobe/',
  '@lottiefiles/',
  '@react-native-community/netinfo',
  '@sbaiahmed1/',
  'lottie-react-native',
  'react-native-(fbsdk-next|keyboard-controller|mmkv|nitro-modules|qrcode-svg|share|view-shot|webview)',
];

const tests = '[.]test[.]tsx?$';
/** They stand beside the components, and yet may present what is inside a feature. */
const stories = '[.]stories[.]tsx$';
const feature = '^src/screens/([^/]+)/';

const forbid = (name, comment, from, to) => ({ name, comment, severity: 'error', from, to });

module.exports = {
  forbidden: [
    ...rooms
      .slice(0, -1)
      .map((room, index) =>
        forbid(
          `${room}-imports-upwards`,
          'What a lower room needs of a higher one is handed to it in src/shell/wiring.ts.',
          { path: `^src/${room}/`, pathNot: [tests, stories] },
          { path: `^src/(${rooms.slice(index + 1).join('|')})/` },
        ),
      ),
    ...core
      .slice(0, -1)
      .map((folder, index) =>
        forbid(
          `core-${folder}-imports-upwards`,
          'Move what both need into the lower folder, or let the caller pass it in.',
          { path: inCore([folder]), pathNot: tests },
          { path: inCore(core.slice(index + 1)) },
        ),
      ),
    forbid(
      'core-folder-without-place',
      'Give the new folder its place in the list `core` at the top of this file.',
      { path: '^src/core/', pathNot: inCore(core) },
      { path: '^src/core/' },
    ),
    forbid(
      'no-cycle',
      'Two files that need each other are one, or lack a third.',
      {},
      { circular: true },
    ),
    forbid(
      'feature-by-its-door',
      'Import the feature from its index.ts, or navigate to its route. Only stories look inside.',
      { path: '^src/(screens/[^/]+|[^/]+)/', pathNot: stories },
      { path: feature, pathNot: ['^src/$1/', '^src/screens/[^/]+/index[.]tsx?$'] },
    ),
    forbid(
      'story-without-the-shell',
      'A story presents components and pieces of features.',
      { path: stories },
      { path: '^src/shell/' },
    ),
    forbid(
      'story-only-in-the-catalogue',
      'src/catalogue/storyFiles.ts finds every story by itself.',
      { pathNot: [stories, tests] },
      { path: stories },
    ),
    forbid(
      'feature-without-order',
      'A feature that uses no other one meets it by route name.',
      { path: feature, pathNot: `^src/screens/(${Object.keys(features).join('|')})/` },
      { path: feature, pathNot: '^src/screens/$1/' },
    ),
    ...Object.entries(features).map(([name, uses]) =>
      forbid(
        `feature-order-of-${name}`,
        'Features build on one another in one order only.',
        { path: `^src/screens/${name}/` },
        { path: feature, pathNot: `^src/screens/(${[name, ...uses].join('|')})/` },
      ),
    ),
    forbid(
      'web-library-apart',
      'The web site loads src/weblib, the app does not.',
      { path: '^(src/|index[.]ts)', pathNot: '^src/weblib/' },
      { path: '^src/weblib/' },
    ),
    forbid(
      'phone-only-through-platform',
      'Use the facility in src/platform, which also works in the browser and in tests.',
      { path: '^src/', pathNot: ['^src/platform/', tests] },
      { path: `node_modules/(${phonePackages.join('|')})` },
    ),
    forbid(
      'no-sandbox-in-the-app',
      'The stand-ins of the services must not reach a bundle.',
      { path: '^(src/|index[.]ts)', pathNot: tests },
      { path: '^(sandbox|e2e)/' },
    ),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^src/assets/' },
    tsConfig: { fileName: 'tsconfig.json' },
    // Imports of types count too.
    tsPreCompilationDeps: true,
  },
};
