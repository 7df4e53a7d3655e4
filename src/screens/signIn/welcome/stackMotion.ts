import type { Animated } from 'react-native';

type Curve = { inputRange: number[]; outputRange: number[] };

/** The drag that shows another card, and the one from which the stack goes there by itself. */
export const thresholds = (windowWidth: number) => ({
  full: windowWidth / 2,
  partial: windowWidth / 6,
});

/** Every stop on the way from rest to the full threshold, as parts of the window's width. */
const STOPS = [0, 1 / 6, 1 / 4, 1 / 3, 1 / 2];
const REVERSED = STOPS.map((stop) => -stop).reverse();

const curve = (stops: number[], values: number[], windowWidth: number, scale: number): Curve => ({
  inputRange: stops.map((stop) => stop * windowWidth),
  outputRange: values.map((value) => value * scale),
});

const SLIDE_OUT = [1, 1, 2 / 3, 1 / 2, 1 / 4, 0];
const GIVE = [1 / 4, 1 / 6, 1 / 8, 1 / 10, 1 / 12, 0];
const FROM_WINDOW_WIDTH = [-1, ...REVERSED];

/**
 * How the cards follow the drag, which is positive towards the next card. Where there is no card to
 * go to, the current one gives a little.
 */
export function followDrag(
  drag: Animated.Value,
  windowWidth: number,
  { isFirst, isLast }: { isFirst: boolean; isLast: boolean },
) {
  const follow = (stops: number[], values: number[], scale = 1) =>
    drag.interpolate({ ...curve(stops, values, windowWidth, scale), extrapolate: 'clamp' });

  const currentShift = isLast
    ? follow(
        [...FROM_WINDOW_WIDTH, ...STOPS.slice(1), 1],
        [
          ...SLIDE_OUT,
          ...GIVE.slice(0, -1)
            .reverse()
            .map((give) => -give),
        ],
        windowWidth,
      )
    : follow(FROM_WINDOW_WIDTH, isFirst ? GIVE : SLIDE_OUT, windowWidth);

  return {
    previous: { opacity: follow(REVERSED, [1, 0.5, 0.3, 0.1, 0]) },
    current: {
      opacity: isLast ? 1 : follow(STOPS, [1, 0.5, 0.2, 0.1, 0]),
      transform: [{ translateX: currentShift }],
    },
    next: { transform: [{ translateX: follow(STOPS, [1, 2 / 3, 1 / 2, 1 / 4, 0], windowWidth) }] },
  };
}
