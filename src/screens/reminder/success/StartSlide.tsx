/*
 * Two slides that can open the reminder tour, both built from the same centred column, heading and
 * stylesheet. Neither takes props nor keeps state: their texts come from the string tables, and
 * the layout hook decides only the size of the heading. One slide shows an app icon with a success
 * badge and puts its heading first; the other shows a drawn map and puts the small line above the
 * heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { SVG, SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { AndroidDREnhancedOnboardingStrings as strings } from '@/strings/reminder';
import { colors, spacing } from '@/theme';
import { QBY_ICON } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

/**
 * The column may grow past the height it is given, since the style sets `flexGrow` and no fixed
 * height; short content is centred in the space left over.
 */
const Slide = ({ children }: { children: ReactNode }) => (
  <View style={styles.slide}>{children}</View>
);

/** Small enough on phones for each of its lines to stay whole. */
function Heading({ text }: { text: string }) {
  const { isWide } = useLayout();
  const font = isWide ? globalStyles.largeSemiBoldFont : globalStyles.baseSemiBoldFont;
  return (
    <Text role="heading" style={[font, styles.heading]}>
      {text}
    </Text>
  );
}

/** The tour begins with the good news that the reminder is on. */
export const SuccessStart = () => (
  <Slide>
    <View style={styles.icon}>
      <Image
        source={QBY_ICON}
        width={80}
        height={80}
        containerBackgroundColor={colors.ink500}
        containerStyle={styles.iconBox}
      />
      <View style={styles.badge}>
        <SVG type={SvgType.DecoratedSemanticSuccess} />
      </View>
    </View>
    <Heading text={strings.slideOne.heading} />
    <Text style={styles.subheading}>{strings.slideOne.subheading}</Text>
  </Slide>
);

/**
 * `as const` keeps 'round' a literal type, which the stroke props ask for; a plain object would
 * widen it to `string`. It is spread last in the paths below, so it would win over a stroke set
 * before it.
 */
const line = {
  stroke: colors.ink500,
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/**
 * Later paths are painted over earlier ones, so the order matters: panels, dashed route, pin, and
 * last the hole in the pin. The panels share their edges at x = 23 and x = 41; moving one of those
 * edges means changing both neighbours.
 */
const FoldedMap = () => (
  <Svg width={65} height={65} viewBox="0 0 65 65" fill="none">
    <Path d="M6 17l17-7v40L6 57z" fill={colors.secondary} {...line} />
    <Path d="M23 10l18 7v40l-18-7z" fill={colors.white} {...line} />
    <Path d="M41 17l18-7v40l-18 7z" fill={colors.secondary} {...line} />
    <Path d="M12 43c6-9 12-1 17-8" strokeDasharray="1 5" {...line} />
    <Path d="M38 37c-6-7-9-11-9-15a9 9 0 0 1 18 0c0 4-3 8-9 15z" fill={colors.primary} {...line} />
    <Path d="M35 22a3 3 0 0 1 6 0 3 3 0 0 1-6 0z" fill={colors.white} {...line} />
  </Svg>
);

export const PromoStart = () => (
  <Slide>
    <FoldedMap />
    <Text style={styles.subheading}>{strings.promo.title}</Text>
    <Heading text={strings.promo.heading} />
  </Slide>
);

/**
 * The slide centres its children, so `icon` is no wider than the picture, and the badge hangs from
 * that picture's top right corner. The negative offsets push it outwards over the edge.
 */
const styles = StyleSheet.create({
  slide: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[12],
    paddingHorizontal: spacing[16],
    paddingVertical: spacing[24],
  },
  icon: { marginBottom: spacing[16] },
  iconBox: { borderRadius: 14 },
  badge: { position: 'absolute', top: -spacing[16], right: -spacing[16] },
  heading: { ...globalStyles.colorInk500, textAlign: 'center' },
  subheading: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk400,
    textAlign: 'center',
  },
});
