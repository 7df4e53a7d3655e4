import { StyleSheet, View } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { spacing } from '@/theme';

import { HeaderSteakState, HeaderStreak } from './HeaderStreak';

/** The streak in the header of a tab's first page, for those who take part. */
export function HeaderStreakOfTab() {
  const takesPart = useAppSelector(
    ({ experiments }) => experiments['mobile-experiment-streaks']?.variantName === 'Treatment',
  );
  if (!takesPart) return null;
  return (
    <View style={styles.place}>
      <HeaderStreak
        defaultState={HeaderSteakState.Other}
        onPress={() => navigate(ROUTES.StreaksStack)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginRight: spacing[16] } });
