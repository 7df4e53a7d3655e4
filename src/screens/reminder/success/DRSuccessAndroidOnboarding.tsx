/*
 * Runs a carousel of four slides, used both right after the reminder was enabled and as a tour
 * opened later. `isSuccess` picks the first slide, the prefix of most reported events, the spacing
 * at the top and whether there is a close button. The carousel owns the page: its bar turns pages
 * with `turnTo`, and the slide that comes into view is passed back to `show`. That sets `current`,
 * which tells a step whether it is the visible one, and reports the display.
 */
import { DrawerActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Link } from '@/components/buttons/Link';
import { PaginatedCarousel } from '@/components/carousels/PaginatedCarousel';
import { StepProgress } from '@/components/carousels/StepProgress';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import { isAndroid } from '@/core/config/device';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { AndroidDREnhancedOnboardingStrings as strings } from '@/strings/reminder';
import { borderWidth, colors, spacing } from '@/theme';
import { ANDROID_DR_ACTIVATE, ANDROID_DR_SEARCH } from '@/theme/animations';
import { ANDROID_DR_ABOUT_APP } from '@/theme/assets';

import { PromoStart, SuccessStart } from './StartSlide';
import { Step, type StepContent } from './Step';

const STEPS: StepContent[] = [
  { ...strings.slideTwo, animation: ANDROID_DR_ACTIVATE },
  { ...strings.slideThree, animation: ANDROID_DR_SEARCH },
  { ...strings.slideFour, picture: ANDROID_DR_ABOUT_APP },
];
/**
 * The undefined entry holds the place of the start slide, which depends on `isSuccess` and is
 * chosen while rendering. It also makes a step's index its position: the steps are 1 to 3, and
 * `LAST` is 3.
 */
const SLIDES = [undefined, ...STEPS];
const LAST = SLIDES.length - 1;

/** In a window lower than this, the animations get the room of the controls and texts. */
const LOW_WINDOW = 640;

type DRSuccessAndroidOnboardingProps = {
  /** After the reminder was switched on. Otherwise the member takes the tour from the account menu. */
  isSuccess?: boolean;
  /**
   * Needed only for the close button, which is not drawn after a success.
   */
  navigation?: { goBack: () => void };
};

