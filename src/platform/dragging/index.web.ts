import type { DragHandlers } from './types';

/** A browser scrolls by itself and reports no more than the touch. */
export const dragHandlers: DragHandlers = (onBegin, onEnd) => ({
  onTouchStart: onBegin,
  onTouchEnd: onEnd,
});
