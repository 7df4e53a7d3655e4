import { StyleSheet } from 'react-native';

import { NavigationStrings } from '@/strings/navigation';
import { spacing } from '@/theme';

import { BackButton } from '../buttons/BackButton';
import { Pressable } from '../buttons/Pressable';

/** The arrow in the headers of those pages of a tray that others lead to. */
export const AccountHeaderBackButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={NavigationStrings.back}
    onPress={onPress}
    style={({ pressed }) => [styles.area, pressed && styles.pressed]}
  >
    <BackButton />
  </Pressable>
);

const styles = StyleSheet.create({
  area: {
    width: spacing[56],
    height: spacing[56],
    paddingLeft: spacing[16],
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});
