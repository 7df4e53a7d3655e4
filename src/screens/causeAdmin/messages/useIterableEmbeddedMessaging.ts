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

async function loadMessages({ placementId, campaignLimit = 1 }: Placement) {
  const answer = await forKnownMember(
    ApiClient.getIterableEmbeddedMessages,
    'Failed to get Iterable embedded messages',
  );
  const placement = answer?.placements?.find((other) => other.placementId === placementId);
  if (!placement?.embeddedMessages) return null;
  const messages = [...placement.embeddedMessages]
    .sort((one, other) => one.metadata.priorityOrder - other.metadata.priorityOrder)
    .slice(0, campaignLimit);
  reportReceived(messages);
  return messages;
}

/** The marketing platform's messages for one place in the app; null until there is a list of them. */
export const useIterableEmbeddedMessaging = (placement: Placement) => ({
  messages: ifLoaded(useLoaded(loadMessages, placement)) ?? null,
});
