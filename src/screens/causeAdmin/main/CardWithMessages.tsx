/*
 * Joins one loaded card with the messages of its tab. The same layout is used for success and for
 * failure, so the messages are drawn in either case and only the card gives way to a retry.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { Loaded, type Load } from '@/components/loading/Loaded';
import type { EmbeddedMessage } from '@/core/api/messages';
import { spacing } from '@/theme';

import { TabMessages } from './TabMessages';

type CardWithMessagesProps<Value> = {
  of: Load<Value>;
  messages: EmbeddedMessage[] | null;
  children: (value: Value) => ReactNode;
};

/** A tab of one card, whose failure leaves the tab's messages on view. */
export function CardWithMessages<Value>({ of, messages, children }: CardWithMessagesProps<Value>) {
  // Shared by both outcomes: the card comes first and the messages follow. The retry button calls
  // the load's own reload and shows its progress through isLoading.
  const draw = (card: ReactNode) => (
    <View style={styles.tab}>
      {card}
      <TabMessages messages={messages} />
    </View>
  );
  return (
    <Loaded
      of={of}
      failure={draw(<FullScreenErrorRetry isLoading={of.isLoading} onPress={of.reload} />)}
    >
      {(value) => draw(children(value))}
    </Loaded>
  );
}

const styles = StyleSheet.create({ tab: { flexGrow: 1, gap: spacing[32] } });
