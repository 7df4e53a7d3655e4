import type { ReactNode } from 'react';

import { FullScreenErrorRetry } from './FullScreenErrorRetry';
import { FullScreenSpinner } from './FullScreenSpinner';

type Outcome<Value> = { value: Value } | 'failed' | undefined;

/** Not exported: a screen gets at what was loaded through `Loaded`, and so with an error view. */
const outcome = Symbol('outcome');

export type Load<Value> = {
  [outcome]: Outcome<Value>;
  /** Also while what was loaded before is on view. */
  isLoading: boolean;
  reload: () => void;
};

/** A load that is kept elsewhere, such as in the store, for `Loaded` to draw. */
export const loadOf = <Value,>(
  result: Outcome<Value>,
  { isLoading, reload }: Pick<Load<Value>, 'isLoading' | 'reload'>,
): Load<Value> => ({ [outcome]: result, isLoading, reload });

/** For what a page can do without: there is nothing until it is loaded, nor when that fails. */
export function ifLoaded<Value>({ [outcome]: result }: Load<Value>): Value | undefined {
  return typeof result === 'object' ? result.value : undefined;
}

type LoadedProps<Value> = {
  of: Load<Value>;
  /** Stands here until the first answer. */
  placeholder?: ReactNode;
  /** Takes the place of the error view; `null` for what a page can do without. */
  failure?: ReactNode;
  children: (value: Value) => ReactNode;
};

/** Draws what was loaded. When that has failed, it draws the error view with "Refresh" instead. */
export function Loaded<Value>({
  of: { [outcome]: result, isLoading, reload },
  placeholder = <FullScreenSpinner />,
  failure = <FullScreenErrorRetry isLoading={isLoading} onPress={reload} />,
  children,
}: LoadedProps<Value>) {
  if (result === 'failed') return failure;
  return result ? children(result.value) : placeholder;
}
