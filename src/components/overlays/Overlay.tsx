import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { colors } from '@/theme';

import { Backdrop } from './Backdrop';
import { DialogWindow } from './DialogWindow';

type OverlayProps = {
  visible: boolean;
  onClose: () => void;
  /** Places itself. */
  children?: ReactNode;
  /** How dark the screen behind gets, up to 1. */
  dimming?: number;
  /** Names it for screen readers. */
  accessibilityLabel: string | undefined;
  testID?: string;
};

/** Lies over the whole window, for a menu or a small dialog: the screen stays in sight. */
export const Overlay = ({
  visible,
  onClose,
  children,
  dimming = 0.1,
  accessibilityLabel,
  testID,
}: OverlayProps) => (
  <DialogWindow
    accessibilityLabel={accessibilityLabel}
    testID={testID}
    transparent
    statusBarTranslucent
    animationType="fade"
    visible={visible}
    onRequestClose={onClose}
  >
    <Backdrop
      testID="overlayBackdrop"
      onPress={onClose}
      style={[styles.backdrop, { opacity: dimming }]}
    />
    {children}
  </DialogWindow>
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.overlaySolid },
});
