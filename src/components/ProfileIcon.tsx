import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { useAppSelector } from '@/core/store';
import { spacing } from '@/theme';

import { AvatarSize, UserAvatar } from './UserAvatar';

type ProfileIconProps = { onPress?: () => void; accessibilityLabel?: string };

/** The header button that opens the account area: the signed-in member's picture. */
export function ProfileIcon({ onPress, accessibilityLabel }: ProfileIconProps) {
  const avatar = useAppSelector((state) => state.appState.user.avatar);
  // The service stands a general picture in for a missing one; ours looks better.
  const hasPicture = Boolean(avatar) && avatar !== AppConfig.noImage;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={accessibilityLabel}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.button}
    >
      <UserAvatar size={AvatarSize.Size48} avatarUrl={hasPicture ? { uri: avatar } : undefined} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: spacing[48],
    minHeight: spacing[48],
    borderRadius: spacing[24],
  },
});
