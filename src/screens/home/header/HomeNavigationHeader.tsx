/*
 * Sets the member's profile at the left and the header buttons at the right of one row. The layout
 * hook supplies the side margin and the top padding. A press on the profile dispatches the action
 * that opens the drawer, while the experiment flag is only passed through to the buttons.
 */
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { HeaderButtons } from '@/screens/rewards';
import { RouterStrings } from '@/strings/navigation';
import { colors, spacing } from '@/theme';

import { HomeProfileContainer } from './HomeProfileContainer';

/** The top of the home list. */
export function HomeNavigationHeader({ inStreaksExperiment }: { inStreaksExperiment: boolean }) {
  // Actions bubble up from the nearest navigator, so opening the drawer works only while a drawer
  // navigator is somewhere above this header.
  const navigation = useNavigation();
  const { byWidth, pageMargin } = useLayout();
  return (
    <View
      style={[
        styles.header,
        {
          paddingHorizontal: pageMargin,
          paddingTop: byWidth(spacing[12], spacing[16], spacing[16]),
        },
      ]}
    >
      <HomeProfileContainer
        accessibilityLabel={RouterStrings.accessibility.accountIconLink}
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
      <HeaderButtons place="Homepage" inStreaksExperiment={inStreaksExperiment} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: spacing[2],
    backgroundColor: colors.primary,
  },
});
