import type { ScrollViewProps } from 'react-native';

/** The properties by which a scrolling view tells when a finger begins and ends to drag it. */
export type DragHandlers = (
  onBegin: () => void,
  onEnd: () => void,
) => Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onTouchStart' | 'onTouchEnd'>;
