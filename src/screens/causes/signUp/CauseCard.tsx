/*
 * Draws the tappable card of one cause: a picture on top, then the name, place, amount raised and
 * supporters. CauseCard turns its type into one text size and a least width, and hands that size
 * to both CauseCardHeader and the figures, so that their texts change size together. Pressing and
 * releasing drive a scale that is applied to the inner animated view, not to the pressable itself.
 * CauseDetailsCard shows the same header at a smaller size.
 */
import type { ComponentProps } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Text } from '@/components/texts/Text';
import { useScaleAnimation } from '@/components/buttons/useScaleAnimation';
import { Picture } from '@/platform/picture';
import { borderRadius, colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';
import { globalStyles } from '@/theme/textStyles';

import { CauseCardInformation } from '../pieces/CauseCardInformation';
import { Location } from '../pieces/Location';

/**
 * The keys double as the allowed values of the header's size, so a size added here is accepted
 * there at once.
 */
const TITLES = {
  small: globalStyles.tinyRegularFont,
  medium: globalStyles.baseRegularFont,
  large: globalStyles.largeRegularFont,
};

type CauseCardHeaderProps = {
  title: string;
  location?: string;
  size: keyof typeof TITLES;
  containerStyle?: StyleProp<ViewStyle>;
};

export const CauseCardHeader = ({
  title,
  location,
  size,
  containerStyle,
}: CauseCardHeaderProps) => (
  <View testID="Cause Card Header" style={[styles.heading, containerStyle]}>
    <Text style={[TITLES[size], globalStyles.colorInk500]}>{title}</Text>
    <Location text={location} />
  </View>
);

type CauseCardProps = {
  name: string;
  imageUrl: ComponentProps<typeof Picture>['source'];
  location?: string;
  /**
   * This and the supporters come as finished text: the card passes both on without formatting
   * them.
   */
  amountRaised: string;
  supporters: string;
  type?: 'small' | 'big';
  /** The least width of a big card. */
  width?: number;
  onPress: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

/** A cause that the sign-up suggests. */
export function CauseCard({
  name,
  imageUrl,
  location,
  amountRaised,
  supporters,
  type = 'small',
  width = 300,
  onPress,
  accessibilityLabel,
  testID = 'CauseCard',
}: CauseCardProps) {
  const { scale, scaleDown, scaleUp } = useScaleAnimation();
  // A card without a type is 'small' and gets 'medium' texts; 'big' gets 'large' ones. The
  // header's own 'small' is not reached from here.
  const size = type === 'small' ? 'medium' : 'large';
  // A small card ignores width and keeps 288, the same number as CARD_WIDTH in
  // FeaturedCausesContent, so the two have to change together. A big card without a width gets
  // 300.
  const minWidth = type === 'small' ? 288 : width;
  return (
    <Pressable
      testID={testID}
      role="link"
      aria-label={accessibilityLabel}
      onPress={onPress}
      onPressIn={scaleDown}
      onPressOut={scaleUp}
      style={styles.fill}
    >
      <Animated.View
        testID={`${testID}Container`}
        style={[styles.card, styles.fill, { minWidth, transform: [{ scale }] }]}
      >
        <View style={styles.picture}>
          <Picture source={imageUrl} resizeMode="cover" style={styles.fillPicture} />
        </View>
        <View style={styles.details}>
          <CauseCardHeader title={name} location={location} size={size} />
          <CauseCardInformation
            size={size}
            raisedInformation={amountRaised}
            supporterInformation={supporters}
          />
        </View>
      </Animated.View>
    </Pressable>
  );
}

/**
 * The card does not clip its content, since clipping would cut off its shadow on iOS. The picture
 * therefore repeats the card's top corners and clips itself.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  heading: { gap: spacing[8] },
  card: { borderRadius: borderRadius[8], backgroundColor: colors.white, ...lightShadow },
  picture: {
    height: 280,
    overflow: 'hidden',
    borderTopLeftRadius: borderRadius[8],
    borderTopRightRadius: borderRadius[8],
    backgroundColor: colors.monoCanvas,
  },
  fillPicture: { width: '100%', height: '100%' },
  details: { flexGrow: 1, justifyContent: 'space-between', gap: spacing[48], padding: spacing[16] },
});
