import { MiscStrings } from '@/strings/shared';

/** Tells screen readers where in a sequence the member is. Steps are counted from 1. */
export const progressProps = (step: number, steps: number) =>
  ({
    accessible: true,
    role: 'progressbar',
    'aria-label': MiscStrings.accessibility.progress,
    'aria-valuemin': 0,
    'aria-valuemax': steps,
    'aria-valuenow': step,
    'aria-valuetext': `${step} / ${steps}`,
  }) as const;
