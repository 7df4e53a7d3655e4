import { reportFailure } from '../analytics/reportFailure';
import { checkConnection } from '../appState/network';
import type { AppThunk } from '../store';

type ContentLoad<Content> = {
  loading: string;
  content: string;
  failure: string;
  load: () => Promise<Content>;
};

/** Keeps content in the store. A failure is reported, then thrown for the page to show. */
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
      throw error;
    } finally {
      dispatch({ type: loading, payload: false });
    }
  };