/** Shows in four slides how the reminder works. */
export function DRSuccessAndroidOnboarding({
  isSuccess = false,
  navigation,
}: DRSuccessAndroidOnboardingProps) {
  const { top } = useSafeAreaInsets();
  // A height of 639 counts as low, 640 does not. A low window gets tighter footer spacing and a
  // lower button.
  const isLow = useLayout().height < LOW_WINDOW;
  // On Android the height comes from the status bar itself, which can be null and then counts as
  // 0. Elsewhere the safe area's top is used.
  const inset = isAndroid() ? (StatusBar.currentHeight ?? 0) : top;
  const eventPrefix = isSuccess ? 'andDRSuccess' : 'andDRPromo';
  // Follows what the carousel reports as visible. The footer uses the carousel's own `page`
  // instead, so the two need not change at the same moment.
  const [current, setCurrent] = useState(0);

  const reportStart = useEffectEvent(() =>
    Analytics.experimentAction(`${eventPrefix}EnabledDisplayed`),
  );
  // The first slide has to be reported here, on mount: `current` starts at 0, so `show(0)` returns
  // early for it.
  useEffect(() => {
    reportStart();
  }, []);

  const show = (slide: number) => {
    // The carousel can name the same slide more than once; a repeat must not be counted as another
    // display.
    if (slide === current) return;
    setCurrent(slide);
    // Event names count screens from 1, so index 2 is sent as `Screen3Displayed`. Coming back to
    // the first slide sends nothing, but coming back to a later one reports it again.
    if (slide > 0) Analytics.experimentAction(`${eventPrefix}Screen${slide + 1}Displayed`);
  };
  // Reached from the button of the last slide, in both uses. The drawer is closed only once the
  // navigation container is ready, because an action cannot be handled before that.
  const finish = () => {
    Analytics.experimentAction(`${eventPrefix}Closed`);
    navigate(ROUTES.HomeTab);
    // The account menu, where the tour was opened, would stay in front of the tab.
    if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.closeDrawer());
  };
  // The prefix can be written out here, since only the tour draws the close button. Without a
  // `navigation` prop the tap is reported and nothing else happens.
  const close = () => {
    Analytics.experimentAction('andDRPromoTappedClose');
    navigation?.goBack();
  };

  return (
    <View style={styles.screen}>
      <PaginatedCarousel
        data={SLIDES}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          // Large letters need more than a screen.
          <ScrollView bounces={false} contentContainerStyle={styles.slideContent}>
            {item ? (
              <Step
                {...item}
                position={index}
                isCurrent={index === current}
                isLow={isLow}
                topSpace={isSuccess ? spacing[48] + inset : 0}
                onReplay={() =>
                  Analytics.experimentAction(`${eventPrefix}Screen${index + 1}ReplayPressed`)
                }
              />
            ) : isSuccess ? (
              <SuccessStart />
            ) : (
              <PromoStart />
            )}
          </ScrollView>
        )}
        bounces={false}
        paginatedCarouselContainerStyle={[
          styles.fill,
          !isSuccess && { paddingTop: spacing[48] + inset },
        ]}
        scrollableListStyle={styles.fill}
        contentContainerStyle={styles.slide}
        onViewableItemsChanged={({ viewableItems: [shown], changed }) => {
          // In the middle of a swipe no slide may count as visible, so `shown` can be undefined.
          // The comparison with null lets index 0 through, which a plain truth check would drop.
          if (shown?.index != null && changed.length > 0) show(shown.index);
        }}
        renderBar={({ page, turnTo }) => (
          <View style={[styles.footer, isLow && styles.lowFooter]}>
            <View style={[styles.controls, isLow && styles.lowControls]}>
              <View style={styles.steps}>
                <StepProgress
                  totalSteps={SLIDES.length}
                  activeStep={page + 1}
                  highlightCurrentStepOnly
                  style={styles.fill}
                />
              </View>
              <Button
                hugType="centered"
                boxHeight={isLow ? spacing[48] : undefined}
                text={page === 0 ? strings.start : page === LAST ? strings.done : strings.continue}
                onPress={() => (page === LAST ? finish() : turnTo(page + 1))}
              />
              <View style={styles.back}>
                {page > 0 && <Link text={strings.back} onPress={() => turnTo(page - 1)} />}
              </View>
            </View>
          </View>
        )}
      />
      {!isSuccess && (
        <View style={[styles.close, { top: spacing[16] + inset }]}>
          <CloseButton
            showLabel={false}
            showBackground
            containerStyle={styles.closeButton}
            onPress={close}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The `low` styles are placed after their base styles in the arrays above and override only the
 * spacing. The close button floats over the carousel; in the tour the carousel's top padding of
 * `spacing[48] + inset` keeps the slides below it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  fill: { flex: 1 },
  slide: { flex: 1, width: '100%' },
  slideContent: { flexGrow: 1 },
  footer: {
    paddingHorizontal: spacing[24],
    paddingVertical: spacing[16],
    borderTopWidth: borderWidth[1],
    borderTopColor: colors.ink100,
  },
  lowFooter: { paddingVertical: spacing[8] },
  controls: { gap: spacing[16], ...centredColumn(440) },
  lowControls: { gap: spacing[8] },
  steps: { flexDirection: 'row', alignSelf: 'center', width: 172 },
  // Keeps its room while there is nothing to go back to.
  back: { alignSelf: 'center', minHeight: 30 },
  close: { position: 'absolute', right: spacing[24] },
  closeButton: { marginVertical: 0 },
});
