/*
 * Plays a script of messages in rounds. One state object holds the current round and how many of
 * its messages are shown; timers raise the count, and the button of a completed round moves on to
 * the next. The visible list, the button and the report of a finished round are all derived from
 * that state, so nothing else has to be kept in step.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { centredColumn } from '@/components/layout/centredColumn';
import type { ImageSource } from '@/components/pictures/Image';
import { Picture } from '@/platform/picture';
import { colors, spacing } from '@/theme';
import { QBY_LOCKUP_LOGO } from '@/theme/assets';

import { ChatBubble } from './ChatBubble';
import type { ChatMessage, PictureSource } from './messageScript';

const MESSAGE_INTERVAL_MS = 800;

type ChatContainerProps = {
  /** By round, counted from 1. */
  messageScript: Record<number, ChatMessage[]>;
  /** The button that ends each round. */
  buttonConfig: Record<number, { text: string; onPress: () => void }>;
  avatarUrl?: ImageSource;
  /** Stands below a picture that can be opened. */
  imageLinkText?: string;
  /**
   * Handed on to each bubble unchanged; the chat itself keeps running while a picture is opened.
   */
  onOpenImage: (fullSize: PictureSource) => void;
  onFinishedDisplayingMessages?: (round: number) => void;
};

/** A chat that runs by itself, one message after the other, and waits for a button after each round. */
export function ChatContainer({
  messageScript,
  buttonConfig,
  avatarUrl,
  imageLinkText,
  onOpenImage,
  onFinishedDisplayingMessages,
}: ChatContainerProps) {
  // Round and count are set together, so a new round can never be seen with the old round's count.
  const [{ round, shown }, setProgress] = useState({ round: 1, shown: 0 });
  const list = useRef<ScrollView>(null);

  // A round without a script has length 0. It starts no timers and is never complete, so after the
  // last round the chat stays as it is, with all its messages and no button.
  const length = messageScript[round]?.length ?? 0;
  const isComplete = length > 0 && shown === length;

  // All timers of a round are set at once: three messages appear after 0, 800 and 1600 ms. The
  // cleanup cancels those still waiting when the round changes or the chat unmounts; a late one
  // would otherwise set the state back to its own round.
  useEffect(() => {
    const timers = Array.from({ length }, (_, index) =>
      setTimeout(() => setProgress({ round, shown: index + 1 }), index * MESSAGE_INTERVAL_MS),
    );
    return () => timers.forEach(clearTimeout);
  }, [round, length]);

  // Reads the latest callback and round without making them dependencies, so a caller may pass a
  // new function on each render and a round is still reported once.
  const reportRound = useEffectEvent(() => onFinishedDisplayingMessages?.(round));
  // `isComplete` turns false when the next round starts at 0 messages, which lets this fire again
  // at that round's end.
  useEffect(() => {
    if (isComplete) reportRound();
  }, [isComplete]);

  // Numeric keys come in their order.
  const messages = Object.entries(messageScript).flatMap(([key, script]) => {
    // In round 2 with one message shown, this gives all of round 1, the first message of round 2
    // and nothing of round 3. The list only grows at its end, so the index keys stay valid and
    // older bubbles do not animate again.
    if (Number(key) === round) return script.slice(0, shown);
    return Number(key) < round ? script : [];
  });
  const button = buttonConfig[round];
  return (
    <View style={styles.chat}>
      <View style={styles.header}>
        <Picture source={QBY_LOCKUP_LOGO} resizeMode="contain" style={styles.logo} />
      </View>
      <ScrollView
        ref={list}
        style={styles.messages}
        contentContainerStyle={styles.column}
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
      >
        {messages.map((message, index) => (
          <ChatBubble
            key={`${message.type}-${index}`}
            message={message}
            avatarUrl={avatarUrl}
            imageLinkText={imageLinkText}
            onOpenImage={onOpenImage}
          />
        ))}
      </ScrollView>
      <View style={styles.button}>
        {isComplete && button && (
          <Button
            hugType="centered"
            text={button.text}
            onPress={() => {
              // The chat moves on by itself here; the configured `onPress` only adds what else the
              // button should do, such as leaving the screen.
              setProgress({ round: round + 1, shown: 0 });
              button.onPress();
            }}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1, backgroundColor: colors.canvas },
  header: { alignItems: 'center', padding: spacing[16], backgroundColor: colors.ink500 },
  logo: { width: 160, height: 26 },
  messages: { flex: 1 },
  column: {
    ...centredColumn(600),
    gap: spacing[16],
    padding: spacing[16],
  },
  // Keeps its room, so that the messages stay in place when the button comes.
  button: {
    ...centredColumn(600),
    minHeight: 98,
    padding: spacing[16],
  },
});
