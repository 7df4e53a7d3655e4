import { useMemo, type ReactNode } from 'react';
import {
  StyleSheet,
  Text as PressableText,
  View,
  type GestureResponderEvent,
  type TextStyle,
} from 'react-native';

import { followContentLink } from '@/core/links/destination';
import { useFonts } from '@/platform/fonts';
import { colors, fontSize, lineHeight, spacing } from '@/theme';
import { getItalicFonts } from '@/theme/fonts';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { Pressable, pressableWords } from '../buttons/Pressable';
import { isBlock, parseHtml, type HtmlElement, type HtmlNode } from './parseHtml';
import { Text } from './Text';

type HtmlProps = {
  html: string;
  /** Replaces the whole default style of each tag it names. */
  tagsStyles?: Record<string, TextStyle>;
  /** Laid over the base text style, property by property. */
  fontStyle?: TextStyle;
  /**
   * Takes the place of opening the link. `null` for a text inside a control, which takes every press:
   * its links are plain words.
   */
  onLinkPress?: ((event: GestureResponderEvent, href: string) => void) | null;
};

type LinkPress = NonNullable<HtmlProps['onLinkPress']>;

const openLink: LinkPress = (_, href) => void followContentLink(href);

const defaultTagsStyles: Record<string, TextStyle> = {
  p: { color: colors.ink500, margin: 0 },
  span: {
    ...fontFamilyStyles.fontRegular,
    fontSize: fontSize.zunyTiny,
    lineHeight: lineHeight.zunyTiny,
    letterSpacing: 10,
    color: colors.ink500,
  },
  a: { color: colors.ink500 },
};

/** What the words of a tag look like before any style. */
const wordStyles: Record<string, TextStyle> = {
  a: { textDecorationLine: 'underline' },
  b: fontFamilyStyles.fontSemiBold,
  strong: fontFamilyStyles.fontSemiBold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
};

/** Size and outer space of the blocks that have their own, as multiples of the text size. */
const blockSizes: Record<string, { size?: number; space: number } | undefined> = {
  p: { space: 1 },
  ul: { space: 1 },
  ol: { space: 1 },
  blockquote: { space: 1 },
  h1: { size: 2, space: 0.67 },
  h2: { size: 1.5, space: 0.83 },
  h3: { size: 1.17, space: 1 },
  h4: { size: 1, space: 1.33 },
  h5: { size: 0.83, space: 1.67 },
  h6: { size: 0.67, space: 2.33 },
};

/** The style of a block, given that of the text around it and the one set for its tag. */
function blockStyle(tag: string, inherited: TextStyle, tagStyle?: TextStyle): TextStyle {
  const textSize = inherited.fontSize ?? fontSize.zunyTiny;
  const { size = 1, space = 0 } = blockSizes[tag] ?? {};
  const ownSize = Math.round(size * textSize);
  const heading = blockSizes[tag]?.size && {
    ...fontFamilyStyles.fontSemiBold,
    fontSize: ownSize,
    lineHeight: Math.round(ownSize * 1.35),
  };
  // The spaces of neighbours add up here, so each gives half. And as the margin of a side wins over
  // the general one, only one of them may stand.
  const margin = tagStyle?.margin === undefined && {
    marginVertical: Math.round((space * ownSize) / 2),
  };
  return { ...inherited, ...wordStyles[tag], ...heading, ...margin, ...tagStyle };
}

const TEXT_PROPERTY = /^(color$|font|includeFont|letterSpacing|lineHeight|text|writing)/;

/** Blocks are boxes with texts in them: the texts take their part of the style, the box the rest. */
function splitStyle(style: TextStyle) {
  const entries = Object.entries(style);
  return {
    text: Object.fromEntries(entries.filter(([key]) => TEXT_PROPERTY.test(key))) as TextStyle,
    box: Object.fromEntries(entries.filter(([key]) => !TEXT_PROPERTY.test(key))),
  };
}

const ITALICS = /<(i|em)\b/i;
const NO_FONTS = {};

