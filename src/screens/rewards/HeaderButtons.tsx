import { StyleSheet, View } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';

import { HeaderRewards, HeaderRewardsState } from './HeaderRewards';
import { HeaderSteakState, HeaderStreak } from './HeaderStreak';

type HeaderButtonsProps = { place: 'Homepage' | 'Other'; inStreaksExperiment: boolean };

/** The streak, for those who take part, and the way to the stamp cards for those without a tab for them. */
export function HeaderButtons({ place, inStreaksExperiment }: HeaderButtonsProps) {
  const hasCardLinking = useAppSelector((state) => state.featureToggle['mobile-card-linking']);
  return (
    <View style={styles.buttons}>
      {inStreaksExperiment && (
        <HeaderStreak
          defaultState={HeaderSteakState[place]}
          onPress={() => navigate(ROUTES.StreaksStack)}
        />
      )}
      {hasCardLinking === true && <HeaderRewards defaultState={HeaderRewardsState[place]} />}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'flex-start' } });
