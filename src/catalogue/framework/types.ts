import type { ComponentProps, ComponentType, ElementType, ReactNode } from 'react';

import type { Storage } from '@/platform/storage/types';

/** The properties that a story draws its component with. */
export type Args = Record<string, unknown>;

type PropsOf<C> = C extends ElementType ? ComponentProps<C> : Args;
type NamesOf<Props> = Props extends unknown ? keyof Props & string : never;
type SampleOf<C, Idle extends string> = Partial<PropsOf<C>> & { [Name in Idle]?: unknown };

export type ControlKind = 'text' | 'number' | 'boolean' | 'radio' | 'color' | 'date' | 'object';

/** What the catalogue tells about a property, and how it lets a developer change it. */
export type ArgType = {
  type?: { name: string; required?: boolean; value?: unknown };
  description?: string;
  table?: { type?: { summary: string }; defaultValue?: { summary: unknown } };
  /** The name under which calls are recorded, unless the story itself gives the property. */
  action?: string;
  /** False for none; else it follows from the type and the name. */
  control?: false | ControlKind | { type: ControlKind };
  options?: readonly unknown[];
};

export type Parameters = {
  docs?: { description: { component: string } };
  controls?: { matchers: Partial<Record<ControlKind, RegExp>> };
};

/** Returns a view that holds the story. */
export type Decorator = (Story: ComponentType) => ReactNode;

/**
 * The default export of a story file: what all its stories share. `Idle` names what the catalogue
 * shows although the component has no such property.
 */
export type Presentation<C = unknown, Idle extends string = never> = {
  /** "Atoms/" or "Molecules/" and the entry's name. */
  title: string;
  component: C;
  /** Names the stories in the order to show them in: the compiler sorts the exports by name. */
  order?: string[];
  args?: SampleOf<C, Idle>;
  argTypes?: Record<NamesOf<PropsOf<C>> | Idle, ArgType>;
  /** The last one is the outermost. */
  decorators?: Decorator[];
  parameters?: Parameters;
};

/** Every other export: sample arguments, a drawing of its own, or both. A function may keep state. */
export type Story<C = unknown, Idle extends string = never> =
  | { args?: SampleOf<C, Idle>; render?: (args: PropsOf<C>) => ReactNode }
  | (((args: PropsOf<C>) => ReactNode) & { args?: SampleOf<C, Idle> });

export type StoryModule = { default: Presentation } & Record<string, Story>;

/** Looks a story file up by its path, and loads it only then. */
type StoryLookup = ((path: string) => StoryModule | undefined) & { keys(): string[] };

export type StoryEntry = {
  titlePrefix: string;
  /** What the paths of `req` begin from. */
  directory: string;
  files: string;
  importPathMatcher: RegExp;
  req: StoryLookup;
};

/** Settings for all stories. */
export type Annotations = {
  decorators?: Decorator[];
  parameters?: Parameters;
  /** Fills in what a story leaves out. */
  completeArgs?: (args: Args, argTypes: Record<string, ArgType>) => Args;
};

export type ProjectAnnotations = Required<Annotations>;

export type Stories = {
  importFn: (path: string) => Promise<StoryModule | undefined>;
  paths: string[];
};

/** What the UI shows, and how it learns that this has changed. */
export type Shown = Stories & { annotations: ProjectAnnotations };
export type ShownSource = {
  getState: () => Shown;
  subscribe: (listener: () => void) => () => void;
};

/** Where the UI remembers the chosen story. */
export type UiStorage = Pick<Storage, 'getItem' | 'setItem'>;
