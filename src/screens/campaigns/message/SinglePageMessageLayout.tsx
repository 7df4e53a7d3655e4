/*
 * Draws a message of logo, title, two paragraphs, one piece of media and two buttons, in one of
 * three arrangements. SinglePageMessageLayout picks the arrangement from the tablet, landscape and
 * centred props, then hands its props on whole, so the small parts take their texts, colours and
 * handlers from the same object. CentredContent puts the media between the paragraphs;
 * NonCentredContent puts it above or beside them. No state is held here: presses and links go to
 * the caller's handlers.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { SVG } from '@/components/illustrations';
import type { LogoWithTitleVariant } from '@/components/illustrations/LogoWithTitleVariant';
import { useLayout } from '@/components/layout/useLayout';
import { Html } from '@/components/texts/Html';
import { Text } from '@/components/texts/Text';
import { NavigationStrings } from '@/strings/navigation';
import { borderRadius, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type LayoutProps = {
  isTablet?: boolean;
  isLandscape?: boolean;
  mediaComponent: ReactNode;
  /** A video has a shape of its own; anything else fills its room. */
  mediaType?: string;
  isCentredMedia?: boolean;
  logoVisible?: boolean;
  logoVariant?: LogoWithTitleVariant;
  title?: string;
  paragraph?: string;
  secondaryParagraph?: string;
  /** The HTML texts win over the plain ones. */
  htmlParagraph?: string;
  secondaryHtmlParagraph?: string;
  /**
   * An empty string leaves the main button out.
   */
  mainButtonText: string;
  /**
   * An empty string falls back to NavigationStrings.close, so the link keeps a label whatever the
   * content holds.
   */
  dismissButtonText: string;
  backgroundColor?: string;
  titleColor?: string;
  paragraphColor?: string;
  secondaryParagraphColor?: string;
  dismissButtonColor?: string;
  onButtonPress: () => void;
  onDismissPress: () => void;
  /** Of a link in a text. */
  onLinkPress?: (href: string) => void;
};

/** With the picture between the texts, or beside or above them all. */
export function SinglePageMessageLayout(props: LayoutProps) {
  const { isTablet = false, isLandscape = false, backgroundColor = colors.white } = props;
  // Both must hold. A phone in landscape keeps the media above or between the texts, and so does a
  // tablet held upright.
  const isBeside = isTablet && isLandscape;
  return (
    <View testID="SinglePageMessageContainer" style={[styles.fill, { backgroundColor }]}>
      {props.isCentredMedia && !isBeside ? (
        <CentredContent {...props} />
      ) : (
        <NonCentredContent {...props} isBeside={isBeside} />
      )}
    </View>
  );
}

const Logo = ({ variant }: { variant?: LogoWithTitleVariant }) => (
  <SVG
    type="LogoWithTitle"
    svgProps={{ width: 192, height: 32, testID: 'SvgLogo' }}
    customProps={{ variant }}
  />
);

type ParagraphProps = Pick<LayoutProps, 'onLinkPress'> & {
  html?: string;
  text?: string;
  style: TextStyle;
  color?: string;
};

/**
 * Non-empty html wins, then plain text, and with neither nothing is rendered. That null matters:
 * the parents space their children with gap, and an empty element would still take a gap of its
 * own.
 */
function Paragraph({ html, text, style, color = colors.ink400, onLinkPress }: ParagraphProps) {
  if (html) {
    // The wrapper drops the first argument and passes on the href alone. Without a handler the
    // prop stays undefined, instead of becoming a function that would call undefined.
    return (
      <Html
        html={html}
        fontStyle={{ ...style, color }}
        tagsStyles={{ p: { margin: 0, color }, a: { color }, h1: { ...styles.h1, color } }}
        onLinkPress={onLinkPress && ((_, href) => onLinkPress(href))}
      />
    );
  }
  return text ? <Text style={[style, { color }]}>{text}</Text> : null;
}

