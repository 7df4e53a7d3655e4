/*
 * Draws a title above a small icon and a line of link text, all from fixed strings and assets. The
 * carousel mounts it only while it captures the screen, so nothing in it responds to a press.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { SummaryPlaybackCarouselScreenStrings as strings } from '@/strings/playback';
import { spacing } from '@/theme';
import { QBY_ICON_MINI } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

/** Stands in a shared picture in place of the controls, and says where it comes from. */
export const ShareFooter = () => (
  <View style={styles.footer}>
    <Text style={styles.title}>{strings.shareFooterTitle}</Text>
    <View style={styles.row}>
      <Picture source={QBY_ICON_MINI} resizeMode="contain" style={styles.icon} />
      <Text style={styles.link}>{strings.shareFooterLink}</Text>
    </View>
  </View>
);

/**
 * The icon's box is a fixed square, and the contain mode fits the picture into it without
 * stretching or cropping.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: spacing[8] },
  title: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  icon: { width: 24, height: 24 },
  link: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
});
