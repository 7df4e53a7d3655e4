/*
 * Shows a promotion whose height grows from nothing to that of its content, and shrinks back
 * before the parent hears of the closing. One animated value, `progress`, drives both the card's
 * height and the offset of its content. The content reports its size through `onLayout`, and that
 * size sets the range of both movements and the limit for the picture. A picture is drawn at once
 * if its size is passed, and measured first if not. Texts, button, picture and close control are
 * handed as elements to one of two arrangements, for phone or tablet.
 */
import { useEffect, useState, type ReactElement } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { enterCurve } from '@/components/layout/motion';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { contentColour } from '@/core/content/colours';
import { getPictureSize, Picture } from '@/platform/picture';
import type { PictureSize } from '@/platform/picture/types';
import { NavigationStrings } from '@/strings/navigation';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type CampaignCardProps = {
  /** The card unfolds when this turns true; it does not fold when it turns false. */
  visible: boolean;
  /** The card has its place from the start instead of unfolding, and moves nothing. */
  standsAtOnce?: boolean;
  /** Called once the card has folded after a press on its close control. */
  onClose: () => void;
  headingText: string;
  descriptionText?: string;
  buttonText?: string;
  /**
   * The button is drawn only when this and a `buttonText` that is not empty are both given.
   */
  buttonOnPress?: () => void;
  imageUri?: string;
  /** Found out when it is missing: the card then grows when the size is known. */
  imageSize?: PictureSize;
  /**
   * Goes through `contentColour` before it is used as a style.
   */
  backgroundColor: string;
  /** The device decides when it is missing. */
  isTablet?: boolean;
};

/**
 * The parts come ready-made; an arrangement only places them, and leaves out those that are
 * undefined.
 */
type ArrangementProps = {
  closeComponent: ReactElement;
  textComponent: ReactElement;
  buttonComponent?: ReactElement;
  imageComponent?: ReactElement;
};

/**
 * The lower row exists only for a button or a picture. Together they stand at its two ends, one
 * alone stands in the middle.
 */
const CampaignCardContentPhone = ({
  closeComponent,
  textComponent,
  buttonComponent,
  imageComponent,
}: ArrangementProps) => (
  <View testID="CampaignCardContentPhone">
    <View style={styles.row}>
      <View style={styles.fill}>{textComponent}</View>
      {closeComponent}
    </View>
    {(buttonComponent || imageComponent) && (
      <View
        style={[
          styles.phoneBottom,
          { justifyContent: buttonComponent && imageComponent ? 'space-between' : 'center' },
        ]}
      >
        {buttonComponent}
        {imageComponent}
      </View>
    )}
  </View>
);

/**
 * The picture's column keeps its room even when it is empty, so the texts get 4 of 9 shares of
 * what the close control leaves.
 */
const CampaignCardContentTablet = ({
  closeComponent,
  textComponent,
  buttonComponent,
  imageComponent,
}: ArrangementProps) => (
  <View testID="CampaignCardContentTablet" style={styles.row}>
    <View style={styles.tabletTexts}>
      {textComponent}
      {buttonComponent && <View style={styles.tabletButton}>{buttonComponent}</View>}
    </View>
    <View style={styles.tabletImage}>{imageComponent}</View>
    {closeComponent}
  </View>
);

/** As large as the picture is, but no wider than the limit. */
export const fitPicture = ({ width, height: natural }: PictureSize, limit: number): PictureSize =>
  // In whole points: part of one would leave a line of the page's ground below the card.
  width <= limit
    ? { width, height: natural }
    : { width: limit, height: Math.round((natural * limit) / width) };

/**
 * `limit` is the greatest width in points; `name` is what a screen reader says in place of the
 * picture.
 */
type MeasuredPictureProps = { uri: string; name: string; size: PictureSize; limit: number };

/** Draws nothing for a picture that cannot be had. */
function MeasuredPicture({ uri, name, size, limit }: MeasuredPictureProps) {
  // Not reset here: the card gives each address a key of its own, so another picture starts
  // afresh.
  const [isBroken, setIsBroken] = useState(false);
  if (isBroken) return null;
  return (
    <View accessible role="img" aria-label={name}>
      <Picture
        source={{ uri }}
        resizeMode="contain"
        style={fitPicture(size, limit)}
        onError={() => setIsBroken(true)}
      />
    </View>
  );
}

async function measure(uri: string) {
  try {
    return await getPictureSize(uri);
  } catch (error) {
    console.warn('Campaign Card image ', uri, ' failed to load:', error);
    // Thrown on, so that the failure still reaches `useLoaded` and is not taken for a size.
    throw error;
  }
}

/**
 * The placeholder has the limit's width and no height: it holds the room sideways, and the card
 * grows downwards once the size is known. A failed measurement leaves nothing.
 */
function UnmeasuredPicture(props: Omit<MeasuredPictureProps, 'size'>) {
  const size = useLoaded(measure, props.uri);
  return (
    <Loaded of={size} placeholder={<View style={{ width: props.limit }} />} failure={null}>
      {(found) => <MeasuredPicture {...props} size={found} />}
    </Loaded>
  );
}

type CampaignPictureProps = Omit<MeasuredPictureProps, 'size'> & { size?: PictureSize };

const CampaignPicture = ({ size, ...props }: CampaignPictureProps) =>
  size ? <MeasuredPicture {...props} size={size} /> : <UnmeasuredPicture {...props} />;

