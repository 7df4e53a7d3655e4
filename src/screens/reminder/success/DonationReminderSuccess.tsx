/*
 * Lays out a success page from its props alone: heading, subheading, a picture sized to the
 * window, and one button whose action the caller decides.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/**
 * Height divided by width of the space kept for the picture.
 */
const PICTURE_RATIO = 0.41;

type DonationReminderSuccessProps = {
  heading: string;
  subheading: string;
  /**
   * A bundled image, which React Native refers to by number; a remote picture would need a source
   * object.
   */
  imageSource: number;
  buttonText: string;
  onPress: () => void;
};

/** "All set!", with a picture and one way on. */
export function DonationReminderSuccess({
  heading,
  subheading,
  imageSource,
  buttonText,
  onPress,
}: DonationReminderSuccessProps) {
  const { width } = useLayout();
  // The 600 matches the limit of the column below, less its padding on both sides. If
  // `spacing[24]` is 24, a window 800 wide gives 600 - 48 = 552, and a height of 0.41 * 552, about
  // 226.
  const pictureWidth = Math.min(width, 600) - 2 * spacing[24];
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.subheading}>{subheading}</Text>
      <Picture
        source={imageSource}
        resizeMode="contain"
        style={[styles.picture, { width: pictureWidth, height: PICTURE_RATIO * pictureWidth }]}
      />
      <Button hugType="centered" text={buttonText} onPress={onPress} />
    </ScrollView>
  );
}

/**
 * Since the content grows to the height of the page, it is centred when it is short and scrolls
 * when it is taller.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.canvas },
  content: {
    flexGrow: 1,
    ...centredColumn(600),
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing[24],
  },
  heading: { ...globalStyles.xl15SemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  subheading: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[8],
    textAlign: 'center',
  },
  picture: { marginVertical: spacing[48] },
});
