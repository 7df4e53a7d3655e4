import { useEffect, useState } from 'react';

import { requestHandler } from '@/core/http/requestHandlerInstance';

import type { PersonalField } from './PersonalFields';

type Draft = Partial<Record<PersonalField, string>>;

const BLANK: Draft = {};

let kept = BLANK;
let isOver = () => false;

/**
 * For visitors who leave the form to choose another cause, until somebody signs in. A password is not
 * kept.
 */
export function keepPersonalDraft({ firstName, lastName, email }: Draft) {
  kept = { firstName, lastName, email };
  isOver = requestHandler.watchSession();
}

/** What the visitor had typed. Only the next form gets it. */
export function usePersonalDraft() {
  const [draft] = useState(() => (isOver() ? BLANK : kept));
  useEffect(() => {
    kept = BLANK;
  }, []);
  return draft;
}
