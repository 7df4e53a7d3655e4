/*
 * Lays the stores out in two columns, each tile with a logo, a name and the donation rate. The
 * list does not scroll by itself, as it lies inside the scrolling list of `InstoreMainPage`, which
 * also gives the side margins.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { CachedLogoImage } from '@/components/pictures/CachedLogoImage';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { InstoreScreenStrings } from '@/strings/instore';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { InstoreRetailer } from './types';

/**
 * Sets the width and height of the logo alike; `contain` fits logos of other shapes inside without
 * cutting them.
 */
const LOGO_SIZE = 56;

/** The stores that give a donation for what is paid with a linked card. */
export function RetailerTab({ retailers }: { retailers: InstoreRetailer[] }) {
  const { width, isTabletWindow } = useLayout();
  // Two tiles have to leave room for the margins and the gap. On a phone 360 wide a tile gets 180
  // - 24 = 156, so two take 312 and 48 remain: 16 for each page margin and 16 between the tiles,
  // if the margin is 16.
  const tileWidth = isTabletWindow ? 232 : width / 2 - spacing[24];
  // Logged on mounting and not on a press, so it is also sent when the page opens on this tab.
  useEffect(() => {
    Analytics.inStore('dashboardRetailerTapped');
  }, []);

  return (
    <FlatList
      testID="RetailerTab"
      data={retailers}
      keyExtractor={({ id }) => String(id)}
      numColumns={2}
      renderItem={({ item: { logo, name, percentage } }) => (
        <View style={[styles.tile, { width: tileWidth }]}>
          <View style={styles.logo}>
            <CachedLogoImage
              type="brand"
              width={LOGO_SIZE}
              height={LOGO_SIZE}
              resizeMode="contain"
              source={logo ? { uri: logo } : null}
            />
          </View>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.rate}>{InstoreScreenStrings.donationsInfo(percentage)}</Text>
        </View>
      )}
      ItemSeparatorComponent={Gap}
      scrollEnabled={false}
      columnWrapperStyle={styles.row}
      // A list inside a list has no content container.
      style={styles.grid}
    />
  );
}

/**
 * Declared below its user, which works because `RetailerTab` reads it while rendering, after the
 * module has been evaluated.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * With an odd number of stores the last row has one tile, which `space-between` leaves at the
 * left.
 */
const styles = StyleSheet.create({
  grid: { paddingVertical: spacing[32] },
  gap: { height: spacing[16] },
  row: { justifyContent: 'space-between' },
  tile: {
    padding: spacing[12],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
    backgroundColor: colors.white,
  },
  logo: {
    alignSelf: 'flex-start',
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
  },
  name: {
    ...globalStyles.preminiSemiBoldFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[8],
  },
  rate: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk400 },
});
