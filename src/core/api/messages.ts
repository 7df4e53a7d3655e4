/** The marketing platform’s messages inside a screen. */
import { AppConfig } from '../config/AppConfig';
import { reporting, withoutMember } from './requests';

const { iterableHost } = AppConfig;

export type EmbeddedMessageAction = { type?: string; data?: string };

/** A card that the marketing platform places inside a screen. */
export type EmbeddedMessage = {
  metadata: {
    messageId: string;
    placementId: number;
    /** Lower comes first. */
    priorityOrder: number;
    campaignId?: number;
    isProof?: boolean;
  };
  elements: {
    title?: string;
    body?: string;
    mediaUrl?: string;
    defaultAction?: EmbeddedMessageAction | null;
    buttons?: { id: string; title: string; action?: EmbeddedMessageAction | null }[] | null;
  };
};

/** One display of an embedded message; times in milliseconds. */
export type EmbeddedMessageSession = {
  session: { id: string; start: number; end: number };
  impressions: {
    displayCount: number;
    displayDuration: number;
    messageId: string;
    placementId: number;
  }[];
};

/**
 * Goes with each request here, since `withoutMember` sends them without the member's sign-in.
 */
const marketingKey = () => ({ 'Api-Key': AppConfig.iterableApiKey });

/**
 * The body is taken as it comes, not through `readDetails`: no `details` envelope is expected and
 * no signs in the texts are decoded. The type is a cast, so callers must cope with missing
 * placements and with messages that lack fields.
 */
export const getIterableEmbeddedMessages = reporting(
  async (email: string) =>
    (await withoutMember.get(`${iterableHost}/embedded-messaging/messages`, {
      clientOptions: { params: { email }, headers: marketingKey() },
    })) as {
      placements?: { placementId: number; embeddedMessages?: Partial<EmbeddedMessage>[] }[];
    },
);

/**
 * `event` becomes the last part of the address. This helper does not report failures: the exported
 * functions wrap it in `reporting`, and doing so here too would submit each failure twice. The
 * service's answer is dropped.
 */
const trackEmbeddedMessage = async (event: string, data: object) => {
  await withoutMember.post(`${iterableHost}/embedded-messaging/events/${event}`, {
    data,
    clientOptions: { headers: marketingKey() },
  });
};

export const trackEmbeddedMessageReceived = reporting((email: string, messageId: string) =>
  trackEmbeddedMessage('received', { email, messageId }),
);

/**
 * `buttonId` is sent even when the caller names no button.
 */
export const trackEmbeddedMessageClick = reporting(
  (email: string, messageId: string, buttonId: string = '') =>
    trackEmbeddedMessage('click', { email, messageId, buttonId }),
);

/**
 * The record is sent whole, with `email` beside `session` and `impressions`.
 */
export const trackEmbeddedMessageSession = reporting(
  (record: EmbeddedMessageSession & { email: string }) => trackEmbeddedMessage('session', record),
);
