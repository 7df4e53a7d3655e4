/*
 * Tests the build scripts by running them in a separate Node process, with input and result passed
 * as JSON. One complete set of production settings serves as the base, from which single values
 * are spoilt to see what gets reported. The last test does the same for the table of editions.
 */
import { execFileSync } from 'node:child_process';

/** The build's modules are written for Node alone. */
const runInNode = (script: string, input: object) =>
  JSON.parse(
    execFileSync(process.execPath, ['--input-type=module', '-e', script, JSON.stringify(input)], {
      encoding: 'utf8',
    }),
  );

/**
 * With -e there is no script path, so the JSON input is argv[1]. The relative import resolves from
 * the working directory, which has to be the project's root. A thrown error is printed as an
 * object, so that its message reaches the test instead of ending the process with a failure.
 */
const SCRIPT = `
  const { readSettings } = await import('./scripts/settings.mjs');
  try { console.log(JSON.stringify(readSettings(JSON.parse(process.argv[1])))); }
  catch (error) { console.log(JSON.stringify({ problems: error.message })); }`;

/** Reads the settings as a build with this environment would. */
const read = (environment: Record<string, string>) => runInNode(SCRIPT, environment);

/**
 * Valid as a whole, so that a test which changes one value knows the cause of any complaint. The
 * endings matter: some hosts need their closing "/" and others must lack it.
 */
const production = {
  IS_PRODUCTION: 'true',
  API_HOST: 'https://api.example/',
  SEARCH_HOST: 'https://search.example/',
  REFERRAL_URL: 'https://referrals.example/',
  SUPPORT_HOST: 'https://help.example/',
  CONTENT_CACHE_HOST: 'https://cache.example/entries/',
  V2_CONTENT_CACHE_HOST: 'https://cache.example/v2/content/',
  WEBSITE_HOST: 'https://www.example',
  SUMMARY_PLAYBACK_HOST: 'https://summary.example',
  DICE_HOST: 'https://flags.example/api/v1',
  TALLYO_API_BASE: 'https://stamps.example',
  SUPPORTER_LIST_HOST: 'https://supporters.example',
  CAUSE_STATS_API_URL: 'https://statistics.example',
  ITERABLE_API_URL: 'https://proxy.example',
  ITERABLE_HOST: 'https://marketing.example/api',
  INSTORE_FEDERATED_LOGIN_URL: 'https://instore.example',
  CONTENT_STACK_V2_HOST: 'https://content.example',
  IMAGE_HOST: 'https://pictures.example/',
  JOIN_HOST: 'https://join.example',
  SHARE_IMAGE_URL: 'https://share.example/render',
  SERVICE_DOMAIN: 'example',
  SUPPORT_LINK: 'help@example.org',
  CAUSE_NEXT_PAYMENT_CONTENT_ID: 'payment-date',
  ADMIN_DASHBOARD_TAB_ID: '1',
  ADMIN_INSIGHTS_TAB_ID: '2',
  ADMIN_TOOLS_TAB_ID: '3',
  ITERABLE_AUTH_TOKEN: 'aa.bb.cc',
  CONTENT_STACK_API_KEY: `abc${'0'.repeat(16)}`,
  CONTENT_STACK_ACCESS_TOKEN: `ab${'0'.repeat(24)}`,
  API_V3_API_KEY: '0'.repeat(32),
  API_V3_AUTHORISATION_KEY: '1'.repeat(32),
};

it('points a build without services at the sandbox, with the edition’s default cause', () => {
  // The API gets its own path below the sandbox's origin, while the website is the bare origin
  // without a closing slash.
  const settings = read({ APP_NAME: 'ambervale', SANDBOX_ORIGIN: 'http://192.168.0.7:4010' });
  expect(settings).toMatchObject({
    APP_NAME: 'ambervale',
    API_HOST: 'http://192.168.0.7:4010/api/',
    WEBSITE_HOST: 'http://192.168.0.7:4010',
    DEFAULT_CAUSE_HASH: expect.stringMatching(/^[0-9a-f]{40}$/),
  });
});

it('fills in only what has a default in a production build', () => {
  // Environment values are all strings, so this also covers their conversion: 'true' becomes true
  // and the tab id '3' becomes the number 3.
  expect(read(production)).toMatchObject({
    IS_PRODUCTION: true,
    APP_NAME: 'quillbury',
    DEFAULT_CAUSE_ID: null,
    DEFAULT_CAUSE_HASH: '',
    ITERABLE_API_KEY: '',
    INSTORE_EXTERNAL_API_URL: '',
    CATALOGUE_ENABLED: false,
    EMBEDDED_PLACEMENTS: { ADMIN_TOOLS_TAB_ID: 3, ADMIN_TOOLS_TAB_CAMPAIGN_LIMIT: 10 },
  });
});

// Each row breaks one rule, such as http in place of https, a missing closing slash, or one too
// many.
it.each([
  ['APP_NAME', 'otherhouse'],
  ['API_HOST', 'http://api.example/'],
  ['SEARCH_HOST', 'https://search.example'],
  ['WEBSITE_HOST', 'https://www.example/'],
  ['API_V3_API_KEY', 'not-a-key'],
  ['CATALOGUE_ENABLED', 'yes'],
  ['ITERABLE_AUTH_TOKEN', ''],
])('stops a production build whose %s is "%s" and names the setting alone', (name, value) => {
  const { problems } = read({ ...production, [name]: value });
  // Exactly two lines prove that the one bad value does not set off complaints about other
  // settings.
  expect(problems.split('\n')).toHaveLength(2);
  expect(problems).toContain(`${name} is m`);
  // Keeps rejected values, which may be keys, out of the build's output. The empty value is
  // skipped because every string contains it.
  if (value) expect(problems).not.toContain(value);
});

it('names each field that a new edition lacks or has left from the one it was copied from', () => {
  // Both first and copy use this row, but only the shared partnerCode is a problem; equal colours
  // are allowed. The bare edition lacks followsMain and quill, and its ground is a word instead of
  // a hex colour.
  const row = { partnerCode: 'C009', followsMain: false, ground: '#123456', quill: '#abcdef' };
  const problems = runInNode(
    `const { findEditionProblems } = await import('./scripts/editions.mjs');
    console.log(JSON.stringify(findEditionProblems(JSON.parse(process.argv[1]))));`,
    { first: row, copy: row, bare: { partnerCode: 'C010', ground: 'green' } },
  );
  expect(problems).toEqual([
    expect.stringContaining('copy has the partnerCode'),
    expect.stringContaining('followsMain of bare'),
    expect.stringContaining('ground of bare'),
    expect.stringContaining('quill of bare'),
  ]);
});
