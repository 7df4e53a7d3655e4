import { useEffect, useRef, useState } from 'react';

import { reportFailure } from '@/core/analytics/reportFailure';
import { newestOnly } from '@/core/helpers/newestOnly';
import type { MemberId } from '@/core/helpers/memberRecords';
import { oneByOne } from '@/core/helpers/oneByOne';
import { useAppSelector } from '@/core/store';

type Setting = {
  /** Names it in reports of failures. */
  name: string;
  /** Holds until the member has chosen. */
  byDefault: boolean;
  /** Gives what the member chose last, or undefined before they chose anything. */
  read: (memberId: MemberId) => Promise<boolean | undefined>;
  keep: (memberId: MemberId, isOn: boolean) => Promise<unknown>;
};

/** Makes the hook of a setting. A choice shows at once, and is taken back when it can't be kept. */
export function settingHook({ name, byDefault, read, keep }: Setting) {
  const inTurn = oneByOne();

  return function useSetting() {
    const memberId = useAppSelector((state) => state.appState.user.id);
    const [isOn, setIsOn] = useState(byDefault);
    const kept = useRef(byDefault);
    const [begin] = useState(newestOnly);

    useEffect(() => {
      const isOvertaken = begin();
      read(memberId).then(
        (choice) => {
          if (choice === undefined || isOvertaken()) return;
          kept.current = choice;
          setIsOn(choice);
        },
        (error) => reportFailure(`Failed to fetch the setting ${name}`, error),
      );
    }, [begin, memberId]);

    const change = (next: boolean) => {
      const isOvertaken = begin();
      setIsOn(next);
      return inTurn(() => keep(memberId, next)).then(
        () => {
          kept.current = next;
        },
        (error) => {
          reportFailure(`Failed to keep the setting ${name}`, error);
          if (!isOvertaken()) setIsOn(kept.current);
        },
      );
    };

    return { isOn, change };
  };
}
