import type { ReactNode } from 'react';

import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { ApiClient } from '@/core/api/ApiClient';
import { setTermsContent } from '@/core/session/terms';
import { useAppDispatch, useAppSelector } from '@/core/store';

/** Nobody can accept terms that are not there: the form comes with them. */
export function OnceTermsLoaded({ children }: { children: ReactNode }) {
  const { isLoading, isAvailable } = useAppSelector((state) => state.termsAndConditions);
  if (isAvailable) return children;
  return isLoading ? <FullScreenSpinner /> : <MissingTerms />;
}

/** An earlier screen has not asked for them, or in vain. */
function MissingTerms() {
  const dispatch = useAppDispatch();
  const terms = useLoaded(async () => {
    dispatch(setTermsContent(await ApiClient.getSupporterTerms()));
  });
  return <Loaded of={terms}>{() => null}</Loaded>;
}
