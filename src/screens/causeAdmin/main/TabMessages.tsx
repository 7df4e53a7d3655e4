/*
 * Fetches and draws the embedded messages of an admin tab. The hook and the component are separate
 * so that a tab can request its messages at the top and place them wherever its layout wants them.
 * Null draws an empty container.
 */
import { StyleSheet, View } from 'react-native';

import { ErrorHandler } from '@/components/loading/ErrorHandler';
import type { EmbeddedMessage } from '@/core/api/messages';
import { AppConfig } from '@/core/config/AppConfig';
import { spacing } from '@/theme';

import { IterableNotification } from '../messages/IterableNotification';
import { useIterableEmbeddedMessaging } from '../messages/useIterableEmbeddedMessaging';

/**
 * The tab name is built into both configuration keys: 'TOOLS' reads ADMIN_TOOLS_TAB_ID and
 * ADMIN_TOOLS_TAB_CAMPAIGN_LIMIT. A new tab needs both entries.
 */
export function useTabMessages(tab: 'DASHBOARD' | 'INSIGHTS' | 'TOOLS') {
  const { embeddedPlacements } = AppConfig;
  return useIterableEmbeddedMessaging({
    placementId: embeddedPlacements[`ADMIN_${tab}_TAB_ID`],
    campaignLimit: embeddedPlacements[`ADMIN_${tab}_TAB_CAMPAIGN_LIMIT`],
  }).messages;
}

/** The marketing platform's messages at the foot of a tab. */
export const TabMessages = ({ messages }: { messages: EmbeddedMessage[] | null }) => (
  <View style={styles.messages}>
    {messages?.map((message) => (
      // One that cannot be drawn must not cost the tab.
      <ErrorHandler key={message.metadata.messageId} subject={message}>
        <IterableNotification message={message} />
      </ErrorHandler>
    ))}
  </View>
);

const styles = StyleSheet.create({ messages: { gap: spacing[12] } });
