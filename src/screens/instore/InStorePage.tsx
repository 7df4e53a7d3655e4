/*
 * Gets a token for the partner service before anything of the in-store page is mounted, so the
 * page's own calls start with a token in the store. If that fails, a retry view stands in its
 * place and pressing it asks for the token again.
 */
import { Loaded } from '@/components/loading/Loaded';
import { LoadingContainer } from '@/components/loading/LoadingContainer';
import { TabErrorRetry } from '@/components/loading/TabErrorRetry';
import { useLoaded } from '@/components/loading/useLoaded';
import { useAppDispatch } from '@/core/store';

import { InstoreMainPage } from './InstoreMainPage';
import { renewInstoreToken } from './renewInstoreToken';

/** Shows the tab's content once the partner service can know the member. */
export function InStorePage() {
  const dispatch = useAppDispatch();
  const token = useLoaded(() => dispatch(renewInstoreToken()));
  return (
    <Loaded
      of={token}
      placeholder={<LoadingContainer />}
      failure={<TabErrorRetry isLoading={token.isLoading} onPress={token.reload} />}
    >
      {() => <InstoreMainPage />}
    </Loaded>
  );
}
