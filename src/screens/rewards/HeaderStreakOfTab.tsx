/*
 * Puts the streak button into a tab's header, set in by the page margin, if the store has the
 * member in the experiment's 'Treatment' variant. A press opens the streaks stack.
 */
import { View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';

import { HeaderSteakState, HeaderStreak } from './HeaderStreak';

/** The streak in the header of a tab's first page, for those who take part. */
export function HeaderStreakOfTab() {
  // An experiment that is absent from the store gives undefined, which counts as not taking part.
  const takesPart = useAppSelector(
    ({ experiments }) => experiments['mobile-experiment-streaks']?.variantName === 'Treatment',
  );
  const { pageMargin } = useLayout();
  if (!takesPart) return null;
  return (
    <View style={{ marginRight: pageMargin }}>
      <HeaderStreak
        defaultState={HeaderSteakState.Other}
        onPress={() => navigate(ROUTES.StreaksStack)}
      />
    </View>
  );
}
