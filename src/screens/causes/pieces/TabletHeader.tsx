/*
 * Draws the head of a cause's page: a placeholder while there is no cause, then the texts and an
 * optional button on the left with the logo on the right. Both forms take the page margin as side
 * padding and pass on onLayout, so a caller that measures the header also learns of a height that
 * changes when the cause replaces the placeholder.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { buildCauseAmount, CauseStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { LoadingCauseInformation } from './LoadingCauseInformation';
import { Location } from './Location';
import { WaveTexture } from './WaveTexture';

type TabletHeaderProps = {
  /** Missing while it loads. */
  cause?: {
    name?: string;
    location?: string;
    /**
     * Required like the supporters, whereas a loaded cause may lack its name, location or logo.
     */
    amountRaised: string;
    supporters: string;
    logoUrl?: { uri: string };
  };
  /** What stands in the larger letters. */
  emphasis: 'name' | 'amount';
  /**
   * With null the wrapper is left out too, so the column's gap adds no empty space under the
   * supporters.
   */
  button: ReactNode;
  onLayout: (event: LayoutChangeEvent) => void;
};

/**
 * These two styles trade places by emphasis: the name and the amount never both have the larger
 * one. They are built once, outside the component, since they depend on no props.
 */
const larger = [globalStyles.zuny2xlLightFont, globalStyles.colorInk500];
const smaller = [globalStyles.zunyxlLightFont, globalStyles.colorInk500];

/** The top of a cause's page on a tablet. */
export function TabletHeader({ cause, emphasis, button, onLayout }: TabletHeaderProps) {
  const { width, pageMargin } = useLayout();
  const sides = { paddingHorizontal: pageMargin };
  // Tests the cause as a whole, so one that has arrived without a name or logo still gets the real
  // header.
  if (!cause) {
    return (
      <View onLayout={onLayout} style={[styles.loading, sides]}>
        <LoadingCauseInformation imageAlign="right" imageSize="M" />
      </View>
    );
  }
  // A window 1336 wide gets a logo of 320; at 1335 it is 160.
  const logoSide = width >= 1336 ? 320 : 160;
  // The waves come first among the children so that the texts and the logo are painted over them.
  return (
    <View onLayout={onLayout} style={[styles.header, sides]}>
      <WaveTexture />
      <View testID="InfoContainer" style={styles.info}>
        <Text role="heading" style={emphasis === 'name' ? larger : smaller}>
          {cause.name}
        </Text>
        <Location text={cause.location} />
        <View>
          <Text style={emphasis === 'amount' ? larger : smaller}>
            {buildCauseAmount(cause.amountRaised)}
          </Text>
          <Text style={[globalStyles.tinyLightFont, globalStyles.colorInk500]}>
            {CauseStrings.headerSupporters(cause.supporters)}
          </Text>
        </View>
        {button && <View style={styles.button}>{button}</View>}
      </View>
      <Image
        source={cause.logoUrl}
        width={logoSide}
        height={logoSide}
        containerBackgroundColor={colors.white}
        placeHolderImageIcon="cause"
      />
    </View>
  );
}

/**
 * The texts keep to 60% of the row and space-between moves the logo to the far side. Hidden
 * overflow cuts the waves at the header's edge, and flex-start stops the button from stretching
 * across the column.
 */
const styles = StyleSheet.create({
  loading: {
    // That of the header, when the name takes one line.
    minHeight: 424,
    paddingVertical: spacing[80],
    backgroundColor: colors.secondaryCanvas,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing[80],
    overflow: 'hidden',
    backgroundColor: colors.secondary,
  },
  info: { width: '60%', gap: spacing[16] },
  button: { alignSelf: 'flex-start' },
});
