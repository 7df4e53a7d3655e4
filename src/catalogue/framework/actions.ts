import { useSyncExternalStore } from 'react';

import type { Annotations, Args } from './types';

type Call = { id: number; name: string; args: unknown[] };

const MOST = 100;

let calls: Call[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

const replaceCalls = (replaced: Call[]) => {
  calls = replaced;
  listeners.forEach((listener) => listener());
};

/** Gives a callback that records each of its calls under this name. */
export const action =
  (name: string) =>
  (...args: unknown[]): void =>
    replaceCalls([{ id: ++lastId, name, args }, ...calls].slice(0, MOST));

export const clearCalls = () => replaceCalls([]);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** The newest first. */
export const useCalls = () => useSyncExternalStore(subscribe, () => calls);
export const useCallCount = () => useCalls().length;

/** A callback that the story leaves out is recorded; one that it only names counts as left out. */
export const actionsPreview: Annotations = {
  completeArgs: (args, argTypes) => {
    const recorded: Args = {};
    for (const [name, { action: label }] of Object.entries(argTypes)) {
      if (label && args[name] === undefined) recorded[name] = action(label);
    }
    return { ...args, ...recorded };
  },
};
