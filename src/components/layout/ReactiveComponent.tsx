import type { ReactElement } from 'react';

import { useWindow } from '@/platform/windowFacts';

type ReactiveComponentProps = {
  breakpoint375: ReactElement;
  breakpoint480?: ReactElement;
  breakpoint768: ReactElement;
  breakpoint1024?: ReactElement;
  breakpoint1366?: ReactElement;
};

/** Shows the element given for the window's width; a missing one falls back to the next narrower. */
export function ReactiveComponent(props: ReactiveComponentProps) {
  const { width } = useWindow();
  if (width >= 1366 && props.breakpoint1366) return props.breakpoint1366;
  if (width >= 1024 && props.breakpoint1024) return props.breakpoint1024;
  if (width >= 768) return props.breakpoint768;
  if (width >= 480 && props.breakpoint480) return props.breakpoint480;
  return props.breakpoint375;
}
