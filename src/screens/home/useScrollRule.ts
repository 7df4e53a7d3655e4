import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

import { hideBottomNavigation, showBottomNavigation } from '@/core/appState/actions';
import { useAppDispatch } from '@/core/store';
import { dragHandlers } from '@/platform/dragging';

/** Stay the same as long as the screen lives. */
export type ScrollHandlers = ScrollViewProps;

type Direction = 'up' | 'down';

/**
 * Scrolling down makes room for the content: the tab bar and the set-up bar leave, and two small
 * pills come. Only the finger counts, not the momentum after it.
 */
export function useScrollRule() {
  const dispatch = useAppDispatch();
  const [showPills, setShowPills] = useState(false);
  const [allowsProgressBar, setAllowsProgressBar] = useState(true);
  const isDragging = useRef(false);
  const lastOffset = useRef(0);
  /** What the bars follow at present; unset once they have been put back. */
  const followed = useRef<Direction>(undefined);

  useFocusEffect(
    useCallback(
      () => () => {
        followed.current = undefined;
        dispatch(showBottomNavigation());
        setShowPills(false);
        setAllowsProgressBar(true);
      },
      [dispatch],
    ),
  );

  const follow = useCallback(
    (direction: Direction) => {
      if (direction === followed.current) return;
      followed.current = direction;
      const isDown = direction === 'down';
      dispatch(isDown ? hideBottomNavigation() : showBottomNavigation());
      setShowPills(isDown);
      setAllowsProgressBar(!isDown);
    },
    [dispatch],
  );

  const scrollHandlers = useMemo(
    (): ScrollHandlers => ({
      ...dragHandlers(
        () => {
          isDragging.current = true;
        },
        () => {
          isDragging.current = false;
        },
      ),
      onScroll: ({ nativeEvent }) => {
        if (!isDragging.current) return;
        const { y } = nativeEvent.contentOffset;
        follow(y < lastOffset.current ? 'up' : 'down');
        lastOffset.current = y;
      },
    }),
    [follow],
  );

  /** For a list that may be too short to be scrolled back up. */
  const bringBarsBack = useCallback(() => follow('up'), [follow]);

  return { showPills, allowsProgressBar, scrollHandlers, bringBarsBack };
}