const Title = ({ title, titleColor = colors.ink500 }: LayoutProps) =>
  title ? (
    <Text role="heading" style={[styles.title, { color: titleColor }]}>
      {title}
    </Text>
  ) : null;

const FirstParagraph = ({ htmlParagraph, paragraph, paragraphColor, onLinkPress }: LayoutProps) => (
  <Paragraph
    html={htmlParagraph}
    text={paragraph}
    style={globalStyles.tinyRegularFont}
    color={paragraphColor}
    onLinkPress={onLinkPress}
  />
);

const SecondParagraph = ({ style, ...props }: LayoutProps & { style: TextStyle }) => (
  <Paragraph
    html={props.secondaryHtmlParagraph}
    text={props.secondaryParagraph}
    style={style}
    color={props.secondaryParagraphColor}
    onLinkPress={props.onLinkPress}
  />
);

type ButtonsContainerProps = Pick<
  LayoutProps,
  | 'isTablet'
  | 'isLandscape'
  | 'mainButtonText'
  | 'dismissButtonText'
  | 'dismissButtonColor'
  | 'onButtonPress'
  | 'onDismissPress'
>;

function ButtonsContainer({
  isTablet,
  isLandscape,
  mainButtonText,
  dismissButtonText,
  dismissButtonColor = colors.ink400,
  onButtonPress,
  onDismissPress,
}: ButtonsContainerProps) {
  // The same condition as isBeside in SinglePageMessageLayout, worked out again from the props.
  // The two must change together, or the buttons would be aligned for the wrong arrangement.
  const isAtStart = isTablet && isLandscape;
  return (
    <View style={[styles.buttons, isAtStart && styles.buttonsAtStart]}>
      {mainButtonText ? (
        <Button
          testID="MainButton"
          hugType={isAtStart ? 'mini' : 'centered'}
          text={mainButtonText}
          onPress={onButtonPress}
          style={[styles.mainButton, isAtStart && styles.atStart]}
        />
      ) : null}
      <Link
        testID="DismissButton"
        text={dismissButtonText || NavigationStrings.close}
        onPress={onDismissPress}
        textStyle={[globalStyles.miniLightFont, { color: dismissButtonColor }]}
      />
    </View>
  );
}

/**
 * The texts and media scroll, while the buttons sit below the ScrollView and stay in view. The
 * content container may grow to the full height (tall), which gives the media the room that the
 * texts leave; with long texts the media keeps its minHeight of 160 and the content scrolls
 * instead.
 */
function CentredContent(props: LayoutProps) {
  const { isTablet, logoVisible = true, logoVariant, mediaComponent } = props;
  const { top, bottom } = useSafeAreaInsets();
  const margin = isTablet ? spacing[40] : spacing[16];
  return (
    <View
      testID="CentredContainer"
      style={[styles.fill, { paddingTop: top + margin, paddingBottom: bottom + spacing[16] }]}
    >
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.fill}
        contentContainerStyle={[styles.texts, styles.tall, { paddingHorizontal: margin }]}
      >
        <View testID="HeaderContainer" style={styles.header}>
          {logoVisible && <Logo variant={logoVariant} />}
          <Title {...props} />
          <FirstParagraph {...props} />
        </View>
        <View testID="MediaContainer" style={styles.centredMedia}>
          {mediaComponent}
        </View>
        <SecondParagraph {...props} style={globalStyles.miniRegularFont} />
      </ScrollView>
      <View style={[styles.centredFoot, { paddingHorizontal: margin }]}>
        <ButtonsContainer {...props} />
      </View>
    </View>
  );
}

/** A phone that is lower has no room for the logo. */
const LOGO_HEIGHT = 812;

