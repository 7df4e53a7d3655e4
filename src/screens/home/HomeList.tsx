import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { DummySearchBar } from '@/components/search/DummySearchBar';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { setCampaignSupportData } from '@/core/content/campaignSupport';
import { getHomepageContent } from '@/core/home/homeContent';
import { isRouteBuilt } from '@/core/navigation/builtRoutes';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useSPMOverride } from '@/screens/content';
import { HomescreenStrings } from '@/strings';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { AndroidDRFeedbackModal, type DRFeedback } from './AndroidDRFeedbackModal';
import { AndroidDRPrompt } from './AndroidDRPrompt';
import { CampaignCardSlot } from './CampaignCardSlot';
import { ContentRow } from './ContentRow';
import { HomeNavigationHeader } from './HomeNavigationHeader';
import { HomeItemType, isStillLoading, makeHomeRows, type HomeRow } from './homeRows';
import { HomeSkeleton } from './HomeSkeleton';
import { ShowMeHowToRaise } from './ShowMeHowToRaise';
import { useHomeScreenConfig } from './useHomeScreenConfig';
import type { ScrollHandlers } from './useScrollRule';
import { useShownSections } from './useShownSections';

/** These rows reach from side to side, each in its colour; the others are cards on the ground. */
const WIDE_ROWS: Partial<Record<string, string>> = {
  [HomeItemType.tenancyCarousel]: colors.canvas,
  [HomeItemType.favourites]: colors.white,
};

function openSearch() {
  Analytics.homepage(Event.TappedRetailerSearchField);
  navigate(ROUTES.RetailerSearchEntry);
}

type HomeListProps = {
  /** The room that bars above the tab bar take. */
  barHeight: number;
  scrollHandlers: ScrollHandlers;
  bringBarsBack: () => void;
};

/** The rows of the home screen, and what decides about them. */
export function HomeList({ barHeight, scrollHandlers, bringBarsBack }: HomeListProps) {
  const dispatch = useAppDispatch();
  const { height, isTablet } = useLayout();
  const user = useAppSelector((state) => state.appState.user);
  const udo = useAppSelector((state) => state.appState.udo);
  const isCauseAdmin = useAppSelector((state) => state.appState.cause.isCauseAdmin ?? false);
  const interstitialDismissed = useAppSelector((state) => state.appState.interstitialDismissed);
  const { spmResolved, interstitial } = useSPMOverride();
  const {
    experiments,
    homeScreenConfigLoading,
    isFirstPass,
    hasMember,
    isDrEnabled,
    hasPersonalisation,
    personalisation,
    hideAndroiDRPrompt,
  } = useHomeScreenConfig({ user, udo });
  const { sections, isLoading } = useShownSections();
  const [isSurveyOpen, setIsSurveyOpen] = useState(false);

  const isInHowToRaise = 'mobile-app-show-me-how-to-raise-homescreen' in experiments;
  const hasBigDonations = 'mobile-app-big-donations' in experiments;
  const androidPrompt = isRouteBuilt(ROUTES.DonationReminderModalTrayStack)
    ? experiments['mobile-app-android-dr-prompt']
    : undefined;
  const campaign = experiments['feature.retailer.app.campaign']?.data;

  const loadContent = (bigDonations: boolean) =>
    dispatch(
      getHomepageContent(
        isCauseAdmin,
        { isOn: hasPersonalisation, id: personalisation },
        bigDonations,
      ),
    );
  const loadConfiguredContent = useEffectEvent(() => loadContent(hasBigDonations));

  // Once at once, and again when it is known what applies to the member.
  useEffect(() => {
    if (!homeScreenConfigLoading) loadConfiguredContent();
  }, [homeScreenConfigLoading, hasBigDonations]);

  useEffect(() => {
    if (campaign) dispatch(setCampaignSupportData(campaign));
  }, [campaign, dispatch]);

  const turnReminderOn = () => {
    navigate(ROUTES.DonationReminderModalTrayStack, { isAndroidDR: true });
    Analytics.experimentAction(Event.DROffPanelTurnOnTapped);
    hideAndroiDRPrompt();
  };
  const openSurvey = () => {
    Analytics.experimentAction(Event.DROffPanelNotNowTapped);
    setIsSurveyOpen(true);
  };
  const endSurvey = (event: string, data?: { userResponse: DRFeedback }) => {
    Analytics.experimentAction(event, data);
    setIsSurveyOpen(false);
  };

  // A member with nothing raised may be about to get the guide: the content is not shown before it.
  const mayGetGuide = isFirstPass && !isTablet && Number(user.amountRaised?.amount) === 0;
  const rows = makeHomeRows({
    sections,
    isWaiting: !spmResolved || mayGetGuide || (isLoading && sections.length === 0),
    bannerUid: udo.ad_inventory_app_banner,
    showsHowToRaise: isInHowToRaise && !isTablet,
    showsAndroidPrompt: androidPrompt?.showPrompt === true,
    showsCampaignCard:
      hasMember &&
      (interstitial === null || interstitialDismissed) &&
      sections.length > 0 &&
      !sections.some(isStillLoading) &&
      !isDrEnabled &&
      !androidPrompt,
  });

  // The cards stand on the dark ground of the screen; what stands in for them does not.
  const isPlain = rows.some(
    ({ type }) => type === HomeItemType.EmptyScreen || type === HomeItemType.ShowMeHowToRaise,
  );
  // Scrolling may have hidden the tab bar, and cannot bring it back here.
  useEffect(() => {
    if (isPlain) bringBarsBack();
  }, [isPlain, bringBarsBack]);

  const renderRow = ({ item: { type, content }, index }: { item: HomeRow; index: number }) => {
    switch (type) {
      case HomeItemType.Header:
        return <HomeNavigationHeader />;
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
      case HomeItemType.CampaignCard:
        return (
          <CampaignCardSlot
            udo={udo}
            userId={Number(user.id)}
            gapColor={WIDE_ROWS[rows[index + 1].type]}
          />
        );
      case HomeItemType.AndroidDRPrompt:
        return <AndroidDRPrompt onPressTurnOn={turnReminderOn} onPressNotNow={openSurvey} />;
      case HomeItemType.ShowMeHowToRaise:
        return <ShowMeHowToRaise />;
      case HomeItemType.Loading:
        return <HomeSkeleton />;
      case HomeItemType.EmptyScreen:
        return (
          <View style={{ height: height / 2 }}>
            <FullScreenErrorRetry onPress={() => loadContent(false)} />
          </View>
        );
      default:
        return <ContentRow type={type} content={content} />;
    }
  };

  return (
    <>
      <FlatList
        testID="HomeList"
        data={rows}
        renderItem={renderRow}
        keyExtractor={({ key }) => key}
        stickyHeaderIndices={[1]}
        // Every row is drawn, a few at a time, and stays: its card loads and reports only once.
        initialNumToRender={6}
        windowSize={201}
        removeClippedSubviews={false}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        style={[styles.list, isPlain && styles.plain]}
        contentContainerStyle={{ paddingBottom: spacing[80] + barHeight }}
        {...(!isTablet && !isInHowToRaise && scrollHandlers)}
      />
      {androidPrompt && (
        <AndroidDRFeedbackModal
          visible={isSurveyOpen}
          onSendPress={(userResponse) => {
            hideAndroiDRPrompt();
            endSurvey(Event.DROffPanelSurveySendFeedbackTapped, { userResponse });
          }}
          onClosePress={() => endSurvey(Event.DROffPanelSurveyClose)}
          onSkipPress={() => {
            hideAndroiDRPrompt();
            endSurvey(Event.DROffPanelSurveySkipTapped);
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
