/*
 * Draws the account menu of the drawer: a header that leads to the profile, a scrolling list of
 * rows, and a footer for signing out and help. One close function is made from the drawer's
 * navigation and handed to all three parts, whose actions call it before they navigate, open a
 * link or sign out. The opening and closing of the drawer are reported from its status, not from
 * the taps.
 */
import { useDrawerStatus, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { useEffect, useRef, type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { Icon } from '@/components/pictures/Icon';
import { SendStart } from '@/components/illustrations/SendStart';
import { SettingRow } from '@/components/lists/SettingRow';
import { Text } from '@/components/texts/Text';
import { AvatarSize, UserAvatar } from '@/components/pictures/UserAvatar';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { adobeTrackState } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { hasNotch, isAndroid } from '@/core/config/device';
import { WhitelabelSelector } from '@/core/config/edition';
import { pictureAt } from '@/core/helpers/pictureAt';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { logout } from '@/core/session/end';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { AccountStrings } from '@/strings/account';
import { colors, spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { ReminderRow } from './ReminderRow';
import { ReminderTourCard } from './ReminderTourCard';

/**
 * This is both the window in which further taps count as the same one and the wait before a single
 * tap takes effect.
 */
const LOG_OUT_DELAY_MS = 500;

/**
 * A function, so the address is chosen when help is pressed. An edition without an entry of its
 * own gets the default.
 */
const helpUrl = () =>
  WhitelabelSelector.select({
    qby: AppConfig.accountUrls.helpAndSupport,
    default: AppConfig.accountUrls.helpAndSupportWhitelabel,
  }) as string;

/** The signed-in member's account menu. */
export function Sidebar({ navigation }: DrawerContentComponentProps) {
  const close = () => navigation.closeDrawer();
  useDrawerEvents();
  return (
    <DrawerContainer
      headerComponent={<SidebarHeader close={close} />}
      contentComponent={<SidebarContent close={close} />}
      footerComponent={<SidebarFooter close={close} />}
    />
  );
}

type DrawerContainerProps = Record<
  'headerComponent' | 'contentComponent' | 'footerComponent',
  ReactNode
>;

/**
 * Only the middle part scrolls. It takes the height left between header and footer, so signing out
 * and help stay in view however long the list is.
 */
function DrawerContainer({
  headerComponent,
  contentComponent,
  footerComponent,
}: DrawerContainerProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      testID="DrawerContainer"
      style={[styles.drawer, { paddingTop: topPadding(), paddingBottom: bottom }]}
    >
      {headerComponent}
      {contentComponent}
      {footerComponent}
    </View>
  );
}

/**
 * Android reports the height of its status bar, which the type allows to be null, hence the zero.
 * Elsewhere the padding is one of two fixed values, 40 with a notch and 24 without.
 */
const topPadding = () => {
  if (isAndroid()) return StatusBar.currentHeight ?? 0;
  return hasNotch() ? 40 : 24;
};

/** A menu may be opened before it has been drawn, and gone before it has closed. */
function useDrawerEvents() {
  const isOpen = useDrawerStatus() === 'open';
  // A closed menu registers no cleanup, so a closing event is sent only after an opening one. The
  // cleanup runs when the status changes or when the menu is unmounted while open, which covers a
  // sign-out. Depending on the status alone keeps other redraws from being reported.
  useEffect(() => {
    if (!isOpen) return;
    Analytics.account('displayedSideBar');
    adobeTrackState('account side bar');
    // The void drops the result of the call, so the cleanup returns nothing to React.
    return () => void Analytics.account('sideBarClosed');
  }, [isOpen]);
}

type CloseProps = { close: () => void };

function SidebarHeader({ close }: CloseProps) {
  const { firstName, avatar } = useAppSelector((state) => state.appState.user);
  const openProfile = () => {
    close();
    navigate(ROUTES.AccountModalTrayStack);
  };
  return (
    <Pressable
      testID="SidebarHeaderContainer"
      role="button"
      style={styles.header}
      onPress={openProfile}
    >
      <UserAvatar size={AvatarSize.Size56} avatarUrl={pictureAt(avatar)} />
      <View style={styles.names}>
        <Text numberOfLines={1} ellipsizeMode="tail" style={styles.firstName}>
          {firstName}
        </Text>
        <Text style={styles.profile}>{AccountStrings.manageProfile}</Text>
      </View>
      <Icon name="chevron-right" iconSet="zuny-icons" size={14} />
    </Pressable>
  );
}

/**
 * A row takes its icon either as a finished element or as a name with a size, so the type borrows
 * all three props from SettingRow.
 */
type RowIcon = Pick<ComponentProps<typeof SettingRow>, 'icon' | 'iconName' | 'iconSize'>;

function SidebarContent({ close }: CloseProps) {
  const hasGuidedFavourites = useAppSelector((state) => state.appState.isGuidedFavouritesEnabled);
  // The comparison is part of the selector, so the list is redrawn when the favourites become
  // empty or stop being so, not for each one added. The result decides whether the favourites row
  // opens the main page or the guided start.
  const hasFavourites = useAppSelector((state) => state.userFavourites.length > 0);

  // Builds one row whose press closes the menu, reports the event if there is one, and then
  // navigates. The settings row passes no event, so its press sends none from here.
  const row = (icon: RowIcon, title: string, route: RouteName, event?: EventName) => (
    <SettingRow
      {...icon}
      firstLineText={title}
      containerStyle={styles.row}
      onPress={() => {
        close();
        if (event) Analytics.account(event);
        navigate(route);
      }}
    />
  );

  // The content grows to at least the height of the scroll view and the empty view takes up what
  // is spare, which pushes the card to the bottom. When the rows need the whole height the spacer
  // shrinks to nothing and the card follows them in the scroll.
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.rows}
      contentContainerStyle={styles.rowsAndCard}
    >
      <ReminderRow close={close} containerStyle={styles.row} />
      {row(
        { icon: <SendStart width={21} height={21} /> },
        AccountStrings.invitePeopleToJoin,
        ROUTES.CauseReferralModalTrayStack,
        'tappedInvitePeopleToJoin',
      )}
      {hasGuidedFavourites &&
        row(
          { iconName: 'shop-settings', iconSize: 21 },
          AccountStrings.manageFavourites,
          hasFavourites ? ROUTES.FavouritesMainPage : ROUTES.GuidedFavouritesStack,
          'tappedManageFavourites',
        )}
      {row(
        { iconName: 'settings', iconSize: 24 },
        AccountStrings.settings,
        ROUTES.SettingsModalTrayStack,
      )}
      {/* On a small phone the rows come first. */}
      <View style={styles.rows} />
      <ReminderTourCard />
    </ScrollView>
  );
}

