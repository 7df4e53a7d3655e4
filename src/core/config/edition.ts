import { AppConfig } from './AppConfig';

type EditionKey = 'qby' | 'ambervale' | 'lanternhouse' | 'heronmere';

/** Under which key callers give what an edition takes. */
const EDITION_KEYS: Record<string, EditionKey | undefined> = {
  quillbury: 'qby',
  corbelton: 'qby',
  ambervale: 'ambervale',
  lanternhouse: 'lanternhouse',
  heronmere: 'heronmere',
};

type Choices<T> = Partial<Record<EditionKey | 'default', T>>;

function select<T>(values: Choices<T> & { default: T }): T;
function select<T>(values: Choices<T>): T | undefined;
function select<T>(values: Choices<T>): T | undefined {
  const key = EDITION_KEYS[AppConfig.appName];
  const chosen = key && values[key];
  return chosen === undefined ? values.default : chosen;
}

/** Picks what is given for the running edition, else the default. */
export const WhitelabelSelector = {
  select,
  get isQbyOrCorbelton() {
    return EDITION_KEYS[AppConfig.appName] === 'qby';
  },
};
