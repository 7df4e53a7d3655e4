/*
 * Shows the title, the amount raised and an optional count, and opens the help menu right below
 * its control. Pressing the control measures its place in the window and makes the overlay
 * visible; the measured position becomes the height of an empty spacer that pushes the menu down.
 * Two pieces of state work together: one says whether the menu is open, the other where it starts,
 * and the menu is drawn only when both are there.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { Overlay } from '@/components/overlays/Overlay';
import { Icon } from '@/components/pictures/Icon';
import { LINE_SLOP, Text } from '@/components/texts/Text';
import { DonationStrings } from '@/strings/donations';
import { colors, height, spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { DonationMenu } from './DonationMenu';

type DonationsListHeaderProps = {
  donationheaderTitle: string;
  /** As display text. */
  amountRaised: string;
  /** The count is left out when it is missing. */
  totalDonations?: number;
  onPressHelp: () => void;
  onPressClaim: () => void;
};

/** What has been raised so far, and the menu with the ways to help. */
export function DonationsListHeader({
  donationheaderTitle,
  amountRaised,
  totalDonations,
  onPressHelp,
  onPressClaim,
}: DonationsListHeaderProps) {
  const { isTabletDevice } = useLayout();
  // Attached to the pressable control only so that its place can be measured when the menu opens.
  const control = useRef<View>(null);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  /** Where the menu begins: known once the control has been measured. */
  const [menuTop, setMenuTop] = useState<number>();

  const openMenu = () => {
    // The menu starts one gap below the control: a control at y 100 that is 24 high gives 124 plus
    // spacing[8]. Measuring at each press matters, since the control may have moved since the last
    // one.
    control.current?.measureInWindow((_x, y, _width, controlHeight) =>
      setMenuTop(y + controlHeight + spacing[8]),
    );
    // Does not wait for the measurement. On the first opening the overlay stays empty until the
    // position is known; on later ones the previous position serves until the new one arrives.
    setIsMenuOpen(true);
  };
  // Leaves the measured position in place; only the visibility changes.
  const closeMenu = () => setIsMenuOpen(false);

  // The count is compared with undefined and not tested for truth, so a total of 0 still gets its
  // line.
  return (
    <View testID="donationHeader">
      <View style={styles.top}>
        <Text style={styles.title}>{donationheaderTitle}</Text>
        <Pressable
          ref={control}
          testID="helpAndClaimButton"
          role="button"
          aria-expanded={isMenuOpen}
          hitSlop={LINE_SLOP}
          onPress={openMenu}
          activeOpacity={0.5}
          style={styles.control}
        >
          <View testID="helpAndClaimConatiner" style={styles.help}>
            <Icon
              iconSet="zuny-icons"
              name="semantic-info"
              size={height[24]}
              color={textColors.information}
            />
            <Text style={styles.helpText}>{DonationStrings.helpAndClaim}</Text>
          </View>
        </Pressable>
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {amountRaised}
      </Text>
      {totalDonations !== undefined && (
        <View style={styles.count}>
          <Text style={styles.countText}>
            <Text style={globalStyles.miniSemiBoldFont}>{totalDonations}</Text>{' '}
            {DonationStrings.totalDonation(totalDonations)}
          </Text>
        </View>
      )}
      <Overlay
        accessibilityLabel={DonationStrings.helpAndClaim}
        testID="MenuModal"
        visible={isMenuOpen}
        onClose={closeMenu}
      >
        {menuTop !== undefined && (
          <View style={[styles.window, isTabletDevice && styles.tabletWindow]}>
            <View style={[styles.aboveMenu, { height: menuTop }]} />
            <View style={isTabletDevice && styles.tabletMenu}>
              <DonationMenu
                onPressHelp={() => {
                  // DonationMenu only reports the press, so the overlay has to be closed from
                  // here.
                  closeMenu();
                  onPressHelp();
                }}
                onPressClaim={() => {
                  onPressClaim();
                  closeMenu();
                }}
              />
            </View>
          </View>
        )}
      </Overlay>
    </View>
  );
}

/**
 * The spacer above the menu can shrink while the menu cannot: in a window 600 high, a start at 400
 * and a menu of 300 leave the spacer 300, and the menu ends at the window's edge. The pointer
 * settings let touches beside and above the menu pass through to what the overlay has behind it.
 * On tablets the menu is 400 wide at most and keeps to the right, under the control.
 */
const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: spacing[8],
  },
  title: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500, flexShrink: 1 },
  amount: {
    ...globalStyles.zunyXlSemiBoldFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[4],
    marginBottom: spacing[8],
  },
  count: { borderLeftWidth: 4, borderLeftColor: colors.primary, paddingLeft: spacing[12] },
  countText: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  // The menu's arrow stands at the right, also when the control has a line of its own.
  control: { marginLeft: 'auto' },
  help: { flexDirection: 'row', alignItems: 'center', gap: spacing[4] },
  helpText: {
    ...globalStyles.miniRegularFont,
    color: textColors.information,
    textDecorationLine: 'underline',
  },
  window: { flex: 1, paddingHorizontal: spacing[16], pointerEvents: 'box-none' },
  tabletWindow: { paddingHorizontal: spacing[24] },
  // Gives way to a menu that would else leave the window, in large letters on a small phone.
  aboveMenu: { flexShrink: 1, pointerEvents: 'none' },
  tabletMenu: { width: 400, maxWidth: '100%', alignSelf: 'flex-end' },
});
