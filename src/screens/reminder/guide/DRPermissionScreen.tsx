/*
 * Explains the accessibility permission and, once the member agrees, opens one of two guides to
 * granting it. The texts come from loadReminderPermission by way of useLoaded, and Loaded hands
 * them to the layout; built-in strings stand in for missing button texts. Agreeing first works out
 * from the phone's brand and an experiment which guide to open, and navigates only if this screen
 * is still in front. Disagreeing goes back.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { centredColumn } from '@/components/layout/centredColumn';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Html } from '@/components/texts/Html';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { loadReminderPermission } from '@/core/reminder/content';
import { findVariantName } from '@/core/flags/variant';
import { useAppSelector } from '@/core/store';
import { deviceInfo } from '@/platform/deviceInfo';
import { Picture } from '@/platform/picture';
import { DRPermissionStrings as strings } from '@/strings/reminder';
import { borderRadius, colors, spacing } from '@/theme';
import { ANDROID_ACCESSIBILITY_PERMISSION, QBY_APP_LOGO } from '@/theme/assets';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { BottomBar } from '../BottomBar';

/** Samsung's settings are long to search: an experiment shows them picture by picture. */
async function hasEnhancedGuide(memberId: string) {
  // The comparison is exact, so 'Samsung' with a capital counts as another brand. Other brands
  // return here before the experiment is asked for a variant.
  if (deviceInfo.getBrand() !== 'samsung') return false;
  const variant = await findVariantName('mobile-app-improved-android-dr-onboarding', memberId);
  // Only 'treatment' opens the enhanced guide; 'control' or no variant at all leads to the plain
  // one.
  return variant === 'treatment';
}

/**
 * Just the two calls this screen makes, so a plain object is enough to render it in a test.
 */
type DRPermissionScreenProps = {
  navigation: { goBack: () => void; isFocused: () => boolean };
};

/** Says what the accessibility permission is used for before the member gives it. */
export function DRPermissionScreen({ navigation }: DRPermissionScreenProps) {
  const memberId = useAppSelector((state) => String(state.appState.user.id));
  const permission = useLoaded(loadReminderPermission);
  // Goes from false to true and not back: the link gives way to the long text, which then stays
  // open while the screen is mounted.
  const [isWhole, setIsWhole] = useState(false);
  const [isAgreeing, setIsAgreeing] = useState(false);
  // With the empty list this runs when the screen mounts, not on later renders, so unfolding the
  // text or agreeing does not report another display.
  useEffect(() => {
    Analytics.account('displayedAndroidDRPermission');
    adobeTrackState('Android DR Permission');
  }, []);

  // The variant lookup takes time, and the member can leave during it. As navigate is not bound to
  // this screen, a late answer would open a guide over whatever page is in front by then; hence
  // the question about focus comes after the await, not before it.
  const agree = async () => {
    setIsAgreeing(true);
    const isEnhanced = await hasEnhancedGuide(memberId);
    // Lifted before any navigation, so that a member who comes back from the guide does not find
    // the button still loading.
    setIsAgreeing(false);
    // The member may have gone back meanwhile.
    if (!navigation.isFocused()) return;
    if (isEnhanced) {
      navigate(ROUTES.DonationReminderGuideEnhanced);
      return;
    }
    navigate(ROUTES.DonationReminderGuide);
    Analytics.account('tappedAndroidDRPermissionAgree');
  };
  // Also works while agree is waiting: going back takes the focus away, and the pending agree then
  // ends without opening a guide.
  const disagree = () => {
    navigation.goBack();
    Analytics.account('tappedAndroidDRPermissionDisagree');
  };
  return (
    <Loaded of={permission}>
      {({ termsTitle, lessInfoContent, moreInfoContent, agreeButtonText, disagreeButtonText }) => (
        <View style={styles.page}>
          <ScrollView bounces={false}>
            <View style={styles.ground}>
              <View style={[styles.column, styles.band]}>
                <Text role="heading" style={styles.title}>
                  {strings.accessibilityPermissionTitle}
                </Text>
                <View>
                  <Picture source={ANDROID_ACCESSIBILITY_PERMISSION} style={styles.picture} />
                  <Picture source={QBY_APP_LOGO} style={styles.logo} />
                </View>
              </View>
            </View>
            <View style={[styles.column, styles.body]}>
              {termsTitle ? <Text style={styles.termsTitle}>{termsTitle}</Text> : null}
              {lessInfoContent ? (
                <View testID="LessInfoHtmlWrapper">
                  <Html html={lessInfoContent} fontStyle={styles.text} tagsStyles={tags} />
                </View>
              ) : null}
              {isWhole ? (
                <Html html={moreInfoContent ?? ''} fontStyle={styles.text} tagsStyles={tags} />
              ) : (
                <Link text={strings.moreInformation} onPress={() => setIsWhole(true)} />
              )}
            </View>
          </ScrollView>
          <BottomBar>
            <Button
              testID="agreeButton"
              hugType="centered"
              boxHeight={60}
              text={agreeButtonText || strings.agreeButtonText}
              isLoading={isAgreeing}
              onPress={agree}
            />
            <Link
              text={disagreeButtonText || strings.disagreeButtonText}
              containerStyle={styles.disagree}
              onPress={disagree}
            />
          </BottomBar>
        </View>
      )}
    </Loaded>
  );
}

/**
 * Bold text in the loaded HTML takes the medium font, and paragraphs lose their own margins.
 * Standing outside the component, the object stays the same from render to render.
 */
const tags = {
  b: fontFamilyStyles.fontMedium,
  strong: fontFamilyStyles.fontMedium,
  p: { margin: 0 },
};

/**
 * The title takes the width that the 120 wide picture leaves in the row. The logo is placed
 * absolutely with negative offsets, so it hangs over the lower left corner of the picture without
 * taking up room of its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  ground: { backgroundColor: colors.summer },
  column: centredColumn(600),
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[24],
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[24],
  },
  title: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500, flex: 1 },
  picture: { width: 120, height: 120, transform: [{ rotate: '-6deg' }] },
  logo: {
    position: 'absolute',
    left: -spacing[8],
    bottom: -spacing[8],
    width: spacing[48],
    height: spacing[48],
    borderRadius: borderRadius[8],
    transform: [{ rotate: '20deg' }],
  },
  body: { gap: spacing[16], paddingHorizontal: spacing[16], paddingVertical: spacing[24] },
  termsTitle: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  text: globalStyles.tinyLightFont,
  disagree: { alignSelf: 'center' },
});
