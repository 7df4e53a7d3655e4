import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { Breakpoint } from '@/components/layout/Breakpoint';
import { useLayout } from '@/components/layout/useLayout';
import { Button } from '@/components/buttons/Button';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { borderRadius, colors, shadowRadius, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type WelcomeCardProps = {
  title: string;
  description: string;
  imageSource?: string;
  /** An animation, which takes the place of the picture. */
  lottieView?: ReactNode;
  closeColor?: string;
  buttonText?: string;
  onButtonPress?: () => void;
  cardWidth: number;
  onClose: () => void;
  /** The other cards lie behind or beside it, out of reach. */
  isCurrent: boolean;
  breakpoint: Breakpoint;
};

/** What the words, the button and the dots need of the window. */
const ROOM_FOR_WORDS = 340;

/** One card of the welcome carousel: a picture above a title, a text and a call to action. */
export function WelcomeCard({
  title,
  description,
  imageSource,
  lottieView,
  closeColor,
  buttonText,
  onButtonPress,
  cardWidth,
  onClose,
  isCurrent,
  breakpoint,
}: WelcomeCardProps) {
  const window = useLayout();
  const [isBroken, setIsBroken] = useState(false);
  const isSmall = breakpoint === Breakpoint.Breakpoint375;
  const inset = isSmall ? spacing[16] : spacing[24];
  const height = Math.min(isSmall ? 320 : 400, Math.max(window.height - ROOM_FOR_WORDS, 160));

  const picture =
    imageSource && !isBroken ? (
      <Picture
        testID="image"
        source={{ uri: imageSource }}
        accessible={false}
        style={styles.picture}
        onError={() => setIsBroken(true)}
      />
    ) : (
      <Icon
        name="image-and-logoplaceholder"
        iconSet="zuny-icons"
        size={height - 2 * inset}
        color={colors.ink300}
        style={{ padding: inset }}
      />
    );

  return (
    <View testID="parentContainer" style={[styles.card, { width: cardWidth, maxWidth: cardWidth }]}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.area}
        contentContainerStyle={styles.scroll}
      >
        <View style={[styles.pictureArea, { width: cardWidth, minHeight: height }]}>
          {lottieView ?? picture}
        </View>
        <View style={[styles.texts, { padding: inset }]}>
          <Text
            role="heading"
            style={[
              isSmall ? globalStyles.tinyRegularFont : globalStyles.baseRegularFont,
              globalStyles.colorInk500,
            ]}
          >
            {title}
          </Text>
          <Text style={[globalStyles.tinyLightFont, globalStyles.colorInk500, styles.description]}>
            {description}
          </Text>
          {buttonText && onButtonPress && (
            <Button
              text={buttonText}
              hugType="centered"
              disabled={!isCurrent}
              style={[styles.button, { marginTop: inset }]}
              onPress={onButtonPress}
            />
          )}
        </View>
        <CloseButton
          color={closeColor}
          containerStyle={[styles.close, isSmall ? null : styles.closeWide]}
          onPress={isCurrent ? onClose : undefined}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: colors.white,
    borderRadius: borderRadius[8],
  },
  // In a browser a finger or mouse that moves sideways would scroll or select instead.
  area: { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  scroll: { flexGrow: 1 },
  // Where the words need less than on the other cards, the picture takes the rest.
  pictureArea: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  // In a browser the mouse would drag the picture instead of the card.
  picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  texts: {
    backgroundColor: colors.white,
    shadowColor: colors.overlaySolid,
    shadowOffset: { width: 0, height: -24 },
    shadowRadius: shadowRadius.medium,
    shadowOpacity: 0.07,
    elevation: 24,
  },
  description: { marginTop: spacing[4] },
  button: { alignSelf: 'flex-end' },
  // The close button's row brings the 16 of the inset itself.
  close: { position: 'absolute', top: spacing[24], left: 0, marginVertical: 0 },
  closeWide: { left: spacing[8] },
});
