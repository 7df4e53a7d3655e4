import { AppConfig } from './AppConfig';
import type { Edition } from './BuildEnvironment';
import editions from './editions.json';

/** Under "qby" stands what the main edition takes, and each edition that follows it. */
type Choices<T> = Partial<
  Record<'qby' | 'default' | Exclude<Edition, 'quillbury' | 'corbelton'>, T>
>;

const followsMain = () => editions[AppConfig.appName]?.followsMain ?? false;

function select<T>(values: Choices<T> & { default: T }): T;
function select<T>(values: Choices<T>): T | undefined;
function select<T>(values: Partial<Record<string, T>>): T | undefined {
  const chosen = values[followsMain() ? 'qby' : AppConfig.appName];
  return chosen === undefined ? values.default : chosen;
}

/** Picks what is given for the running edition, else the default. */
export const WhitelabelSelector = {
  select,
  get isQbyOrCorbelton() {
    return followsMain();
  },
};
