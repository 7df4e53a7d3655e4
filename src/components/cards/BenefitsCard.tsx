/*
 * Lays out media, a title and a subtitle as a card in one of three alignments. The same pair of
 * texts is used in each: placed directly in the card when stacked, or wrapped in a shrinking
 * column when set beside the media. The card's width grows with the font scale, but not beyond its
 * parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useLayout } from '../layout/useLayout';
import { Text } from '../texts/Text';

type BenefitsCardProps = {
  mediaComponent?: ReactNode;
  title?: string;
  subTitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /** "column" sets the media beside the texts, the others above them. */
  alignment?: 'center' | 'left' | 'column';
  columnTextContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Multiplied by the font scale, so larger letters get a wider card: at 1.5 it asks for 396, which
 * maxWidth then holds to the parent's width.
 */
const WIDTH = 264;

/** One benefit of a feature: a picture or glyph, a title and a subtitle. */
export function BenefitsCard({
  mediaComponent,
  title,
  subTitle,
  titleStyle,
  subTitleStyle,
  alignment = 'center',
  columnTextContainerStyle,
  containerStyle,
}: BenefitsCardProps) {
  const { fontScale } = useLayout();
  const texts = (
    <>
      <Text style={titleStyle}>{title}</Text>
      <Text style={subTitleStyle}>{subTitle}</Text>
    </>
  );
  // The alignment's style comes last, so containerStyle can change the width but not the direction
  // or the cross-axis alignment.
  return (
    <View
      testID="BenefitsCard"
      style={[styles.card, { width: WIDTH * fontScale }, containerStyle, styles[alignment]]}
    >
      {mediaComponent}
      {alignment === 'column' ? (
        <View style={[styles.textColumn, columnTextContainerStyle]}>{texts}</View>
      ) : (
        texts
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: '100%', justifyContent: 'center' },
  center: { flexDirection: 'column', alignItems: 'center' },
  left: { flexDirection: 'column', alignItems: 'flex-start' },
  column: { flexDirection: 'row', alignItems: 'center' },
  textColumn: { flexShrink: 1 },
});
