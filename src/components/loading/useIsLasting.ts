import { useEffect, useState } from 'react';

/** Turns true once `isBusy` has lasted a moment: what ends sooner needs no spinner. */
export function useIsLasting(isBusy: boolean, momentMs = 300) {
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    if (!isBusy) return;
    const timer = setTimeout(() => setIsLasting(true), momentMs);
    return () => {
      clearTimeout(timer);
      setIsLasting(false);
    };
  }, [isBusy, momentMs]);
  return isBusy && isLasting;
}
