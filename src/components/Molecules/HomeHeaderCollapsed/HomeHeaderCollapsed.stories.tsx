/*
 * Catalogue entry for the compact header that appears or hides according to scrolling. The story
 * recreates the surroundings it needs: a scroll view writes its vertical offset into an animated
 * value, and the header reads that same value. A coloured block stands where the expanded header
 * would be.
 */
import { useState } from 'react';
import { Animated, ScrollView, Text, View } from 'react-native';

import { controls, other, property } from '@/catalogue/controls';
import { FullArea, type Presentation, type Story } from '@/catalogue/framework';
import { HomeHeaderCollapsed } from '@/components/headers/HomeHeaderCollapsed';
import { colors } from '@/theme';

export default {
  title: 'Molecules/HomeHeaderCollapsed',
  component: HomeHeaderCollapsed,
  argTypes: controls(
    property('title', 'Title to display, left aligned.'),
    property(
      'amountRaised',
      'The amount to display, right aligned. Expects format of {x.xx} returned from the api.',
    ),
    property(
      'headerHeight',
      'The height of the expanded header. Uses this value to calculate when to show/hide.',
    ),
    other(
      'scrollPosition',
      'Animated.Value',
      'The current scroll position. Uses this value to calculate when to show/hide.',
      { summary: 'Animated.Value' },
    ),
    property('backgroundColor', 'The background colour of the header'),
  ),
} satisfies Presentation<typeof HomeHeaderCollapsed>;

export const Basic: Story<typeof HomeHeaderCollapsed> = (args) => {
  // The lazy initialiser creates the animated value once and keeps it across renders; a new one
  // per render would lose the scroll offset.
  const [scrollPosition] = useState(() => new Animated.Value(0));
  return (
    <FullArea>
      <HomeHeaderCollapsed {...args} scrollPosition={scrollPosition} />
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrollPosition.setValue(nativeEvent.contentOffset.y)}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <View style={{ height: 246, backgroundColor: colors.primary }}>
          <Text>Header</Text>
        </View>
        <View style={{ height: 1000 }} />
      </ScrollView>
    </FullArea>
  );
};
Basic.args = {
  title: "YOU'VE RAISED",
  amountRaised: '£12,345.67',
  headerHeight: 246,
  backgroundColor: '#FFD44A',
};
