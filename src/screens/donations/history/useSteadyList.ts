import { useCallback, useRef, useState } from 'react';
import type {
  FlatList,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  View,
} from 'react-native';

import { useReducesMotion } from '@/components/layout/motion';
import { spacing } from '@/theme';

const KEEP_PLACE = { minIndexForVisible: 0 };

/** Keeps in view what the member reads in a list, whatever comes in above it or opens in it. */
export function useSteadyList<Item>() {
  const frame = useRef<View>(null);
  const list = useRef<FlatList<Item>>(null);
  const offset = useRef(0);
  const headerHeight = useRef(0);
  const [isPastHeader, setIsPastHeader] = useState(false);
  const reducesMotion = useReducesMotion();

  /** Scrolls to the end of what lies below the fold, but never past its beginning. */
  const showWhole = useCallback(
    (part: View | null) =>
      frame.current?.measureInWindow((_x, top, _width, height) =>
        part?.measureInWindow((_partX, partTop, _partWidth, partHeight) => {
          const partEnd = partTop + partHeight + spacing[12];
          const hidden = Math.min(partEnd - (top + height), partTop - top);
          if (hidden <= 0) return;
          list.current?.scrollToOffset({
            offset: offset.current + hidden,
            animated: !reducesMotion,
          });
        }),
      ),
    [reducesMotion],
  );

  return {
    /** For the view that the list fills. */
    frame,
    showWhole,
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      headerHeight.current = nativeEvent.layout.height;
    },
    steady: {
      ref: list,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
        setIsPastHeader(offset.current > headerHeight.current);
      },
      // Who reads the header sees new rows come in below it. A browser does the same by itself.
      maintainVisibleContentPosition: isPastHeader ? KEEP_PLACE : undefined,
    },
  };
}
