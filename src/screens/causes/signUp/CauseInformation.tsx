/*
 * Stacks a cause's picture, name, place and figures without any loading state or press handling.
 * PhoneCauseInfo puts it in its coloured header once the cause has loaded, and shows a placeholder
 * until then. The view brings no background or outer padding, so both are up to the surroundings
 * or containerStyle.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Image, type ImageSource } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { colors, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { CauseCardInformation } from '../pieces/CauseCardInformation';
import { Location } from '../pieces/Location';

type CauseInformationProps = {
  /**
   * May be missing, as the loaded cause is only partly filled; the heading is then empty. A long
   * name shrinks to fit three lines.
   */
  name?: string;
  imageUrl?: ImageSource;
  location?: string;
  /** Both as they are to be read. */
  amountRaised: string;
  supporters: string;
  accessibilityLabel?: string;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Who a cause is, at the top of its page on a phone. */
export const CauseInformation = ({
  name,
  imageUrl,
  location,
  amountRaised,
  supporters,
  accessibilityLabel,
  testID = 'RetailerCard',
  containerStyle,
}: CauseInformationProps) => (
  <View testID={testID} aria-label={accessibilityLabel} style={[styles.card, containerStyle]}>
    <Image
      source={imageUrl}
      width={160}
      height={160}
      containerBackgroundColor={colors.white}
      placeHolderImageIcon="cause"
    />
    <Text role="heading" numberOfLines={3} adjustsFontSizeToFit style={styles.name}>
      {name}
    </Text>
    <Location text={location} containerStyle={styles.location} />
    <CauseCardInformation
      size="xl"
      fontColor={colors.ink500}
      fontFamily={fontFamilyStyles.fontLight}
      raisedInformation={amountRaised}
      supporterInformation={supporters}
      containerStyle={styles.figures}
    />
  </View>
);

/**
 * The space between the parts comes from top margins on the lower ones, so the picture sits flush
 * with the top edge.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  name: { ...globalStyles.zunyxlLightFont, ...globalStyles.colorInk500, marginTop: spacing[32] },
  location: { marginTop: spacing[8] },
  figures: { marginTop: spacing[24] },
});
