import { useId } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, {
  Defs,
  LinearGradient,
  Rect,
  Stop,
  type LinearGradientProps,
  type StopProps,
  type SvgProps,
} from 'react-native-svg';

type GradientProps = {
  /** Sets the size and the place. */
  style?: StyleProp<ViewStyle>;
  svgProps?: SvgProps;
  linearGradientProps?: LinearGradientProps;
  startStopProps?: StopProps;
  endStopProps?: StopProps;
};

/** A box that fades from one colour to another, from top to bottom unless told otherwise. */
export function Gradient({
  style,
  svgProps,
  linearGradientProps,
  startStopProps,
  endStopProps,
}: GradientProps) {
  // In a browser all drawings of a page share their ids, so each gradient needs one of its own.
  const ownId = useId();
  const id = linearGradientProps?.id ?? ownId;
  return (
    <View style={[styles.untouchable, style]}>
      <Svg width="100%" height="100%" {...svgProps}>
        <Defs>
          <LinearGradient x1="0%" y1="0%" x2="0%" y2="100%" {...linearGradientProps} id={id}>
            <Stop offset={0} {...startStopProps} />
            <Stop offset={1} {...endStopProps} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
