import type { ComponentType } from 'react';

import type { ArgType, Args, Parameters } from './types';

export type PanelProps = {
  args: Args;
  argTypes: Record<string, ArgType>;
  parameters: Parameters;
  /** Without a value, the property is again as the story gives it. */
  onChange: (name: string, value: unknown) => void;
  /** Missing while everything is as the story gives it. */
  onReset?: () => void;
};

type Panel = { load: () => ComponentType<PanelProps>; useCount?: () => number };

/** What stands beside a story, in this order. */
export const panels = new Map<string, Panel>();

/** `useCount` gives a number to show beside the panel's name. */
export const registerPanel = (name: string, load: Panel['load'], useCount?: Panel['useCount']) =>
  void panels.set(name, { load, useCount });
