/*
 * Shows the streak page and counts the visit of the day. When the page comes into view it calls
 * updateStreak, at most once for each calendar day while it stays mounted, and a spinner replaces
 * the page as long as the update runs. Afterwards a streak of 0 leads to a retry, and any other to
 * the header with the daily task below it. The figures, the error and the update itself all come
 * from useStreaks.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/components/buttons/BackButton';
import { Link } from '@/components/buttons/Link';
import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { useOnView } from '@/components/loading/useOnView';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { StreakScreenStrings as strings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';

import { DailyTaskPanel } from './dailyTask/DailyTaskPanel';
import { StreaksHeader } from './StreaksHeader';
import { useStreaks } from './useStreaks';

function openMoreInfo() {
  Analytics.experimentAction('streaksScreenMoreInfoTapped');
  navigate(ROUTES.MoreInfoStreakTrayStack);
}

/** To open it is what counts as the visit of a day, or to find it open on the next one. */
export function StreaksScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { top, bottom } = useSafeAreaInsets();
  const { pageMargin } = useLayout();
  const { currentStreak, weeklyStreak, hasStamp, error, isUpdatingStreak, updateStreak } =
    useStreaks();
  // A ref, because noting the day must not cause a drawing. It is undefined at first, so the first
  // view after mounting counts, and it survives the spinner, since the screen itself stays
  // mounted.
  const countedDay = useRef<string>(undefined);
  useOnView(() => {
    // The text holds the date in the phone's time zone without the hour: 00:05 and 23:55 of one
    // day give the same, and the next midnight gives another.
    const today = new Date().toDateString();
    // The day is noted before the update starts, so coming back into view while it runs sends no
    // second one. A failed update is not repeated by this path on the same day; the retry button
    // calls updateStreak directly and passes this check by.
    if (countedDay.current === today) return;
    countedDay.current = today;
    updateStreak();
  });

  // This stands below the hooks, which have to run at each drawing. It also takes the page away,
  // so DailyTaskPanel mounts anew when the update has ended.
  if (isUpdatingStreak) return <FullScreenSpinner />;

  const close = () => {
    Analytics.experimentAction('streaksScreenTappedClose');
    navigation.goBack();
  };

  // With `pop`, a stamp card screen already in the stack is returned to, where otherwise another
  // would be pushed.
  const openStampCard = () => {
    Analytics.experimentAction('streaksScreenRewardTapped');
    // The copy above the tabs, so that closing it leads back here.
    navigation.navigate(ROUTES.RewardsTab, undefined, { pop: true });
  };

  // The top inset belongs to the coloured frame, but the bottom one to the white task area, so
  // that the white reaches the edge of the screen.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={[styles.bar, { paddingHorizontal: pageMargin }]}>
        <BackButton showLabel onPress={close} />
        <Link
          text={strings.moreLink}
          iconName="semantic-info"
          iconStyle={styles.info}
          containerStyle={styles.moreRow}
          onPress={openMoreInfo}
        />
      </View>
      {currentStreak === 0 ? (
        // Today alone makes one day: the record could be neither read nor begun.
        <View style={styles.failure}>
          <FullScreenErrorRetry onPress={updateStreak} />
        </View>
      ) : (
        <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.content}>
          <StreaksHeader
            currentStreak={currentStreak}
            weeklyStreak={weeklyStreak}
            // Nobody is told of a stamp that was not added.
            contentText={hasStamp && !error ? strings.headerDesc : ''}
            buttonText={strings.headerBtnText}
            onPress={openStampCard}
          />
          <Divider type="solid" lineStyle={styles.line} />
          <View style={[styles.task, { paddingBottom: bottom }]}>
            <DailyTaskPanel />
          </View>
        </ScrollView>
      )}
    </View>
  );
}

/**
 * `content` and `task` both grow, which lets the white area fill the rest of the screen when the
 * task is short.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primary },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing[16],
  },
  // The word beside it could not be read in this colour.
  info: { color: colors.semanticInformation },
  moreRow: { alignItems: 'center' },
  failure: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  line: { flexGrow: 0, backgroundColor: colors.ink400 },
  task: { flexGrow: 1, backgroundColor: colors.white },
});
