import { useState } from 'react';

import { loadInterstitial, type InterstitialContent } from '@/core/home/interstitial';
import { useAppSelector } from '@/core/store';
import { Interstitial } from '@/screens/content';
import { HiddenTestPageStrings } from '@/strings/campaigns';

import { TestForm } from './TestForm';

export function TestInterstitial() {
  const userId = useAppSelector((state) => state.appState.user.id);
  const isRegisteredCharity = useAppSelector(
    (state) => state.appState.cause.isRegisteredCharity ?? false,
  );
  const [reference, setReference] = useState('');
  const [error, setError] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [content, setContent] = useState<InterstitialContent | null>(null);
  const [isShown, setIsShown] = useState(false);

  const submit = async () => {
    if (!reference) return setError(HiddenTestPageStrings.cannotProcess);
    setError('');
    setIsLoading(true);
    try {
      setContent(await loadInterstitial(reference, { isRegisteredCharity, isTest: true }));
      setIsShown(true);
    } catch {
      setError(HiddenTestPageStrings.cannotProcess);
    } finally {
      setIsLoading(false);
    }
  };

  const field = { title: HiddenTestPageStrings.interstitialField, value: reference, error };
  return (
    <>
      <TestForm
        fields={[{ ...field, onChange: setReference }]}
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
