/*
 * Two cards that open the yearly and the monthly summary. Both send their analytics event first
 * and navigate once it is done, unless the member has left the page meanwhile. The monthly card
 * also keeps, in storage and in the caller's state, that it has been opened.
 */
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { AppConfig } from '@/core/config/AppConfig';
import { getPreviousMonthDates, getPreviousYear } from '@/core/helpers/dates';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { watchPage } from '@/core/navigation/watchPage';
import { storage } from '@/platform/storage';
import { FeatureCardStrings } from '@/strings/causes';

import { FeatureCard } from './FeatureCard';
import type { DataPlaybackStatus } from './playback';

async function openYearlySummary() {
  // Must be taken before the await, or a page left during it would go unnoticed.
  const hasLeft = watchPage();
  await Analytics.experimentAction('dataPlaybackButtonTapped');
  if (!hasLeft()) navigate(ROUTES.SummaryPlaybackYearlyTray);
}

/** Opens the member's year. */
export function YearlySummaryCard() {
  return (
    <FeatureCard
      showAttentionGrabber
      attentionGrabberText={FeatureCardStrings.attentionGrabberSpecialUpdateText}
      title={FeatureCardStrings.yearlyTitle(getPreviousYear())}
      paragraph=""
      onPress={openYearlySummary}
    />
  );
}

/** Opens the member's last month; it stands out until it has been opened once. */
export function MonthlySummaryCard({ dataPlaybackSeen, setDataPlaybackSeen }: DataPlaybackStatus) {
  const { monthName, firstDay, lastDay } = getPreviousMonthDates();
  const open = async () => {
    const hasLeft = watchPage();
    await Analytics.experimentAction('tappedDataPlaybackButton');
    // Asked before anything is stored, so a member who has left does not use up the highlight.
    if (hasLeft()) return;
    if (!dataPlaybackSeen) {
      try {
        // Written before the state changes, so the card loses its highlight only when the note is
        // really kept. Later openings skip this step.
        await storage.setItem(AppConfig.dataPlaybackSeen, 'true');
      } catch (error) {
        const message = 'Failed to note that the data playback was seen';
        reportFailure(message, error);
        return;
      }
      setDataPlaybackSeen(true);
    }
    navigate(ROUTES.SummaryPlaybackMonthlyTray);
  };
  return (
    <FeatureCard
      showAttentionGrabber={!dataPlaybackSeen}
      attentionGrabberText={FeatureCardStrings.attentionGrabberText}
      title={FeatureCardStrings.monthlyTitle(monthName)}
      paragraph={FeatureCardStrings.paragraph(firstDay, lastDay)}
      onPress={open}
    />
  );
}
