/*
 * Shows content in a panel that starts to rise once the window reports that it is shown, and plays
 * the exit before anyone hears of a close. Backdrop, close button and the window's own close
 * request share one path that ends in onDrawerClose; a caller with the ref gets the same exit with
 * a callback of its own. The drawer never hides itself: its window stays open after the exit until
 * the parent turns `visible` off.
 */
import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { borderRadius, colors, spacing } from '@/theme';

import { useLayout } from '../layout/useLayout';
import { Backdrop } from './Backdrop';
import { DialogWindow } from './DialogWindow';
import { CloseButton } from '../buttons/CloseButton';
import { useWindowInsets } from '../layout/windowInsets';
import { useSlideUp } from './useSlideUp';

export type DrawerModalHandle = {
  /** Slides the drawer out, then calls back. The caller hides it through `visible`. */
  closeDrawer: (callback?: () => void) => void;
};

type DrawerModalProps = {
  visible?: boolean;
  /** Called when the drawer has slid out after a press beside it or on its close button. */
  onDrawerClose?: () => void;
  /**
   * Shares the top row with the close button and is drawn before it.
   */
  headerLeftComponent?: ReactNode;
  children?: ReactNode;
  /** Of the top row. */
  closeButtonStyle?: StyleProp<ViewStyle>;
  closeIconStyle?: StyleProp<ViewStyle>;
  /** Of the panel. */
  modalStyle?: StyleProp<ViewStyle>;
  /** Names the drawer for screen readers. */
  accessibilityLabel?: string;
  ref?: Ref<DrawerModalHandle>;
};

/** A panel that slides up from the lower edge of the window. */
export function DrawerModal({
  visible = false,
  onDrawerClose,
  headerLeftComponent,
  children,
  closeButtonStyle,
  closeIconStyle,
  modalStyle,
  accessibilityLabel,
  ref,
}: DrawerModalProps) {
  const window = useLayout();
  // The top inset lowers the panel's greatest height; the bottom one becomes an empty strip under
  // the content.
  const insets = useWindowInsets();
  const { progress, translateY, slideIn, slideOut } = useSlideUp();

  // slideOut ignores a call made during a running exit, so of two quick closes only the first
  // one's callback is run.
  const closeDrawer = (callback?: () => void) => slideOut(() => callback?.());
  const close = () => closeDrawer(onDrawerClose);

  // Without a dependency list the handle is renewed on each render, so the caller gets the
  // closeDrawer of the latest one.
  useImperativeHandle(ref, () => ({ closeDrawer }));

  // Dims in step with the slide: half way up, progress 0.5 gives an opacity of 0.3.
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] });
  return (
    <DialogWindow
      accessibilityLabel={accessibilityLabel}
      transparent
      animationType="none"
      visible={visible}
      onShow={slideIn}
      onRequestClose={close}
      testID="drawerModal"
    >
      <View style={styles.window}>
        <Backdrop testID="modalBackdrop" onPress={close} style={[styles.backdrop, { opacity }]} />
        <Animated.View
          testID="drawerPanel"
          style={[
            styles.panel,
            { maxHeight: window.height - (insets.top + spacing[24]) },
            modalStyle,
            { transform: [{ translateY }] },
          ]}
        >
          <View style={closeButtonStyle}>
            {headerLeftComponent}
            <CloseButton
              showLabel={false}
              showBackground
              containerStyle={closeIconStyle}
              onPress={close}
            />
          </View>
          {children}
          <View style={{ height: insets.bottom }} />
        </Animated.View>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { backgroundColor: colors.overlaySolid },
  panel: {
    width: '100%',
    flexShrink: 1,
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius[8],
    borderTopRightRadius: borderRadius[8],
  },
});
