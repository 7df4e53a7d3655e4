/*
 * Shows a scrolling page of three numbered steps for switching the reminder on in the Android
 * settings. contentByBrand supplies the texts and screenshots for the brand of the device, one
 * part for each step, and the fixed wording comes from the strings. The first step links to the
 * accessibility settings, and the page reports its display once when it is mounted.
 */
import { useEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Link } from '@/components/buttons/Link';
import { centredColumn } from '@/components/layout/centredColumn';
import { Divider } from '@/components/lists/Divider';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { deviceInfo } from '@/platform/deviceInfo';
import { Picture } from '@/platform/picture';
import { DRGuideStrings as strings } from '@/strings/reminder';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { openAccessibilitySettings } from '../accessibilitySettings';
import { contentByBrand } from './contentByBrand';

/**
 * The content takes the width left beside the ring, so long texts wrap there instead of running
 * under the number.
 */
const Step = ({ number, children }: { number: number; children: ReactNode }) => (
  <View style={styles.step}>
    <View style={styles.ring}>
      <Text style={styles.number}>{number}</Text>
    </View>
    <View style={styles.stepContent}>{children}</View>
  </View>
);

/**
 * The height is that of the screenshot when drawn 260 wide, not a fixed height on screen.
 */
type ScreenshotProps = { source: number; height?: number; testID: string };

/**
 * Turns the height into a ratio, so the picture shrinks evenly: the default 48 gives 260 / 48, and
 * at a width of 130 the height is 24. Since "stretch" fills the box whatever the picture's shape,
 * a wrong height would distort it.
 */
const Screenshot = ({ source, height = 48, testID }: ScreenshotProps) => (
  <Picture
    testID={testID}
    source={source}
    resizeMode="stretch"
    style={[styles.screenshot, { aspectRatio: 260 / height }]}
  />
);

/**
 * Needs no error handling of its own, as openAccessibilitySettings catches and reports a failed
 * intent.
 */
function openSettings() {
  Analytics.account('openLink');
  openAccessibilitySettings();
}

/** Shows how the reminder is switched on in the settings of this brand. */
export function DREnableGuide() {
  const { find, switchOn, allow } = contentByBrand(deviceInfo.getBrand());
  const { bottom } = useSafeAreaInsets();
  // The empty dependency list keeps later renders, for instance after a change of insets, from
  // reporting the page again.
  useEffect(() => {
    Analytics.account('displayedAndroidDRGuide');
    adobeTrackState('Android DR Guide');
  }, []);

  // The bottom inset is added to the spacing, so the last screenshot can be scrolled clear of the
  // system's bar. A brand without a picture for the first step gets text and link alone. In the
  // third step the bold words are nested in the outer Text, so the sentence wraps as one and they
  // inherit its colour.
  return (
    <ScrollView
      bounces={false}
      style={styles.page}
      contentContainerStyle={{ paddingBottom: bottom + spacing[24] }}
    >
      <View style={styles.band}>
        <Text role="heading" style={[styles.column, styles.title]}>
          {strings.stepsToEnableTitle}
        </Text>
      </View>
      <View style={styles.column}>
        <Step number={1}>
          <Text style={styles.text}>{find.text}</Text>
          {find.picture && <Screenshot testID="SettingsAppsImage" source={find.picture} />}
          <Link text={strings.openAccessibility} onPress={openSettings} />
        </Step>
        <Divider type="solid" />
        <Step number={2}>
          <Text style={styles.text}>{switchOn.text}</Text>
          <View style={styles.screenshots}>
            {switchOn.pictures.map((picture, index) => (
              <Screenshot key={index} testID={`SettingsDRImage${index}`} source={picture} />
            ))}
          </View>
        </Step>
        <Divider type="solid" />
        <Step number={3}>
          <Text style={styles.text}>
            {strings.tapAllowFirst}
            <Text style={globalStyles.tinySemiBoldFont}>{strings.tapAllowBold}</Text>
            {allow.text}
          </Text>
          <Screenshot testID="SettingsAllowImage" source={allow.picture} height={allow.height} />
        </Step>
      </View>
    </ScrollView>
  );
}

/**
 * The ring is a circle because its radius is half its side; change the two together. On a column
 * narrower than 260, maxWidth narrows the screenshot and the ratio set in Screenshot lowers it to
 * match.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  band: {
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[24],
    backgroundColor: colors.summer,
  },
  column: centredColumn(600),
  title: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500 },
  step: { flexDirection: 'row', gap: spacing[16], padding: spacing[16], paddingVertical: 24 },
  ring: {
    width: spacing[32],
    height: spacing[32],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: borderWidth[2],
    borderColor: colors.summer,
    borderRadius: spacing[16],
  },
  number: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500 },
  stepContent: { flex: 1, gap: spacing[16] },
  text: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk500 },
  screenshots: { gap: spacing[8] },
  screenshot: { width: 260, maxWidth: '100%' },
});
