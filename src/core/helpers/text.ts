const STAR_MARKUP = '<span style="font-size:22px">\u2B51</span>';

/**
 * What service texts carry instead of the character that was meant. Each pair works on the result
 * of the pairs before it, so the order matters: "&amp;quot;" becomes a quotation mark.
 */
const REPLACEMENTS: readonly (readonly [string, string])[] = [
  // UTF-8 that was read as Windows-1252.
  ['\u00E2\u20AC\u2122', "'"],
  ['\u00E2\u20AC\u0153', '"'],
  ['\u00E2\u20AC', '"'],
  ['\u009D', '.'],
  ['\u00C2\u00A3', '£'],
  ['&nbsp;', ' '],
  ['&#160;', ' '],
  ['&lt;', '<'],
  ['&#60;', '<'],
  ['&gt;', '>'],
  ['&#62;', '>'],
  ['&amp;', '&'],
  ['&#38;', '&'],
  ['&quot;', '"'],
  ['&#34;', '"'],
  ['&apos;', "'"],
  ['&#39;', "'"],
  ['&cent;', '¢'],
  ['&#162;', '¢'],
  ['&pound;', '£'],
  ['&#163;', '£'],
  ['&yen;', '¥'],
  ['&#165;', '¥'],
  ['&euro;', '€'],
  ['&#8364;', '€'],
  ['&copy;', '\u00A9'],
  ['&#169;', '\u00A9'],
  ['&reg;', '®'],
  ['&#174;', '®'],
  ['\n', ''],
  ['\t', ' '],
  [':star', STAR_MARKUP],
];

/** Turns a service's text into what the member should read. */
export const sanitiseString = (text: string) =>
  REPLACEMENTS.reduce((cleaned, [found, meant]) => cleaned.replaceAll(found, meant), text);

export const limitString = (text: string, maximumLength: number) => text.slice(0, maximumLength);

const PLACEHOLDERS = ['supporterName', 'donationAmount', 'causeName', 'retailerName'] as const;

export type PlaceholderValues = Partial<
  Record<(typeof PLACEHOLDERS)[number], string | number | null>
>;

/** Fills in "{{causeName}}" and its like; a placeholder without a value stays. */
export const replaceVars = (template: string, values: PlaceholderValues) =>
  PLACEHOLDERS.reduce((text, name) => {
    const value = values[name];
    // A function as replacement: "$&" in a name is text, not a reference to the match.
    return value == null ? text : text.replaceAll(`{{${name}}}`, () => String(value));
  }, template);
