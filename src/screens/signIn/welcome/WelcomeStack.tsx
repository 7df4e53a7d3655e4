/*
 * Shows cards lying over each other and turns them with a single animated value, `drag`, which is
 * positive towards the next card. `followDrag` derives the place and opacity of the previous,
 * current and next card from it. A swipe sets `drag` directly and `release` decides where it ends,
 * while arrow keys and screen reader actions go through `leaf`. A completed turn changes `index`,
 * which resets `drag` for the new card and reports the page.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import {
  Animated,
  Easing,
  PanResponder,
  StyleSheet,
  View,
  type EasingFunction,
  type ViewProps,
} from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Animation } from '@/components/pictures/Animation';
import type { Breakpoint } from '@/components/layout/Breakpoint';
import { useNativeDriver } from '@/components/layout/motion';
import { Slider } from '@/components/carousels/Slider';
import { Analytics } from '@/core/analytics/Analytics';
import { OnboardingScreenStrings } from '@/strings/welcome';
import { spacing } from '@/theme';

import { followDrag, thresholds } from './stackMotion';
import { WelcomeCard } from './WelcomeCard';

export type DisplayCard = {
  id: string;
  title: string;
  description: string;
  imageSource?: string;
  lottieSource?: { url?: string; uid: string };
  buttonText?: string;
  buttonLink?: string;
  closeColor: string;
};

type WelcomeStackProps = {
  content: DisplayCard[];
  breakpoint: Breakpoint;
  width: number;
  maxHeight: number;
  /** `page` counts from 1. */
  onButtonPressed: (id: string, page: number, link?: string) => void;
  onClose: () => void;
  testID?: string;
};

/**
 * How far a finger must go sideways, while staying below the same distance up or down: 12 across
 * and 3 down starts a swipe, 12 across and 11 down does not.
 */
const SWIPE_STARTS_AT = 10;
const KEY_STEPS: Record<string, number> = { ArrowRight: 1, ArrowLeft: -1 };