function SidebarFooter({ close }: CloseProps) {
  const dispatch = useAppDispatch();
  // A ref keeps the timer across renders without causing one. A plain variable would be new after
  // each redraw, and a later tap could not cancel the earlier timer.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // A burst of taps signs out once.
  const logOut = () => {
    // On the first tap there is no timer, and clearing undefined does nothing.
    clearTimeout(timer.current);
    // Closing, reporting and signing out wait together for the timer, so the menu stays open
    // during a burst. With taps at 0, 400 and 800 ms they run once, at 1300 ms. The event is sent
    // before the sign-out is dispatched.
    timer.current = setTimeout(() => {
      close();
      Analytics.account('logOut');
      dispatch(logout());
    }, LOG_OUT_DELAY_MS);
  };

  // Unlike signing out this has no delay, so each press acts at once.
  const openHelp = () => {
    close();
    Analytics.account('viewHelpAndSupport');
    openAuthenticatedUrl(helpUrl());
  };

  return (
    <View testID="SidebarFooterContainer" style={styles.footer}>
      <FooterButton text={AccountStrings.logOutBtn} color={textColors.error} onPress={logOut} />
      <FooterButton text={AccountStrings.helpInfo} color={colors.ink500} onPress={openHelp} />
    </View>
  );
}

/**
 * The colour comes last in the style list and so wins over one set by the font style.
 */
function FooterButton({
  text,
  color,
  onPress,
}: {
  text: string;
  color: string;
  onPress: () => void;
}) {
  return (
    <Pressable accessibilityRole="button" style={styles.footerButton} onPress={onPress}>
      <Text style={[globalStyles.miniRegularFont, { color }]}>{text}</Text>
    </Pressable>
  );
}

/**
 * The names take the free width of the header, which keeps the chevron at the far edge and makes a
 * long first name end in an ellipsis. The footer buttons are at least 44 high, so small text still
 * leaves a large area to press.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1, backgroundColor: colors.white },
  header: { flexDirection: 'row', alignItems: 'center', padding: spacing[16], gap: spacing[12] },
  names: { flex: 1 },
  firstName: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  profile: { ...globalStyles.miniLightFont, ...globalStyles.colorInk500 },
  rows: { flex: 1 },
  rowsAndCard: { flexGrow: 1 },
  row: { paddingHorizontal: spacing[16], paddingTop: spacing[16] },
  footer: {
    flexDirection: 'row',
    // With large letters the two texts need a line each.
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingVertical: spacing[16],
    // With that of its buttons, their texts stand in line with the rows.
    paddingHorizontal: spacing[8],
    borderTopWidth: 1,
    borderTopColor: colors.ink100,
  },
  footerButton: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing[8] },
});
