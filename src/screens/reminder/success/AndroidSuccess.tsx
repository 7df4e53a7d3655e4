/*
 * Draws the success page from content handed in as props: a coloured band with the heading, then a
 * scrolling column with a text, a row for each retailer and a button to the home tab. It loads
 * nothing and keeps no state. A retailer's link goes through `processDestinationUrl`, while the
 * button navigates within the app. The styles and the HTML tag styles stand below the component,
 * which works because they are read only when it renders.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { centredColumn } from '@/components/layout/centredColumn';
import { Divider } from '@/components/lists/Divider';
import { Icon } from '@/components/pictures/Icon';
import { Html } from '@/components/texts/Html';
import { Text } from '@/components/texts/Text';
import { processDestinationUrl } from '@/core/links/destination';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { ReminderSuccess } from '@/core/reminder/content';
import { Picture } from '@/platform/picture';
import { DRSuccessStrings as strings } from '@/strings/reminder';
import { colors, spacing, textColors } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

/** Names a few brands to try the reminder with. */
export function AndroidSuccess({
  headerTitle,
  contentTitle,
  contentText,
  retailers,
  buttonText,
}: ReminderSuccess) {
  // The insets are added to the padding inside the band and the scrolled column, not around the
  // page. So the band's colour reaches up behind the status bar, and the last button can be
  // scrolled clear of the system's bar at the bottom.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <View style={[styles.band, { paddingTop: top + spacing[24] }]}>
        <Icon name="semantic-success" iconSet="zuny-icons" size={48} color={colors.white} />
        <Text role="heading" style={styles.header}>
          {headerTitle}
        </Text>
      </View>
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.body, { paddingBottom: bottom + spacing[24] }]}
      >
        <Text style={styles.title}>{contentTitle}</Text>
        <View testID="HtmlWrapper">
          <Html html={contentText} fontStyle={globalStyles.tinyRegularFont} tagsStyles={tags} />
        </View>
        {retailers.map(({ imageUrl, linkUrl, linkText }, index) => (
          <View key={index}>
            <View style={styles.retailer}>
              <Picture source={{ uri: imageUrl }} resizeMode="contain" style={styles.logo} />
              <Link
                text={linkText}
                iconName="search-populate"
                iconStyle={styles.arrow}
                containerStyle={styles.link}
                onPress={() => processDestinationUrl(linkUrl)}
              />
            </View>
            <Divider type="solid" />
          </View>
        ))}
        <Text style={styles.hint}>{strings.retailersHint}</Text>
        <View style={styles.space} />
        <Button hugType="centered" text={buttonText} onPress={() => navigate(ROUTES.HomeTab)} />
      </ScrollView>
    </View>
  );
}

/**
 * The content's HTML may mark strong words with either tag, so both get the same semi-bold family.
 * Paragraphs have no margin of their own, which leaves the spacing to the column's `gap`.
 */
const tags = {
  b: fontFamilyStyles.fontSemiBold,
  strong: fontFamilyStyles.fontSemiBold,
  p: { ...fontFamilyStyles.fontRegular, margin: 0 },
};

/**
 * `body` and `space` work together: the column grows to at least the height of the scroll view,
 * and `space` takes up what is left, which pushes the button to the bottom. When the content is
 * taller than the view, nothing is left over and `space` falls back to its `minHeight`. In a
 * retailer's row the logo has a fixed box of 80 by 24, so the links start at the same place
 * whatever the shape of the picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  band: {
    alignItems: 'center',
    gap: spacing[12],
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[24],
    // Dark enough for the white words on it.
    backgroundColor: textColors.success,
  },
  header: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorWhite, textAlign: 'center' },
  body: {
    flexGrow: 1,
    ...centredColumn(600),
    gap: spacing[12],
    paddingHorizontal: spacing[16],
    paddingTop: spacing[24],
  },
  title: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  retailer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[16],
    minHeight: spacing[56],
  },
  logo: { width: 80, height: 24 },
  link: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  arrow: { transform: [{ rotate: '90deg' }] },
  hint: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400 },
  space: { flexGrow: 1, minHeight: spacing[24] },
});
