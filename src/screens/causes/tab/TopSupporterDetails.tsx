/*
 * Puts together the panels below the header: a summary card, the text about the cause and its
 * supporters. The ids of member and cause come from the store and decide, through the experiment,
 * whether the monthly summary is offered; until that answer is there, a spinner stands in for all
 * the panels. The toggle of the yearly summary outranks the experiment.
 */
import { StyleSheet, View } from 'react-native';

import { Loaded } from '@/components/loading/Loaded';
import { useAppSelector } from '@/core/store';
import { colors, spacing } from '@/theme';

import { Spinner } from '../pieces/Spinner';
import { TopSupportersTabView } from '../supporters/TopSupportersTabView';
import { AboutTheCauseDetails } from './AboutCause';
import { useDataPlaybackExperiment, useDataPlaybackStatus, YEARLY_SUMMARY } from './playback';
import { MonthlySummaryCard, YearlySummaryCard } from './SummaryCards';
import type { CauseFacts } from './types';

/** What stands below the header of the Cause tab on a phone. */
export function TopSupporterDetails(facts: CauseFacts) {
  const userId = useAppSelector((state) => String(state.appState.user.id));
  const { id, info } = useAppSelector((state) => state.appState.cause);
  const hasYearlySummary = useAppSelector((state) => state.featureToggle[YEARLY_SUMMARY]);
  // Asked for even when the yearly summary is on, since hooks must run in every render; the panels
  // wait for the answer in that case, too.
  const experiment = useDataPlaybackExperiment(userId, id);
  const playback = useDataPlaybackStatus();

  return (
    <Loaded of={experiment} placeholder={<Spinner style={styles.sides} />}>
      {(isInExperiment) => (
        <View style={styles.panels}>
          {hasYearlySummary ? (
            <YearlySummaryCard />
          ) : (
            isInExperiment && <MonthlySummaryCard {...playback} />
          )}
          {Boolean(info?.trim()) && <AboutTheCauseDetails {...facts} />}
          <View style={[styles.supporters, styles.sides]}>
            <TopSupportersTabView spinner={<Spinner />} />
          </View>
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  sides: { paddingHorizontal: spacing[16] },
  panels: { gap: spacing[8], backgroundColor: colors.monoCanvas },
  supporters: { width: '100%', paddingVertical: spacing[24], backgroundColor: colors.white },
});
