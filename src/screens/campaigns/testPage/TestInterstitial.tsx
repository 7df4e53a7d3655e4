/*
 * Loads an interstitial by reference, marked as a test, and renders it next to the form with the
 * member's id. The cause's charity status, read from the store, goes into the load.
 */
import { useState } from 'react';

import { loadInterstitial, type InterstitialContent } from '@/core/home/interstitial';
import { useAppSelector } from '@/core/store';
import { Interstitial } from '@/screens/content';
import { HiddenTestPageStrings } from '@/strings/campaigns';

import { TestForm } from './TestForm';
import { useContentTest } from './useContentTest';

const MESSAGES = { notFound: HiddenTestPageStrings.cannotProcess };

export function TestInterstitial() {
  const userId = useAppSelector((state) => state.appState.user.id);
  const isRegisteredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const { field, isLoading, content, load } = useContentTest<InterstitialContent>(MESSAGES);
  // Kept apart from content: closing hides the interstitial without dropping what was loaded.
  // Submitting sets this again and then calls load, which clears the old content before it
  // fetches.
  const [isShown, setIsShown] = useState(false);

  const submit = () => {
    setIsShown(true);
    load((reference) => loadInterstitial(reference, { isRegisteredCharity, isTest: true }));
  };
  return (
    <>
      <TestForm
        fields={[{ ...field, title: HiddenTestPageStrings.interstitialField }]}
        onSubmit={submit}
        isLoading={isLoading}
      />
      {content && (
        <Interstitial
          content={content}
          visible={isShown}
          userId={userId}
          onClose={() => setIsShown(false)}
        />
      )}
    </>
  );
}
