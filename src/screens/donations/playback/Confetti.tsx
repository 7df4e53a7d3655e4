import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { useLayout } from '@/components/layout/useLayout';
import { colors } from '@/theme';

import { CIRCLE_SIZE } from './layout';

type Piece = {
  /** From the middle of the screen. */
  x: number;
  y: number;
  size: number;
  color: string;
  shape: 'disc' | 'ring' | 'strip';
  /** Degrees. */
  turn?: number;
  /** How far it moves with each page: what is nearer moves more. */
  depth: number;
};

const { primary, secondary, water, fire, grass, love } = colors;

/** Wherever they come to rest, none of them lies behind the circle. */
const PIECES: Piece[] = [
  { x: -150, y: -262, size: 22, color: secondary, shape: 'disc', depth: 26 },
  { x: -96, y: -300, size: 10, color: fire, shape: 'strip', turn: 30, depth: 40 },
  { x: 128, y: -286, size: 16, color: primary, shape: 'ring', depth: 34 },
  { x: 156, y: -262, size: 12, color: water, shape: 'disc', depth: 36 },
  { x: 60, y: -318, size: 9, color: grass, shape: 'strip', turn: -40, depth: 46 },
  { x: -162, y: 246, size: 14, color: love, shape: 'disc', depth: 28 },
  { x: -104, y: 286, size: 9, color: primary, shape: 'strip', turn: -25, depth: 36 },
  { x: 120, y: 276, size: 20, color: secondary, shape: 'ring', depth: 30 },
  { x: 168, y: 236, size: 9, color: fire, shape: 'strip', turn: 55, depth: 26 },
  { x: -300, y: -120, size: 26, color: water, shape: 'ring', depth: 30 },
  { x: 312, y: 96, size: 24, color: primary, shape: 'disc', depth: 36 },
  { x: 308, y: -150, size: 12, color: fire, shape: 'strip', turn: 15, depth: 50 },
  { x: -318, y: 130, size: 12, color: grass, shape: 'strip', turn: -60, depth: 44 },
];

const shapeOf = ({ shape, size, color }: Piece) => {
  if (shape === 'strip') {
    return { width: size, height: size * 2.4, borderRadius: size / 2, backgroundColor: color };
  }
  const round = { width: size, height: size, borderRadius: size / 2 };
  return shape === 'disc'
    ? { ...round, backgroundColor: color }
    : { ...round, borderWidth: size / 5, borderColor: color };
};

function DriftingPiece({ piece, progress }: { piece: Piece; progress: SharedValue<number> }) {
  const { x, y, depth, turn = 0 } = piece;
  const style = useAnimatedStyle(() => {
    // Every page swings them the other way, so that they never leave the screen.
    const swing = Math.sin((progress.get() * Math.PI) / 2);
    return {
      transform: [
        { translateX: x - swing * depth },
        { translateY: y + swing * depth * 0.3 },
        { rotate: `${turn + swing * 90}deg` },
      ],
    };
  });
  return <Animated.View style={[styles.piece, shapeOf(piece), style]} />;
}

/** On lower windows the circle reaches up to the controls. */
const LOWEST_WINDOW = 740;
/** How far from the window's foot a piece stays out of the button's way, wherever it drifts. */
const FOOTER_ROOM = 112;

/** Decorates the screen round the circle, and drifts as the pages turn. */
export function Confetti({ progress }: { progress: SharedValue<number> }) {
  const { height } = useLayout();
  if (height < LOWEST_WINDOW) return null;
  return (
    <View style={styles.layer}>
      {PIECES.filter(({ y }) => y < height / 2 - FOOTER_ROOM).map((piece) => (
        <DriftingPiece key={`${piece.x} ${piece.y}`} piece={piece} progress={progress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  piece: { position: 'absolute' },
});
