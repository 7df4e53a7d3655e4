/** Colours of the content are six hexadecimal digits. Some come with their "#", and some are names. */
export function contentColour(colour?: string | null): string | undefined {
  if (typeof colour !== 'string' || !colour) return undefined;
  return /^[\da-f]{6}$/i.test(colour) ? `#${colour}` : colour;
}
