/*
 * Draws the small menu card that offers help with donations and the claim of a missing one.
 * DonationMenu builds both rows through Entry, which adds the press handling and the accessibility
 * role around DonationMenuItem, the plain row of icon, title and arrow. The card holds no state
 * and does not close itself: a press goes straight to the handler passed in, and whoever shows the
 * card has to take it away.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Divider } from '@/components/lists/Divider';
import type { GlyphName } from '@/components/pictures/glyphMaps';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { isIOS } from '@/core/config/device';
import { DonationStrings } from '@/strings/donations';
import { borderRadius, colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type DonationMenuItemProps = {
  iconComponent: ReactElement;
  title: string;
  arrowComponent: ReactElement;
};

/**
 * Has no press handling of its own, so it needs a pressable parent to act as a menu entry. The
 * title takes the width that is left, which pushes the arrow to the right edge.
 */
export const DonationMenuItem = ({
  iconComponent,
  title,
  arrowComponent,
}: DonationMenuItemProps) => (
  <View style={styles.item}>
    {iconComponent}
    <Text style={styles.title}>{title}</Text>
    {arrowComponent}
  </View>
);

type EntryProps = {
  /**
   * Tied to the one icon set that Entry passes to Icon, so a glyph name from another set fails to
   * compile.
   */
  icon: GlyphName<'zuny-icons'>;
  title: string;
  arrow: ReactElement;
  onPress: () => void;
};

const Entry = ({ icon, title, arrow, onPress }: EntryProps) => (
  <Pressable
    // An iPhone's reader has no word for entries of a menu.
    role={isIOS() ? 'button' : 'menuitem'}
    aria-label={title}
    onPress={onPress}
    activeOpacity={0.5}
  >
    <DonationMenuItem
      iconComponent={
        <Icon iconSet="zuny-icons" name={icon} size={height[24]} color={colors.ink500} />
      }
      title={title}
      arrowComponent={arrow}
    />
  </Pressable>
);

/**
 * Shared by both arrows. The const assertion keeps the set name a literal type instead of a plain
 * string. It holds neither a name nor a style, so spreading it after the name overrides nothing.
 * Inside Entry the prop of the same name hides it.
 */
const arrow = { iconSet: 'zuny-icons', size: height[16], color: colors.ink500 } as const;

type DonationMenuProps = { onPressHelp: () => void; onPressClaim: () => void };

/** Help about donations. The tip on its edge points up at what opened it. */
export const DonationMenu = ({ onPressHelp, onPressClaim }: DonationMenuProps) => (
  <View role="menu" style={styles.card}>
    <View style={styles.tip} />
    <Entry
      icon="bank-details"
      title={DonationStrings.headerLinkText}
      arrow={<Icon name="chevron-right" {...arrow} />}
      onPress={onPressHelp}
    />
    <View style={styles.divider}>
      <Divider type="solid" />
    </View>
    <Entry
      icon="donations-missing"
      title={DonationStrings.claimMissingDonation}
      // Turned, the glyph is the arrow of a page outside the app.
      arrow={<Icon name="search-populate" {...arrow} style={styles.outwards} />}
      onPress={onPressClaim}
    />
  </View>
);

/**
 * The tip is a 12 by 12 square turned by 45 degrees. With its top at -6 its centre lies on the
 * card's upper edge, so half of it stands out as a triangle while the other half merges with the
 * card, which has the same white. Change size and offset together.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    padding: spacing[16],
    backgroundColor: colors.white,
    borderRadius: borderRadius[4],
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 16,
    shadowOpacity: 0.16,
    elevation: 8,
  },
  tip: {
    position: 'absolute',
    top: -6,
    right: spacing[32],
    width: 12,
    height: 12,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  item: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing[12] },
  title: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk500,
    flex: 1,
    marginHorizontal: spacing[12],
  },
  divider: { paddingVertical: spacing[12] },
  outwards: { transform: [{ rotate: '90deg' }] },
});
