import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { SVG } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { MediaComponent } from '@/components/pictures/MediaComponent';
import { Html } from '@/components/texts/Html';
import { Text } from '@/components/texts/Text';
import { borderRadius, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { MessageContent } from './content';

type LayoutProps = {
  content: MessageContent;
  onButtonPress: () => void;
  onDismissPress: () => void;
  /** Of a link in a text. */
  onLinkPress: (href: string) => void;
};

/** With the picture between the texts, or beside or above them all. */
export function SinglePageMessageLayout(props: LayoutProps) {
  const { isTablet, isLandscape } = useLayout();
  const isBeside = isTablet && isLandscape;
  const { background } = props.content.colours;
  return (
    <View
      testID="SinglePageMessageContainer"
      style={[styles.fill, { backgroundColor: background || colors.white }]}
    >
      {props.content.isCentred && !isBeside ? (
        <CentredContent {...props} />
      ) : (
        <NonCentredContent {...props} isBeside={isBeside} />
      )}
    </View>
  );
}

const Logo = ({ variant }: { variant: MessageContent['logoVariant'] }) => (
  <SVG
    type="LogoWithTitle"
    svgProps={{ width: 192, height: 32, testID: 'SvgLogo' }}
    customProps={{ variant }}
  />
);

type ParagraphProps = Pick<LayoutProps, 'onLinkPress'> & {
  html: string;
  text: string;
  style: TextStyle;
  color: string;
};

/** The HTML text wins over the plain one. */
function Paragraph({ html, text, style, color, onLinkPress }: ParagraphProps) {
  if (html) {
    return (
      <Html
        html={html}
        fontStyle={{ ...style, color }}
        tagsStyles={{ p: { margin: 0, color }, a: { color }, h1: { ...styles.h1, color } }}
        onLinkPress={(_, href) => onLinkPress(href)}
      />
    );
  }
  return text ? <Text style={[style, { color }]}>{text}</Text> : null;
}

const Title = ({ content: { texts, colours } }: LayoutProps) =>
  texts.title ? (
    <Text role="heading" style={[styles.title, { color: colours.title || colors.ink500 }]}>
      {texts.title}
    </Text>
  ) : null;

const FirstParagraph = ({ content: { texts, colours }, onLinkPress }: LayoutProps) => (
  <Paragraph
    html={texts.htmlParagraph}
    text={texts.paragraph}
    style={globalStyles.tinyRegularFont}
    color={colours.paragraph || colors.ink400}
    onLinkPress={onLinkPress}
  />
);

const SecondParagraph = ({
  content: { texts, colours },
  onLinkPress,
  style,
}: LayoutProps & { style: TextStyle }) => (
  <Paragraph
    html={texts.secondaryHtmlParagraph}
    text={texts.secondaryParagraph}
    style={style}
    color={colours.secondaryParagraph || colors.ink400}
    onLinkPress={onLinkPress}
  />
);

type ButtonsProps = LayoutProps & { atStart?: boolean };

const Buttons = ({ content, onButtonPress, onDismissPress, atStart = false }: ButtonsProps) => (
  <View style={[styles.buttons, atStart && styles.buttonsAtStart]}>
    <Button
      testID="MainButton"
      hugType={atStart ? 'mini' : 'centered'}
      text={content.mainButton}
      onPress={onButtonPress}
      style={[styles.mainButton, atStart && styles.atStart]}
    />
    <Link
      testID="DismissButton"
      text={content.dismissButton}
      onPress={onDismissPress}
      textStyle={[globalStyles.miniLightFont, { color: content.dismissColour ?? colors.ink400 }]}
    />
  </View>
);

const Media = ({ content, width }: { content: MessageContent; width: number }) => (
  <MediaComponent
    mediaType={content.mediaType}
    mediaWidth={width}
    image={content.image}
    lottie={content.lottie}
    videoUrl={content.videoUrl}
    videoAutoPlay={false}
  />
);

function CentredContent(props: LayoutProps) {
  const { content } = props;
  const { width, isTablet } = useLayout();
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
          {content.isLogoVisible && <Logo variant={content.logoVariant} />}
          <Title {...props} />
          <FirstParagraph {...props} />
        </View>
        <View testID="MediaContainer" style={styles.centredMedia}>
          <Media content={content} width={width - 2 * margin} />
        </View>
        <SecondParagraph {...props} style={globalStyles.miniRegularFont} />
      </ScrollView>
      <View style={[styles.centredFoot, { paddingHorizontal: margin }]}>
        <Buttons {...props} />
      </View>
    </View>
  );
}

/** A phone that is lower has no room for the logo. */
const LOGO_HEIGHT = 812;

function NonCentredContent({ isBeside, ...props }: LayoutProps & { isBeside: boolean }) {
  const { content } = props;
  const { width, height, isTablet } = useLayout();
  const { top, bottom } = useSafeAreaInsets();
  const mediaWidth = isBeside ? width / 2 : width;
  const pictureHeight = Math.min(isTablet ? 480 : 320, Math.round(height * 0.42));
  // A picture fills any room, below the status bar too. A video has a shape of its own.
  const videoHeight = Math.min(top + Math.round((width * 9) / 16), Math.round(height / 2));
  const isVideo = content.mediaType === 'video';
  const showsLogo = content.isLogoVisible && (isTablet || height >= LOGO_HEIGHT);

  const texts = (
    <>
      {showsLogo && <Logo variant={content.logoVariant} />}
      <Title {...props} />
      <FirstParagraph {...props} />
      <SecondParagraph {...props} style={globalStyles.tinyRegularFont} />
    </>
  );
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
        <Media content={content} width={mediaWidth} />
      </View>
      {isTablet ? (
        <View
          testID="TabletContainer"
          style={[styles.tablet, isBeside && { paddingTop: top }, { paddingBottom: bottom }]}
        >
          {scrollable(<Buttons {...props} atStart={isBeside} />)}
        </View>
      ) : (
        <View
          testID="PhoneContainer"
          style={[styles.phone, { paddingBottom: bottom + spacing[16] }]}
        >
          {scrollable()}
          <Buttons {...props} />
        </View>
      )}
    </View>
  );
}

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
  atStart: { alignSelf: 'flex-start' },
});
