/** What the marketing platform learns about its messages. A card never fails because of it. */
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { EmbeddedMessage, EmbeddedMessageSession } from '@/core/api/messages';
import { describeFailure } from '@/core/helpers/failure';
import { marketing } from '@/platform/marketing';

/** Runs `task` for the member whom the platform knows, if it knows one. */
export async function forKnownMember<Result>(
  task: (email: string) => Promise<Result>,
  failure: string,
): Promise<Result | undefined> {
  try {
    const email = await marketing.getEmail();
    return email ? await task(email) : undefined;
  } catch (error) {
    reportFailure(failure, describeFailure(error).message);
  }
}

/** The last two are missing when the card itself was pressed; `ctaIndex` counts from 1. */
export const trackMessageClick = (
  messageId: string,
  destination: string,
  buttonId?: string,
  ctaIndex?: number,
) =>
  forKnownMember(async (email) => {
    await ApiClient.trackEmbeddedMessageClick(email, messageId, buttonId);
    const event = buttonId && ctaIndex ? (`tappedCta${ctaIndex}` as const) : 'tappedCard';
    Analytics.embeddedMessaging(event, { messageId, destination, buttonId });
  }, 'failed to track embedded message click');

export const trackEmbeddedImpression = (metadata: EmbeddedMessage['metadata']) =>
  Analytics.embeddedMessaging('displayed', metadata);

export const trackEmbeddedSession = (record: EmbeddedMessageSession) =>
  forKnownMember(
    (email) => ApiClient.trackEmbeddedMessageSession({ ...record, email }),
    'failed to track embedded message session',
  );
