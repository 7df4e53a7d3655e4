import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { PaginatedCarousel } from '@/components/carousels/PaginatedCarousel';
import { SVG, SvgType } from '@/components/illustrations';
import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { useLayout } from '@/components/layout/useLayout';
import { ConfirmationModal } from '@/components/overlays/ConfirmationModal';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { RewardScreenStrings as strings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { RewardEmptyWinnersPanel, RewardWinnersPanel } from './PrizeDrawPanels';
import type { PrizeDrawInfo, StampCardEntry } from './programme';
import { StampCardPremium } from './StampCardPremium';

function openTerms() {
  const url = AppConfig.rewardPanelTermsAndConditionsLink;
  Analytics.system('openLink', Level.Info, { url });
  openAuthenticatedUrl(url);
}

type RewardsPremiumProps = {
  prizeDrawInfo: PrizeDrawInfo | null;
  stampCards: StampCardEntry[];
  redeemStampCard: (cardId: string, callback: (isSuccessful: boolean) => void) => void;
  refreshing: boolean;
  onRefresh: () => void;
};

export function RewardsPremium({
  prizeDrawInfo,
  stampCards,
  redeemStampCard,
  refreshing,
  onRefresh,
}: RewardsPremiumProps) {
  const { isWide, isTablet } = useLayout();
  const paddingBottom = useBottomRoom();
  const [modal, setModal] = useState({ cardId: '', visible: false });
  const [isContinueButtonLoading, setIsContinueButtonLoading] = useState(false);
  useScreenDisplayedEvent('reward');

  const closeModal = () => setModal({ cardId: '', visible: false });
  const submitCard = () => {
    const { cardId } = modal;
    setIsContinueButtonLoading(true);
    Analytics.reward('tappedSubmitCard');
    redeemStampCard(cardId, (isSuccessful) => {
      navigate(ROUTES.StampcardSubmissionResult, { isSuccessful, cardToRedeem: cardId });
      closeModal();
      setIsContinueButtonLoading(false);
    });
  };

  const paddingHorizontal = isWide ? spacing[24] : spacing[16];
  const cardGap = isWide ? spacing[40] : spacing[24];
  const hasSeveralCards = stampCards.length > 1;
  const nextDraw = prizeDrawInfo?.subtitle ?? '';
  return (
    <>
      <ScrollView
        testID="reward-premium-screen"
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <View style={[styles.nextDraw, { paddingHorizontal }]}>
          <SVG
            type={SvgType.DecoratedStopwatch}
            svgProps={{ width: 32, height: 32, viewBox: '0 0 40 40' }}
          />
          <Text
            style={[
              isWide ? globalStyles.tinyRegularFont : globalStyles.miniRegularFont,
              styles.nextDrawText,
            ]}
          >
            {nextDraw}
          </Text>
        </View>
        {stampCards.length > 0 && (
          <View style={{ paddingTop: cardGap, paddingBottom: hasSeveralCards ? cardGap : 0 }}>
            <PaginatedCarousel
              data={stampCards}
              keyExtractor={({ id }, index) => `${id}-${index}`}
              bounces={hasSeveralCards}
              sliderActiveColor={colors.ink500}
              sliderInactiveColor={colors.ink100}
              sliderContainerStyle={styles.dots}
              contentContainerStyle={[styles.page, { paddingHorizontal }]}
              renderItem={({ item }) => (
                <StampCardPremium
                  {...item}
                  isTablet={isWide}
                  onRedeemPress={() => {
                    Analytics.reward('tappedChooseReward');
                    setModal({ cardId: item.id, visible: true });
                  }}
                />
              )}
            />
          </View>
        )}
        <View style={styles.divider} />
        {prizeDrawInfo && prizeDrawInfo.cards.length > 0 ? (
          <RewardWinnersPanel
            prizeDrawInfo={prizeDrawInfo}
            paddingHorizontal={paddingHorizontal}
            isTablet={isWide}
          />
        ) : (
          <RewardEmptyWinnersPanel title={nextDraw} isTablet={isWide} />
        )}
        <View style={[styles.terms, { padding: isWide ? spacing[40] : spacing[24] }]}>
          <Link text={strings.termsAndCondition} onPress={openTerms} />
        </View>
      </ScrollView>
      <ConfirmationModal
        visible={modal.visible}
        isTablet={isTablet}
        padding={spacing[24]}
        titleText={strings.premiumRewardModalTitle}
        titleStyle={globalStyles.tinyMediumFont}
        titleContainerStyle={styles.modalTitle}
        body={
          <Text style={[globalStyles.miniRegularFont, styles.modalText]}>
            {strings.premiumRewardModalMessage}
          </Text>
        }
        titleCloseBtnText={strings.rewardClose}
        onTitleCloseBtnCancel={closeModal}
        continueButtonText={strings.premiumRewardModalButton}
        rightButtonHugType="mini"
        isContinueButtonLoading={isContinueButtonLoading}
        onContinue={submitCard}
        onModalClose={closeModal}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  nextDraw: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    paddingVertical: spacing[12],
    backgroundColor: colors.semanticInformationFill,
  },
  nextDrawText: { color: colors.ink500, flexShrink: 1 },
  page: { alignItems: 'center' },
  dots: { paddingTop: spacing[24] },
  divider: { height: spacing[8], backgroundColor: colors.monoCanvas },
  terms: { flexGrow: 1, alignItems: 'center', backgroundColor: colors.monoCanvas },
  modalTitle: { alignItems: 'flex-start' },
  modalText: { color: colors.ink500, marginTop: spacing[8], marginBottom: spacing[24] },
});
