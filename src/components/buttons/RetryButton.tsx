import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from './Button';

/** Tries again what has failed. Its word is short: as wide as that, the button would be square. */
export const RetryButton = (props: Pick<ButtonProps, 'text' | 'onPress' | 'isLoading'>) => (
  <Button {...props} style={styles.button} />
);

const styles = StyleSheet.create({ button: { minWidth: 160 } });
