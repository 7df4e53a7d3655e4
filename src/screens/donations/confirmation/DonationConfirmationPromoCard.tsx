/*
 * Draws a bordered row with a title and link on the left and a picture on the right. The whole row
 * is one button, so a press on the picture or the title runs onLinkPress just as a press on the
 * link does. In each style list the card's own style stands first and the caller's last, so a
 * caller changes just the properties it names and keeps the rest.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type DonationConfirmationPromoCardProps = {
  title: string;
  linkTitle: string;
  /**
   * A number is what require gives for a bundled image; the object form names one by its address.
   */
  imageUrl: number | { uri: string };
  onLinkPress: () => void;
  /** Of the chevron after the link. */
  iconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Lands on the picture itself, not on a view around it, hence an image style.
   */
  imageContainer?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  linkTitleStyle?: StyleProp<TextStyle>;
};

export const DonationConfirmationPromoCard = ({
  title,
  linkTitle,
  imageUrl,
  onLinkPress,
  iconColor = colors.ink500,
  containerStyle,
  textContainerStyle,
  imageContainer,
  titleStyle,
  linkTitleStyle,
}: DonationConfirmationPromoCardProps) => (
  <Pressable
    testID="DonationConfirmationPromoCard"
    role="button"
    onPress={onLinkPress}
    activeOpacity={0.8}
    style={[styles.card, containerStyle]}
  >
    <View style={[styles.texts, textContainerStyle]}>
      <Text style={[styles.title, titleStyle]}>{title}</Text>
      <View style={styles.link}>
        <Text style={[styles.linkTitle, linkTitleStyle]}>{linkTitle}</Text>
        <Icon iconSet="zuny-icons" name="chevron-right" size={12} color={iconColor} />
      </View>
    </View>
    <Picture source={imageUrl} accessible={false} style={[styles.picture, imageContainer]} />
  </Pressable>
);

/**
 * A border of 1 leaves 102 inside the 104 of minHeight. The picture's margins of -1 make its 104
 * count as 102, so it fills the card without making it taller. If large letters do make it taller,
 * alignSelf keeps the picture in the middle. flexShrink lets a long link wrap instead of pushing
 * the chevron out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    minHeight: 104,
    overflow: 'hidden',
    borderRadius: borderRadius[8],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
  },
  texts: { flex: 1, justifyContent: 'space-between', gap: spacing[8], padding: spacing[12] },
  title: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500 },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing[4] },
  linkTitle: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk500, flexShrink: 1 },
  picture: {
    alignSelf: 'center',
    width: 104,
    height: 104,
    // The card's border counts towards its height.
    marginVertical: -borderWidth[1],
    borderTopRightRadius: borderRadius[8],
    borderBottomRightRadius: borderRadius[8],
  },
});
