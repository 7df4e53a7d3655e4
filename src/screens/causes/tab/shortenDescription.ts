import { limitString } from '@/core/helpers/text';

const MOST_CHARACTERS = 190;

const TAG = /<[a-z/!][^>]*>?/gi;
/** Tags, entities and characters of two halves: a cut through one of them would show. */
const INDIVISIBLE = new RegExp(`${TAG.source}|&#?\\w+;|[\\uD800-\\uDBFF][\\uDC00-\\uDFFF]`, 'gi');

/** The beginning of a cause's description, which is HTML; all of it if there is no more to read. */
export function shortenDescription(text: string) {
  const divided = [...text.matchAll(INDIVISIBLE)].find(
    ({ 0: piece, index }) => index < MOST_CHARACTERS && index + piece.length > MOST_CHARACTERS,
  );
  const end = divided?.index ?? MOST_CHARACTERS;
  const hasMore = text.slice(end).replace(TAG, '').trim() !== '';
  if (!hasMore) return text;
  // The dots follow the last word, not the sentence or the paragraph that it ends.
  return `${limitString(text, end).replace(/(\s|\.|<\/[^>]*>)+$/, '')}...`;
}
