import { act, screen } from '@testing-library/react-native';

/** For tests: a finger that goes sideways over the element, and leaves it. */
export function swipe(testID: string, distance: number) {
  const { props } = screen.getByTestId(testID);
  let [x, time] = [0, 1];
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
    props.onStartShouldSetResponderCapture(at(0));
    const start = at(Math.sign(distance) * 20);
    props.onMoveShouldSetResponderCapture(start);
    if (!props.onMoveShouldSetResponder(start)) return;
    props.onResponderGrant(start);
    const end = at(x + distance);
    props.onResponderMove(end);
    props.onResponderRelease(end);
  });
}
