/*
 * Shows a short-lived card at the foot of the window, drawn through a portal. Nothing moves until
 * the card has reported its height, because the way it has to travel depends on that. One animated
 * value then runs up, waits and runs down, and its completion tells the owner. The close button
 * calls the same `onDismiss` without waiting for the motion. The component never hides itself: the
 * owner takes it out of the tree, and that stops the motion.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIOS } from '@/core/config/device';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { useLayout } from '../layout/useLayout';
import { MessageBar } from './MessageBar';
import { enterCurve, useNativeDriver } from '../layout/motion';
import { Portal } from '../overlays/Portal';
import { useMessageBottom } from './messagePlace';
import { useAnnouncement } from './useAnnouncement';

type DismissibleSnackbarProps = {
  text: string;
  /** The text tells that something has failed. */
  hasFailed?: boolean;
  accessibilityLabel?: string;
  /** Called when the toast has sunk out of view, or at once when the member closes it. */
  onDismiss?: () => void;
};

/**
 * One way only. Up, wait and down come to 450 + 3000 + 450 = 3900 ms, counted from the layout.
 */
const MOVE_MS = 450;
const STAY_MS = 3000;

/** A toast that says how something went: it rises, stays three seconds and sinks again. */
export function DismissibleSnackbar({
  text,
  hasFailed = false,
  accessibilityLabel,
  onDismiss,
}: DismissibleSnackbarProps) {
  const { width, isTabletDevice } = useLayout();
  const insets = useSafeAreaInsets();
  // Where the card rests above the window's lower edge. `useMessageBottom` raises this when
  // something registered at the foot of the window is in the way.
  const restingHeight = useMessageBottom(insets.bottom + (isIOS() ? 0 : spacing[8]));
  // Zero means not yet measured; the effect below waits for the first layout.
  const [cardHeight, setCardHeight] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));
  // Calls the newest `onDismiss`, so a caller may pass a new function with each render without
  // starting the toast again.
  const dismiss = useEffectEvent(() => onDismiss?.());
  useAnnouncement(text);

  useEffect(() => {
    // Runs again whenever the measured height changes, for instance when the text wraps onto
    // another line: the toast then starts from below and stays its full time.
    if (cardHeight === 0) return;
    const moveTo = (toValue: number) =>
      Animated.timing(progress, {
        toValue,
        duration: MOVE_MS,
        easing: enterCurve,
        useNativeDriver,
      });

    // The earlier run may have left the value anywhere between 0 and 1.
    progress.setValue(0);
    const motion = Animated.sequence([moveTo(1), Animated.delay(STAY_MS), moveTo(0)]);
    // A motion that is stopped also ends up here, with `finished` false. Without the check,
    // unmounting the toast would call `onDismiss` once more.
    motion.start(({ finished }) => {
      if (finished) dismiss();
    });
    return () => motion.stop();
  }, [cardHeight, progress]);

  // At 0 the card lies just under the window's edge: a card 42 high that rests at 20 is moved down
  // by 62, its own height and the space below it. At 1 it is where the layout puts it.
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [cardHeight + restingHeight, 0],
  });

  const size = isTabletDevice ? tabletSize : phoneSize;
  return (
    <Portal>
      <View style={styles.holder}>
        <Animated.View
          testID="DismissibleSnackbar"
          aria-live="polite"
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
          style={[
            styles.card,
            {
              width: width - 2 * spacing[16],
              marginBottom: restingHeight,
              transform: [{ translateY }],
            },
          ]}
        >
          <MessageBar
            iconName={hasFailed ? 'semantic-error' : 'semantic-success'}
            iconColor={hasFailed ? colors.semanticError : colors.semanticSuccess}
            text={text}
            isTablet={isTabletDevice}
            closeIconPress={onDismiss}
            accessibilityLabel={accessibilityLabel}
            containerStyle={[styles.bar, size.bar]}
            textStyle={size.text}
            iconStyle={styles.icon}
            closeIconStyle={styles.closeIcon}
          />
        </Animated.View>
      </View>
    </Portal>
  );
}

// A large font setting may need more than one line, so the heights are the least, not the most.
const phoneSize = { bar: { minHeight: 42 }, text: globalStyles.superMiniSemiBoldFont };
const tabletSize = { bar: { minHeight: 56 }, text: { marginTop: spacing[2] } };

const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    zIndex: 10,
    pointerEvents: 'box-none',
  },
  card: {
    maxWidth: 400,
    ...globalStyles.whiteBackgroundColor,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
    shadowColor: colors.overlaySolid,
    shadowOpacity: 0.25,
    shadowRadius: spacing[8],
    shadowOffset: { width: 0, height: 0 },
    elevation: 8,
  },
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0,
    paddingVertical: spacing[12],
    paddingHorizontal: spacing[16],
    elevation: 0,
    shadowOpacity: 0,
  },
  icon: { alignSelf: 'center' },
  closeIcon: { marginTop: 0 },
});
