/*
 * Explains in three numbered steps why or how to turn notifications on, and offers two ways on:
 * ask the system now, or skip the question. Neither handler navigates. Each dispatches a session
 * action, and the store's initial navigation state then lets the member into the app, also after a
 * refusal.
 */
import { ScrollView, StatusBar, StyleSheet, View, type DimensionValue } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { SVG, SvgType } from '@/components/illustrations';
import { Link } from '@/components/buttons/Link';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { askForNotifications, enterAfterQuestion } from '@/core/session/askForNotifications';
import { useAppDispatch } from '@/core/store';
import { PushNotificationScreenStrings as strings } from '@/strings/notifications';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/** Stands in front of the signed-in app while the member has not decided about notifications. */
export function PushNotificationScreen() {
  const dispatch = useAppDispatch();
  // The status bar is translucent, so the content would run under it. The top inset is padded on
  // the dark screen itself, while the bottom inset goes inside the scrolling canvas, whose lighter
  // colour then reaches the lower edge.
  const { top, bottom } = useSafeAreaInsets();
  const { byWidth } = useLayout();
  // One object caps both the sub-heading and the body, so the two keep the same maximum width. The
  // first choice is a percentage and the others are numbers, which is why the type argument is
  // spelled out.
  const column = { maxWidth: byWidth<DimensionValue>('100%', 343, 493) };
  useScreenDisplayedEvent('pushNotification');

  // The request, the recording of the answer and the entry into the app all belong to the action.
  // A refusal needs no branch here: the status becomes denied and the app still opens.
  const turnOn = () => dispatch(askForNotifications('start up primer'));

  // Enters without asking the system, so the permission status stays undetermined instead of
  // turning into a refusal.
  const declineForNow = () => {
    Analytics.pushNotification('tappedNotNowButton');
    dispatch(enterAfterQuestion());
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <StatusBar barStyle="light-content" backgroundColor="transparent" translucent />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.band}>
          <SVG type={SvgType.DecoratedBell} svgProps={{ width: 80, height: 80 }} />
          <Text
            role="heading"
            style={[globalStyles.largeSemiBoldFont, globalStyles.colorWhite, styles.centred]}
          >
            {strings.header}
          </Text>
          <Text
            style={[globalStyles.tinyRegularFont, globalStyles.colorWhite, styles.centred, column]}
          >
            {strings.subHeader}
          </Text>
        </View>
        <View style={[styles.canvas, { paddingBottom: bottom + spacing[24] }]}>
          <View style={[styles.body, column]}>
            <StepNumber step="1" infoText={strings.infoPoint1} />
            <StepNumber step="2" infoText={strings.infoPoint2} />
            <StepNumber step="3" infoText={strings.infoPoint3} />
            <Button text={strings.turnOnButton} hugType="centered" onPress={turnOn} />
            <Link
              text={strings.notNowButton}
              containerStyle={styles.notNow}
              textStyle={globalStyles.colorInk400}
              onPress={declineForNow}
            />
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The badge has a fixed size and the text takes the remaining width, so a long explanation wraps
 * beside the number and not below it.
 */
export function StepNumber({ step, infoText }: { step: string; infoText: string }) {
  return (
    <View style={styles.step}>
      <View style={styles.badge}>
        <Text style={[globalStyles.largeLightFont, globalStyles.colorInk500]}>{step}</Text>
      </View>
      <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500, styles.stepText]}>
        {infoText}
      </Text>
    </View>
  );
}

/**
 * The canvas grows into the height left under the band, so the dark background does not show below
 * short content. The badge is a circle because its radius of 28 is half of its side of 56.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ink500 },
  // Large letters make the band higher than a small screen: it scrolls with the rest.
  content: { flexGrow: 1 },
  band: { alignItems: 'center', padding: spacing[24], gap: spacing[8] },
  centred: { textAlign: 'center' },
  canvas: {
    flexGrow: 1,
    alignItems: 'center',
    padding: spacing[24],
    backgroundColor: colors.canvas,
  },
  body: { width: '100%', gap: spacing[24] },
  step: { flexDirection: 'row', alignItems: 'center', gap: spacing[16] },
  badge: {
    width: 56,
    height: 56,
    borderRadius: 28,
    borderWidth: borderWidth[2],
    borderColor: colors.primary,
    backgroundColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  stepText: { flex: 1 },
  notNow: { alignSelf: 'center' },
});
