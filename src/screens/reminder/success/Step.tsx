/*
 * One step of the tour: a count, a heading and an HTML text above an area that holds either an
 * animation or a still picture. The parent tells through `isCurrent` when the step is reached, and
 * from then on the animation stays mounted. The animation plays once, then a dark overlay offers
 * to play it again, and that press is also reported to the parent. Low screens get smaller texts,
 * while the animation measures its own area to choose how it is fitted.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { SVG, SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { Html } from '@/components/texts/Html';
import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { VectorAnimation, type VectorAnimationHandle } from '@/platform/vectorAnimation';
import { AndroidDREnhancedOnboardingStrings as strings } from '@/strings/reminder';
import { colors, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

/**
 * Only the count line uses this total. It is not derived from the steps that are drawn, so it has
 * to change together with their number.
 */
const STEP_COUNT = 3;

/**
 * A step has exactly one of the two media. The `?: undefined` halves make the type checker refuse
 * both at once, yet let the component destructure both names without first asking which kind it
 * has.
 */
export type StepContent = {
  heading: string;
  /** HTML. */
  subheading: string;
} & ({ animation: object; picture?: undefined } | { animation?: undefined; picture: number });

type StepProps = StepContent & {
  /** Counted from 1. */
  position: number;
  /**
   * Turning true for the first time mounts the animation; turning false again does not remove it.
   */
  isCurrent: boolean;
  /** There is little height: the texts leave it to the media. */
  isLow: boolean;
  /**
   * Padding above the count. It comes last in the header's style list and so holds for low headers
   * too.
   */
  topSpace: number;
  /**
   * Called on a press of the replay overlay, not when the animation first plays.
   */
  onReplay: () => void;
};

/**
 * Width divided by height: at a width of 330 the picture gets 330 / 1.1 = 300 in height.
 * `maxHeight` cuts that to the media area where there is less room, and 'contain' then shrinks the
 * picture instead of cropping it.
 */
const PICTURE_RATIO = 1.1;

/** Explains one thing about the reminder. An animation begins when the member first comes to it. */
export function Step({
  heading,
  subheading,
  animation,
  picture,
  position,
  isCurrent,
  isLow,
  topSpace,
  onReplay,
}: StepProps) {
  const { width } = useLayout();
  // Starts as true for a step that is current from its first drawing. It is never set back, so
  // coming back to a step does not start its animation anew.
  const [wasSeen, setWasSeen] = useState(isCurrent);
  // Setting state while drawing makes React draw this component again at once, before its
  // children. The `!wasSeen` check ends that after one extra pass; without it the drawing would
  // loop.
  if (isCurrent && !wasSeen) setWasSeen(true);
  return (
    <View style={styles.step}>
      <View style={[styles.header, isLow && styles.lowHeader, { paddingTop: topSpace }]}>
        <Text style={styles.count}>{strings.step(position, STEP_COUNT)}</Text>
        <Text role="heading" style={[styles.heading, isLow && globalStyles.tinySemiBoldFont]}>
          {heading}
        </Text>
        <Html
          html={subheading}
          fontStyle={isLow ? globalStyles.preminiRegularFont : globalStyles.miniRegularFont}
          tagsStyles={tags}
        />
      </View>
      <View style={styles.media}>
        {animation && wasSeen && <ReplayableAnimation source={animation} onReplay={onReplay} />}
        {picture && (
          <Picture
            source={picture}
            resizeMode="contain"
            style={[styles.picture, { height: width / PICTURE_RATIO }]}
          />
        )}
      </View>
    </View>
  );
}

function ReplayableAnimation({ source, onReplay }: { source: object; onReplay: () => void }) {
  const animation = useRef<VectorAnimationHandle>(null);
  // Set when the animation reports its end, and cleared by a replay; the overlay exists only in
  // between.
  const [isOver, setIsOver] = useState(false);
  // In a low area, as on small phones and tablets, the reminder itself would be cut off.
  const [isLow, setIsLow] = useState(false);

  // The overlay is taken away without unmounting the animation, so the ref still points to the
  // same player and `play` can be called on it directly.
  const replay = () => {
    onReplay();
    setIsOver(false);
    animation.current?.play();
  };
  // Filling the media area makes `onLayout` measure exactly the room the animation has. An area of
  // 360 by 200 counts as low and gets 'contain'; one of 360 by 400 gets 'cover', as does a square.
  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent: { layout } }) => setIsLow(layout.width > layout.height)}
    >
      <VectorAnimation
        ref={animation}
        source={source}
        loop={false}
        resizeMode={isLow ? 'contain' : 'cover'}
        style={StyleSheet.absoluteFill}
        onAnimationFinish={() => setIsOver(true)}
      />
      {isOver && (
        <Pressable role="button" onPress={replay} style={styles.overlay}>
          <SVG type={SvgType.AutoPlay} />
          <Text style={styles.replay}>{strings.replay}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Keyed by the HTML tag each style applies to: `span` marks the emphasised words within the
 * regular text of `p`. The `as const` keeps 'center' from widening to `string`.
 */
const tags = {
  span: fontFamilyStyles.fontSemiBold,
  p: { ...fontFamilyStyles.fontRegular, margin: 0, textAlign: 'center' as const },
};

/**
 * The picture and the animation are positioned absolutely and lend `media` no height, so
 * `minHeight` keeps it from collapsing when the texts take up the room.
 */
const styles = StyleSheet.create({
  step: { flexGrow: 1 },
  header: {
    alignItems: 'center',
    gap: spacing[8],
    paddingHorizontal: spacing[24],
    paddingBottom: spacing[24],
  },
  lowHeader: { gap: spacing[4], paddingBottom: spacing[12] },
  count: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400 },
  heading: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  media: {
    flexGrow: 1,
    minHeight: 200,
    overflow: 'hidden',
    backgroundColor: colors.monoCanvas,
  },
  picture: { position: 'absolute', bottom: 0, width: '100%', maxHeight: '100%' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  replay: { ...globalStyles.tinySemiBoldFont, ...globalStyles.colorWhite },
});
