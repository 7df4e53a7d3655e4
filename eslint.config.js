/**
 * Sets what the linter demands of the app, starting from Expo's rules and adding the app's own by
 * folder and kind of file. The constants hold the pieces that several blocks share: forbidden
 * imports, forbidden syntax and a wrapped version of React's hook rule. The blocks at the end
 * combine them, and their order matters.
 */
const expoConfig = require('eslint-config-expo/flat');
const { defineConfig, globalIgnores } = require('eslint/config');
const reactHooks = require('eslint-plugin-react-hooks');
const globals = require('globals');

/** Functions that are named like a hook but may run anywhere. */
const PLAIN_FUNCTIONS = ['useExperiment'];

const rulesOfHooks = reactHooks.rules['rules-of-hooks'];
/**
 * The rule quotes the function's name in its message, so the quotes are part of the search:
 * "useExperiment" is let through, "useExperimentResult" is not.
 */
const isAboutPlainFunction = ({ message }) =>
  PLAIN_FUNCTIONS.some((name) => message.includes(`"${name}"`));

const ownRules = {
  rules: {
    'rules-of-hooks': {
      ...rulesOfHooks,
      // The original rule runs unchanged on a context that inherits everything from the real one
      // except report. A problem about a plain function stops there, any other is passed on.
      create: (context) => {
        const report = (problem) => isAboutPlainFunction(problem) || context.report(problem);
        return rulesOfHooks.create(Object.create(context, { report: { value: report } }));
      },
    },
  },
};

/**
 * Matches the bare package name alone, so "date-fns/format" passes.
 */
const WHOLE_DATE_LIBRARY = {
  name: 'date-fns',
  message: 'Take each function from its own file, such as "date-fns/format": this loads them all.',
};

const PLAIN_PRESSABLES = {
  name: 'react-native',
  importNames: ['Pressable', 'TouchableOpacity', 'TouchableHighlight', 'TouchableWithoutFeedback'],
  message: 'Take Pressable from src/components/buttons, which the keyboard can press too.',
};

/**
 * Selectors over the syntax tree, where ">" means a direct child. In the last one, a Pressable
 * with accessible is reported unless the same tag also has a tabIndex, of whatever value.
 */
const FAULTS = [
  {
    selector: 'CallExpression[callee.name="useWindow"]',
    message: 'Take useLayout from src/components/layout, which tells what follows from it too.',
  },
  {
    selector: 'JSXOpeningElement[name.name="Switch"] > JSXAttribute[name.name="aria-label"]',
    message: 'On phones a Switch is named by accessibilityLabel alone.',
  },
  {
    selector:
      'JSXOpeningElement[name.name="Pressable"]:has(> JSXAttribute[name.name="accessible"]):not(:has(> JSXAttribute[name.name="tabIndex"]))',
    message: 'Android reads it as one button all the same, unless it has tabIndex={-1}.',
  },
];

/**
 * The name has to end in one of these words, in upper or lower case: accessibilityLabel matches,
 * titleStyle does not.
 */
const TEXT_PROPERTY =
  'JSXAttribute[name.name=/(hint|text|title|heading|label|placeholder|description)$/i]';
/**
 * Finds text between tags, in a quoted property and in the fixed parts of a template. It takes a
 * letter from a to z to count, so "12" or "·" passes.
 */
const LOOSE_TEXT = {
  selector: [
    'JSXText[value=/[a-z]/i]',
    `${TEXT_PROPERTY} > Literal[value=/[a-z]/i]`,
    `${TEXT_PROPERTY} > JSXExpressionContainer > TemplateLiteral > TemplateElement[value.raw=/[a-z]/i]`,
  ].join(', '),
  message: 'Texts that a member reads or hears stand in src/strings.',
};

// Where several blocks match a file, the last one to set a rule replaces its options instead of
// adding to them. A file in src/screens would lose FAULTS and the two shared import bans if the
// later blocks did not repeat them.
module.exports = defineConfig([
  globalIgnores(['dist/', 'build/', 'coverage/', 'android/', 'ios/', 'src/assets/']),
  expoConfig,
  { rules: { 'import/no-named-as-default-member': 'off' } },
  {
    files: ['**/*.{ts,tsx}'],
    plugins: { own: ownRules },
    rules: {
      'react-hooks/rules-of-hooks': 'off',
      'own/rules-of-hooks': 'error',
      // Made for React's compiler, which the app does without: animated values need what they forbid.
      'react-hooks/refs': 'off',
      'react-hooks/immutability': 'off',
      'react-hooks/set-state-in-effect': 'off',
      'react-hooks/static-components': 'off',
      'no-restricted-imports': ['error', WHOLE_DATE_LIBRARY, PLAIN_PRESSABLES],
      'no-restricted-syntax': ['error', ...FAULTS],
      // A table and the type of its values share their name.
      '@typescript-eslint/no-redeclare': 'off',
      // Loads a module or a file only once it is needed.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  {
    files: ['src/{components,screens,shell}/**/*.tsx'],
    ignores: ['**/*.test.tsx', '**/*.stories.tsx', '**/testing.tsx'],
    rules: { 'no-restricted-syntax': ['error', ...FAULTS, LOOSE_TEXT] },
  },
  {
    files: ['src/screens/**', 'src/shell/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        WHOLE_DATE_LIBRARY,
        PLAIN_PRESSABLES,
        {
          name: 'react-native',
          importNames: ['Text', 'Image', 'Modal', 'Button'],
          message: 'Take it from src/components, where it has the looks of the app.',
        },
      ],
    },
  },
  {
    files: ['**/*.mjs', '**/*.js', 'app.config.ts'],
    languageOptions: { globals: globals.node },
  },
  {
    // It has packages of its own, which only those who draw install.
    files: ['tools/artwork/**'],
    rules: { 'import/no-unresolved': 'off' },
  },
  {
    files: ['**/*.test.*', 'jest.setup.ts'],
    languageOptions: { globals: globals.jest },
  },
]);
