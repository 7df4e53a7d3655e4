/*
 * Loads the library in a separate Node process, away from the test environment, and has it send
 * one flag request through a faked `fetch`. The child notes which files were loaded and prints its
 * findings as one line of JSON, which the test then compares.
 */
import { execFileSync } from 'child_process';

/** Compiles what is imported, and only that, as a server of the web site would. */
const LOAD = `
  const { readFileSync } = require('fs');
  const { transpileModule, ModuleKind, ScriptTarget } = require('typescript');
  const own = Object.keys(require.cache);
  const compilerOptions = { module: ModuleKind.CommonJS, target: ScriptTarget.ES2022 };
  require.extensions['.ts'] = (module, file) =>
    module._compile(transpileModule(readFileSync(file, 'utf8'), { compilerOptions }).outputText, file);
  const library = require('./src/weblib/index.ts');
  const files = Object.keys(require.cache).filter((file) => !own.includes(file));
  globalThis.fetch = async (url, { body }) =>
    Response.json({ flagKey: JSON.parse(body).flagKey, variantKey: url });
  library.FlagrHelper.configureFlagr({ endpoint: 'https://flags.example' });
  library.FlagrHelper.fetchExperimentData('tea', '42').then(([{ variantName }]) =>
    console.log(JSON.stringify({ names: Object.keys(library), files, variantName })));
`;

test('the library loads and works on a server, without a phone, React or a package', () => {
  const output = execFileSync(process.execPath, ['-e', LOAD], { encoding: 'utf8' });
  // Anything else that the library printed to standard output while loading would break this
  // parsing.
  const { names, files, variantName } = JSON.parse(output);
  expect(names.sort()).toEqual([
    'AnalyticsApiClient',
    'ApiV3Client',
    'Data',
    'FlagrHelper',
    'SearchApiClient',
    'UserHelper',
    'Utils',
    'configureAuth',
    'getCancelToken',
    'searchTrackingFactory',
    'ssrCheckToken',
    'withAuthFetch',
    'withAuthHttpClient',
  ]);
  // What the filter leaves over was loaded from elsewhere, such as a package in `node_modules`.
  expect(
    files.filter((file: string) => !/\/src\/(weblib|core|platform\/random)\//.test(file)),
  ).toEqual([]);
  // The fake replies with the requested address as the variant, so this shows where the request
  // went.
  expect(variantName).toBe('https://flags.example/evaluation');
});
