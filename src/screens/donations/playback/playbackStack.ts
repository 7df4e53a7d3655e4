/*
 * Sets how the playback's screens look and move: no header, the theme's card style, and for the
 * carousel a slide from the bottom on iOS or a scaling from the centre elsewhere.
 */
import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';

import { isIOS } from '@/core/config/device';
import { screenCardStyle } from '@/theme/navigationStyles';

export const playbackStackOptions: StackNavigationOptions = {
  headerShown: false,
  cardStyle: screenCardStyle,
};

/** A swipe would take the member out of the story. */
export const carouselOptions: StackNavigationOptions = {
  ...(isIOS()
    ? TransitionPresets.ModalSlideFromBottomIOS
    : TransitionPresets.ScaleFromCenterAndroid),
  gestureEnabled: false,
};
