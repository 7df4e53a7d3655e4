import { DrawerActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { isIOS } from '@/core/config/device';
import { NavigationStrings, RouterStrings } from '@/strings/navigation';
import { spacing } from '@/theme';
import { globalHeaderOptions, HeaderType } from '@/theme/navigationStyles';
import { typeStep } from '@/theme/textStyles';

import { BackButton } from '../buttons/BackButton';
import { CloseButton } from '../buttons/CloseButton';
import { ProfileIcon } from './ProfileIcon';
import { useLayout } from '../layout/useLayout';
import { Text } from '../texts/Text';

const SIGN_IN_HEADER_HEIGHT = 60;
const TAB_HEADER_HEIGHT = 80;

/** Options are built outside of components, so the insets of the app's start have to do. */
const topInset = () =>
  isIOS() ? (initialWindowMetrics?.insets.top ?? 0) : (StatusBar.currentHeight ?? 0);

const edgeMargin = () => ({ marginLeft: isIOS() ? spacing[16] : spacing[0] });

/** The back image of a stack's header; the header's own back button takes the press. */
export const backChevron = () => <BackButton showLabel style={edgeMargin()} />;

/** The same for stacks that are closed rather than gone back from. */
export const closeIcon = () => (
  <CloseButton containerStyle={styles.closeContainer} touchableStyle={edgeMargin()} />
);

const plainHeader = (type: HeaderType, withShadow?: boolean) =>
  ({
    headerShown: true,
    title: '',
    ...globalHeaderOptions(type, withShadow),
  }) satisfies StackNavigationOptions;

/** "Back" on a ground of its own colour. */
export const colouredBackHeader = (
  type: HeaderType,
  withShadow?: boolean,
): StackNavigationOptions => ({
  ...plainHeader(type, withShadow),
  headerBackTitle: ' ',
  headerBackImage: backChevron,
});

/** The header of a page that is gone back from. */
export const backHeader = () => colouredBackHeader(HeaderType.WHITE);

/** Beside the back button that Android's headers have by themselves. */
const OWN_MARGIN = 11;

/** For a header whose back button has more to do than to go back. */
export const HeaderBackButton = ({ onPress }: { onPress: () => void }) => (
  <BackButton
    showLabel
    onPress={onPress}
    style={isIOS() ? edgeMargin() : { marginLeft: OWN_MARGIN }}
  />
);

/** The header of a page that is closed. */
export const closeHeader = (): StackNavigationOptions => ({
  ...plainHeader(HeaderType.WHITE),
  headerTitleContainerStyle: styles.titleBesideClose,
  headerBackButtonDisplayMode: 'minimal',
  headerBackAccessibilityLabel: NavigationStrings.close,
  headerBackImage: closeIcon,
});

/** The same for the first screen of a stack, whose header cannot close it by itself. */
export const stackCloseHeader = (onPress: () => void, title = ''): StackNavigationOptions => ({
  ...plainHeader(HeaderType.WHITE),
  title,
  headerTitleContainerStyle: styles.titleBesideClose,
  headerLeft: () => <HeaderCloseButton onPress={onPress} />,
});

const HeaderCloseButton = ({ onPress }: { onPress: () => void }) => (
  <CloseButton
    containerStyle={styles.closeContainer}
    touchableStyle={styles.closeButton}
    onPress={onPress}
  />
);

/** The header of the sign-in screens. */
export const authHeaderOptions = (): StackNavigationOptions => {
  const { headerStyle } = globalHeaderOptions(HeaderType.WHITE);
  return {
    ...backHeader(),
    headerStyle: { ...headerStyle, height: SIGN_IN_HEADER_HEIGHT + topInset() },
  };
};

/** The header of a retailer page inside a stack of its own. */
export const retailerPageHeaderOptions = (): StackNavigationOptions => {
  const { headerStyle } = globalHeaderOptions(HeaderType.WHITE);
  return {
    ...backHeader(),
    headerBackTitle: '',
    headerBackTruncatedTitle: '',
    headerStyle: [headerStyle, styles.thinLine],
  };
};

/** On narrower phones a browser would cut long titles, which it can't shrink as phones do. */
const USUAL_PHONE_WIDTH = 375;

function HeaderLeft({ title, onPress }: { title: string; onPress: () => void }) {
  const { width, pageMargin } = useLayout();
  return (
    <View style={[styles.row, styles.narrowing, { marginLeft: pageMargin }]}>
      <ProfileIcon
        accessibilityLabel={RouterStrings.accessibility.accountIconLink}
        onPress={onPress}
      />
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[
          globalHeaderOptions(HeaderType.WHITE).headerTitleStyle,
          width < USUAL_PHONE_WIDTH && typeStep('zunyTiny'),
          styles.narrowing,
        ]}
      >
        {title}
      </Text>
    </View>
  );
}

/** The header of the first screen of a tab: the profile button opens the side drawer. */
export const navigationOptionsWithTitleIconAndAccount = (
  navigation: NavigationProp<ParamListBase>,
  title: string,
  withShadow = false,
): StackNavigationOptions => ({
  headerLeft: () => (
    <HeaderLeft title={title} onPress={() => navigation.dispatch(DrawerActions.openDrawer())} />
  ),
  // A long title in large letters would run out of the window.
  headerLeftContainerStyle: styles.narrowing,
  // Else the title runs below the buttons on its right.
  headerRightContainerStyle: styles.asWideAsContent,
  title: '',
  headerShown: true,
  headerBackTitle: ' ',
  headerTitleAlign: 'left',
  ...globalHeaderOptions(HeaderType.WHITE),
  headerStyle: {
    ...globalHeaderOptions(HeaderType.WHITE, withShadow).headerStyle,
    height: TAB_HEADER_HEIGHT + topInset(),
  },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  narrowing: { flexShrink: 1 },
  // A long one would run out of the window.
  titleBesideClose: { flexShrink: 1, marginRight: spacing[16] },
  asWideAsContent: { flexBasis: 'auto' },
  closeContainer: { marginVertical: 0 },
  closeButton: { marginLeft: spacing[16] },
  thinLine: { borderBottomWidth: 1, borderBottomColor: '#cedade' },
});
