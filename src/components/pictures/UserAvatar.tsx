/*
 * Draws a circle in one of a few fixed sizes, filled by a picture or by a glyph. The chosen row of
 * sizes gives the side of the circle and the smaller size of the glyph, and the hidden overflow
 * cuts a square picture round. The glyph stands in when there is no source; a source that fails to
 * load is left to `Image`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, spacing } from '@/theme';

import { Icon } from './Icon';
import { Image, type ImageSource } from './Image';

/**
 * The values count from 0 and are not pixels: `Size48` is 2, and `Size24` is 0, which is falsy.
 */
export enum AvatarSize {
  Size24,
  Size32,
  Size48,
  Size56,
  Size72,
  Size120,
}

/**
 * Being a record over the enum, it stops compiling when a new size has no row here.
 */
const sizes: Record<AvatarSize, { side: number; placeholder: number }> = {
  [AvatarSize.Size24]: { side: spacing[24], placeholder: 14 },
  [AvatarSize.Size32]: { side: spacing[32], placeholder: 21 },
  [AvatarSize.Size48]: { side: spacing[48], placeholder: 35 },
  [AvatarSize.Size56]: { side: spacing[56], placeholder: 42 },
  [AvatarSize.Size72]: { side: spacing[72], placeholder: 54 },
  [AvatarSize.Size120]: { side: 120, placeholder: 90 },
};

type UserAvatarProps = {
  size: AvatarSize;
  avatarUrl?: ImageSource | null;
  containerStyle?: StyleProp<ViewStyle>;
  containerBgColor?: string;
};

/** The round picture of a member, or a person where there is none. */
export function UserAvatar({
  size,
  avatarUrl,
  containerStyle,
  containerBgColor = colors.white,
}: UserAvatarProps) {
  const { side, placeholder } = sizes[size];
  return (
    <View
      testID="UserAvatarContainer"
      style={[styles.circle, { width: side, height: side, borderRadius: side / 2 }, containerStyle]}
    >
      {avatarUrl ? (
        <Image
          source={avatarUrl}
          width={side}
          height={side}
          containerBackgroundColor={containerBgColor}
        />
      ) : (
        <Icon
          iconSet="zuny-icons"
          name="account-placeholder"
          size={placeholder}
          color={colors.ink500}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.monoCanvas,
  },
});
