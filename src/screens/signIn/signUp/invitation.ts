import { useEffect } from 'react';

import type { Cause } from '@/core/api/causes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setReferralId } from '@/core/store/slices/createAccountViewState';

type ProposedCause = Partial<Pick<Cause, 'hash' | 'name'>>;

/** What a sign-up link brings with it. */
export type Invitation = { cause?: ProposedCause; referralId?: string };

/** Whatever the visitor looks at on the way, the newest invitation counts until the account is made. */
export function useInvitation({ cause, referralId }: Invitation = {}): Invitation {
  const dispatch = useAppDispatch();
  const kept = useAppSelector((state) => state.createAccountViewState.referralId);
  useEffect(() => {
    if (referralId) dispatch(setReferralId(referralId));
  }, [dispatch, referralId]);
  return { cause, referralId: referralId || kept || undefined };
}

/** The cause that the account will support: the visitor's choice, else the one proposed to them. */
export function useChosenCause(proposed: ProposedCause = {}) {
  const hash = useAppSelector((state) => state.createAccountViewState.currentlySelectedCauseHash);
  const name = useAppSelector((state) => state.createAccountViewState.currentlySelectedCauseName);
  return { hash: hash || proposed.hash || '', name: name || proposed.name || '' };
}
