/*
 * Shows one of two contents, depending on the number read from `amountRaised`: above zero, the
 * amount as a link under its title; otherwise an invitation with a button. The chosen content is
 * built first and then placed either on a picture or straight on the background colour. Margins
 * come from `useLayout`, while the picture follows the `isTablet` prop, so the caller has to keep
 * that prop in step with the screen.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import {
  ImageBackground,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { windowFacts } from '@/platform/windowFacts';
import { colors, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles, typeStep } from '@/theme/textStyles';

import { Button } from '../buttons/Button';
import { Link } from '../buttons/Link';
import { useLayout } from '../layout/useLayout';
import { readRaisedAmount } from './raisedAmount';
import { Text } from '../texts/Text';

type HomeHeaderProps = {
  amountRaised?: string;
  title?: string;
  /**
   * Belongs to the amount's link; the invitation's button has `hasNotRaisedOnPress`.
   */
  onPress?: () => void;
  /** Called once, when an amount is first shown. */
  onAmountDisplayed?: () => void;
  /**
   * This and the other `hasNotRaised` props are used only while the amount isn't above zero.
   */
  hasNotRaisedTitle?: string;
  hasNotRaisedSubhead?: string;
  hasNotRaisedButtonText?: string;
  hasNotRaisedOnPress?: () => void;
  backgroundColor?: string;
  textColor?: string;
  isTablet?: boolean;
  /**
   * Used when the picture for the current kind of device is missing.
   */
  backgroundImage?: ImageSourcePropType;
  backgroundImageMobile?: ImageSourcePropType;
  backgroundImageTablet?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
};

type AmountRaisedProps = Pick<
  HomeHeaderProps,
  'amountRaised' | 'title' | 'onPress' | 'onAmountDisplayed' | 'textColor'
>;

/** Text that counters a small font setting grows upwards; this keeps it clear of the title. */
function roomForSmallFonts(fontScale: number): number {
  // The limits themselves belong to the next step up: a scale of 0.8 gives `spacing[12]`, 0.85
  // gives `spacing[4]`, and 0.95 or more gives no padding.
  if (fontScale < 0.85) return spacing[12];
  return fontScale < 0.95 ? spacing[4] : 0;
}

/**
 * Mounted only while the amount is above zero, which is what lets its mount effect stand for the
 * amount being displayed.
 */
function AmountRaised({
  amountRaised,
  title,
  onPress,
  onAmountDisplayed,
  textColor,
}: AmountRaisedProps) {
  // The effect has no dependencies and runs on mount, so going from £5.00 to £8.00 in the mounted
  // component reports nothing new. The effect event reads the callback of the latest render, so it
  // needn't be a dependency; as one, a new function from the caller would report the amount again.
  const displayed = useEffectEvent(() => onAmountDisplayed?.());
  useEffect(() => displayed(), []);

  // Comes after `amountText` in the style list and so replaces its ink colour; undefined leaves
  // that colour in place.
  const color = textColor ? { color: textColor } : undefined;
  return (
    <View style={styles.amount}>
      <Text style={[globalStyles.tagMediumFont, styles.amountTitle, color]}>{title}</Text>
      <Link
        text={amountRaised}
        iconName="arrow-right"
        iconStyle={globalStyles.baseRegularFont}
        onPress={onPress}
        containerStyle={styles.amountLink}
        textStyle={[
          styles.amountText,
          color,
          { paddingTop: roomForSmallFonts(windowFacts.getFontScale()) },
        ]}
      />
    </View>
  );
}

/** The top of a home screen: what the member has raised, or an invitation to begin. */
export function HomeHeader({
  amountRaised = '£0.00',
  title,
  onPress,
  onAmountDisplayed,
  hasNotRaisedTitle,
  hasNotRaisedSubhead,
  hasNotRaisedButtonText,
  hasNotRaisedOnPress,
  backgroundColor = colors.primary,
  textColor,
  isTablet = false,
  backgroundImage,
  backgroundImageMobile,
  backgroundImageTablet,
  containerStyle,
}: HomeHeaderProps) {
  const { byWidth, pageMargin } = useLayout();
  // Only the matching picture and the general one are tried. A tablet without
  // `backgroundImageTablet` gets `backgroundImage`, never the mobile picture; with neither, the
  // plain colour remains.
  const picture = (isTablet ? backgroundImageTablet : backgroundImageMobile) ?? backgroundImage;
  const color = textColor ? { color: textColor } : undefined;

  // Built apart from the frame, so that both branches below show the same content.
  // `containerStyle` comes last and can override the padding.
  const content: ReactNode = (
    <View
      style={[
        styles.content,
        {
          paddingHorizontal: pageMargin,
          paddingVertical: byWidth(spacing[16], spacing[24], spacing[24]),
        },
        containerStyle,
      ]}
    >
      {readRaisedAmount(amountRaised) > 0 ? (
        <AmountRaised
          amountRaised={amountRaised}
          title={title}
          onPress={onPress}
          onAmountDisplayed={onAmountDisplayed}
          textColor={textColor}
        />
      ) : (
        <>
          <Text style={[globalStyles.zunyXlMediumFont, color]}>{hasNotRaisedTitle}</Text>
          <Text style={[globalStyles.miniLightFont, styles.subhead, color]}>
            {hasNotRaisedSubhead}
          </Text>
          <Button
            type="secondary"
            hugType="mini"
            text={hasNotRaisedButtonText}
            onPress={hasNotRaisedOnPress}
            style={styles.button}
          />
        </>
      )}
    </View>
  );

  // The colour is on the outer view, behind the picture, so it shows wherever the picture doesn't
  // cover it or hasn't loaded yet.
  return (
    <View testID="header" style={{ backgroundColor }}>
      {picture ? (
        <ImageBackground testID="backgroundImage" source={picture} imageStyle={styles.picture}>
          {content}
        </ImageBackground>
      ) : (
        content
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers would draw it in its own size.
  picture: { width: '100%', height: '100%' },
  content: { overflow: 'hidden', zIndex: 1 },
  subhead: { maxWidth: 270 },
  button: { marginTop: spacing[16], alignSelf: 'flex-start' },
  amount: { alignItems: 'center' },
  amountTitle: { marginBottom: spacing[2] },
  amountLink: { alignItems: 'center', justifyContent: 'center' },
  amountText: {
    ...fontFamilyStyles.fontMedium,
    ...typeStep('zuny1_5Xl'),
    ...globalStyles.colorInk500,
    textDecorationLine: 'none',
  },
});
