import { useEffect, useEffectEvent } from 'react';

import { clearInitialDeepLinkState } from '@/core/appState/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';

type OpeningLink = { screen?: string; params?: string };

/** Reports that a playback is on view, with the link that has opened it: the next one has another reason. */
export function useDisplayReport(report: (link: OpeningLink) => void) {
  const dispatch = useAppDispatch();
  const { screen, param } = useAppSelector((state) => state.appState.initialDeepLinkState);

  const reportDisplay = useEffectEvent(() => {
    report({ ...(screen && { screen }), ...(param && { params: param }) });
    dispatch(clearInitialDeepLinkState());
  });
  useEffect(() => {
    reportDisplay();
  }, []);
}
