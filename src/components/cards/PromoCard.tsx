/*
 * Draws a fixed-height media area over an optional title and HTML paragraph, all inside one press
 * area, with an optional close button laid on top. The caller draws the media itself: layout
 * reports the width of the area, the state keeps it, and the render callback runs again with that
 * number. Colours and styles come from props that fall back to the theme.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { NavigationStrings } from '@/strings/navigation';
import { borderRadius, borderWidth, colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import { Html } from '../texts/Html';
import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';

type PromoCardProps = {
  /** Is given the measured width of the media area, 0 before it is known. */
  renderMediaComponent: (width: number) => ReactNode;
  /**
   * An empty string counts as no title, and the same holds for the paragraph: neither leaves an
   * empty text behind.
   */
  title?: string;
  /** May hold HTML. */
  paragraph?: string;
  /**
   * Its presence also changes what the paragraph gets for link presses: null with a card action,
   * undefined without one.
   */
  onCardPress?: () => void;
  /**
   * Without this callback no close button is drawn.
   */
  onClosePress?: () => void;
  /**
   * Prefix for the inner test IDs as well: the default gives PromoCardMedia, PromoCardBody and
   * PromoCardCloseIcon.
   */
  testID?: string;
  titleColor?: string;
  paragraphColor?: string;
  /**
   * Applied after `contentContainerStyle`, so a background set in that style has no effect.
   */
  contentBackgroundColor?: string;
  closeIconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** A card with a picture, animation or video over a title and a text. */
export function PromoCard({
  renderMediaComponent,
  title,
  paragraph,
  onCardPress,
  onClosePress,
  testID = 'PromoCard',
  titleColor = colors.ink500,
  paragraphColor = colors.ink500,
  contentBackgroundColor = colors.white,
  closeIconColor = colors.white,
  containerStyle,
  contentContainerStyle,
}: PromoCardProps) {
  // The first drawing happens before layout, so the render callback has to cope with 0. A later
  // change of width, such as a rotation, draws the media anew.
  const [mediaWidth, setMediaWidth] = useState(0);

  return (
    <View style={[styles.card, containerStyle]}>
      <Pressable
        testID={testID}
        role="button"
        onPress={onCardPress}
        activeOpacity={0.8}
        style={styles.fill}
      >
        <View
          testID={`${testID}Media`}
          style={styles.media}
          onLayout={({ nativeEvent }) => setMediaWidth(nativeEvent.layout.width)}
        >
          {renderMediaComponent(mediaWidth)}
        </View>
        <View
          testID={`${testID}Body`}
          style={[styles.body, contentContainerStyle, { backgroundColor: contentBackgroundColor }]}
        >
          {title ? (
            <Text style={[globalStyles.miniRegularFont, styles.title, { color: titleColor }]}>
              {title}
            </Text>
          ) : null}
          {paragraph ? (
            <Html
              html={paragraph}
              fontStyle={{ ...globalStyles.superMiniRegularFont, color: paragraphColor }}
              tagsStyles={{ p: { color: paragraphColor, margin: 0 } }}
              onLinkPress={onCardPress ? null : undefined}
            />
          ) : null}
        </View>
      </Pressable>
      {/* Beside the card's own press area, so that a screen reader finds both. */}
      {onClosePress ? (
        <Pressable
          testID={`${testID}CloseIcon`}
          role="button"
          aria-label={NavigationStrings.close}
          onPress={onClosePress}
          style={styles.close}
        >
          <Icon iconSet="zuny-icons" name="close" size={height[16]} color={closeIconColor} />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the media to the rounded corners. The media height is fixed, which
 * leaves only the width to be measured, and the close button is positioned absolutely so that it
 * takes no room from the content.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    borderWidth: borderWidth[1],
    borderColor: colors.ink50,
    borderRadius: borderRadius[8],
    overflow: 'hidden',
  },
  fill: { flexGrow: 1 },
  media: { width: '100%', height: 160 },
  body: { flexGrow: 1, padding: spacing[16] },
  title: { marginBottom: spacing[4] },
  close: { position: 'absolute', top: 0, right: 0, padding: spacing[16] },
});
