import { useDeferredValue } from 'react';

/** False when a page is first drawn: the way to it and all its content at once hold up a slow phone. */
export const useHasOpened = () => useDeferredValue(true, false);
