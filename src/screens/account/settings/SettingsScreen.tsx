/*
 * Lays out the account settings: the member's own rows alone, or two tabs when the member
 * administers a cause and the toggle is on. The biometric sensor and the toggle are read first,
 * and a loader holds the place of the rows until both are known or the wait has lasted too long.
 * On mount a partner edition also makes its own cause the active one in the store, which the cause
 * tab then reads.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { TabCarousel } from '@/components/carousels/TabCarousel';
import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { LoadingContainer } from '@/components/loading/LoadingContainer';
import { useIsLasting } from '@/components/loading/useIsLasting';
import { BuildInformation } from '@/components/texts/BuildInformation';
import { Text } from '@/components/texts/Text';
import { adobeTrackState, useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { chooseAdministeredCause } from '@/core/causes/administeredCause';
import { AppConfig } from '@/core/config/AppConfig';
import { isMainEdition } from '@/core/config/edition';
import { useToggle } from '@/core/flags/features';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useBiometrics } from '@/screens/signIn';
import { AccountStrings as strings } from '@/strings/account';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CauseSelector } from './CauseSelector';
import { CauseSettings } from './CauseSettings';
import { SupporterSettings } from './SupporterSettings';
import { useCauseChoice } from './useCauseChoice';

/**
 * An upper limit, not a delay: an answer after 200 ms shows the rows at once.
 */
const LONGEST_WAIT_MS = 5000;

/**
 * The keys must match those of `tabContent` below, which pairs each title with its content.
 */
const TABS = [
  { key: 'yourSettings', title: strings.tabYourSettings },
  { key: 'causeSettings', title: strings.tabCauseSettings },
];

/** The member's settings and, for administrators, those of their cause. */
export function SettingsScreen() {
  // An unknown answer counts as no, so the tabs stay away until the store says otherwise.
  const isAdmin = useAppSelector((state) => state.appState.cause.isCauseAdmin) ?? false;
  const [hasTabs, isReadingTabs] = useToggle('feature.settings_tray.settings_tabs');
  const { sensorType, isReading: isReadingSensor } = useBiometrics();
  // What came late would move the rows under a finger; without an answer they show all the same.
  const isReading = isReadingSensor || (isAdmin && isReadingTabs);
  // Turns true when the reading has gone on for the whole wait. A sensor that answers later still
  // gets its row, and the others then move down.
  const hasWaitedLong = useIsLasting(isReading, LONGEST_WAIT_MS);
  const { isWide } = useLayout();
  const { bottom } = useSafeAreaInsets();
  const paddingVertical = isWide ? spacing[40] : spacing[24];
  // Given to the tabs and to each content separately, as the scroll view itself has no padding at
  // the sides.
  const sides = { paddingHorizontal: isWide ? spacing[32] : spacing[16] };

  useScreenDisplayedEvent('account');
  usePartnersOwnCause();
  // An administrator's visit counts for both pages, whichever tab is open. Should `isAdmin` change
  // while the screen is up, the personal state is sent again.
  useEffect(() => {
    adobeTrackState('account personal settings');
    if (isAdmin) adobeTrackState('account cause settings');
  }, [isAdmin]);

  // One element for both layouts, so the rows are the same with and without tabs.
  const ownSettings = (
    <View style={[styles.ownSettings, sides, isAdmin && { paddingTop: paddingVertical }]}>
      <SupporterSettings sensorType={sensorType} />
    </View>
  );
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        { paddingTop: paddingVertical, paddingBottom: paddingVertical + bottom },
      ]}
    >
      {isReading && !hasWaitedLong ? (
        <LoadingContainer />
      ) : isAdmin && hasTabs ? (
        <TabCarousel
          tabs={TABS}
          scrollEnabled
          tabStyle={sides}
          tabContent={{
            yourSettings: ownSettings,
            causeSettings: (
              <View style={[styles.causeSettings, sides]}>
                <ManagedCause />
                <CauseSettings />
              </View>
            ),
          }}
        />
      ) : (
        ownSettings
      )}
      <View style={styles.spacer} />
      <WithTouchable wrapWithTouchable={!AppConfig.IS_PRODUCTION}>
        <BuildInformation testID="accountScreenVersion" />
      </WithTouchable>
    </ScrollView>
  );
}

/** A partner edition puts its own cause on view for those who administer it. */
function usePartnersOwnCause() {
  const dispatch = useAppDispatch();
  const adminCauses = useAppSelector((state) => state.appState.user.adminCauses);
  // An effect event sees the current list without being a dependency. With a default id of 502 and
  // causes 501 and 502 it chooses 502; without a match the active cause stays.
  const choose = useEffectEvent(() => {
    if (isMainEdition()) return;
    const ownCause = adminCauses?.find(({ id }) => id === AppConfig.defaultCauseId);
    if (ownCause) dispatch(chooseAdministeredCause(ownCause));
  });
  // Runs on mount alone, so a list that arrives later chooses nothing.
  useEffect(() => choose(), []);
}

/** Partner editions stay with their own cause. */
function ManagedCause() {
  const choice = useCauseChoice();
  // With fewer than two causes there is nothing to choose, so the heading and divider go too.
  if (choice.causes.length < 2 || !isMainEdition()) return null;
  return (
    <View style={styles.managedCause}>
      <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk400]}>
        {strings.currentlyManagingCause}
      </Text>
      <CauseSelector {...choice} testID="CauseSelector" />
      <Divider type="solid" lineStyle={styles.line} />
    </View>
  );
}

/**
 * In production the children are returned bare, so the build information cannot be pressed.
 */
type WithTouchableProps = { wrapWithTouchable: boolean; children: ReactNode };

/** Leads testers to their page. */
const WithTouchable = ({ wrapWithTouchable, children }: WithTouchableProps) =>
  wrapWithTouchable ? (
    <Pressable role="button" onPress={() => navigate(ROUTES.HiddenTestPage)}>
      {children}
    </Pressable>
  ) : (
    children
  );

/**
 * `content` fills at least the screen and `spacer` takes what is left, which pushes the build
 * information to the bottom. When the rows are taller than the screen, the spacer has no height.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { flexGrow: 1 },
  ownSettings: { paddingBottom: spacing[24] },
  causeSettings: { paddingTop: spacing[32], paddingBottom: spacing[24] },
  managedCause: { marginBottom: spacing[32], gap: spacing[8] },
  line: { marginTop: spacing[24], flexGrow: 0 },
  spacer: { flexGrow: 1 },
});
