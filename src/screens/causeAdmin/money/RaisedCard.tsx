/*
 * Draws a card with a heading and an amount, an optional footer, and an optional icon that opens a
 * dialog explaining the amount. The one piece of state is whether that dialog is open: the icon
 * sets it, and the close button, the modal's own closing and the link all clear it through
 * `close`. The amount arrives as finished text, so units and formatting are up to the caller.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { Pressable } from '@/components/buttons/Pressable';
import { centredColumn } from '@/components/layout/centredColumn';
import { Divider } from '@/components/lists/Divider';
import { ConfirmationModal } from '@/components/overlays/ConfirmationModal';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { NavigationStrings } from '@/strings/navigation';
import { colors, height, spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type RaisedCardProps = {
  /**
   * Also part of the icon's label: "Raised" with the link text "Learn more" reads "Raised: Learn
   * more", which tells the icons of several cards apart for a screen reader.
   */
  headerText: string;
  currencyText: string;
  /** Offers an explanation: the texts of the dialog and where its link leads. */
  showInfoIcon?: boolean;
  infoTitle?: string;
  infoBody?: string;
  infoLinkText?: string;
  /**
   * May be left out; the link then just closes the dialog.
   */
  infoLink?: () => void;
  /**
   * Called at each press of the icon, before the dialog opens.
   */
  onInfoIconPress?: () => void;
  /**
   * Decides alone about the footer: a `footer` without it is not drawn, and without a `footer` it
   * leaves a bare divider.
   */
  showFooter?: boolean;
  footer?: ReactNode;
  /** Keeps the texts on the left of a block in the middle of a wide card. */
  titleLeft?: boolean;
  /**
   * Applied last, so it can replace the card's padding and background.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied before the card's own title style, so it cannot undo the shrinking that leaves room
   * for the icon.
   */
  headerTextStyle?: StyleProp<TextStyle>;
  /**
   * Applied last, so its font replaces the default one of the amount.
   */
  currencyTextStyle?: StyleProp<TextStyle>;
};

/** A sum of a cause's donations, and on request what it means. */
export function RaisedCard({
  headerText,
  currencyText,
  showInfoIcon = false,
  infoTitle = '',
  infoBody,
  infoLinkText = '',
  infoLink,
  onInfoIconPress,
  showFooter = false,
  footer,
  titleLeft = false,
  containerStyle,
  headerTextStyle,
  currencyTextStyle,
}: RaisedCardProps) {
  // Starts closed, and only the icon opens it, so a card without `showInfoIcon` never shows its
  // dialog.
  const [isExplained, setIsExplained] = useState(false);
  const close = () => setIsExplained(false);

  const explain = () => {
    onInfoIconPress?.();
    setIsExplained(true);
  };
  const followLink = () => {
    // First: a message that the link cannot be opened would lie behind the dialog.
    close();
    infoLink?.();
  };

  // Where `titleLeft` is false, the style is `false`, which React Native ignores. The modal stays
  // in the tree while it is closed and is shown through `visible`.
  return (
    <View style={[styles.card, containerStyle]}>
      <View style={titleLeft && styles.leftBlock}>
        <View style={styles.heading}>
          <Text
            style={[
              globalStyles.miniRegularFont,
              globalStyles.colorInk500,
              headerTextStyle,
              styles.title,
            ]}
          >
            {headerText}
          </Text>
          {showInfoIcon && (
            <Pressable
              role="button"
              aria-label={`${headerText}: ${infoLinkText}`}
              hitSlop={14}
              onPress={explain}
              activeOpacity={0.5}
            >
              <Icon
                iconSet="zuny-icons"
                name="semantic-info"
                size={height[16]}
                color={colors.semanticInformation}
              />
            </Pressable>
          )}
        </View>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[globalStyles.baseMediumFont, globalStyles.colorInk500, currencyTextStyle]}
        >
          {currencyText}
        </Text>
      </View>
      {showFooter && (
        <>
          <View style={styles.divider}>
            <Divider type="solid" />
          </View>
          {footer}
        </>
      )}
      <ConfirmationModal
        visible={isExplained}
        padding={spacing[24]}
        titleText={infoTitle}
        titleCloseBtnText={NavigationStrings.close}
        onTitleCloseBtnCancel={close}
        onModalClose={close}
        modalBackdropStyle={styles.backdrop}
        body={
          <View style={styles.explanation}>
            <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>{infoBody}</Text>
            <Link text={infoLinkText} textStyle={styles.link} onPress={followLink} />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing[16], backgroundColor: colors.white },
  leftBlock: centredColumn(480),
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  // The icon beside it stays in the card.
  title: { flexShrink: 1 },
  divider: { marginVertical: spacing[16] },
  backdrop: { backgroundColor: '#000000', opacity: 0.8 },
  explanation: { marginTop: spacing[8], gap: spacing[16] },
  link: { color: textColors.information },
});
