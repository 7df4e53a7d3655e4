import { checkConnection, displayFatalError } from '../appState/network';
import type { AppThunk } from '../store';

type ContentLoad<Content> = {
  loading: string;
  content: string;
  failure: string;
  load: () => Promise<Content>;
};

/** Without a connection, or without the content, the whole app says so. */
export const loadContent =
  <Content>({ loading, content, failure, load }: ContentLoad<Content>) =>
  (route: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(checkConnection(route)))) return;
    dispatch({ type: loading, payload: true });
    try {
      dispatch({ type: content, payload: await load() });
      dispatch({ type: loading, payload: false });
    } catch (error) {
      dispatch(displayFatalError(failure, error));
    }
  };
