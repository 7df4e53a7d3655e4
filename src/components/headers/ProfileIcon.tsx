/*
 * Shows the signed-in member's avatar as a round header button. The picture comes from the store
 * and the press handler from props, so a header need not pass the member along.
 */
import { StyleSheet } from 'react-native';

import { pictureAt } from '@/core/helpers/pictureAt';
import { useAppSelector } from '@/core/store';
import { spacing } from '@/theme';

import { Pressable } from '../buttons/Pressable';
import { AvatarSize, UserAvatar } from '../pictures/UserAvatar';

type ProfileIconProps = { onPress?: () => void; accessibilityLabel?: string };

/** The header button that opens the account area: the signed-in member's picture. */
export function ProfileIcon({ onPress, accessibilityLabel }: ProfileIconProps) {
  // Selects just the avatar, so that changes to other fields of the user need not redraw the
  // header.
  const avatar = useAppSelector((state) => state.appState.user.avatar);
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      onPress={onPress}
      activeOpacity={0.6}
      style={styles.button}
    >
      <UserAvatar size={AvatarSize.Size48} avatarUrl={pictureAt(avatar)} />
    </Pressable>
  );
}

/**
 * Minimum sizes, so a larger child stretches the button instead of being cut.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: spacing[48],
    minHeight: spacing[48],
    borderRadius: spacing[24],
  },
});
