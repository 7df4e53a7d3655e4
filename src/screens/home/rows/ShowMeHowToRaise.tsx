/*
 * Draws a white panel with a heading and a picture between two texts, and reports to Analytics
 * that it was displayed. It takes no props and holds no state; only the picture's width depends on
 * the layout.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { HomescreenStrings } from '@/strings/home';
import { colors, spacing } from '@/theme';
import { SHOW_ME_HOW_TO_RAISE } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

/** Explains to a member who has not raised anything yet where the donations come from. */
export function ShowMeHowToRaise() {
  const { width } = useLayout();

  // The empty dependency list reports the display once per mount and not on redraws. A panel that
  // is removed and comes back reports again.
  useEffect(() => {
    Analytics.experimentAction('showmehowtoraiseHomeScreenDisplayed');
  }, []);

  return (
    <View testID="ShowMeHowToRaiseScreen" style={styles.panel}>
      <Text role="heading" style={styles.title}>
        {HomescreenStrings.showMeHowToRaiseTitle}
      </Text>
      <Text style={styles.body}>{HomescreenStrings.showMeHowToRaiseBody}</Text>
      <Image
        source={SHOW_ME_HOW_TO_RAISE}
        width={width - spacing[32]}
        height={280}
        containerStyle={styles.picture}
      />
      <Text style={styles.body}>{HomescreenStrings.showMeHowToRaiseBottomBody}</Text>
    </View>
  );
}

/**
 * The panel's horizontal padding, spacing[16] on either side, is what the picture's width leaves
 * out as spacing[32]. Change both together, or the picture no longer fits.
 */
const styles = StyleSheet.create({
  panel: {
    backgroundColor: colors.white,
    paddingHorizontal: spacing[16],
    paddingTop: spacing[8],
    paddingBottom: spacing[24],
  },
  title: { ...globalStyles.tinySemiBoldFont, ...globalStyles.colorInk500 },
  body: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400, marginTop: spacing[8] },
  picture: { alignSelf: 'center', marginVertical: spacing[8] },
});
