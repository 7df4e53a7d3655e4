/*
 * Loads the embedded messages of one placement, keeps the complete ones, sorts them by priority
 * and cuts them to the campaign limit. Requests and reports both run through `forKnownMember`, so
 * without a known member nothing is sent, and a failure is reported instead of thrown.
 */
import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { ApiClient } from '@/core/api/ApiClient';
import type { EmbeddedMessage } from '@/core/api/messages';

import { forKnownMember } from './tracking';

type Placement = { placementId: number; campaignLimit?: number };

const reportReceived = (messages: EmbeddedMessage[]) =>
  forKnownMember(
    (email) =>
      Promise.all(
        messages.map(({ metadata }) =>
          ApiClient.trackEmbeddedMessageReceived(email, metadata.messageId),
        ),
      ),
    'Failed to track embedded messages received',
  );

/** One that has nothing to show must not cost the others. */
const isComplete = (message: Partial<EmbeddedMessage> | null): message is EmbeddedMessage =>
  Boolean(message?.metadata && message.elements);

async function loadMessages({ placementId, campaignLimit = 1 }: Placement) {
  const messages = await forKnownMember(async (email) => {
    const { placements } = await ApiClient.getIterableEmbeddedMessages(email);
    // The lowest `priorityOrder` comes first. Sorting precedes the cut, so with priorities 3, 1, 2
    // and a limit of 2 the messages 1 and 2 remain.
    return placements
      ?.find((placement) => placement.placementId === placementId)
      ?.embeddedMessages?.filter(isComplete)
      .sort((one, other) => one.metadata.priorityOrder - other.metadata.priorityOrder)
      .slice(0, campaignLimit);
  }, 'Failed to get Iterable embedded messages');
  // Covers an unknown member, a failed request and an absent placement; an empty list passes
  // through as it is.
  if (!messages) return null;
  // Not awaited, so the cards need not wait for the report.
  reportReceived(messages);
  return messages;
}

/** The marketing platform's messages for one place in the app; null until there is a list of them. */
export const useIterableEmbeddedMessaging = (placement: Placement) => ({
  messages: ifLoaded(useLoaded(loadMessages, placement)) ?? null,
});
