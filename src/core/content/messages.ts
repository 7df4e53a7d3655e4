import { ContentCacheClient } from '../api/ContentCacheClient';
import { sharing } from '../http/sharing';

/** A single-page message as the content service has it; null when it has none. */
export const fetchMessageEntry = sharing((reference: string) =>
  ContentCacheClient.getContentByTypeAndId('single_page_message', reference),
);

export const hasMessage = (reference: string) =>
  fetchMessageEntry(reference).then(Boolean, () => false);
