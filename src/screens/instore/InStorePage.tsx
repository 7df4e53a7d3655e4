import { useCallback, useEffect, useState } from 'react';

import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { LoadingContainer } from '@/components/loading/LoadingContainer';
import { useAppDispatch } from '@/core/store';

import { InstoreMainPage } from './InstoreMainPage';
import { renewInstoreToken } from './renewInstoreToken';

/** Shows the tab's content once the partner service can know the member. */
export function InStorePage() {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);

  const getToken = useCallback(async () => {
    setIsLoading(true);
    setHasFailed(!(await dispatch(renewInstoreToken())));
    setIsLoading(false);
  }, [dispatch]);

  useEffect(() => {
    getToken();
  }, [getToken]);

  if (isLoading) return <LoadingContainer />;
  if (hasFailed) return <FullScreenErrorRetry onPress={getToken} />;
  return <InstoreMainPage />;
}
