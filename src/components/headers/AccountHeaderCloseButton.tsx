import { StyleSheet } from 'react-native';

import { useEscapeKey } from '@/platform/keyboard';
import { spacing } from '@/theme';

import { CloseButton } from '../buttons/CloseButton';

/** The close mark in the headers of the account trays. The Escape key presses it too. */
export function AccountHeaderCloseButton({ onPress }: { onPress?: () => void }) {
  useEscapeKey(onPress);
  return (
    <CloseButton
      onPress={onPress}
      containerStyle={styles.container}
      touchableStyle={styles.row}
      showLabel={false}
      svg
      size={spacing[12]}
    />
  );
}

const styles = StyleSheet.create({
  container: {
    width: spacing[56],
    height: spacing[56],
    marginVertical: 0,
    justifyContent: 'center',
  },
  row: { marginLeft: spacing[16] },
});
