import { useState } from 'react';

import { useAppSelector } from '@/core/store';

/**
 * Grows when a load of the home's content ends while `isMissing`: a card that stayed as it was, but
 * could not get its retailers, then asks for them again.
 */
export function useRetryCount(isMissing: boolean) {
  const isLoading = useAppSelector((state) => state.homepageContent.isLoading);
  const [seen, setSeen] = useState({ isLoading, count: 0 });
  if (seen.isLoading !== isLoading) {
    const hasEnded = !isLoading;
    setSeen({ isLoading, count: hasEnded && isMissing ? seen.count + 1 : seen.count });
  }
  return seen.count;
}
