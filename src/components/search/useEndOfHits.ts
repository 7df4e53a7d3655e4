import { useCallback, useEffect, useRef } from 'react';
import type { FlatListProps } from 'react-native';

/** A list takes a moment to draw what it was given, and has the height of its earlier hits until then. */
const DRAWING_MS = 100;

/**
 * Asks for more, once after each page, when the end of the list is nearer than so many of its visible
 * heights: as it is scrolled, and also when it has come short from the start. The list's own
 * `onEndReached` goes by the earlier hits, and counts a list behind another screen as read.
 */
export function useEndOfHits<Hit>(hits: Hit[], visibleHeights: number, ask?: () => void) {
  const place = useRef({ content: 0, visible: 0, offset: 0 });
  const askedAfter = useRef<Hit[]>(undefined);
  const latest = useRef(() => {});
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    latest.current = () => {
      const { content, visible, offset } = place.current;
      const isNear = visible > 0 && content - visible - offset <= visibleHeights * visible;
      if (!isNear || !ask || askedAfter.current === hits) return;
      askedAfter.current = hits;
      ask();
    };
  });

  const lookSoon = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), DRAWING_MS);
  }, []);
  const canAsk = Boolean(ask);
  useEffect(() => {
    lookSoon();
    return () => clearTimeout(timer.current);
  }, [hits, canAsk, lookSoon]);

  return {
    onLayout: ({ nativeEvent }) => {
      place.current.visible = nativeEvent.layout.height;
      lookSoon();
    },
    onContentSizeChange: (_, height) => {
      place.current.content = height;
      lookSoon();
    },
    onScroll: ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
      place.current = {
        content: contentSize.height,
        visible: layoutMeasurement.height,
        offset: contentOffset.y,
      };
      latest.current();
    },
  } satisfies Partial<FlatListProps<Hit>>;
}
