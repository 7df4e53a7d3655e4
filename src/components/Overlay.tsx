import type { ReactNode } from 'react';
import { Modal as ModalWindow, StyleSheet } from 'react-native';

import { colors } from '@/theme';

import { Backdrop } from './Backdrop';

type OverlayProps = {
  visible: boolean;
  onClose: () => void;
  /** Places itself. */
  children?: ReactNode;
  testID?: string;
};

/** Lies over the whole window, for something small such as a menu: the screen stays in sight. */
export const Overlay = ({ visible, onClose, children, testID }: OverlayProps) => (
  <ModalWindow
    testID={testID}
    transparent
    statusBarTranslucent
    animationType="fade"
    visible={visible}
    onRequestClose={onClose}
  >
    <Backdrop testID="overlayBackdrop" onPress={onClose} style={styles.backdrop} />
    {children}
  </ModalWindow>
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.overlaySolid, opacity: 0.1 },
});
