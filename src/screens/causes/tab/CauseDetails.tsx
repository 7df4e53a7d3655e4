/*
 * Chooses what the Cause tab shows by the cause hash in the store. With a hash, the cause is
 * fetched and drawn, and the same draw function serves as placeholder while there is no record
 * yet. Without one, the account is read again and its cause is handed to the store, where the hash
 * is looked up. Either way a failed load ends in a retry button.
 */
import { Loaded } from '@/components/loading/Loaded';
import { TabErrorRetry } from '@/components/loading/TabErrorRetry';
import { useLoaded } from '@/components/loading/useLoaded';
import { useOnView } from '@/components/loading/useOnView';
import { WhitelabelSwitcher } from '@/components/layout/WhitelabelSwitcher';
import { reportFailure } from '@/core/analytics/reportFailure';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { AppConfig } from '@/core/config/AppConfig';
import { setFeatureToggleData } from '@/core/flags/features';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';

import { getCausePropsFromCause, type CauseDetailsRecord } from './causeDetailsRecord';
import { CustomCauseDetails } from './CustomCauseDetails';
import { YEARLY_SUMMARY } from './playback';
import { QuillburyCauseDetails } from './QuillburyCauseDetails';

/** The Cause tab of a member who supports a cause. */
export function CauseDetails() {
  const hash = useAppSelector((state) => state.appState.cause.hash);
  useScreenDisplayedEvent('cause');
  // Another cause starts the page anew, so that nothing of the old one stays or arrives late.
  return hash ? <SupportedCause key={hash} hash={hash} /> : <MissingCause />;
}

/** The account may have been read before its cause was there. */
function MissingCause() {
  const dispatch = useAppDispatch();
  const account = useLoaded(async () => {
    // Taken before the request, so that isOver can answer for the whole time the request took.
    const isOver = requestHandler.watchSession();
    const { cause } = (await ApiClient.getUserData()).userDataResponse;
    // An answer for a session that is over is dropped before it can be reported or reach the store
    // of the next member.
    if (isOver()) return;
    // Undefined, null and an empty string all count as missing, just as in CauseDetails.
    // Dispatching such a cause would leave this component on view with nothing to draw.
    if (!cause.hash) {
      const error = new Error(
        `Config cause hash: ${AppConfig.defaultCauseHash}, User cause hash: ${cause.hash ?? ''}`,
      );
      reportFailure('No cause hash exists for logged in user', error);
      throw error;
    }
    dispatch({ type: ACTIONS.UpdateUserCause, payload: cause });
  });
  // Success draws nothing here: once the store holds a hash, CauseDetails puts SupportedCause in
  // this place.
  return (
    <Loaded
      of={account}
      failure={<TabErrorRetry isLoading={account.isLoading} onPress={account.reload} />}
    >
      {() => null}
    </Loaded>
  );
}

async function loadCause(hash: string) {
  try {
    return getCausePropsFromCause(await ApiClient.getCauseByHash(hash));
  } catch (error) {
    // Reported and thrown again: without the throw the load would succeed with undefined, and no
    // retry would be offered.
    reportFailure(`Error retrieving cause for hash: ${hash}`, error);
    throw error;
  }
}

/** Without an answer it stays as it is: the summary on view must not go. */
const loadYearlyToggle = (): AppThunk => async (dispatch) => {
  const toggles = await ApiClient.getFeatureToggles().catch(() => undefined);
  // An answer that lacks the toggle turns the summary off, unlike no answer at all.
  if (toggles) dispatch(setFeatureToggleData(YEARLY_SUMMARY, toggles[YEARLY_SUMMARY] ?? false));
};

function SupportedCause({ hash }: { hash: string }) {
  const dispatch = useAppDispatch();
  const cause = useLoaded(() => {
    // Not awaited, so a slow toggle request does not hold back the cause. A failed request is
    // caught inside the thunk.
    dispatch(loadYearlyToggle());
    return loadCause(hash);
  }, hash);
  useOnView(cause.renew);

  const draw = (causeDetails?: CauseDetailsRecord) => {
    // Used for both editions: a partner edition shows its own page just for its default cause, and
    // this body for any other.
    const body = <QuillburyCauseDetails causeDetails={causeDetails} />;
    return (
      <WhitelabelSwitcher
        quillburyComponent={body}
        defaultComponent={
          hash === AppConfig.defaultCauseHash ? (
            <CustomCauseDetails causeDetails={causeDetails} />
          ) : (
            body
          )
        }
      />
    );
  };
  return (
    <Loaded
      of={cause}
      placeholder={draw()}
      failure={<TabErrorRetry isLoading={cause.isLoading} onPress={cause.reload} />}
    >
      {draw}
    </Loaded>
  );
}
