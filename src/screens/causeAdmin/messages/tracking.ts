/** What the marketing platform learns about its messages. A card never fails because of it. */
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { EmbeddedMessageSession } from '@/core/api/messages';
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

type Click = {
  messageId: string;
  destination: string;
  /** Missing when the card itself was pressed. */
  button?: { id: string; position: number };
};

export const trackMessageClick = ({ messageId, destination, button }: Click) =>
  forKnownMember(async (email) => {
    await ApiClient.trackEmbeddedMessageClick(email, messageId, button?.id);
    Analytics.embeddedMessaging(button ? `tappedCta${button.position}` : 'tappedCard', {
      messageId,
      destination,
      buttonId: button?.id,
    });
  }, 'failed to track embedded message click');

export const trackEmbeddedSession = (record: EmbeddedMessageSession) =>
  forKnownMember(
    (email) => ApiClient.trackEmbeddedMessageSession({ ...record, email }),
    'failed to track embedded message session',
  );
