/** Short ways to document a component and its properties: `controls(fn('onPress', 'Called when…'), …)`. */
import type { ArgType, Parameters } from './framework';

export type Row<P extends string = string> = [property: P, documentation: ArgType];

/** What differs from the helper's usual row. `defaultValue` is only told: a story sets it in `args`. */
type Details = Omit<ArgType, 'type' | 'table' | 'description'> & {
  required?: boolean;
  /** A short type text, in place of the usual one. */
  summary?: string;
  defaultValue?: unknown;
};

export const about = (component: string): Parameters => ({ docs: { description: { component } } });

/** Knows the component's properties from the `Presentation` that it stands in. */
export const controls = <P extends string>(...rows: Row<NoInfer<P>>[]) =>
  Object.fromEntries(rows) as Record<P, ArgType>;

const row = <P extends string>(
  property: P,
  type: ArgType['type'],
  description: string | undefined,
  { required = false, summary, defaultValue, ...rest }: Details = {},
): Row<P> => [
  property,
  {
    type: type && { required, ...type },
    description,
    table: {
      type: summary === undefined ? undefined : { summary },
      defaultValue: defaultValue === undefined ? undefined : { summary: defaultValue },
    },
    ...rest,
  },
];

const ofType =
  (name: string, summary = name) =>
  <P extends string>(property: P, description?: string, details?: Details) =>
    row(property, { name }, description, { summary, ...details });

export const text = ofType('string');
export const number = ofType('number');
export const boolean = ofType('boolean');
export const object = ofType('object');
export const array = ofType('array');

/** A callback. Its calls are recorded under the property's own name, or under `action`. */
export const fn = <P extends string>(property: P, description?: string, details?: Details) =>
  row(property, { name: 'function' }, description, {
    summary: 'function',
    action: property,
    ...details,
  });

/** One of a few values. */
export const choice = <P extends string>(
  property: P,
  options: readonly unknown[],
  description?: string,
  details?: Details,
) =>
  row(property, { name: 'enum', value: options }, description, {
    summary: options.join(' | '),
    options,
    ...details,
  });

/** A style, typed as JSON. */
export const style = <P extends string>(property: P, description?: string, details?: Details) =>
  row(property, { name: 'other', value: 'style' }, description, { summary: 'object', ...details });

/** An element or a reference: it is documented, but cannot be typed. */
export const other = <P extends string>(
  property: P,
  value: string,
  description?: string,
  details?: Details,
) => row(property, { name: 'other', value }, description, { control: false, ...details });

/** A property with nothing but a description; its sample value tells which editor it gets. */
export const property = <P extends string>(name: P, description?: string, details?: Details) =>
  row(name, undefined, description, details);
