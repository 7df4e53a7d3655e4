/*
 * Draws one message of the success chat, choosing the layout by the message's type. A member's
 * message is plain text, a system message is HTML, and whatever remains is a picture. Each branch
 * puts its bubble and an avatar into a `Row`, which sets the side and the entrance animation.
 * Opening a picture is left to the caller through `onOpenImage`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';

import { Link } from '@/components/buttons/Link';
import { Pressable } from '@/components/buttons/Pressable';
import type { ImageSource } from '@/components/pictures/Image';
import { AvatarSize, UserAvatar } from '@/components/pictures/UserAvatar';
import { Html } from '@/components/texts/Html';
import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { borderRadius, colors, spacing } from '@/theme';
import { QBY_ICON } from '@/theme/assets';
import { fontFamilyStyles } from '@/theme/textStyles';

import type { ChatMessage, PictureSource } from './messageScript';

type ChatBubbleProps = {
  message: ChatMessage;
  /**
   * Only used beside the member's own messages; the product has its fixed avatar.
   */
  avatarUrl?: ImageSource;
  /** Stands below a picture that can be opened. */
  imageLinkText?: string;
  /**
   * Called with the message's `fullSize` source, not with the smaller one that stands in the
   * bubble.
   */
  onOpenImage: (fullSize: PictureSource) => void;
};

const ProductAvatar = () => (
  <UserAvatar size={AvatarSize.Size32} avatarUrl={QBY_ICON} containerBgColor={colors.ink500} />
);

/** The member's messages stand on the right, the product's on the left. */
export function ChatBubble({ message, avatarUrl, imageLinkText, onOpenImage }: ChatBubbleProps) {
  if (message.type === 'user') {
    return (
      <Row isOwn>
        <View style={[styles.bubble, styles.own]}>
          <Text style={styles.text}>{message.content}</Text>
        </View>
        <UserAvatar size={AvatarSize.Size32} avatarUrl={avatarUrl} />
      </Row>
    );
  }
  if (message.type === 'system') {
    return (
      <Row>
        <ProductAvatar />
        <View style={[styles.bubble, styles.theirs]}>
          <Html html={message.content} fontStyle={styles.text} tagsStyles={tags} />
        </View>
      </Row>
    );
  }

  // The two returns above have narrowed the type, so only a picture message gets here and these
  // fields exist.
  const { source, aspectRatio, fullSize } = message;
  // Without a `fullSize` source there is nothing to open: `open` stays undefined, the bubble does
  // not react to a press, and the link is left out. With one, bubble and link share the same
  // handler.
  const open = fullSize ? () => onOpenImage(fullSize) : undefined;
  return (
    <Row>
      <ProductAvatar />
      <Pressable
        // For screen readers the link is the button.
        accessible={false}
        tabIndex={-1}
        onPress={open}
        style={[styles.bubble, styles.theirs, styles.pictureBubble]}
      >
        <Picture source={source} style={[styles.picture, { aspectRatio }]} />
        {open && <Link text={imageLinkText} onPress={open} />}
      </Pressable>
    </Row>
  );
}

/**
 * `entering` plays when the row mounts, so a bubble keeps still afterwards as long as its key in
 * the list stays the same.
 */
const Row = ({ isOwn = false, children }: { isOwn?: boolean; children: ReactNode }) => (
  <Animated.View entering={FadeInDown.duration(400)} style={[styles.row, isOwn && styles.ownRow]}>
    {children}
  </Animated.View>
);

const tags = { b: fontFamilyStyles.fontHeavy };

/**
 * Later styles win in the arrays above, so `pictureBubble` widens the limit of `bubble` from 208
 * to 336. The picture takes the full width inside it and gets its height from the message's
 * `aspectRatio`, which keeps the row's size steady while the image loads. The squared corner of
 * `own` and `theirs` is the one next to the avatar.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing[8] },
  ownRow: { justifyContent: 'flex-end' },
  bubble: { maxWidth: 208, padding: spacing[12], borderRadius: borderRadius[16] },
  own: { backgroundColor: '#d0fecf', borderTopRightRadius: 0 },
  theirs: { backgroundColor: colors.white, borderTopLeftRadius: 0 },
  pictureBubble: { flex: 1, maxWidth: 336, gap: spacing[8] },
  picture: { width: '100%' },
  text: { ...fontFamilyStyles.fontRegular, fontSize: 15, lineHeight: 21, color: colors.ink500 },
});
