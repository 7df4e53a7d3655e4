/*
 * Plays summary pages inside a circle, with touch areas to turn them and a footer that shares a
 * page or hints at going on. Two values track the position: the index in React state says which
 * page is on view at once, and the shared progress value springs after it and moves the strip, the
 * background and the confetti. Both change together in one function, which the touch areas and the
 * focus effect call. During a capture the controls are unmounted and the share footer takes their
 * place, so the picture shows only the page.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { useAnnouncement } from '@/components/messages/useAnnouncement';
import { Gradient } from '@/components/pictures/Gradient';
import { StepProgress } from '@/components/carousels/StepProgress';
import { Text } from '@/components/texts/Text';
import { reportFailure } from '@/core/analytics/reportFailure';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { Picture } from '@/platform/picture';
import { SummaryPlaybackCarouselScreenStrings as strings } from '@/strings/playback';
import { colors, spacing } from '@/theme';
import { SUMMARY_PLAYBACK_CIRCLE_GREY, SUMMARY_PLAYBACK_CIRCLE_WHITE } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import { Confetti } from './Confetti';
import { CIRCLE_SIZE, CLOSE_BUTTON_HEIGHT, COLUMN_WIDTH } from './layout';
import { PlaybackCloseButton } from './PlaybackCloseButton';
import type { SummaryPlaybackCarouselType, SummaryPlaybackItemData } from './records';
import { ShareFooter } from './ShareFooter';
import { SummaryPlaybackCarouselItem } from './SummaryPlaybackCarouselItem';
import { useScreenShare } from './useScreenShare';

/** Each gets the index of the page that was on view when the member acted. */
type PageCallback = (index: number) => void;

type SummaryPlaybackCarouselProps = {
  /** In playing order; never empty. */
  summaryPlaybackItemData: SummaryPlaybackItemData[];
  /**
   * Only 'yearly' lets pages be shared; with any other type the footer shows the hint.
   */
  statsCarouselType: SummaryPlaybackCarouselType;
  /**
   * Called once per mount, not at each restart of the playback.
   */
  onInitCallback?: () => void;
  onClosePressCallback?: PageCallback;
  /** Also called on the last page, which it does not leave. */
  onNextPressCallback?: PageCallback;
  onBackPressCallback?: PageCallback;
  /**
   * Called on the press, before the capture starts, so it does not tell that a share succeeded.
   */
  onSharePressCallback?: PageCallback;
};

/**
 * Critical damping for this mass and stiffness is 2 × √170, about 26.1. At 24 the spring is just
 * short of it, so progress may pass its target by a hair before it settles.
 */
const SPRING = { mass: 1, stiffness: 170, damping: 24 };

/**
 * A missing or transparent background falls back to the canvas colour, so the blend between pages
 * does not fade through transparency.
 */
const colorOf = ({ background }: SummaryPlaybackItemData) =>
  background && background !== 'transparent' ? background : colors.canvas;

type PageProps = { page: SummaryPlaybackItemData; index: number; progress: SharedValue<number> };

/**
 * A component of its own because hooks cannot be called inside the loop over the pages.
 */
const Page = ({ page, index, progress }: PageProps) => {
  // Signed distance in pages: 0 is on view, positive is still to come, negative is past. With
  // progress at 1.25, page 2 is at 0.75 and page 1 at -0.25.
  const distance = useDerivedValue(() => index - progress.get());
  return <SummaryPlaybackCarouselItem statsItemData={page} distance={distance} />;
};

