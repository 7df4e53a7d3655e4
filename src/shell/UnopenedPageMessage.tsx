import { useEffect, useState } from 'react';

import { DismissibleSnackbar } from '@/components/messages/DismissibleSnackbar';
import { SnackbarStrings } from '@/strings/shared';

let show = (_canRetry: boolean) => {};

/** Wherever the member is: the tap that was to open the page may have closed its own screen. */
export const showUnopenedPage = (canRetry = true) => show(canRetry);

/** Shows nothing until a page could not be opened. */
export function UnopenedPageMessage() {
  const [newest, setNewest] = useState(0);
  const [text, setText] = useState<string>();

  useEffect(() => {
    show = (canRetry) => {
      setNewest((before) => before + 1);
      setText(canRetry ? SnackbarStrings.unopenedPage : SnackbarStrings.missingPage);
    };
  }, []);

  if (!text) return null;
  return (
    <DismissibleSnackbar
      // Each failure has its full time on view.
      key={newest}
      text={text}
      hasFailed
      onDismiss={() => setText(undefined)}
    />
  );
}
