/*
 * Draws one embedded message as a card and reports what the member does with it. Gaining focus
 * records an impression and starts a session; losing focus or unmounting ends that session and
 * sends its length. Presses on the card, its texts or its buttons all go through `follow`, which
 * works out a destination, reports the click and hands the destination on. An action without a
 * destination is neither reported nor followed.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import type { EmbeddedMessage, EmbeddedMessageAction } from '@/core/api/messages';
import { processDestinationUrl } from '@/core/links/destination';
import { Picture } from '@/platform/picture';
import { random } from '@/platform/random';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { trackEmbeddedImpression, trackEmbeddedSession, trackMessageClick } from './tracking';

/** Where an action leads: an address, or a word of the platform's own. */
const destinationOf = (action?: EmbeddedMessageAction | null) =>
  (action?.type === 'openUrl' && action.data) || action?.type;

/** Tells the platform how long the card was on view, each time that its screen was. */
function useDisplaySession({ metadata }: EmbeddedMessage) {
  // The callback is memoised on `metadata` because a new callback would end the running session
  // and begin another. A parent that builds new metadata on each render would therefore cut one
  // display into many.
  useFocusEffect(
    useCallback(() => {
      // Made anew at each focus, so two visits to the same card count as two sessions.
      const id = random.uuidV4();
      const start = Date.now();
      trackEmbeddedImpression(metadata);
      return () => {
        const end = Date.now();
        const { messageId, placementId } = metadata;
        // A card in focus from 1000 to 4000 is sent with a `displayDuration` of 3000 milliseconds
        // and a `displayCount` of 1, since each session covers one stretch of focus.
        trackEmbeddedSession({
          session: { id, start, end },
          impressions: [{ displayCount: 1, displayDuration: end - start, messageId, placementId }],
        });
      };
    }, [metadata]),
  );
}

type IterableNotificationProps = {
  message: EmbeddedMessage;
  onFollow?: (destination: string) => void;
};

/** A message of the marketing platform. */
export function IterableNotification({
  message,
  onFollow = processDestinationUrl,
}: IterableNotificationProps) {
  const { title, body, mediaUrl, defaultAction, buttons } = message.elements;
  useDisplaySession(message);

  // `button` stays empty for a press on the card itself, which is how `trackMessageClick` tells
  // the two kinds apart.
  const follow = (
    action?: EmbeddedMessageAction | null,
    ...button: [buttonId?: string, ctaIndex?: number]
  ) => {
    // An `openUrl` action with data gives that address. With empty data it falls through to the
    // word 'openUrl', and any other type gives the type itself. A null action or an empty type
    // gives nothing, and the press ends on the next line.
    const destination = destinationOf(action);
    if (!destination) return;
    // Not awaited, so a slow or failed report does not hold up the member.
    trackMessageClick(message.metadata.messageId, destination, ...button);
    onFollow(destination);
  };
  const followDefault = () => follow(defaultAction);
  // Decides whether the texts can be pressed and whether the arrow is drawn, so a card that leads
  // nowhere does not look as if it did.
  const leadsSomewhere = Boolean(destinationOf(defaultAction));

  // The arrow only appears when `buttons` is missing or null; an empty list still takes the
  // buttons' branch. Button positions are sent from 1, so the second button is reported as 2 even
  // if the first has no text and is not drawn.
  return (
    // The card takes presses anywhere; for screen readers its texts are the button.
    <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={followDefault}>
      {Boolean(mediaUrl) && (
        <Picture
          testID="backgroundImage"
          source={{ uri: mediaUrl! }}
          accessible={false}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Pressable
        role="button"
        style={styles.texts}
        onPress={leadsSomewhere ? followDefault : undefined}
      >
        <Text style={[globalStyles.preminiSemiBoldFont, globalStyles.colorInk500]}>{title}</Text>
        <Text style={[globalStyles.superMiniRegularFont, globalStyles.colorInk400]}>{body}</Text>
      </Pressable>
      {buttons ? (
        <View style={styles.buttons}>
          {buttons.map(
            ({ id, title: text, action }, index) =>
              // Without words it would be an empty bar.
              Boolean(text) && (
                <Button
                  key={id}
                  text={text}
                  type={index === 0 ? 'primary' : 'secondary'}
                  hugType="premini"
                  onPress={() => follow(action, id, index + 1)}
                />
              ),
          )}
        </View>
      ) : (
        leadsSomewhere && (
          <View style={styles.arrow}>
            <Icon name="arrow-right" iconSet="zuny-icons" size={9} color={colors.ink500} />
          </View>
        )
      )}
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` clips the background picture, which fills the whole card, to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 104,
    padding: spacing[16],
    gap: spacing[12],
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink50,
    borderRadius: borderRadius[8],
    overflow: 'hidden',
  },
  texts: { maxWidth: 224, gap: spacing[4] },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing[12] },
  arrow: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
  },
});
