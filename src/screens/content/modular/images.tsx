/*
 * Draws the picture blocks of a content page: a logo, a single picture and a grid of columns with
 * texts and buttons. Each works out its size in numbers from the room in `platform`, because a
 * remote picture has no size before it has loaded. The single picture and the columns share
 * `LinkedPicture`, which turns a picture with a destination into a link; the logo is drawn without
 * one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { contentColour } from '@/core/content/colours';
import { makeImagePath } from '@/core/content/pictures';
import { processDestinationUrl } from '@/core/links/destination';
import type { ContentAsset } from '@/core/api/ContentCacheClient';
import { colors, spacing } from '@/theme';
import { globalStyles, sidePadding } from '@/theme/textStyles';

import { CachedImage } from '../CachedImage';
import type { BlockProps, ModularPlatform } from './blocks';

type Picture = { image?: ContentAsset | null };

/** A picture has no words of its own in the content; editors name its file after what it shows. */
const nameOf = (image?: ContentAsset | null) => image?.filename.replace(/\.\w+$/, '');

type LinkedPictureProps = {
  image?: ContentAsset | null;
  destination?: string | null;
  width: number;
  height: number;
  testID: string;
  resizeMode?: 'contain' | 'cover';
  onLoad?: (size: { width: number; height: number }) => void;
};

/** A picture that leads somewhere when the content says where. */
function LinkedPicture({
  image,
  destination,
  width,
  height,
  testID,
  resizeMode = 'contain',
  onLoad,
}: LinkedPictureProps) {
  // Read out in place of the picture: "how it works.png" gives "how it works". Without an image it
  // is `undefined`.
  const name = nameOf(image);
  const picture = (
    <CachedImage
      testID="CachedImage"
      source={{ uri: makeImagePath(image) }}
      resizeMode={resizeMode}
      onLoad={onLoad}
      style={[styles.whole, { width, height }]}
    />
  );
  // An empty destination counts as none, so the picture is announced as an image and does not
  // react to a press.
  if (!destination) {
    return (
      <View testID={testID} accessible role="img" aria-label={name} style={styles.picture}>
        {picture}
      </View>
    );
  }
  return (
    <Pressable
      testID={testID}
      role="link"
      aria-label={name}
      onPress={() => processDestinationUrl(destination)}
      activeOpacity={0.8}
      style={styles.picture}
    >
      {picture}
    </Pressable>
  );
}

/** The side padding counts several times: the logo is to stay small, but in view in any window. */
const logoWidth = ({ width, isTablet, isLandscape }: ModularPlatform) => {
  // A larger count leaves a smaller logo: a phone takes off 14 paddings, an upright tablet 4 and
  // one on its side 7. In a narrow window the difference can fall below zero, which is why
  // `spacing[64]` is the least width.
  const paddings = isTablet ? (isLandscape ? 7 : 4) : 14;
  return Math.max(width - paddings * sidePadding, spacing[64]);
};

export function LogoImage({ data: { image }, platform }: BlockProps<Picture>) {
  // The height is a fixed 0.6 of the width, and "contain" fits a logo of another shape inside that
  // box.
  const width = logoWidth(platform);
  return (
    <CachedImage
      source={{ uri: makeImagePath(image) }}
      resizeMode="contain"
      style={{ width, height: 0.6 * width }}
    />
  );
}

export type GeneralImageEntry = Picture & {
  imageWidth?: number | null;
  imageHeight?: number | null;
  padding?: number | null;
  destination?: string | null;
};

export function GeneralImage({ data, platform }: BlockProps<GeneralImageEntry>) {
  const { image, imageWidth, imageHeight, padding, destination } = data;
  // Without a size in the content, the picture's own counts once it is known.
  const [loadedRatio, setLoadedRatio] = useState(0.6);
  // The content's size counts when both numbers are there and not 0, which also keeps the division
  // from a zero width. 600 by 300 gives 0.5; with one number missing, the ratio starts at 0.6 and
  // changes when the picture has loaded.
  const ratio = imageWidth && imageHeight ? imageHeight / imageWidth : loadedRatio;
  // The padding is kept free on both sides: 343 with a padding of 16 leaves 311. The height
  // follows from this width, so the shape of the picture is kept.
  const width = platform.width - 2 * (padding ?? 0);
  return (
    <LinkedPicture
      testID="generalImageTouchable"
      image={image}
      destination={destination}
      width={width}
      height={Math.round(width * ratio)}
      onLoad={(natural) => natural.width > 0 && setLoadedRatio(natural.height / natural.width)}
    />
  );
}

