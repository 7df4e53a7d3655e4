import { reportFailure } from '../analytics/reportFailure';
import { checkConnection } from '../appState/network';
import type { AppThunk } from '../store';

type ContentLoad<Content> = {
  loading: string;
  content: string;
  failure: string;
  load: () => Promise<Content>;
};

/** For what a page can do without: a failure is reported, and leaves what was there before. */
export const loadContent =
  <Content>({ loading, content, failure, load }: ContentLoad<Content>) =>
  (route: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(checkConnection(route)))) return;
    dispatch({ type: loading, payload: true });
    try {
      dispatch({ type: content, payload: await load() });
    } catch (error) {
      reportFailure(failure, error);
    }
    dispatch({ type: loading, payload: false });
  };
