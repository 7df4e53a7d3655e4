import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { SnackbarStrings } from '@/strings/shared';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { SwipeDetector } from '../carousels/SwipeDetector';
import { useNativeDriver } from '../layout/motion';
import { useLayout } from '../layout/useLayout';
import { MessageBar } from './MessageBar';
import { useMessageBottom } from './messagePlace';
import { useAnnouncement } from './useAnnouncement';

type SnackbarProps = {
  snackBarVisible: boolean;
  snackBarText: string;
  /** The text tells that the action has failed. */
  hasFailed?: boolean;
  /** The undo action; without it the bar offers none. */
  onLinkPress?: () => void;
  /** Asks the caller to mark the bar hidden. May come twice for one dismissal. */
  hideSnackBar: () => void;
  isTablet?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const slide = { duration: 350, easing: Easing.out(Easing.ease), useNativeDriver };

/** Confirms a quick action at the bottom of a screen: slides in from the left, swipes away. */
export function Snackbar({
  snackBarVisible,
  snackBarText,
  hasFailed = false,
  onLinkPress,
  hideSnackBar,
  isTablet = false,
  containerStyle,
}: SnackbarProps) {
  const window = useLayout();
  const margin = window.byWidth(spacing[8], spacing[16], spacing[24]);
  const marginBottom = useMessageBottom(spacing[32]);

  // The caller empties the text as it hides the bar, so what is drawn is kept until it has left.
  const message = { text: snackBarText, hasFailed, hasLink: Boolean(onLinkPress) };
  const [drawn, setDrawn] = useState(message);
  const [isShown, setIsShown] = useState(false);
  useAnnouncement(isShown ? drawn.text : undefined);
  const [progress] = useState(() => new Animated.Value(0));
  const [barWidth, setBarWidth] = useState(window.width - 2 * margin);

  const show = (text: string) => {
    setDrawn({ ...message, text });
    setIsShown(true);
    Animated.timing(progress, { ...slide, toValue: 1 }).start();
  };

  const hide = (next: () => void) =>
    Animated.timing(progress, { ...slide, toValue: 0 }).start(({ finished }) => {
      if (!finished) return;
      setIsShown(false);
      next();
    });

  const previous = useRef<{ visible: boolean; text: string }>(undefined);
  const requestHide = useEffectEvent(() => hideSnackBar());
  const follow = useEffectEvent((visible: boolean, text: string) => {
    const before = previous.current;
    previous.current = { visible, text };
    if (!before) return;
    if (before.visible && !visible) hide(requestHide);
    else if (visible && text !== before.text) {
      if (before.visible) hide(() => show(text));
      else show(text);
    }
  });
  useEffect(() => follow(snackBarVisible, snackBarText), [snackBarVisible, snackBarText]);

  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener('blur', () => requestHide()), [navigation]);

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-(barWidth + margin), 0],
    extrapolate: 'clamp',
  });

  return (
    <Animated.View
      aria-live="polite"
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      style={[
        styles.place,
        { marginBottom },
        containerStyle,
        { marginHorizontal: margin, transform: [{ translateX }] },
      ]}
    >
      {isShown && (
        <SwipeDetector testID="FavouriteSnackbarContainer" onSwipeLeft={() => hide(hideSnackBar)}>
          <MessageBar
            iconName={drawn.hasFailed ? 'semantic-error' : 'semantic-success'}
            iconColor={drawn.hasFailed ? colors.semanticError : colors.semanticSuccess}
            text={drawn.text}
            firstActionText={SnackbarStrings.undoLink}
            firstActionOnPress={drawn.hasLink ? () => onLinkPress?.() : undefined}
            closeIconPress={hideSnackBar}
            isTablet={isTablet}
            containerStyle={globalStyles.whiteBackgroundColor}
          />
        </SwipeDetector>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    // No wider than its message, or it would keep presses from the screen beside that.
    maxWidth: 400,
  },
});