function NonCentredContent({ isBeside, ...props }: LayoutProps & { isBeside: boolean }) {
  const { isTablet, logoVisible = true, logoVariant, mediaComponent, mediaType } = props;
  // Heights for stacked media: a picture gets min(320, 354) = 320 on a phone 844 high, 280 on one
  // 667 high, and 400 on a tablet 800 high. A video on a phone of 390 by 844 with a top inset of
  // 47 gets min(47 + 219, 422) = 266. Beside the texts neither height is used.
  const { width, height } = useLayout();
  const { top, bottom } = useSafeAreaInsets();
  // On a low phone the words need more room than the picture.
  const pictureHeight = isTablet
    ? Math.min(480, Math.round(height / 2))
    : Math.min(320, Math.round(height * 0.42));
  // A picture fills any room, below the status bar too. A video has a shape of its own.
  const videoHeight = Math.min(top + Math.round((width * 9) / 16), Math.round(height / 2));
  const isVideo = mediaType === 'video';
  // A height of 812 still shows the logo, 811 does not; a tablet shows it at any height.
  // CentredContent makes no such check.
  const showsLogo = logoVisible && (isTablet || height >= LOGO_HEIGHT);

  const texts = (
    <>
      {showsLogo && <Logo variant={logoVariant} />}
      <Title {...props} />
      <FirstParagraph {...props} />
      <SecondParagraph {...props} style={globalStyles.tinyRegularFont} />
    </>
  );
  // A tablet passes the buttons as foot, so they scroll with the texts; a phone passes nothing and
  // sets them below the ScrollView, where they stay in view.
  const scrollable = (foot?: ReactNode) => (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={[styles.fill, isTablet && styles.tabletColumn]}
      contentContainerStyle={[styles.texts, isTablet && styles.tabletTexts]}
    >
      {texts}
      {foot}
    </ScrollView>
  );

  // The text column needs the top inset just when it stands beside the media, since stacked media
  // already covers the top of the screen. A stacked video counts the inset in its height and is
  // pushed to the foot of its box, which leaves the spare strip under the status bar.
  return (
    <View testID="NonCentredContainer" style={[styles.fill, isBeside && styles.row]}>
      <View
        testID="MediaContainer"
        style={[
          styles.media,
          isBeside ? styles.half : { height: isVideo ? videoHeight : pictureHeight },
          isVideo && !isBeside && styles.atFoot,
        ]}
      >
        {mediaComponent}
      </View>
      {isTablet ? (
        <View
          testID="TabletContainer"
          style={[styles.tablet, isBeside && { paddingTop: top }, { paddingBottom: bottom }]}
        >
          {scrollable(<ButtonsContainer {...props} />)}
        </View>
      ) : (
        <View
          testID="PhoneContainer"
          style={[styles.phone, { paddingBottom: bottom + spacing[16] }]}
        >
          {scrollable()}
          <ButtonsContainer {...props} />
        </View>
      )}
    </View>
  );
}

/**
 * In React Native a single edge wins over padding: paddingTop here, and the paddingBottom that
 * NonCentredContent adds, replace those sides of phone's padding. tabletTexts grows to the full
 * height so that short texts are centred, while longer ones scroll.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
  half: { width: '50%', height: '100%' },
  header: { gap: spacing[16] },
  texts: { gap: spacing[16] },
  tall: { flexGrow: 1 },
  title: globalStyles.baseSemiBoldFont,
  h1: globalStyles.largeSemiBoldFont,
  media: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  atFoot: { justifyContent: 'flex-end' },
  centredMedia: {
    flex: 1,
    minHeight: 160,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: borderRadius[16],
  },
  centredFoot: { paddingTop: spacing[16] },
  phone: { flex: 1, gap: spacing[16], padding: spacing[16], paddingTop: spacing[24] },
  tablet: { flex: 1, alignItems: 'center', paddingHorizontal: spacing[32] },
  tabletColumn: { width: '100%', maxWidth: 448 },
  tabletTexts: { flexGrow: 1, justifyContent: 'center', paddingVertical: spacing[40] },
  buttons: { alignItems: 'center', gap: spacing[16] },
  buttonsAtStart: { alignItems: 'flex-start' },
  mainButton: { maxWidth: 448 },
  atStart: { minWidth: 160, alignSelf: 'flex-start' },
});
