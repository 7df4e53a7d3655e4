import { useState } from 'react';

import { useAppSelector } from '@/core/store';
import type { Cause } from '@/core/api/causes';

type ProposedCause = Partial<Pick<Cause, 'hash' | 'name'>>;

/** What a sign-up link brings with it. */
export type Invitation = { cause?: ProposedCause; referralId?: string };

/** Visitors who leave to choose another cause come back without the invitation: it still counts. */
export function useInvitation({ cause, referralId }: Invitation = {}): Invitation {
  const [kept, setKept] = useState<Invitation>({ cause, referralId });
  const current = { cause: cause ?? kept.cause, referralId: referralId ?? kept.referralId };
  if (current.cause !== kept.cause || current.referralId !== kept.referralId) setKept(current);
  return current;
}

/** The cause that the account will support: the visitor's choice, else the one proposed to them. */
export function useChosenCause(proposed: ProposedCause = {}) {
  const hash = useAppSelector((state) => state.createAccountViewState.currentlySelectedCauseHash);
  const name = useAppSelector((state) => state.createAccountViewState.currentlySelectedCauseName);
  return { hash: hash || proposed.hash || '', name: name || proposed.name || '' };
}
