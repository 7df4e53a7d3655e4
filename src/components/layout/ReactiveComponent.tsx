import type { ReactElement } from 'react';

import { Breakpoint } from './Breakpoint';
import { useLayout } from './useLayout';

type ReactiveComponentProps = {
  breakpoint375: ReactElement;
  breakpoint480?: ReactElement;
  breakpoint768: ReactElement;
  breakpoint1024?: ReactElement;
  breakpoint1366?: ReactElement;
};

/** Shows the element given for the window's width; a missing one falls back to the next narrower. */
export function ReactiveComponent(props: ReactiveComponentProps) {
  const { breakpoint, isWide } = useLayout();
  if (breakpoint >= Breakpoint.Breakpoint1366 && props.breakpoint1366) return props.breakpoint1366;
  if (breakpoint >= Breakpoint.Breakpoint1024 && props.breakpoint1024) return props.breakpoint1024;
  if (isWide) return props.breakpoint768;
  if (breakpoint >= Breakpoint.Breakpoint480 && props.breakpoint480) return props.breakpoint480;
  return props.breakpoint375;
}
