import { AppConfig } from './AppConfig';
import type { Edition } from './BuildEnvironment';
import editions from './editions.json';

/** Under "qby" stands what the main edition takes, and each edition that follows it. */
type Choices<T> = Partial<Record<'qby' | 'default' | Exclude<Edition, 'quillbury'>, T>>;

/** What no other edition has, not even one that follows the main one. */
export const isMainEdition = () => AppConfig.appName === 'quillbury';

const followsMain = () => editions[AppConfig.appName]?.followsMain ?? false;

function select<T>(values: Choices<T> & { default: T }): T;
function select<T>(values: Choices<T>): T | undefined;
function select<T>(values: Partial<Record<string, T>>): T | undefined {
  const names = [AppConfig.appName, ...(followsMain() ? ['qby'] : []), 'default'];
  return names.map((name) => values[name]).find((value) => value !== undefined);
}

/** Picks what is given for the running edition, else the default. */
export const WhitelabelSelector = {
  select,
  get isQbyOrCorbelton() {
    return followsMain();
  },
};
