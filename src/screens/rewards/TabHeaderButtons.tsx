import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';

import { HeaderRewards, HeaderRewardsState } from './HeaderRewards';
import { HeaderSteakState, HeaderStreak } from './HeaderStreak';

/** The streak, for those who take part, and the way to the stamp cards on a tab's first page. */
export function TabHeaderButtons() {
  const takesPart = useAppSelector(
    ({ experiments }) => experiments['mobile-experiment-streaks']?.variantName === 'Treatment',
  );
  const hasCardLinking = useAppSelector((state) => state.featureToggle['mobile-card-linking']);
  const { pageMargin } = useLayout();
  return (
    <View style={[styles.buttons, { marginRight: pageMargin }]}>
      {takesPart && (
        <HeaderStreak
          defaultState={HeaderSteakState.Other}
          onPress={() => navigate(ROUTES.StreaksStack)}
        />
      )}
      {hasCardLinking === true && <HeaderRewards defaultState={HeaderRewardsState.Other} />}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
