/*
 * Loads the onboarding slides into the store: loadContent gets the actions, the failure text and a
 * function that turns the service's entries into slides.
 */
import { type ContentAsset, ContentCacheClient } from '../api/ContentCacheClient';
import { ACTIONS } from '../store/actions';
import type { OnboardingSlide } from '../store/slices/onboardingContent';
import { loadContent } from './loadContent';
import { makeImagePath } from './pictures';

type OnboardingEntry = { image?: ContentAsset | null; heading: string; content: string };

export const getOnboardingData = loadContent({
  loading: ACTIONS.OnboardingStackLoading,
  content: ACTIONS.SetOnboardingContent,
  failure: 'ContentCache onboarding - caught exception',
  // The position becomes the key, starting at 0. An entry without a picture still gives a slide,
  // with a null image.
  load: async () =>
    (await ContentCacheClient.getOnboardingData<OnboardingEntry>()).map(
      ({ image, heading, content }, key): OnboardingSlide => ({
        key,
        image: makeImagePath(image),
        heading,
        content,
      }),
    ),
});
