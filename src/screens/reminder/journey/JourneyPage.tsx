/*
 * Lays out a page of the journey: texts above a large picture in a scroll view, and below it a bar
 * with the progress and the button. It keeps no state and does not navigate; onPress decides what
 * the button does, while cta gives only its label. Tablets and phones get different pictures,
 * sized by the height from useLayout.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { StepProgress } from '@/components/carousels/StepProgress';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import type { JourneyLink, JourneyPicture } from '@/core/reminder/journey';
import { Picture } from '@/platform/picture';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { BottomBar } from '../BottomBar';

/**
 * Callers spread a whole page of the content into these props, so the names of the text, picture
 * and cta fields have to match those of the content.
 */
type JourneyPageProps = {
  /** Begins the test identifiers of its parts. */
  name: 'DREnableWelcomeScreen' | 'DREnableScreen';
  /**
   * Counts from one and goes with the fixed total of two in the progress display; a further page
   * would need both changed.
   */
  step: 1 | 2;
  headingText: string | null;
  subheadingText: string | null;
  backgroundImage: JourneyPicture;
  /**
   * May be null, in which case the button is drawn with an empty label.
   */
  cta: JourneyLink;
  onPress: () => void;
  /** Stands above the heading. */
  logo?: ReactNode;
  /** Stands below the texts. */
  children?: ReactNode;
};

/** What both pages of the journey look like: texts, a large picture, and the way on. */
export function JourneyPage({
  name,
  step,
  headingText,
  subheadingText,
  backgroundImage,
  cta,
  onPress,
  logo,
  children,
}: JourneyPageProps) {
  // Both heights below are shares of this one with an upper limit. At 800 the ground is 144
  // instead of 160 and the picture 320; at 600 they are 120 and 240, so the picture rises above
  // the ground.
  const { height, isTabletDevice } = useLayout();
  // Added to the top padding so that the first line stays clear of the status bar or a notch.
  const { top } = useSafeAreaInsets();
  return (
    <View testID={`${name}Container`} style={styles.page}>
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingTop: top + spacing[24] }]}
      >
        <View style={styles.texts}>
          {logo}
          <Text role="heading" style={styles.heading}>
            {headingText}
          </Text>
          <Text style={styles.subheading}>{subheadingText}</Text>
          {children}
        </View>
        <View>
          <View style={[styles.ground, { height: Math.min(height * 0.2, 144) }]} />
          <Picture
            testID={`${name}Preview`}
            source={{ uri: isTabletDevice ? backgroundImage.tablet : backgroundImage.phone }}
            resizeMode="contain"
            style={{ height: Math.min(height * 0.4, 378) }}
          />
        </View>
      </ScrollView>
      <BottomBar>
        <View style={styles.steps}>
          <StepProgress totalSteps={2} activeStep={step} style={styles.fill} />
        </View>
        <Button
          testID={`${name}Button`}
          hugType="centered"
          text={cta?.label ?? ''}
          onPress={onPress}
        />
      </BottomBar>
    </View>
  );
}

/**
 * Growing content with space between pushes the texts up and the picture down on a tall screen,
 * yet still scrolls on a short one. The ground lies behind the picture because it is drawn first.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: spacing[24] },
  texts: { alignItems: 'center', gap: spacing[12], paddingHorizontal: spacing[24] },
  heading: { ...globalStyles.largeSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  subheading: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk400,
    textAlign: 'center',
  },
  ground: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: colors.canvas,
  },
  fill: { flex: 1 },
  steps: { flexDirection: 'row', alignSelf: 'center', width: 84 },
});
