import { useEffect, useState } from 'react';

import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { WhitelabelSwitcher } from '@/components/layout/WhitelabelSwitcher';
import { reportFailure } from '@/core/analytics/reportFailure';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { AppConfig } from '@/core/config/AppConfig';
import { fetchFeatureToggle, setFeatureToggleData } from '@/core/flags/features';
import { displayFatalError } from '@/core/appState/network';
import { useAppDispatch, useAppSelector } from '@/core/store';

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

function MissingCause() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const details = `Config cause hash: ${AppConfig.defaultCauseHash}, User cause hash: `;
    dispatch(displayFatalError('No cause hash exists for logged in user', details));
  }, [dispatch]);
  return null;
}

function SupportedCause({ hash }: { hash: string }) {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(true);
  const [isError, setIsError] = useState(false);
  const [causeDetails, setCauseDetails] = useState<CauseDetailsRecord>();

  useEffect(() => {
    if (!isLoading) return;
    const loadCause = async () => {
      try {
        setCauseDetails(getCausePropsFromCause(await ApiClient.getCauseByHash(hash)));
        setIsError(false);
      } catch (error) {
        const message = `Error retrieving cause for hash: ${hash}`;
        reportFailure(message, error);
        setIsError(true);
      }
    };
    const loadToggle = async () =>
      dispatch(setFeatureToggleData(YEARLY_SUMMARY, await fetchFeatureToggle(YEARLY_SUMMARY)));

    Promise.all([loadCause(), loadToggle()]).then(() => setIsLoading(false));
  }, [dispatch, hash, isLoading]);

  if (isError) {
    return <FullScreenErrorRetry isLoading={isLoading} onPress={() => setIsLoading(true)} />;
  }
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
}
