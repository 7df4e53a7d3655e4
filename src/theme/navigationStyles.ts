import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';
import type { TextStyle, ViewStyle } from 'react-native';
import { isAndroid, isIOS, isTablet } from '@/core/config/device';
import { windowFacts } from '@/platform/windowFacts';
import { borderRadius, borderWidth, colors, spacing } from './scale';
import { lightShadow } from './shadows';
import { fontFamilyStyles, globalStyles, typeStep } from './textStyles';

export enum HeaderType {
  WHITE,
  TEAL,
  GOLD,
  CANVAS,
  MONO_CANVAS,
}

const headerColors: Record<HeaderType, string> = {
  [HeaderType.WHITE]: colors.white,
  [HeaderType.TEAL]: colors.secondary,
  [HeaderType.GOLD]: colors.primary,
  [HeaderType.CANVAS]: colors.canvas,
  [HeaderType.MONO_CANVAS]: colors.monoCanvas,
};

const noShadow: ViewStyle = { shadowOpacity: 0, elevation: 0, shadowRadius: 0 };

export const globalHeaderOptions = (type: HeaderType, withShadow = false) =>
  ({
    headerStyle: {
      backgroundColor: headerColors[type],
      ...(withShadow ? lightShadow : { ...noShadow, borderBottomWidth: 0 }),
    },
    headerTintColor: colors.ink500,
    headerTitleStyle: {
      paddingTop: isAndroid() ? 0 : 6,
      marginLeft: spacing[12],
      color: colors.ink500,
      ...globalStyles.baseSemiBoldFont,
    },
  }) satisfies StackNavigationOptions;

export const accountTrayHeaderOptions = (light = false) => {
  const statusBarHeight = windowFacts.getStatusBarHeight();

  return {
    headerBackButtonDisplayMode: 'minimal',
    headerTitleAlign: 'center',
    headerStatusBarHeight: statusBarHeight,
    headerStyle: {
      height: 56 + statusBarHeight,
      ...noShadow,
      borderBottomWidth: borderWidth[1],
      borderBottomColor: colors.ink100,
    },
    headerTitleStyle: {
      ...(light ? fontFamilyStyles.fontRegular : fontFamilyStyles.fontSemiBold),
      ...typeStep('zunyMini'),
      color: light ? colors.ink400 : colors.ink500,
      ...(isIOS() && { fontWeight: light ? '400' : '700' }),
    },
  } satisfies StackNavigationOptions;
};

/**
 * For the screens of every stack that is no modal: in a browser they would else grow with their
 * content, and no list in them could scroll.
 */
export const screenCardStyle: ViewStyle = { flex: 1 };

/** Width and height of the tray card on a tablet, where the window has room for it. */
export const trayModalSize = 600;

export const trayModalGroupOptions = (): StackNavigationOptions => {
  if (isTablet()) {
    return {
      ...TransitionPresets.ModalFadeTransition,
      presentation: 'transparentModal',
      detachPreviousScreen: false,
      cardOverlayEnabled: true,
      cardStyle: {
        flexGrow: 0,
        flexShrink: 1,
        flexBasis: trayModalSize,
        width: trayModalSize,
        height: trayModalSize,
        maxWidth: '100%',
        // In a browser a card is else at least as high as the window.
        minHeight: 0,
        alignSelf: 'center',
        borderRadius: borderRadius[16],
        overflow: 'hidden',
        // In the middle of the window, however it turns.
        marginVertical: 'auto',
      },
    };
  }

  return {
    ...(isIOS()
      ? TransitionPresets.ModalPresentationIOS
      : TransitionPresets.ScaleFromCenterAndroid),
    gestureEnabled: true,
    cardStyle: {
      ...screenCardStyle,
      borderTopLeftRadius: borderRadius[16],
      borderTopRightRadius: borderRadius[16],
    },
  };
};

/** The tab navigator adds the height and the paddings that depend on the device. */
export const tabBarStyle: ViewStyle = {
  position: 'absolute',
  borderTopWidth: 0,
  paddingTop: spacing[8],
  backgroundColor: colors.white,
  shadowColor: '#000000',
  shadowRadius: 24,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.07,
  elevation: 16,
  alignItems: 'center',
};

const iconSize = 20;
const labelHeight = 16;
const itemGap = 12;
const tabletTabsWidth = 400;

export const tabBarOptions = (bottomInset: number, windowWidth: number) => {
  const extra = bottomInset > 0 ? spacing[24] : spacing[8];

  return {
    iconSize,
    tabBarHeight: iconSize + labelHeight + 2 * spacing[8] + extra + 6,
    tabBarBottomPadding: 12 + extra,
    itemIconMarginBottom: 6,
    itemWidth: (count: number) => {
      const room = windowWidth - 2 * spacing[16];
      const tabsWidth = isTablet() ? Math.min(tabletTabsWidth, room) : room;
      return (tabsWidth - itemGap * (count - 1)) / count;
    },
  };
};

export const tabBarLabelStyle = (focused: boolean): TextStyle => ({
  ...(focused ? fontFamilyStyles.fontRegular : fontFamilyStyles.fontLight),
  ...typeStep('zunySuperMini'),
  color: focused ? colors.ink500 : colors.ink400,
  marginTop: 0,
  position: 'absolute',
  bottom: -12,
  // The longest label needs the gaps beside its item on a small phone.
  left: -itemGap / 2,
  right: -itemGap / 2,
  // A browser would keep the line within the item.
  maxWidth: '150%',
  textAlign: 'center',
});

/** Frame of the raised button in the middle of the tab bar. */
export const causeTabBarIconStyle: ViewStyle = {
  width: 80,
  height: 52,
  position: 'absolute',
  bottom: spacing[4],
  borderRadius: 38,
  backgroundColor: colors.white,
};

/** The tab navigator colours it by focus. */
export const causeTabIconContainer: ViewStyle = {
  height: 44,
  width: 72,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: borderWidth[2],
  borderRadius: 38,
};