/** Cards that a swipe, an arrow key or a screen reader leafs through. */
export function WelcomeStack({
  content,
  breakpoint,
  width,
  maxHeight,
  onButtonPressed,
  onClose,
  testID,
}: WelcomeStackProps) {
  const window = useLayout();
  const [index, setIndex] = useState(0);
  // Keeps a second step or swipe out while a card is moving.
  const [isMoving, setIsMoving] = useState(false);
  // Made once and kept over renders, or a render would cut the cards off from a running animation.
  const [drag] = useState(() => new Animated.Value(0));

  // Counts from 1, and runs on the first showing too. A step with no card to go to leaves `index`
  // alone and reports nothing.
  useEffect(() => {
    Analytics.walkthrough('walkthrough', { page: index + 1 });
  }, [index]);
  // Together with the new card: earlier, the old one would flash up again.
  useLayoutEffect(() => drag.setValue(0), [drag, index]);

  // Measured by the window, not by the card: a window 390 wide gives 195 for `full` and 65 for
  // `partial`.
  const { full, partial } = thresholds(window.width);

  // `then` runs only if the animation got to its end; one that was stopped still unlocks the
  // stack.
  const move = (toValue: number, duration: number, easing: EasingFunction, then?: () => void) => {
    setIsMoving(true);
    Animated.timing(drag, { toValue, duration, easing, useNativeDriver }).start(({ finished }) => {
      setIsMoving(false);
      if (finished) then?.();
    });
  };

  const leaf = (step: number) => {
    // Beyond either end the lookup gives undefined: with two cards, a step of 1 from index 1 asks
    // for `content[2]`.
    if (isMoving || !content[index + step]) return;
    // At `full` the next card has arrived at its place and the current one has faded out, so
    // changing the index only then shows no jump.
    move(step * full, 300, Easing.elastic(0), () => setIndex(index + step));
  };

  // A finger moving left gives a negative translation and means the next card. In a window 390
  // wide, from index 0: -40 springs back, -100 turns to card 1 with the rest of the animation,
  // -200 is past `full` and switches at once. With +100 the target is -1, which has no card, so it
  // springs back as well.
  const release = (translation: number) => {
    const distance = Math.abs(translation);
    const target = index - Math.sign(translation);
    if (distance < partial || !content[target]) move(0, 400, Easing.bounce);
    else if (distance < full) leaf(target - index);
    else setIndex(target);
  };

  // React Native's own gestures: the gesture library would load the animation library too, for the
  // first screen of the app.
  const swipe = PanResponder.create({
    // Asked before the children are, so a swipe that begins on a button of the card still moves
    // the stack.
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
      !isMoving && Math.abs(dx) > SWIPE_STARTS_AT && Math.abs(dy) < SWIPE_STARTS_AT,
    onPanResponderTerminationRequest: () => false,
    // The finger's direction is the reverse of the drag's: 50 to the left is a drag of +50.
    onPanResponderMove: (_, { dx }) => drag.setValue(-dx),
    onPanResponderRelease: (_, { dx }) => release(dx),
    // A gesture that the system takes away ends like a release, or the cards would stay halfway.
    onPanResponderTerminate: (_, { dx }) => release(dx),
  });

  const layers = followDrag(drag, window.width, {
    isFirst: index === 0,
    isLast: index === content.length - 1,
  });
  // With four cards and index 2, card 0 is invisible, 1 is the previous, 2 the current and 3 the
  // next one. At index 0, cards 2 and 3 wait beside the window.
  const layerOf = (at: number) => {
    if (at === index) return layers.current;
    // Those behind the next one wait beside the window, or they would slide in above it.
    if (at > index + 1) return { transform: [{ translateX: window.width }] };
    if (at > index) return layers.next;
    return at === index - 1 ? layers.previous : styles.gone;
  };

  const arrowKeys = {
    // The handler sits on the dots, so keys arrive once these have the focus, which their
    // `tabIndex` allows.
    onKeyDown: ({ key }: { key: string }) => leaf(KEY_STEPS[key] ?? 0),
  } as ViewProps;

  return (
    <View style={styles.root} testID={testID}>
      <View style={[styles.cards, { width, maxHeight }]} {...swipe.panHandlers}>
        {content.map(({ id, lottieSource, buttonLink, ...card }, at) => {
          // All cards stay mounted. The others are hidden from screen readers and do not start
          // their animation by themselves.
          const isCurrent = at === index;
          return (
            <Animated.View
              key={id}
              style={[{ width, marginRight: -width }, layerOf(at)]}
              aria-hidden={!isCurrent}
            >
              <WelcomeCard
                {...card}
                lottieView={
                  lottieSource && (
                    <Animation
                      data={{
                        image: { filename: lottieSource.url ?? '', uid: lottieSource.uid },
                      }}
                      platform={{ width, isTablet: window.isTabletDevice }}
                      autoPlay={isCurrent}
                    />
                  )
                }
                breakpoint={breakpoint}
                cardWidth={width}
                isCurrent={isCurrent}
                onClose={onClose}
                onButtonPress={() => onButtonPressed(id, at + 1, buttonLink)}
              />
            </Animated.View>
          );
        })}
      </View>
      <View
        accessible
        // Unlike the role "slider", it lets an iPhone's reader turn the cards.
        accessibilityRole="adjustable"
        tabIndex={0}
        aria-label={OnboardingScreenStrings.accessibility.carouselEntry(index + 1)}
        aria-valuemin={1}
        aria-valuemax={content.length}
        aria-valuenow={index + 1}
        // An iPhone's reader would count in per cent.
        aria-valuetext={`${index + 1} / ${content.length}`}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          leaf(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        style={styles.dots}
        {...arrowKeys}
      >
        <Slider numberOfSteps={content.length} activeStep={index + 1} />
      </View>
    </View>
  );
}

/**
 * Each card has a right margin of minus its own width, so the next one in the row starts at the
 * same left edge. Taken out of the layout instead, the cards would no longer stretch to a common
 * height.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  // They lie over each other, all as high as the highest.
  cards: { flexDirection: 'row' },
  gone: { opacity: 0 },
  // Larger than the dots, for a finger.
  dots: { marginTop: spacing[8], padding: spacing[8] },
});