/** Plays its pages like a story: a tap at the left goes back, a tap anywhere else goes on. */
export function SummaryPlaybackCarousel({
  summaryPlaybackItemData: pages,
  statsCarouselType,
  onInitCallback,
  onClosePressCallback,
  onNextPressCallback,
  onBackPressCallback,
  onSharePressCallback,
}: SummaryPlaybackCarouselProps) {
  const [index, setIndex] = useState(0);
  const progress = useSharedValue(0);
  const { isTabletWindow } = useLayout();
  const { top } = useSafeAreaInsets();
  // An empty list would leave this undefined, and the next line would throw on it.
  const page = pages[index];
  // Parts that a page lacks are dropped before joining, so a page with only a title is announced
  // as just that title.
  useAnnouncement([page.titleAmount, page.title, page.description].filter(Boolean).join(' '));

  const isFocused = useIsFocused();
  const { isCapturing, shareScreen } = useScreenShare();

  // The index jumps while progress springs, so labels and buttons already belong to the new page
  // during the movement. It does not check its range; callers must pass an index that exists. Its
  // identity has to stay stable, since the focus effect below depends on it and would otherwise
  // run again and return to the first page.
  const show = useCallback(
    (next: number) => {
      setIndex(next);
      progress.set(withSpring(next, SPRING));
    },
    [progress],
  );

  // The effect event sees the current callback without being a dependency, so a new function from
  // the parent does not start the playback twice.
  const start = useEffectEvent(() => onInitCallback?.());
  useEffect(() => {
    start();
  }, []);

  // It also starts afresh on the way back from the overview.
  useFocusEffect(useCallback(() => show(0), [show]));

  // There is no lower bound here: the disabled back area on the first page is what keeps the index
  // from reaching -1. The callback gets the index of this render, so going from 2 to 1 reports 2.
  const goBack = () => {
    show(index - 1);
    onBackPressCallback?.(index);
  };
  const goOn = () => {
    // With three pages, index 2 fails the test and the page stays, but the callback still runs
    // with 2. That is how a parent learns that the member wants to go beyond the end.
    if (index < pages.length - 1) show(index + 1);
    onNextPressCallback?.(index);
  };
  const close = () => {
    navigate(ROUTES.CauseTab);
    onClosePressCallback?.(index);
  };
  // The message and the page id are taken from the page at the time of the press, so a failure
  // that arrives later still names that page.
  const sharePage = () => {
    onSharePressCallback?.(index);
    shareScreen({
      message: page.shareCopy ?? '',
      onFailure: (error) => {
        const message = `Error while sharing content for page: ${page.pageId} `;
        reportFailure(message, error);
      },
    });
  };

  // One stop more than there are pages, with the last colour repeated: three pages give 0, 1, 2,
  // 3. The colour thus holds if the spring passes the last page, and a single page still yields
  // two stops to interpolate between.
  const places = [...pages.keys(), pages.length];
  // Must stay as long as the list of places, since the two are matched by position.
  const pageColors = [...pages, pages[pages.length - 1]].map(colorOf);
  const screenStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), places, pageColors),
  }));
  // Pages are CIRCLE_SIZE wide and lie in a row, so progress 1 moves the strip by one page. At 1.5
  // the circle shows the right half of the second page and the left half of the third.
  const listStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: -CIRCLE_SIZE * progress.get() }],
  }));

  // Shared by header and footer, so both bars are equally tall. The header adds the inset as top
  // padding within this height, which leaves CLOSE_BUTTON_HEIGHT for its controls.
  const barSize = {
    height: top + CLOSE_BUTTON_HEIGHT,
    paddingHorizontal: isTabletWindow ? 0 : spacing[24],
  };
  // Also decides whether the footer takes touches: without a share button they fall through to the
  // touch areas.
  const isShareable = statsCarouselType === 'yearly' && !page.isWelcomeScreen;

  // Later siblings lie on top, so the order matters: the stage ignores touches, the touch areas
  // cover the screen, and the bars come last so that their buttons win over page turns. Both bars
  // stay mounted during a capture and keep their heights, so the share footer stands where the
  // button was.
  return (
    <Animated.View style={[styles.screen, screenStyle]}>
      <View style={styles.stage}>
        <Confetti progress={progress} />
        <View style={styles.circle}>
          <Picture
            source={
              page.isWelcomeScreen ? SUMMARY_PLAYBACK_CIRCLE_GREY : SUMMARY_PLAYBACK_CIRCLE_WHITE
            }
            style={StyleSheet.absoluteFill}
          />
          <Animated.View style={[styles.list, listStyle]}>
            {pages.map((item, place) => (
              <View
                key={place}
                aria-hidden={place !== index}
                aria-live={place === index ? 'polite' : 'off'}
                style={styles.page}
              >
                <Page page={item} index={place} progress={progress} />
              </View>
            ))}
          </Animated.View>
        </View>
      </View>

      {!isCapturing && (
        <>
          {/* Readable on the shade; the overview above this screen is light. */}
          {isFocused && <StatusBar barStyle="light-content" />}
          <View style={styles.touchAreas}>
            <Pressable
              role="button"
              aria-label={strings.accessibility.back}
              disabled={index === 0}
              onPress={goBack}
              style={styles.backArea}
            />
            <Pressable
              role="button"
              aria-label={strings.accessibility.next}
              onPress={goOn}
              style={styles.nextArea}
            />
          </View>
          <Gradient
            style={[styles.shade, { height: top + CLOSE_BUTTON_HEIGHT + spacing[16] }]}
            startStopProps={{ stopColor: 'black' }}
            endStopProps={{ stopColor: 'black', stopOpacity: 0 }}
          />
        </>
      )}

      <View style={[styles.bar, styles.header, barSize, { paddingTop: top }]}>
        {!isCapturing && (
          <>
            <PlaybackCloseButton onPress={close} />
            <StepProgress
              totalSteps={pages.length}
              activeStep={index + 1}
              highlightCurrentStepOnly
              style={styles.steps}
              activeItemStyle={[styles.step, { backgroundColor: colors.primary }]}
              inactiveItemStyle={[styles.step, { backgroundColor: colors.ink50 }]}
            />
          </>
        )}
      </View>

      <View style={[styles.bar, styles.footer, barSize, !isShareable && styles.untouched]}>
        {isCapturing ? (
          <ShareFooter />
        ) : isShareable ? (
          <Button
            type="secondary"
            hugType="centered"
            icon="share"
            iconSet="zuny-icons"
            text={strings.shareButtonLabel}
            onPress={sharePage}
            boxHeight={56}
          />
        ) : (
          <Text style={styles.hint}>{strings.tapToContinue}</Text>
        )}
      </View>
    </Animated.View>
  );
}