/** Phones find no italics in a family that the app has loaded: theirs are families of their own. */
function useItalics(html: string) {
  const files = useMemo(() => (ITALICS.test(html) ? getItalicFonts() : NO_FONTS), [html]);
  const canDraw = useFonts(files);
  return ({ fontStyle, fontFamily }: TextStyle): TextStyle | false => {
    if (fontStyle !== 'italic') return false;
    const isBold = fontFamily === fontFamilyStyles.fontSemiBold.fontFamily;
    const family = isBold ? 'SofiaPro-SemiBoldItalic' : 'SofiaPro-Italic';
    return { fontStyle: 'normal', ...(canDraw && { fontFamily: family }) };
  };
}

/** Draws a fragment of HTML as native text. */
export function Html({ html, tagsStyles, fontStyle, onLinkPress = openLink }: HtmlProps) {
  const nodes = useMemo(() => parseHtml(html ?? ''), [html]);
  const drawItalic = useItalics(html ?? '');
  const styles: Record<string, TextStyle> = { ...defaultTagsStyles, ...tagsStyles };

  const drawWords = (node: HtmlNode, key: number, inherited: TextStyle): ReactNode => {
    if (typeof node === 'string') return node;
    if (node.tag === 'br') return '\n';
    const { tag, href, children } = node;
    const isLink = href && onLinkPress;
    const look = (tag !== 'a' || isLink) && { ...wordStyles[tag], ...styles[tag] };
    const full = { ...inherited, ...look };
    const words = (
      <Text key={key} style={[look, drawItalic(full)]}>
        {children.map((child, position) => drawWords(child, position, full))}
      </Text>
    );
    if (!isLink) return words;
    return (
      <PressableText
        key={key}
        role="link"
        {...pressableWords}
        onPress={(event) => onLinkPress(event, href)}
      >
        {words}
      </PressableText>
    );
  };

  const drawListItem = (
    list: HtmlElement,
    item: HtmlElement,
    position: number,
    inherited: TextStyle,
  ) => {
    const { text, box } = splitStyle({ ...inherited, ...styles.li });
    return (
      <View key={position} style={[layout.listItem, box]}>
        <Text style={[text, drawItalic(text)]}>{list.tag === 'ol' ? `${position + 1}.` : '•'}</Text>
        <View style={layout.listItemContent}>{drawBlocks(item.children, text)}</View>
      </View>
    );
  };

  const drawBlock = (element: HtmlElement, key: number, inherited: TextStyle) => {
    const { tag, href, children } = element;
    const { text, box } = splitStyle(blockStyle(tag, inherited, styles[tag]));
    const content =
      tag === 'ul' || tag === 'ol'
        ? children
            .filter(isBlock)
            .map((item, position) => drawListItem(element, item, position, text))
        : drawBlocks(children, text);
    if (!href || !onLinkPress) {
      return (
        <View key={key} style={box}>
          {content}
        </View>
      );
    }
    return (
      <Pressable key={key} role="link" style={box} onPress={(event) => onLinkPress(event, href)}>
        {content}
      </Pressable>
    );
  };

  /** Words that follow each other flow together in one text; each block stands by itself. */
  const drawBlocks = (siblings: HtmlNode[], inherited: TextStyle): ReactNode[] => {
    const drawn: ReactNode[] = [];
    let words: HtmlNode[] = [];
    const endWords = () => {
      // A line break at the end of a block opens no further line; one by itself is an empty line.
      const last = words.at(-1);
      if (typeof last === 'object' && last.tag === 'br') {
        words[words.length - 1] = words.length > 1 ? '' : ' ';
      }
      if (words.length > 0) {
        drawn.push(
          <Text key={drawn.length} style={[inherited, drawItalic(inherited)]}>
            {words.map((word, position) => drawWords(word, position, inherited))}
          </Text>,
        );
      }
      words = [];
    };
    for (const node of siblings) {
      if (isBlock(node)) {
        endWords();
        drawn.push(drawBlock(node, drawn.length, inherited));
      } else if (node !== '') {
        words.push(node);
      }
    }
    endWords();
    return drawn;
  };

  return (
    <View>
      {drawBlocks(nodes, {
        ...globalStyles.tinyRegularFont,
        ...globalStyles.colorInk500,
        ...fontStyle,
      })}
    </View>
  );
}

const layout = StyleSheet.create({
  listItem: { flexDirection: 'row', gap: spacing[8] },
  listItemContent: { flex: 1 },
});
