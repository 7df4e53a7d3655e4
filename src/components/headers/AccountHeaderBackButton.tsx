import { StyleSheet } from 'react-native';

import { spacing } from '@/theme';

import { BackButton } from '../buttons/BackButton';

/** The arrow in the headers of those pages of a tray that others lead to. */
export const AccountHeaderBackButton = ({ onPress }: { onPress: () => void }) => (
  <BackButton onPress={onPress} style={styles.area} />
);

const styles = StyleSheet.create({
  area: {
    width: spacing[56],
    height: spacing[56],
    paddingLeft: spacing[16],
    justifyContent: 'center',
  },
});