/**
 * The touch areas split the width one to three: on a window 400 wide, the left 100 goes back and
 * the other 300 goes on. The bars use 'box-none', so gaps between their controls pass touches to
 * these areas. Progress steps ask for 36 each and may shrink: five with gaps of 6 need 204 and fit
 * into 240, while six would need 246 and shrink to 35.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', overflow: 'hidden' },
  stage: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    overflow: 'hidden',
  },
  list: { flex: 1, flexDirection: 'row' },
  page: { width: CIRCLE_SIZE, alignItems: 'center', justifyContent: 'center' },

  touchAreas: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  backArea: { flex: 1 },
  nextArea: { flex: 3 },

  shade: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0.7 },
  bar: {
    ...centredColumn(COLUMN_WIDTH),
    pointerEvents: 'box-none',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing[16],
  },
  steps: { flex: 1, maxWidth: 240, gap: 6, justifyContent: 'flex-end' },
  step: { flexGrow: 0, flexShrink: 1, flexBasis: 36 },
  footer: { justifyContent: 'flex-end', paddingBottom: spacing[32] },
  // Who taps the hint wants to go on.
  untouched: { pointerEvents: 'none' },
  hint: {
    ...globalStyles.tinySemiBoldFont,
    ...globalStyles.colorInk500,
    // More than the footer has room for: a phone would let the words hang out below.
    minHeight: globalStyles.tinySemiBoldFont.lineHeight,
    textAlign: 'center',
  },
});
