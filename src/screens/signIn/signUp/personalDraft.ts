import { useEffect, useState } from 'react';

import type { PersonalField } from './PersonalFields';

type Draft = Partial<Record<PersonalField, string>>;

let kept: Draft = {};

/** For visitors who leave the form to choose another cause. A password is not kept. */
export function keepPersonalDraft({ firstName, lastName, email }: Draft) {
  kept = { firstName, lastName, email };
}

/** What the visitor had typed. Only the next form gets it. */
export function usePersonalDraft() {
  const [draft] = useState(kept);
  useEffect(() => {
    kept = {};
  }, []);
  return draft;
}
