/*
 * Turns what useHomeContent gives into the rows of the home screen. The experiments, the device
 * and some local state decide which optional rows makeHomeRows is asked for; renderRow then draws
 * each by its type, with ContentRow for whatever has no case of its own. The interstitial and the
 * reminder survey stand beside the scroll view, not in it, so they are no part of the rows.
 */
import { useDeferredValue, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { DummySearchBar } from '@/components/search/DummySearchBar';
import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { Interstitial } from '@/screens/content';
import { AndroidDRFeedbackModal, AndroidDRPrompt, type DRFeedback } from '@/screens/reminder';
import { ReferralContainer } from '@/screens/rewards';
import { HomescreenStrings } from '@/strings/home';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { CampaignCardSlot } from './rows/CampaignCardSlot';
import { ContentRow } from './rows/ContentRow';
import { HomeNavigationHeader } from './header/HomeNavigationHeader';
import { HomeItemType, makeHomeRows, type HomeRow } from './rows/homeRows';
import { HomeSkeleton } from './HomeSkeleton';
import { ShowMeHowToRaise } from './rows/ShowMeHowToRaise';
import { useHomeContent } from './useHomeContent';
import type { ScrollHandlers } from './useScrollRule';

function openSearch() {
  Analytics.homepage('tappedRetailerSearchField');
  navigate(ROUTES.RetailerSearchEntry);
}

/** As many as fill the window of a tablet. */
const FIRST_ROWS = 6;

/**
 * The height of the bars is added to the padding at the end, so that the last row can be scrolled
 * clear of them.
 */
type HomeListProps = {
  /** The room that bars above the tab bar take. */
  barHeight: number;
  /**
   * Attached on phones alone, and not in the how-to-raise experiment.
   */
  scrollHandlers: ScrollHandlers;
  /**
   * An effect depends on it: a new function in each render would be called again each time while
   * the screen is plain.
   */
  bringBarsBack: () => void;
};

/** The rows of the home screen, and what decides about them. */
export function HomeList({ barHeight, scrollHandlers, bringBarsBack }: HomeListProps) {
  const { height, isTabletDevice } = useLayout();
  const { user, udo, sections, isWaiting, reload, experiments, hideAndroiDRPrompt, ...promotions } =
    useHomeContent();
  const { campaignCard, dismissCampaignCard, interstitial } = promotions;
  const [isSurveyOpen, setIsSurveyOpen] = useState(false);
  // The setter goes to ReferralContainer, which can take its own row away with it.
  const [allowsReferral, setAllowsReferral] = useState(true);

  // Being in the experiment is enough, whatever value it has.
  const isInHowToRaise = experiments['mobile-app-show-me-how-to-raise-homescreen'] !== undefined;
  const androidPrompt = experiments['mobile-app-android-dr-prompt'];
  const referral = experiments['mobile-app-referral-experiment']?.data;

  // Accepting settles the matter, so the prompt is hidden without a survey.
  const turnReminderOn = () => {
    navigate(ROUTES.DonationReminderModalTrayStack, { isAndroidDR: true });
    Analytics.experimentAction('DROffPanelTurnOnTapped');
    hideAndroiDRPrompt();
  };
  // The prompt is not hidden yet: closing the survey leaves it alone, while sending or skipping
  // hides it.
  const openSurvey = () => {
    Analytics.experimentAction('DROffPanelNotNowTapped');
    setIsSurveyOpen(true);
  };
  // Shared by the three ways out of the survey; only sending passes data.
  const endSurvey = (event: EventName, data?: { userResponse: DRFeedback }) => {
    Analytics.experimentAction(event, data);
    setIsSurveyOpen(false);
  };

  // An androidPrompt keeps the campaign card out even when its showPrompt is false. The row count
  // below reaches the screen in two steps: if the rows grow from 3 to 12, the first render draws
  // max(3, 6) = 6 of them and the deferred one all 12.
  const rows = makeHomeRows({
    sections,
    isWaiting,
    bannerUid: udo.ad_inventory_app_banner,
    showsHowToRaise: isInHowToRaise && !isTabletDevice,
    showsReferral: referral !== undefined && allowsReferral && !isTabletDevice && !isWaiting,
    showsAndroidPrompt: androidPrompt?.showPrompt === true && !isWaiting,
    showsCampaignCard: Boolean(campaignCard) && sections.length > 0 && !androidPrompt,
  });

  // The rows below the window follow the others, which are on view sooner without them.
  const drawnCount = Math.max(useDeferredValue(rows.length), FIRST_ROWS);

  // The cards stand on the dark ground of the screen; what stands in for them does not.
  const isPlain = rows.some(
    ({ type }) => type === HomeItemType.EmptyScreen || type === HomeItemType.ShowMeHowToRaise,
  );
  // Scrolling may have hidden the tab bar, and cannot bring it back here.
  useEffect(() => {
    if (isPlain) bringBarsBack();
  }, [isPlain, bringBarsBack]);

  const renderRow = ({ type, content }: HomeRow) => {
    switch (type) {
      case HomeItemType.Header:
        // Tests for the key itself, so an experiment listed with the value undefined counts here,
        // unlike in the check for how-to-raise above.
        return (
          <HomeNavigationHeader inStreaksExperiment={'mobile-experiment-streaks' in experiments} />
        );
      case HomeItemType.SearchBar:
        return (
          <DummySearchBar
            placeholderText={HomescreenStrings.retailerSearchPlaceholder}
            backgroundColor={colors.primary}
            inputHeight={48}
            inputStyle={globalStyles.preminiRegularFont}
            onPress={openSearch}
          />
        );
      case HomeItemType.Referral:
        return (
          <ReferralContainer referral={referral} user={user} setReferralflag={setAllowsReferral} />
        );
      case HomeItemType.CampaignCard:
        // The row is asked for only when there is a card; the check tells the compiler so, too.
        return campaignCard ? (
          <ErrorHandler subject={campaignCard}>
            <CampaignCardSlot
              card={campaignCard}
              userId={Number(user.id)}
              onDismiss={dismissCampaignCard}
            />
          </ErrorHandler>
        ) : null;
      case HomeItemType.AndroidDRPrompt:
        return <AndroidDRPrompt onPressTurnOn={turnReminderOn} onPressNotNow={openSurvey} />;
      case HomeItemType.ShowMeHowToRaise:
        return <ShowMeHowToRaise />;
      case HomeItemType.Loading:
        return <HomeSkeleton />;
      case HomeItemType.EmptyScreen:
        // Half the window's height leaves room for the rows above it.
        return (
          <View style={{ height: height / 2 }}>
            <FullScreenErrorRetry onPress={reload} />
          </View>
        );
      default:
        return <ContentRow type={type} content={content} />;
    }
  };

  // The second row is the one that sticks to the top, so the order that makeHomeRows gives
  // matters. Where the scroll handlers are withheld, false is spread, which adds no props.
  return (
    <>
      {/* No list that draws only what is near: each row stays, so that its card loads and reports once. */}
      <ScrollView
        testID="HomeList"
        stickyHeaderIndices={[1]}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        style={[styles.list, isPlain && styles.plain]}
        contentContainerStyle={{ paddingBottom: spacing[80] + barHeight }}
        {...(!isTabletDevice && !isInHowToRaise && scrollHandlers)}
      >
        {rows.slice(0, drawnCount).map((row) => (
          <View key={row.key}>{renderRow(row)}</View>
        ))}
      </ScrollView>
      {interstitial && (
        <Interstitial {...interstitial} userId={user.id} testID="HomeInterstitial" />
      )}
      {androidPrompt && (
        <AndroidDRFeedbackModal
          visible={isSurveyOpen}
          onSendPress={(userResponse) => {
            hideAndroiDRPrompt();
            endSurvey('DROffPanelSurveySendFeedbackTapped', { userResponse });
          }}
          onClosePress={() => endSurvey('DROffPanelSurveyClose')}
          onSkipPress={() => {
            hideAndroiDRPrompt();
            endSurvey('DROffPanelSurveySkipTapped');
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  plain: { backgroundColor: colors.white },
});
