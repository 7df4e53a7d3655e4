import type { ReactElement } from 'react';

import { WhitelabelSelector } from '@/core/config/edition';

type WhitelabelSwitcherProps = {
  defaultComponent?: ReactElement | null;
  /** Also shown in the corbelton edition. */
  quillburyComponent?: ReactElement | null;
  ambervaleComponent?: ReactElement | null;
  lanternhouseComponent?: ReactElement | null;
  heronmereComponent?: ReactElement | null;
};

/** Shows the element given for the running edition, else the default. */
export const WhitelabelSwitcher = (props: WhitelabelSwitcherProps) =>
  WhitelabelSelector.select({
    qby: props.quillburyComponent,
    ambervale: props.ambervaleComponent,
    lanternhouse: props.lanternhouseComponent,
    heronmere: props.heronmereComponent,
    default: props.defaultComponent,
  });
