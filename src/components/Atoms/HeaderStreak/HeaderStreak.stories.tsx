/*
 * Shows the header streak inside the app frame, which gives it the store and a navigator. render
 * then centres it in an area with a background of its own, as the frame's card is transparent.
 */
import { Alert, Platform, StyleSheet } from 'react-native';

import { choice, controls, fn } from '@/catalogue/controls';
import { FullArea, type Presentation, type Story } from '@/catalogue/framework';
import { withAppFrame } from '@/catalogue/withAppFrame';
import { HeaderSteakState, HeaderStreak } from '@/screens/rewards/HeaderStreak';
import { colors } from '@/theme';

export default {
  title: 'Atoms/HeaderStreak',
  component: HeaderStreak,
  decorators: [withAppFrame],
  argTypes: controls(
    choice(
      'defaultState',
      [HeaderSteakState.Homepage, HeaderSteakState.Other, HeaderSteakState.Update],
      'The default state of the streak component',
    ),
    fn('onPress', 'Used to determine the onPress action', { required: true }),
  ),
} satisfies Presentation<typeof HeaderStreak>;

/** The toolkit's own alert does nothing in a browser. */
const showAlert = (title: string) =>
  Platform.OS === 'web' ? window.alert(title) : Alert.alert(title);

/**
 * A press goes to showAlert, which picks the alert for the platform. The arrow function delays
 * that call until the press; a bare showAlert(...) would run while the module loads.
 */
export const Basic: Story<typeof HeaderStreak> = {
  args: { defaultState: HeaderSteakState.Update, onPress: () => showAlert('Component Pressed') },
  render: (args) => (
    <FullArea style={styles.centred}>
      <HeaderStreak {...args} />
    </FullArea>
  ),
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.ink100 },
});
