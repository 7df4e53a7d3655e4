import { useState } from 'react';

import { useAppSelector } from '@/core/store';
import type { HomepageSection } from '@/core/store/slices/homepageContent';

import { keepShownSections } from './homeRows';

/** The content to draw. While new content loads, that is what was there before. */
export function useShownSections() {
  const { sections, isLoading } = useAppSelector((state) => state.homepageContent);
  // Another kind of cause gets other retailers and rates.
  const charity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  // What the store holds at first may have been loaded for the member who was signed in before.
  const [shown, setShown] = useState({
    from: sections,
    charity,
    sections: [] as HomepageSection[],
  });
  // Before the first load has begun, there is nothing to say about it either.
  const [hasBegun, setHasBegun] = useState(isLoading);
  if (isLoading && !hasBegun) setHasBegun(true);

  if (shown.from === sections)
    return { sections: shown.sections, isLoading: isLoading || !hasBegun };
  const kept =
    shown.charity === charity ? keepShownSections(shown.sections, shown.from, sections) : sections;
  setShown({ from: sections, charity, sections: kept });
  return { sections: kept, isLoading: isLoading || !hasBegun };
}
