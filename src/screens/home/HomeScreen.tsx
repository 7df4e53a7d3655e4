/*
 * Draws the home tab as a coloured strip under the system status bar, the scrolling list, then the
 * setup bar and the pills. useScrollRule links them: its handlers go down into the list, and the
 * flags it returns decide whether the two bars may show. The setup bar also depends on the
 * experiment in the store and on steps still being open, so scrolling alone can't bring it up.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLayout } from '@/components/layout/useLayout';
import { Analytics } from '@/core/analytics/Analytics';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { colors } from '@/theme';

import { AppSetupProgressBar, PROGRESS_BAR_HEIGHT } from './appSetup/AppSetupProgressBar';
import { HomeList } from './HomeList';
import { HomePills } from './HomePills';
import { useAppSetupProgressBarSteps } from './appSetup/useAppSetupProgressBarSteps';
import { useScrollRule } from './useScrollRule';

function openSetup() {
  Analytics.homepage('tappedFinishSetupBar');
  navigate(ROUTES.RouteHomeAppSetupModalStack);
}

/** The first tab: who the member is, a search, and what the editors and the member chose. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  const { isTabletDevice } = useLayout();
  // A missing experiment gives undefined, which compares as false, so the bar stays off until the
  // variant is known. Selecting the boolean also spares redraws when other experiments change.
  const isInSetupExperiment = useAppSelector(
    (state) => state.experiments['mobile-finish-setup-banner']?.variantName === 'Treatment',
  );
  const { completedSteps, totalSteps } = useAppSetupProgressBarSteps();
  const { showPills, allowsProgressBar, scrollHandlers, bringBarsBack } = useScrollRule();
  // With 2 of 3 steps done, a phone in the experiment has the bar; at 3 of 3 it is gone. While
  // both counts are 0 it is absent too.
  const hasSetupBar = !isTabletDevice && isInSetupExperiment && completedSteps < totalSteps;

  // Follows hasSetupBar and not allowsProgressBar, so hiding the bar on scroll leaves the height,
  // and with it the memoised list, unchanged.
  const barHeight = hasSetupBar ? PROGRESS_BAR_HEIGHT : 0;
  // The bars come and go while the member scrolls: the list is not drawn again for them.
  const list = useMemo(
    () => <HomeList {...{ barHeight, scrollHandlers, bringBarsBack }} />,
    [barHeight, scrollHandlers, bringBarsBack],
  );

  useScreenDisplayedEvent('homepage');

  return (
    <View style={styles.screen}>
      <View style={[styles.statusBar, { height: top }]} />
      {list}
      <AppSetupProgressBar
        isVisible={hasSetupBar && allowsProgressBar}
        completedSteps={completedSteps}
        totalSteps={totalSteps}
        onPress={openSetup}
      />
      <HomePills showPills={showPills} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.ink500 },
  statusBar: { backgroundColor: colors.primary },
});
