import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the tab bar covers of a page, or, above the tabs, the edge of the phone. */
export function useBottomRoom() {
  const { bottom } = useSafeAreaInsets();
  return useContext(BottomTabBarHeightContext) ?? bottom;
}
