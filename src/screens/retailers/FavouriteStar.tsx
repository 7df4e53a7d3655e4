import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { SVG } from '@/components/illustrations';
import { FavouriteButtonStrings } from '@/strings/favourites';
import { spacing } from '@/theme';

type FavouriteStarProps = {
  /** Of the retailer. */
  name: string;
  isFavourite: boolean;
  onPress?: () => void;
  /** Of the touch area, which fills the top right corner of its parent. */
  size: number;
  testID?: string;
  drawingTestID?: string;
};

/** Lies beside what it marks, never inside: a screen reader would not find it there. */
export function FavouriteStar({
  name,
  isFavourite,
  onPress,
  size,
  testID,
  drawingTestID,
}: FavouriteStarProps) {
  const { addLinkText, removeLinkText } = FavouriteButtonStrings.accessibility;
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={isFavourite ? removeLinkText(name) : addLinkText(name)}
      onPress={onPress}
      activeOpacity={0.5}
      style={[styles.corner, { width: size, height: size }]}
    >
      <SVG type="Favourite" customProps={{ isFavourite, testID: drawingTestID }} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'flex-end',
    padding: spacing[8],
  },
});
