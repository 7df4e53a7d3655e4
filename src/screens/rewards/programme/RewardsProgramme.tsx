import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { useLayout } from '@/components/layout/useLayout';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { Loaded } from '@/components/loading/Loaded';
import { LoadingContainer } from '@/components/loading/LoadingContainer';
import { DummySearchBar } from '@/components/search/DummySearchBar';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { RewardScreenStrings as strings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';

import { RewardCompleteScreen } from './RewardCompleteScreen';
import { RewardsPremium } from './RewardsPremium';
import { redeemStampCard, useRewardsProgramme } from './useRewardsProgramme';

function openSearch() {
  Analytics.reward('tappedRetailerSearchField');
  navigate(ROUTES.RetailerSearchEntry);
}

type RewardsProgrammeProps = { route: { params?: { refresh?: boolean } } };

/** The member's stamp cards, and the prize draw that full ones are entered into. */
export function RewardsProgramme({ route }: RewardsProgrammeProps) {
  const { pageMargin } = useLayout();
  const paddingBottom = useBottomRoom();
  const { programme, refreshRewards, cancelApi } = useRewardsProgramme();

  const refresh = route.params?.refresh === true;
  const wasCutOff = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (refresh || wasCutOff.current) refreshRewards();
      return () => {
        wasCutOff.current = cancelApi();
      };
    }, [refresh, refreshRewards, cancelApi]),
  );

  const pullToRefresh = () => {
    Analytics.reward('refreshScreen');
    programme.reload();
  };

  return (
    <View style={styles.screen}>
      <View style={[styles.search, { paddingHorizontal: pageMargin }]}>
        <DummySearchBar
          placeholderText={strings.rewardSearchPlaceholderText}
          inputHeight={48}
          scrollPosition={310}
          onPress={openSearch}
        />
      </View>
      <Loaded
        of={programme}
        placeholder={<LoadingContainer />}
        failure={
          // In large letters the button could otherwise end up below the tab bar.
          <ScrollView
            alwaysBounceVertical={false}
            contentContainerStyle={[styles.failure, { paddingBottom }]}
          >
            <FullScreenErrorRetry isLoading={programme.isLoading} onPress={programme.reload} />
          </ScrollView>
        }
      >
        {({ isProgrammeCompleted, ...shown }) =>
          isProgrammeCompleted ? (
            <RewardCompleteScreen />
          ) : (
            <RewardsPremium
              {...shown}
              redeemStampCard={redeemStampCard}
              refreshing={programme.isLoading}
              onRefresh={pullToRefresh}
            />
          )
        }
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  failure: { flexGrow: 1 },
  search: { paddingVertical: spacing[8] },
});
