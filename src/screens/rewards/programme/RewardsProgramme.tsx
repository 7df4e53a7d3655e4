/*
 * Connects the rewards tab to its data and decides which page it shows. The programme and the
 * prize draw are two separate loads from one hook: the first selects between loading, failure, the
 * completed page and the cards, while the second is passed on for the cards page to handle. Both
 * are renewed on view, by pulling down, by a retry and after a card has been entered.
 */
import { useFocusEffect, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Loaded } from '@/components/loading/Loaded';
import { LoadingContainer } from '@/components/loading/LoadingContainer';
import { TabErrorRetry } from '@/components/loading/TabErrorRetry';
import { useOnView } from '@/components/loading/useOnView';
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

type RewardsProgrammeProps = {
  navigation: NavigationProp<ParamListBase>;
  /**
   * The result screen sets refresh to true on this route after a successful entry. Ordinary visits
   * carry no such param.
   */
  route: { params?: { refresh?: boolean } };
};

/** The member's stamp cards, and the prize draw that full ones are entered into. */
export function RewardsProgramme({ navigation, route }: RewardsProgrammeProps) {
  const { pageMargin } = useLayout();
  const { programme, prizeDraw, refreshRewards, cancelApi } = useRewardsProgramme();

  // Cards also fill and go elsewhere: with each purchase, each day's visit, on another phone.
  useOnView(() => {
    programme.renew();
    prizeDraw.renew();
  });
  // The callback returns cancelApi as its cleanup, so it runs when the screen loses focus or
  // unmounts. Without useCallback the effect would be renewed, and cancelApi called, on each
  // render.
  useFocusEffect(useCallback(() => cancelApi, [cancelApi]));

  const refresh = route.params?.refresh === true;
  useEffect(() => {
    if (!refresh) return;
    // Lowered first, so that the next true is a change again and runs this effect. The run caused
    // by the false ends at the check above.
    navigation.setParams({ refresh: false });
    refreshRewards();
  }, [refresh, refreshRewards, navigation]);

  // Shared by the retry button and the pull gesture, of which only the gesture is logged.
  const reload = () => {
    programme.reload();
    prizeDraw.renew();
  };
  const pullToRefresh = () => {
    Analytics.reward('refreshScreen');
    reload();
  };

  /** The result opens only over the cards. Who has left finds them up to date. */
  const submitCard = (cardId: string, onReported: () => void) =>
    redeemStampCard(cardId, (isSuccessful) => {
      // Asked when the answer arrives, not when the button was pressed, as the member may have
      // moved on in between.
      if (navigation.isFocused()) {
        navigate(ROUTES.StampcardSubmissionResult, { isSuccessful, cardToRedeem: cardId });
      } else refreshRewards();
      // Follows both branches, because the dialog on the cards page waits for it to close and to
      // stop its button loading.
      onReported();
    });

  // The search bar stands outside the load and stays usable while the cards load or fail.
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
        failure={<TabErrorRetry isLoading={programme.isLoading} onPress={reload} />}
      >
        {({ isProgrammeCompleted, stampCards }) =>
          isProgrammeCompleted ? (
            <RewardCompleteScreen />
          ) : (
            <RewardsPremium
              prizeDraw={prizeDraw}
              stampCards={stampCards}
              submitCard={submitCard}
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
  search: { paddingVertical: spacing[8] },
});
