import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Easing,
  Modal as ModalWindow,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { borderRadius, colors, spacing } from '@/theme';

import { useLayout } from '../layout/useLayout';
import { Backdrop } from './Backdrop';
import { CloseButton } from '../buttons/CloseButton';
import { enterCurve, useNativeDriver } from '../layout/motion';
import { useWindowInsets } from '../layout/windowInsets';

export type DrawerModalHandle = {
  /** Slides the drawer out, then calls back. The caller hides it through `visible`. */
  closeDrawer: (callback?: () => void) => void;
};

type DrawerModalProps = {
  visible?: boolean;
  /** Called when the drawer has slid out after a press beside it or on its close button. */
  onDrawerClose?: () => void;
  headerLeftComponent?: ReactNode;
  children?: ReactNode;
  /** Of the top row. */
  closeButtonStyle?: StyleProp<ViewStyle>;
  closeIconStyle?: StyleProp<ViewStyle>;
  /** Of the panel. */
  modalStyle?: StyleProp<ViewStyle>;
  ref?: Ref<DrawerModalHandle>;
};

/** A panel that slides up from the lower edge of the window. */
export function DrawerModal({
  visible,
  onDrawerClose,
  headerLeftComponent,
  children,
  closeButtonStyle,
  closeIconStyle,
  modalStyle,
  ref,
}: DrawerModalProps) {
  const window = useLayout();
  const insets = useWindowInsets();
  const [progress] = useState(() => new Animated.Value(0));

  const openDrawer = () =>
    Animated.timing(progress, {
      toValue: 1,
      duration: 350,
      easing: enterCurve,
      useNativeDriver,
    }).start();

  const closeDrawer = (callback?: () => void) =>
    Animated.timing(progress, {
      toValue: 0,
      duration: 300,
      easing: Easing.cubic,
      useNativeDriver,
    }).start(() => callback?.());

  useImperativeHandle(ref, () => ({ closeDrawer }));

  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [window.height, 0] });
  return (
    <ModalWindow
      transparent
      animationType="none"
      visible={visible}
      onShow={openDrawer}
      testID="drawerModal"
    >
      <View style={styles.window}>
        <Backdrop
          testID="modalBackdrop"
          onPress={() => closeDrawer(onDrawerClose)}
          style={[styles.backdrop, { opacity }]}
        />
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
              onPress={() => closeDrawer(onDrawerClose)}
            />
          </View>
          {children}
          <View style={{ height: insets.bottom }} />
        </Animated.View>
      </View>
    </ModalWindow>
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
