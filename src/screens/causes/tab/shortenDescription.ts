import { limitString, sanitiseString } from '@/core/helpers/text';

const MOST_CHARACTERS = 190;

/** Tags, entities and characters of two halves: a cut through one of them would show. */
const INDIVISIBLE = /<[a-z/!][^>]*>?|&#?\w+;|[\uD800-\uDBFF][\uDC00-\uDFFF]/gi;

/** The beginning of a cause's description, which is HTML, as a foretaste of the whole. */
export function shortenDescription(description: string) {
  const text = sanitiseString(description.trim());
  const divided = [...text.matchAll(INDIVISIBLE)].find(
    ({ 0: piece, index }) => index < MOST_CHARACTERS && index + piece.length > MOST_CHARACTERS,
  );
  const beginning = limitString(text, divided?.index ?? MOST_CHARACTERS);
  // The dots follow the last word, not the paragraph that it ends.
  return `${beginning.replace(/(\s*<\/[^>]*>)+$/, '')}...`;
}
