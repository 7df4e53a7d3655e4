/*
 * Keeps a typed reference, its error, a loading flag and the loaded content for one preview; load
 * clears the old result, then fetches.
 */
import { useState } from 'react';

type Messages = { notFound: string; empty?: string };

/** The reference that a tester types, and the content that it leads to. */
export function useContentTest<Content>({ notFound, empty = notFound }: Messages) {
  const [value, onChange] = useState('');
  const [error, setError] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [content, setContent] = useState<Content | null>(null);

  const clear = () => {
    setContent(null);
    setError('');
  };
  const load = async (fetch: (reference: string) => Promise<Content | null>) => {
    clear();
    // Blank input ends here, before the fetch. The trim serves this check alone: fetch gets the
    // value as typed.
    if (!value.trim()) return setError(empty);
    setIsLoading(true);
    try {
      setContent(await fetch(value));
    } catch {
      setError(notFound);
    } finally {
      setIsLoading(false);
    }
  };
  return { field: { value, onChange, error }, isLoading, content, load, clear };
}
