import { StyleSheet, TouchableOpacity } from 'react-native';

import { pictureAt } from '@/core/helpers/pictureAt';
import { useAppSelector } from '@/core/store';
import { spacing } from '@/theme';

import { AvatarSize, UserAvatar } from '../pictures/UserAvatar';

type ProfileIconProps = { onPress?: () => void; accessibilityLabel?: string };

/** The header button that opens the account area: the signed-in member's picture. */
export function ProfileIcon({ onPress, accessibilityLabel }: ProfileIconProps) {
  const avatar = useAppSelector((state) => state.appState.user.avatar);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={accessibilityLabel}
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.button}
    >
      <UserAvatar size={AvatarSize.Size48} avatarUrl={pictureAt(avatar)} />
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
