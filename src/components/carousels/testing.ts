/*
 * Plays a sideways swipe by calling the responder handlers of the drawn views directly, in the
 * order of a real touch: start, move, grant, release. The views are gathered from the element up
 * to the root, which gives both the nearest detector and the order of the touch events.
 */
import { act, screen } from '@testing-library/react-native';

type Views = Record<string, (event?: object) => unknown>[];

/** The element and the views that it lies in. */
const viewsFrom = (element: typeof screen.root | null): Views =>
  element
    ? [...(typeof element.type === 'string' ? [element.props] : []), ...viewsFrom(element.parent)]
    : [];

/** For tests: a finger that goes sideways over the element, and leaves it. */
export function swipe(testID: string, distance: number) {
  const views = viewsFrom(screen.getByTestId(testID));
  const detector = views.find(({ onMoveShouldSetResponder }) => onMoveShouldSetResponder)!;
  let [x, time] = [0, 1];
  // Each call moves the finger and the clock on from the call before, so events must be made in
  // the order in which they are sent.
  const at = (nextX: number) => {
    const touch = {
      touchActive: true,
      previousPageX: x,
      currentPageX: nextX,
      previousPageY: 0,
      currentPageY: 0,
      currentTimeStamp: (time += 1000),
    };
    x = nextX;
    const touchHistory = {
      touchBank: [touch],
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
    };
    return { nativeEvent: { touches: [touch] }, touchHistory };
  };

  act(() => {
    detector.onStartShouldSetResponderCapture(at(0));
    // Capture runs from the outermost view inwards, the bubbling after it from the inside out.
    views.toReversed().forEach(({ onTouchStartCapture }) => onTouchStartCapture?.());
    views.forEach(({ onTouchStart }) => onTouchStart?.());
    // A first move of 20 settles the direction and the distance is added to it: -100 goes from 0
    // over -20 to -120.
    const start = at(Math.sign(distance) * 20);
    detector.onMoveShouldSetResponderCapture(start);
    // A detector that declines the move gets no grant and no release.
    if (!detector.onMoveShouldSetResponder(start)) return;
    detector.onResponderGrant(start);
    const end = at(x + distance);
    detector.onResponderMove(end);
    detector.onResponderRelease(end);
  });
}
