/*
 * Shows a carousel of benefits and, below it, one block that depends on the push permission in the
 * store. While the system has not been asked yet, the block's link and a button in a bar at the
 * foot both dispatch the same request. Its answer goes into the store, and the screen redraws from
 * there, so nothing here keeps the permission itself. Once the member has allowed or denied, the
 * link leads to the device settings instead.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { BenefitsCard } from '@/components/cards/BenefitsCard';
import { PaginatedCarousel } from '@/components/carousels/PaginatedCarousel';
import { SVG, SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { adobeTrackState } from '@/core/analytics/tracking';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { links } from '@/platform/links';
import { NotificationSettingsScreenStrings as strings } from '@/strings/notifications';
import { colors, spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { requestNotificationPermission } from '../pushPermission';

/**
 * Kept outside the component, so the carousel gets the same array on every render. The titles also
 * go into the item keys, together with the index, so two equal titles would not clash.
 */
const BENEFITS = [
  {
    drawing: SvgType.DecoratedWatch,
    title: strings.benefitCardFirstTitle,
    subTitle: strings.benefitCardFirstSubtitle,
  },
  {
    drawing: SvgType.DecoratedHeart,
    title: strings.benefitCardSecondTitle,
    subTitle: strings.benefitCardSecondSubtitle,
  },
  {
    drawing: SvgType.DecoratedStar,
    title: strings.benefitCardThirdTitle,
    subTitle: strings.benefitCardThirdSubtitle,
  },
];

/**
 * A status other than these three draws neither a block nor the bar, just the carousel and the
 * divider.
 */
const { AUTHORISED, DENIED, NOT_DETERMINED } = PushPermissionStatuses;

/** Why to allow notifications, whether they are, and how to change that. */
export function NotificationsScreen() {
  const dispatch = useAppDispatch();
  // Read from the store and not from the system, so it is as fresh as the last
  // `setPushPermission`.
  const status = useAppSelector((state) => state.appState.pushNotificationPermission);
  const { isWide } = useLayout();
  const { bottom } = useSafeAreaInsets();
  const paddingHorizontal = isWide ? spacing[32] : spacing[16];
  // The thunk catches its own errors. If the request fails, the status stays as it was, and the
  // link and the button remain for another try.
  const ask = () => dispatch(requestNotificationPermission());

  // The empty list makes this run once for each mount, so a change of the permission does not
  // count as another visit.
  useEffect(() => {
    Analytics.account('displayedNotificationScreen');
    adobeTrackState('account notification settings');
  }, []);

  // The bar stands outside the scroll view, so it stays in place while the content moves. It
  // therefore adds the bottom inset itself: with an inset of 34 its padding is `spacing[16]` plus
  // 34.
  return (
    <View style={styles.screen}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <PaginatedCarousel
          data={BENEFITS}
          keyExtractor={({ title }, index) => `${title}-${index}`}
          autoLoopEnabled
          autoLoopDelay={6000}
          contentContainerStyle={styles.page}
          sliderContainerStyle={styles.dots}
          sliderInactiveColor={colors.ink100}
          renderItem={({ item: { drawing, title, subTitle } }) => (
            <BenefitsCard
              mediaComponent={<SVG type={drawing} />}
              title={title}
              subTitle={subTitle}
              titleStyle={[globalStyles.miniSemiBoldFont, globalStyles.colorInk500, styles.title]}
              subTitleStyle={[
                globalStyles.miniRegularFont,
                globalStyles.colorInk500,
                styles.centred,
              ]}
            />
          )}
        />
        <View style={[styles.status, { paddingHorizontal }]}>
          <Divider type="solid" lineStyle={styles.line} />
          {status === AUTHORISED && (
            <Status
              isOn
              text={strings.enabledText}
              linkText={strings.goToDeviceSettings}
              onPress={openDeviceSettings}
            />
          )}
          {status === DENIED && (
            <Status
              text={strings.enableTextDenied}
              linkText={strings.openSettings}
              onPress={openDeviceSettings}
            />
          )}
          {status === NOT_DETERMINED && (
            <Status
              text={strings.enableTextNotDetermined}
              linkText={strings.enableNotifications}
              onPress={ask}
            />
          )}
        </View>
      </ScrollView>
      {status === NOT_DETERMINED && (
        <View style={[styles.bar, { paddingHorizontal, paddingBottom: spacing[16] + bottom }]}>
          <Button
            text={strings.enableNotifications}
            hugType="centered"
            boxHeight={60}
            onPress={ask}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The link does not wait for this promise, so a failure has to be caught here, or it would end as
 * an unhandled rejection. The member stays on the screen and a warning is logged.
 */
async function openDeviceSettings() {
  try {
    await links.openSettings();
  } catch (error) {
    Analytics.monitoring(Level.Warn, { message: 'Error opening app native settings', error });
  }
}

/**
 * `isOn` is left out for both the denied and the undecided case.
 */
type StatusProps = { isOn?: boolean; text: string; linkText: string; onPress: () => void };

/**
 * Everything but `isOn` gets the same heading and error colour. What tells a denial from a
 * question not yet asked is the text and where the link leads.
 */
function Status({ isOn = false, text, linkText, onPress }: StatusProps) {
  const color = isOn ? textColors.success : textColors.error;
  return (
    <>
      <View style={styles.heading}>
        <Icon
          name={isOn ? 'semantic-success' : 'semantic-info'}
          iconSet="zuny-icons"
          size={20}
          color={color}
        />
        <Text style={[globalStyles.miniRegularFont, styles.headingText, { color }]}>
          {isOn ? strings.notificationsEnabled : strings.notificationsDisabled}
        </Text>
      </View>
      <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>{text}</Text>
      <Link
        text={linkText}
        onPress={() => {
          // Counted before the action, and for every link of this block, also the one that asks
          // for permission. The button in the bar calls `ask` directly and so does not send this
          // event.
          Analytics.system('openLink', Level.Info);
          onPress();
        }}
      />
    </>
  );
}

/**
 * `flexShrink` lets a long heading wrap beside its icon instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingVertical: spacing[24] },
  page: { alignItems: 'center', paddingHorizontal: spacing[16] },
  dots: { marginTop: spacing[24] },
  title: { textAlign: 'center', marginVertical: spacing[12] },
  centred: { textAlign: 'center' },
  status: { marginTop: spacing[16], gap: spacing[16] },
  line: { flexGrow: 0, marginBottom: spacing[16] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  headingText: { flexShrink: 1 },
  bar: { paddingTop: spacing[16], backgroundColor: colors.white },
});