type ImageColumn = Picture & {
  title?: string | null;
  subtitle?: string | null;
  callToAction?: boolean | null;
  buttonText?: string | null;
  destination?: string | null;
};

type ImageColumnsEntry = { columns?: ImageColumn[] | null; fontColour?: string | null };

/**
 * Used for the space between rows and in the sum for the column width, so that both directions
 * match.
 */
const COLUMN_GAP = spacing[8];
/** In a column's title. */
const LONG_WORD = 88;

/**
 * Five items in rows of two give three rows, the last with one item; no items give no rows.
 * `length` must be at least 1. The comma in `<Item,>` keeps the type parameter from being read as
 * a JSX tag.
 */
const inRows = <Item,>(items: Item[], length: number) =>
  Array.from({ length: Math.ceil(items.length / length) }, (_, row) =>
    items.slice(row * length, (row + 1) * length),
  );

export function ImageColumns({ data, platform }: BlockProps<ImageColumnsEntry>) {
  const { fontScale } = useLayout();
  // Larger system text makes words wider, so fewer columns fit: 343 / 88 gives 3 at a scale of 1,
  // but 343 / 176 gives 1 at a scale of 2.
  const fitting = Math.floor(platform.width / (LONG_WORD * fontScale));
  // Two columns are the rule, and four need a tablet with room for them. A tablet where 3 fit
  // still gets 2, and where none fits the outer `Math.max` keeps 1, since 0 would break the
  // division below.
  const perRow = Math.max(1, Math.min(fitting, platform.isTablet && fitting >= 4 ? 4 : 2));
  // Gaps lie between columns alone, so two columns share the width less one gap. The space left
  // over in a full row is then just what `space-between` hands out.
  const width = (platform.width - (perRow - 1) * COLUMN_GAP) / perRow;
  const color = contentColour(data.fontColour) ?? colors.ink500;

  // The picture leads to the destination whether or not there is a button. The button needs the
  // flag, its words and a destination, so none appears that would lead nowhere.
  const drawColumn = (column: ImageColumn, key: number) => {
    const { image, title, subtitle, callToAction, buttonText, destination } = column;
    return (
      <View key={key} testID="modularImageColumnsContainer" style={[styles.column, { width }]}>
        <LinkedPicture
          testID="modularImageColumnsTouchable"
          image={image}
          destination={destination}
          width={width}
          height={width}
          resizeMode="cover"
        />
        {title ? (
          <Text testID="modularImageColumnsText" style={[styles.columnTitle, { color }]}>
            {title}
          </Text>
        ) : null}
        {subtitle ? (
          <Text testID="modularImageColumnsSubtitle" style={[styles.columnSubtitle, { color }]}>
            {subtitle}
          </Text>
        ) : null}
        {callToAction && buttonText && destination ? (
          <Button
            testID="imageColumnButton"
            hugType="centered"
            text={buttonText}
            onPress={() => processDestinationUrl(destination)}
            style={styles.columnButton}
          />
        ) : null}
      </View>
    );
  };

  // Columns without a picture go before the rows are made, so they leave no hole; their texts and
  // buttons go with them.
  const shown = (data.columns ?? []).filter(({ image }) => image);
  return (
    <View style={styles.columns}>
      {inRows(shown, perRow).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map(drawColumn)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { maxWidth: '100%' },
  // Inside something narrower, the whole picture stays in view.
  whole: { maxWidth: '100%' },
  columns: { width: '100%', gap: COLUMN_GAP },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { gap: spacing[8] },
  columnTitle: { ...globalStyles.baseMediumFont, textAlign: 'center' },
  columnSubtitle: { ...globalStyles.baseRegularFont, textAlign: 'center' },
  // In line with its neighbours, whose texts may be longer.
  columnButton: { marginTop: 'auto' },
});