/** A promotion that unfolds downwards between the rows of a list, and folds when it is closed. */
export function CampaignCard({
  visible,
  standsAtOnce = false,
  onClose,
  headingText,
  descriptionText,
  buttonText,
  buttonOnPress,
  imageUri,
  imageSize,
  backgroundColor,
  isTablet,
}: CampaignCardProps) {
  const layout = useLayout();
  // Made once, in the first render; a later change of `standsAtOnce` does not move it.
  const [progress] = useState(() => new Animated.Value(standsAtOnce ? 1 : 0));
  // A first guess until `onLayout` reports. The width already gives the picture a limit in the
  // first render.
  const [content, setContent] = useState<PictureSize>({ width: layout.width, height: 1 });
  // Keeps a second press from starting the fold anew, and gives a card that stood at once an
  // animated height while it folds.
  const [isFolding, setIsFolding] = useState(false);

  useEffect(() => {
    if (!visible) return;
    // The rows below move with the card, so its height itself is animated.
    Animated.timing(progress, {
      toValue: 1,
      duration: 700,
      easing: enterCurve,
      useNativeDriver: false,
    }).start();
  }, [visible, progress]);

  // Calls `onClose` only when `progress` has reached 0, so that the rows below have closed up
  // before the parent takes the card away. If the animation is stopped earlier, `finished` is
  // false and the parent is not told.
  const fold = () => {
    if (isFolding) return;
    setIsFolding(true);
    Animated.timing(progress, {
      toValue: 0,
      duration: 650,
      easing: Easing.in(Easing.cubic),
      useNativeDriver: false,
    }).start(({ finished }) => {
      // Released in either case, so that a fold which was cut short can be started again. The
      // parent must take a `standsAtOnce` card away in `onClose`: with the folding over, nothing
      // holds its height at 0.
      setIsFolding(false);
      if (finished) onClose();
    });
  };

  // Maps the progress onto points. Half way, with content 200 high, the card is 100 high and its
  // content's top is at -100, so the lower edges of both stay together and the content seems to
  // slide out from above.
  const animate = (outputRange: [number, number]) =>
    progress.interpolate({ inputRange: [0, 1], outputRange });
  // A card that stands at once lies in the normal flow until it folds. The others keep their
  // animated height even when unfolded, and follow content that grows through the measured
  // `content.height`.
  const isMoving = isFolding || !standsAtOnce;
  // An explicit false holds on a tablet, too; only a missing value asks the device.
  const isWide = isTablet ?? layout.isTabletDevice;
  const Arrangement = isWide ? CampaignCardContentTablet : CampaignCardContentPhone;
  // Half of the measured width less a gap, so that texts or button keep the other half. Never
  // below 0, which a very narrow card would otherwise give.
  const pictureLimit = Math.max(content.width / 2 - spacing[32], 0);

  return (
    <Animated.View
      testID="CampaignCard"
      style={[styles.card, isMoving && { height: animate([0, content.height]) }]}
    >
      <Animated.View
        testID="CampaignCardContent"
        style={[
          styles.content,
          { backgroundColor: contentColour(backgroundColor), paddingHorizontal: layout.pageMargin },
          // The picture stands on the card's lower edge.
          !imageUri && !isWide && styles.padded,
          isMoving && [styles.moving, { top: animate([-content.height, 0]) }],
        ]}
        onLayout={({ nativeEvent }) => {
          // Reported for each frame in which the card moves, too.
          const { width, height } = nativeEvent.layout;
          // Handing back the old object lets React skip the render; a new one for each report
          // would draw the whole card again in every frame.
          setContent((old) =>
            old.width === width && old.height === height ? old : { width, height },
          );
        }}
      >
        <Arrangement
          closeComponent={
            <Pressable
              role="button"
              aria-label={NavigationStrings.close}
              hitSlop={spacing[16]}
              onPress={fold}
              style={styles.close}
            >
              <Icon iconSet="zuny-icons" name="close" size={16} color={colors.ink500} />
            </Pressable>
          }
          textComponent={
            <>
              <Text numberOfLines={2} role="heading" style={styles.heading}>
                {headingText}
              </Text>
              {descriptionText ? <Text style={styles.description}>{descriptionText}</Text> : null}
            </>
          }
          buttonComponent={
            buttonText && buttonOnPress ? (
              <Button
                testID="CampaignCardButton"
                hugType="premini"
                text={buttonText}
                onPress={buttonOnPress}
                minHeight={spacing[24]}
                style={styles.button}
              />
            ) : undefined
          }
          imageComponent={
            imageUri ? (
              <CampaignPicture
                key={imageUri}
                name={headingText}
                uri={imageUri}
                size={imageSize}
                limit={pictureLimit}
              />
            ) : undefined
          }
        />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * `moving` takes the content out of the flow, so that the card's changing height does not squeeze
 * it and `onLayout` reports its full height. `card` must cut off what overflows, or the content
 * would show above the card while it slides.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  content: { paddingTop: spacing[16] },
  padded: { paddingBottom: spacing[16] },
  moving: { position: 'absolute', left: 0, right: 0 },
  row: { flexDirection: 'row' },
  fill: { flex: 1 },
  phoneBottom: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[8],
    marginTop: spacing[12],
  },
  tabletTexts: {
    flex: 4,
    justifyContent: 'center',
    alignItems: 'flex-start',
    // As much as above: the texts may be higher than the picture.
    paddingBottom: spacing[16],
  },
  tabletButton: { marginTop: spacing[16] },
  tabletImage: { flex: 5, justifyContent: 'flex-end', alignItems: 'flex-end' },
  close: { alignSelf: 'flex-start', marginLeft: spacing[16] },
  heading: { ...globalStyles.tinySemiBoldFont, ...globalStyles.colorInk500 },
  description: {
    ...globalStyles.preminiRegularFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[4],
  },
  button: { flexShrink: 1, paddingVertical: spacing[8], paddingHorizontal: spacing[24] },
});
