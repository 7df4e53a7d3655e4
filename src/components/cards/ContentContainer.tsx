import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '@/platform/picture';
import { colors, height, spacing, width } from '@/theme';

import { Breakpoint } from '../layout/Breakpoint';
import { CloseButton } from '../buttons/CloseButton';
import { curveLineImages } from './curveLineImages';
import { Gradient } from '../pictures/Gradient';
import type { ImageSource } from '../pictures/Image';

type Heights = Partial<Record<Breakpoint, number>>;

type ContentContainerProps = {
  imageSource?: ImageSource;
  content?: ReactNode;
  /** The content on the left, the picture on the right. */
  isLandscape?: boolean;
  breakpoint?: Breakpoint;
  /** Of the picture area, outside landscape. */
  imageHeightConfig?: Heights;
  /** The picture is as high as the content leaves it room, down to `SMALLEST_PICTURE`. */
  imageGivesWay?: boolean;
  /** Of the shadow. */
  gradientHeightConfig?: Heights;
  /** Darkens the top of the picture, so that what lies over it can be read. */
  showShadow?: boolean;
  showCurveLine?: boolean;
  onClosePress?: () => void;
  closeButtonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const heights = (phone: number, tablet: number): Heights => ({
  [Breakpoint.Breakpoint375]: phone,
  [Breakpoint.Breakpoint480]: phone,
  [Breakpoint.Breakpoint768]: tablet,
  [Breakpoint.Breakpoint1024]: tablet,
  [Breakpoint.Breakpoint1366]: tablet,
});

const IMAGE_HEIGHTS = heights(212, 360);
const SHADOW_HEIGHTS = heights(120, 200);
const SMALLEST_PICTURE = 96;

/** A large picture with a page's content under it, or beside it in landscape. */
export function ContentContainer({
  imageSource,
  content,
  isLandscape = false,
  breakpoint = Breakpoint.Breakpoint375,
  imageHeightConfig = IMAGE_HEIGHTS,
  imageGivesWay = false,
  gradientHeightConfig = SHADOW_HEIGHTS,
  showShadow = false,
  showCurveLine = false,
  onClosePress,
  closeButtonStyle,
  containerStyle,
  imageStyle,
  contentContainerStyle,
  testID = 'ContentContainer',
}: ContentContainerProps) {
  const [areaHeight, setAreaHeight] = useState(0);

  return (
    <View
      testID={testID}
      style={[styles.whole, isLandscape && styles.wholeLandscape, containerStyle]}
    >
      <View
        testID={`${testID}-ImageWrapper`}
        onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height)}
        style={
          isLandscape
            ? styles.half
            : [
                styles.above,
                { height: imageHeightConfig[breakpoint] },
                imageGivesWay && styles.givingWay,
              ]
        }
      >
        <Picture
          testID={`${testID}-Image`}
          source={imageSource}
          resizeMode="cover"
          style={[styles.picture, imageStyle]}
        />
        {showShadow && (
          <Gradient
            style={[styles.shadow, { height: gradientHeightConfig[breakpoint] }]}
            linearGradientProps={{ gradientUnits: 'userSpaceOnUse' }}
            startStopProps={{ stopColor: '#000' }}
            endStopProps={{ stopColor: '#000', stopOpacity: 0 }}
          />
        )}
        {showCurveLine && (
          <Picture
            source={curveLineImages[breakpoint]}
            resizeMode="stretch"
            accessible={false}
            style={
              isLandscape ? [styles.curveLandscape, { width: areaHeight }] : styles.curvePortrait
            }
          />
        )}
      </View>
      <View
        testID={`${testID}-ContentWrapper`}
        style={[
          styles.content,
          isLandscape && [styles.half, styles.contentLandscape],
          !isLandscape && (imageGivesWay ? styles.contentFirst : styles.contentPortrait),
          contentContainerStyle,
        ]}
      >
        {content}
      </View>
      {onClosePress && (
        <View style={[styles.close, closeButtonStyle]}>
          <CloseButton showBackground showLabel={false} onPress={onClosePress} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, flexDirection: 'column' },
  wholeLandscape: { flexDirection: 'row-reverse' },
  above: { width: '100%' },
  // First of all the picture: the content shrinks only once this has reached its least height.
  givingWay: { flexShrink: 1000, minHeight: SMALLEST_PICTURE },
  half: { width: '50%' },
  picture: { width: '100%', height: '100%' },
  shadow: { position: 'absolute', left: 0, top: 0, width: '100%', opacity: 0.7 },
  curvePortrait: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '100%',
    height: height[32],
  },
  /** The same picture on its side: as long as the area is high, along the edge to the content. */
  curveLandscape: {
    position: 'absolute',
    left: 0,
    top: 0,
    height: width[32],
    transformOrigin: 'top left',
    transform: [{ translateX: width[32] }, { rotate: '90deg' }],
  },
  content: { backgroundColor: colors.white, alignItems: 'center' },
  contentPortrait: { flex: 1 },
  contentFirst: { flexGrow: 1, flexShrink: 1 },
  contentLandscape: { justifyContent: 'center' },
  close: { position: 'absolute', right: spacing[16] },
});
