import { useEffect, useState } from 'react';

import { DismissibleSnackbar } from '@/components/messages/DismissibleSnackbar';
import { SnackbarStrings } from '@/strings/shared';

let show = () => {};

/** Wherever the member is: the tap that was to open the page may have closed its own screen. */
export const showUnopenedPage = () => show();

/** Shows nothing until a page could not be opened. */
export function UnopenedPageMessage() {
  const [newest, setNewest] = useState(0);
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    show = () => {
      setNewest((before) => before + 1);
      setIsShown(true);
    };
  }, []);

  if (!isShown) return null;
  return (
    <DismissibleSnackbar
      // Each failure has its full time on view.
      key={newest}
      text={SnackbarStrings.unopenedPage}
      hasFailed
      onDismiss={() => setIsShown(false)}
    />
  );
}
