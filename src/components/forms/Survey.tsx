/*
 * Shows a question with two thumbs and keeps the answer in the state of `Survey`. A press sets
 * that answer and then calls the caller's callback; the next render derives everything else from
 * it: the look of both thumbs, which one counts as checked, the feedback text and whether the link
 * shows. The answer lives only here, so it is gone when the component unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';

import { SurveyStrings } from '@/strings/shared';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Link } from '../buttons/Link';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../texts/Text';
import { useAnnouncement } from '../messages/useAnnouncement';

type SurveyProps = {
  title: string;
  onAgreePress?: () => void;
  onDisagreePress?: () => void;
  agreeText?: string;
  disagreeText?: string;
  disagreeLinkText?: string;
  /**
   * The link needs a thumb down, this callback and a `disagreeLinkText` that isn't empty; without
   * one of the three it is left out.
   */
  onDisagreeLinkPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Starts as `none`. Once a thumb has been pressed it only moves between the other two, as nothing
 * sets it back.
 */
type Answer = 'none' | 'agreed' | 'disagreed';

/**
 * The keys are also the first part of each thumb's test ID, so renaming one changes what the tests
 * have to look for.
 */
const thumbs = {
  Yellow: { thumb: colors.primary, border: colors.ink100, fill: colors.white },
  Grey: { thumb: colors.ink200, border: colors.ink100, fill: colors.white },
  Green: {
    thumb: colors.semanticSuccess,
    border: colors.semanticSuccess,
    fill: colors.colorSemanticSuccessFill,
  },
  Red: {
    thumb: colors.semanticError,
    border: colors.semanticError,
    fill: colors.semanticErrorFill,
  },
};

/**
 * Picks both looks from the one answer, so the thumbs can't disagree. With `agreed`, the upper row
 * of IDs reads `GreenThumbsUp` and `GreyThumbsDown`; with `none`, both are yellow.
 */
const looks: Record<Answer, Record<'Up' | 'Down', keyof typeof thumbs>> = {
  none: { Up: 'Yellow', Down: 'Yellow' },
  agreed: { Up: 'Green', Down: 'Grey' },
  disagreed: { Up: 'Grey', Down: 'Red' },
};

type ThumbButtonProps = {
  direction: 'Up' | 'Down';
  look: keyof typeof thumbs;
  selected: boolean;
  onPress: () => void;
};

/**
 * Both directions share the same two paths. For the thumb down they are mirrored: `scale(1 -1)`
 * turns y into -y and `translate(0 22)` moves the result back into the 22 high box, so a point at
 * y = 1.7 lands at 20.3. A new height for the drawing has to be changed in that transform too.
 */
function ThumbButton({ direction, look, selected, onPress }: ThumbButtonProps) {
  const { thumb, border, fill } = thumbs[look];
  const { thumbsUp, thumbsDown } = SurveyStrings.accessibility;
  return (
    <Pressable
      testID={`${look}Thumbs${direction}`}
      role="radio"
      aria-label={direction === 'Up' ? thumbsUp : thumbsDown}
      aria-checked={selected}
      onPress={onPress}
      activeOpacity={0.6}
      style={[styles.thumb, { borderColor: border, backgroundColor: fill }]}
    >
      <Svg width={25} height={22} viewBox="0 0 25 22">
        <G fill={thumb} transform={direction === 'Up' ? undefined : 'translate(0 22) scale(1 -1)'}>
          <Path d="M1.8 9.6h3.4a.8.8 0 0 1 .8.8v9.8a.8.8 0 0 1-.8.8H1.8a.8.8 0 0 1-.8-.8v-9.8a.8.8 0 0 1 .8-.8Z" />
          <Path d="M7.6 10.4 12.4 1.7c.3-.6.9-.8 1.5-.7 1.6.3 2.6 1.7 2.4 3.2l-.6 4.2h5.9c1.6 0 2.7 1.5 2.3 3l-2 7.6c-.3 1.2-1.3 2-2.5 2H9.2a1.6 1.6 0 0 1-1.6-1.6Z" />
        </G>
      </Svg>
    </Pressable>
  );
}

/** Asks a question that is answered with a thumb up or down. The answer can be changed. */
export function Survey({
  title,
  onAgreePress,
  onDisagreePress,
  agreeText,
  disagreeText,
  disagreeLinkText,
  onDisagreeLinkPress,
  containerStyle,
}: SurveyProps) {
  const [answer, setAnswer] = useState<Answer>('none');
  // Undefined before an answer, and also after one when the caller gave no text for it.
  const feedback = { none: undefined, agreed: agreeText, disagreed: disagreeText }[answer];
  useAnnouncement(feedback);

  // Nothing checks for an earlier answer, so a second press on the same thumb calls the callback
  // again.
  const agree = () => {
    setAnswer('agreed');
    onAgreePress?.();
  };
  // A change of mind calls only this side's callback. The caller isn't told that the earlier
  // answer is withdrawn, so it has to let the latest call count.
  const disagree = () => {
    setAnswer('disagreed');
    onDisagreePress?.();
  };

  // The feedback block depends on the answer and not on its text, so its top margin appears even
  // when there is no text to show.
  return (
    <View style={containerStyle}>
      <View style={styles.box}>
        <Text style={[globalStyles.preminiSemiBoldFont, styles.title]}>{title}</Text>
        <View role="radiogroup" aria-label={title} style={styles.thumbs}>
          <ThumbButton
            direction="Up"
            look={looks[answer].Up}
            selected={answer === 'agreed'}
            onPress={agree}
          />
          <ThumbButton
            direction="Down"
            look={looks[answer].Down}
            selected={answer === 'disagreed'}
            onPress={disagree}
          />
        </View>
      </View>
      {answer !== 'none' && (
        <View style={styles.feedback} aria-live="polite">
          <Text style={[globalStyles.preminiRegularFont, styles.feedbackText]}>{feedback}</Text>
          {answer === 'disagreed' && disagreeLinkText && onDisagreeLinkPress ? (
            <Link
              text={disagreeLinkText}
              onPress={onDisagreeLinkPress}
              textStyle={[globalStyles.preminiRegularFont, globalStyles.colorSemanticInformation]}
              containerStyle={styles.link}
            />
          ) : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    alignItems: 'center',
    padding: spacing[16],
    backgroundColor: colors.white,
    borderRadius: borderRadius[4],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
  },
  title: { color: colors.ink500, textAlign: 'center', marginBottom: spacing[16] },
  thumbs: { flexDirection: 'row', gap: spacing[16] },
  thumb: {
    width: spacing[48],
    height: spacing[48],
    borderRadius: spacing[24],
    borderWidth: borderWidth[1],
    alignItems: 'center',
    justifyContent: 'center',
  },
  feedback: { marginTop: spacing[24], alignItems: 'center' },
  feedbackText: { color: colors.ink500, textAlign: 'center' },
  link: { marginTop: spacing[8] },
});
