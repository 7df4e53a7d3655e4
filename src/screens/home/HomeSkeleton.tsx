/*
 * Draws a grey-box version of the home content inside one Skeleton: a carousel placeholder, then a
 * white category card with a line of text and two tiles. It takes no props and reads only the page
 * margin from the layout.
 */
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { LoadingContent } from '@/components/loading/LoadingContent';
import { LoadingText } from '@/components/loading/LoadingText';
import { Skeleton } from '@/components/loading/Skeleton';
import { TenancyCarouselSkeleton } from '@/screens/content';
import { borderRadius, colors, spacing } from '@/theme';

/** Stands where the content will appear, in the shape that it mostly has. */
export function HomeSkeleton() {
  const { pageMargin } = useLayout();
  return (
    <Skeleton testID="LoadingIndicator">
      <TenancyCarouselSkeleton />
      <View style={[styles.category, { marginHorizontal: pageMargin }]}>
        <LoadingText type="top" />
        <View style={styles.tiles}>
          <LoadingContent visible containerStyle={styles.tile} />
          <LoadingContent visible containerStyle={styles.tile} />
        </View>
      </View>
    </Skeleton>
  );
}

/**
 * The two tiles need 320 points plus the gap. React Native doesn't shrink row children by default,
 * so in a narrower card the hidden overflow cuts the second tile at the edge.
 */
const styles = StyleSheet.create({
  category: {
    marginTop: spacing[24],
    padding: spacing[16],
    borderRadius: borderRadius[4],
    backgroundColor: colors.white,
  },
  tiles: { flexDirection: 'row', gap: spacing[8], overflow: 'hidden', marginTop: spacing[16] },
  tile: { width: 160, height: 120, borderRadius: borderRadius[4] },
});
