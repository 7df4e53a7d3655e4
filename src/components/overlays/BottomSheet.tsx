/*
 * Keeps a dialog window open around its content while one animated value moves the sheet and fades
 * the backdrop together. The caller owns `visible`; a press on the backdrop only reports to it.
 * Turning `visible` off starts the slide out, and the window closes when that has finished.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import { useLayout } from '../layout/useLayout';
import { Backdrop } from './Backdrop';
import { DialogWindow } from './DialogWindow';
import { useNativeDriver } from '../layout/motion';

type BottomSheetProps = {
  visible: boolean;
  onBackdropPress: () => void;
  children?: ReactNode;
  /** Names the sheet for screen readers. */
  accessibilityLabel: string | undefined;
  testID?: string;
};

/** Slides its content up from the lower edge of the window, and out again when hidden. */
export function BottomSheet({
  visible,
  onBackdropPress,
  children,
  accessibilityLabel,
  testID,
}: BottomSheetProps) {
  const window = useLayout();
  const [progress] = useState(() => new Animated.Value(0));

  // The window outlives `visible` by the slide out.
  const [isShown, setIsShown] = useState(visible);
  // Set while rendering, so React renders again at once and the window is there before the slide
  // in begins. The check on `isShown` keeps this from looping.
  if (visible && !isShown) setIsShown(true);

  useEffect(() => {
    Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: 300,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    }).start(({ finished }) => {
      // A sheet reopened half-way ends its slide out with `finished` false, so its window stays
      // and the new slide goes on from where it stood.
      if (finished && !visible) setIsShown(false);
    });
  }, [progress, visible]);

  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.5] });
  // The full window height hides a sheet of any height up to that: in a window of 800, it starts
  // 800 down and is 400 down at half progress.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [window.height, 0] });
  return (
    <DialogWindow
      accessibilityLabel={accessibilityLabel}
      transparent
      animationType="none"
      visible={isShown}
      onRequestClose={visible ? onBackdropPress : undefined}
      testID={testID}
    >
      {/* On its way out it takes no second choice. */}
      <View style={[styles.window, { pointerEvents: visible ? 'auto' : 'none' }]}>
        <Backdrop
          testID="bottomSheetBackdrop"
          onPress={onBackdropPress}
          style={[styles.backdrop, { opacity }]}
        />
        <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { backgroundColor: colors.overlaySolid },
});
