/*
 * Lays out a card with texts on the left, a picture on the right and, on request, a close button
 * in the corner. The content and the close button are separate pressables side by side in the
 * card, so closing does not also trigger the card's own action. Visibility is up to the parent:
 * the card only reports presses.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { NavigationStrings } from '@/strings/navigation';
import { borderRadius, colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type ScreenPromptProps = {
  title: string;
  paragraph: string;
  /** Stands on the right. */
  mediaComponent?: ReactElement;
  /**
   * Without it the content is still announced as a button, but pressing it does nothing.
   */
  onPress?: () => void;
  /** Without it there is no close button. */
  onCloseButtonPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the default font and colour, so it wins; PushPrompt uses this to turn the texts
   * white on its blue card.
   */
  titleStyle?: StyleProp<TextStyle>;
  paragraphStyle?: StyleProp<TextStyle>;
  /**
   * Only chooses between two layouts: at least 120 high and centred on tablets, at least 136 and
   * aligned to the top on phones.
   */
  isTablet?: boolean;
  closeIconColor?: string;
  closeIconSize?: number;
};

/** A card that suggests something between the rows of a screen. */
export const ScreenPrompt = ({
  title,
  paragraph,
  mediaComponent,
  onPress,
  onCloseButtonPress,
  containerStyle,
  titleStyle,
  paragraphStyle,
  isTablet = false,
  closeIconColor = colors.ink500,
  closeIconSize = height[16],
}: ScreenPromptProps) => (
  <View style={[styles.card, containerStyle]}>
    <Pressable
      testID="ScreenPromptView"
      role="button"
      onPress={onPress}
      activeOpacity={0.6}
      style={[styles.content, isTablet ? styles.tablet : styles.phone]}
    >
      <View style={styles.texts}>
        <Text style={[globalStyles.tinySemiBoldFont, globalStyles.colorInk500, titleStyle]}>
          {title}
        </Text>
        <Text style={[globalStyles.preminiRegularFont, globalStyles.colorInk500, paragraphStyle]}>
          {paragraph}
        </Text>
      </View>
      <View style={styles.media}>{mediaComponent}</View>
    </Pressable>
    {onCloseButtonPress && (
      <Pressable
        testID="closeButton"
        role="button"
        aria-label={NavigationStrings.close}
        onPress={onCloseButtonPress}
        activeOpacity={0.6}
        style={styles.close}
      >
        <Icon iconSet="zuny-icons" name="close" size={closeIconSize} color={closeIconColor} />
      </Pressable>
    )}
  </View>
);

/**
 * The close button lies over the content without taking room from it. Its padding is part of the
 * touch area, so even a 12 point icon is easy to hit. The card clips its children, which keeps the
 * picture inside the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: borderRadius[8], overflow: 'hidden' },
  content: { flexDirection: 'row', justifyContent: 'space-between' },
  phone: { minHeight: 136, alignItems: 'flex-start' },
  tablet: { minHeight: 120, alignItems: 'center' },
  texts: { flex: 1, margin: spacing[16], marginRight: spacing[8], gap: spacing[4] },
  media: { alignSelf: 'flex-end' },
  close: { position: 'absolute', top: 0, right: 0, padding: spacing[16] },
});
