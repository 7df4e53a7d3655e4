/*
 * Draws a pressable row with texts on the left and a chevron on the right. It keeps no state: the
 * caller decides whether the highlighted line shows and what a press does. Optional lines are left
 * out as a whole, so that they leave no gap behind.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { Icon } from '@/components/pictures/Icon';
import { SVG, SvgType } from '@/components/illustrations';
import { Text } from '@/components/texts/Text';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type FeatureCardProps = {
  showAttentionGrabber: boolean;
  /**
   * Needed even when the line is hidden; it is then not drawn.
   */
  attentionGrabberText: string;
  title: string;
  /**
   * An empty string leaves the paragraph out. An empty text element would still take up a line and
   * a gap.
   */
  paragraph: string;
  onPress: () => void;
};

/** The row that opens a summary of the member's donations. */
export function FeatureCard({
  showAttentionGrabber,
  attentionGrabberText,
  title,
  paragraph,
  onPress,
}: FeatureCardProps) {
  const { pageMargin } = useLayout();
  // The pressed style stands last, because it has to replace the card's white background.
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { paddingHorizontal: pageMargin },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.texts}>
        {showAttentionGrabber && (
          <View style={styles.grabber}>
            <SVG type={SvgType.Sparkles} />
            <Text style={[globalStyles.preminiSemiBoldFont, globalStyles.colorSemanticInformation]}>
              {attentionGrabberText}
            </Text>
          </View>
        )}
        <Text style={[globalStyles.tinyMediumFont, globalStyles.colorInk500]}>{title}</Text>
        {paragraph !== '' && (
          <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>{paragraph}</Text>
        )}
      </View>
      <Icon iconSet="zuny-icons" name="chevron-right" size={height[16]} color={colors.ink500} />
    </Pressable>
  );
}

/**
 * The texts take the room that the icon leaves, so a long title wraps instead of pushing the
 * chevron off the row.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[16],
    paddingVertical: spacing[24],
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.ink50 },
  texts: { flex: 1, gap: spacing[4] },
  grabber: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
});
