import { StyleSheet } from 'react-native';

import { CloseButton } from '@/components/buttons/CloseButton';

/** Stands at the start of the row of controls on every page of the summaries. */
export const PlaybackCloseButton = ({ onPress }: { onPress: () => void }) => (
  <CloseButton
    showLabel={false}
    showBackground
    onPress={onPress}
    containerStyle={styles.button}
    touchableStyle={styles.row}
  />
);

const styles = StyleSheet.create({
  button: { marginVertical: 0 },
  row: { marginLeft: 0 },
});
