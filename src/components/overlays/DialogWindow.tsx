import type { ReactNode } from 'react';
import { Modal, StyleSheet, View, type ModalProps } from 'react-native';

type DialogWindowProps = ModalProps & {
  /** What a screen reader calls it. */
  accessibilityLabel: string | undefined;
  /** Asked for by the phone's own "back", by Escape, and by the sign that closes things for VoiceOver. */
  onRequestClose: (() => void) | undefined;
  children?: ReactNode;
};

/** The window that every dialog and sheet lies in, above the whole app. */
export const DialogWindow = ({
  accessibilityLabel,
  onRequestClose,
  children,
  ...modal
}: DialogWindowProps) => (
  <Modal aria-label={accessibilityLabel} onRequestClose={onRequestClose} {...modal}>
    {/* A phone would leave out a view that draws nothing, and its signs with it. */}
    <View collapsable={false} onAccessibilityEscape={onRequestClose} style={styles.fill}>
      {children}
    </View>
  </Modal>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
