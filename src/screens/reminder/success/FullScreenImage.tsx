/*
 * Shows the picture passed in the route parameters on a page of its own, with one button above it
 * that reports the tap and goes back. The page keeps no state and loads no content; without the
 * `image` parameter it has nothing to draw.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Picture } from '@/platform/picture';
import { IOSDRSuccessOnboardingStrings as strings } from '@/strings/reminder';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { PictureSource } from './messageScript';

type FullScreenImageProps = {
  navigation: { goBack: () => void };
  route: { params: { image: PictureSource } };
};

/** The chat's picture, as large as the screen allows. */
export function FullScreenImage({ navigation, route }: FullScreenImageProps) {
  // Goes back and does not navigate to the chat by name, so the member returns to whatever opened
  // the picture. The tap is reported first, while the page is still in front.
  const goBack = () => {
    Analytics.experimentAction('iOSBackToAppImageCTATapped');
    navigation.goBack();
  };
  return (
    <SafeAreaView style={styles.screen}>
      <Pressable role="button" onPress={goBack} style={styles.back}>
        <View style={styles.ring}>
          <Icon name="chevron-left" iconSet="zuny-icons" size={14} color={colors.ink500} />
        </View>
        <Text style={styles.backText}>{strings.backToChat}</Text>
      </Pressable>
      <View style={styles.frame}>
        <Picture source={route.params.image} resizeMode="contain" style={styles.picture} />
      </View>
    </SafeAreaView>
  );
}

/**
 * `frame` takes all the height below the back button, and the picture gets 90% of it each way.
 * Together with `contain` this shows the whole picture, undistorted, with a margin around it. The
 * ring is a circle because its radius is `spacing[16]` against sides of `spacing[32]`.
 * `flex-start` keeps the pressable area as wide as its words, not as wide as the screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing[8],
    padding: spacing[16],
  },
  ring: {
    width: spacing[32],
    height: spacing[32],
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: spacing[16],
  },
  backText: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '90%', height: '90%' },
});
