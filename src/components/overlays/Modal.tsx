/*
 * Keeps a dialog's window open past the moment its parent hides it, so that the box can slide out
 * first. `visible` is what the parent wants, isShown what the window does: turning `visible` on
 * opens it at once, turning it off only starts the exit, whose end clears isShown and then calls
 * onClose. A close from inside takes the same exit while `visible` is still true, and the parent
 * learns of it through onClose(true).
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { borderRadius, colors, spacing } from '@/theme';

import { useLayout, type Layout } from '../layout/useLayout';
import { Backdrop } from './Backdrop';
import { DialogWindow } from './DialogWindow';
import { useSlideUp } from './useSlideUp';

type ModalProps = {
  visible: boolean;
  /** Called when the dialog has left; true when a press beside it closed it. */
  onClose: (byBackdrop: boolean) => void;
  height?: number;
  children?: ReactNode;
  backdropStyle?: StyleProp<ViewStyle>;
  maxWidth?: number;
  /** Names the dialog for screen readers. */
  accessibilityLabel?: string;
};

/**
 * Each side keeps the larger of the margin and half the spare width: 375 wide gives 375 - 2 * 16 =
 * 343, 1024 wide gives 1024 - 2 * 192 = 640.
 */
const boxWidth = (window: Layout, maxWidth: number) => {
  const margin = window.isWide ? spacing[24] : spacing[16];
  return window.width - 2 * Math.max(margin, (window.width - maxWidth) / 2);
};

/** A dialog that rises from below the window into its middle. */
export function Modal({
  visible,
  onClose,
  height,
  children,
  backdropStyle,
  maxWidth = 640,
  accessibilityLabel,
}: ModalProps) {
  const window = useLayout();
  const { translateY, slideIn, slideOut } = useSlideUp(450);

  // The window outlives `visible` by the closing animation.
  const [isShown, setIsShown] = useState(visible);
  const [wasVisible, setWasVisible] = useState(visible);
  // Set while rendering, not in an effect, so React renders again with isShown true before it
  // commits.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setIsShown(true);
  }

  const close = (byBackdrop: boolean) => {
    // Covers a first render with `visible` false, and a parent that answers onClose(true) by
    // turning `visible` off: neither may report a close.
    if (!isShown) return;
    slideOut(({ finished }) => {
      // Reopening during the exit ends it unfinished; the window then has to stay.
      if (!finished) return;
      setIsShown(false);
      onClose(byBackdrop);
    });
  };

  // An effect event reads the current isShown and onClose, while the effect itself runs only when
  // `visible` changes.
  const followVisible = useEffectEvent(() => (visible ? slideIn() : close(false)));
  useEffect(() => followVisible(), [visible]);

  return (
    <DialogWindow
      accessibilityLabel={accessibilityLabel}
      transparent
      animationType="none"
      visible={isShown}
      onRequestClose={() => close(true)}
      testID="Modal"
    >
      <View style={styles.window}>
        <Backdrop
          testID="modalBackdrop"
          onPress={() => close(true)}
          style={[styles.backdrop, backdropStyle]}
        />
        <Animated.View
          testID="ModalContentContainer"
          style={[
            styles.box,
            { width: boxWidth(window, maxWidth), maxWidth, height },
            { transform: [{ translateY }] },
            // On its way out its buttons take no second press.
            { pointerEvents: visible ? 'auto' : 'none' },
          ]}
        >
          {children}
        </Animated.View>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { backgroundColor: colors.ink500, opacity: 0.8 },
  box: { backgroundColor: colors.white, borderRadius: borderRadius[8], overflow: 'visible' },
});
