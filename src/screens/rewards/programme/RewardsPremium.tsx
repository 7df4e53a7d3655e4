/*
 * Lays out the rewards page for a member who still collects: the next draw, the stamp cards, the
 * prizes and the terms. Cards arrive ready, while the prize draw arrives as a load and fills in
 * its two places when it can. Pressing the button of a full card only opens a dialog that
 * remembers the card. Confirming there passes the card to the parent, and the dialog stays open
 * until the parent reports back.
 */
import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { PaginatedCarousel } from '@/components/carousels/PaginatedCarousel';
import { SVG, SvgType } from '@/components/illustrations';
import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { useLayout } from '@/components/layout/useLayout';
import { Loaded, type Load } from '@/components/loading/Loaded';
import { ConfirmationModal } from '@/components/overlays/ConfirmationModal';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { RewardScreenStrings as strings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { RewardEmptyWinnersPanel, RewardWinnersPanel } from './PrizeDrawPanels';
import type { PrizeDrawInfo, StampCardEntry } from './programme';
import { StampCardPremium } from './StampCardPremium';

/**
 * The tap is logged before the link opens, with the same address that is opened.
 */
function openTerms() {
  const url = AppConfig.rewardPanelTermsAndConditionsLink;
  Analytics.system('openLink', Level.Info, { url });
  openAuthenticatedUrl(url);
}

/** Keeps its place until the day is known. */
function NextDraw({ text = '' }) {
  // Decides padding and letter size. The text may shrink, so a long one wraps beside the stopwatch
  // instead of pushing out of the row.
  const { isWide } = useLayout();
  return (
    <View style={[styles.nextDraw, { paddingHorizontal: isWide ? spacing[24] : spacing[16] }]}>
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
        {text}
      </Text>
    </View>
  );
}

type RewardsPremiumProps = {
  /**
   * Kept as a load so that the cards need not wait for it. If it fails, the strip and the prizes
   * are left out and the rest of the page still works.
   */
  prizeDraw: Load<PrizeDrawInfo>;
  /**
   * May be empty, and the whole carousel block is then left out.
   */
  stampCards: StampCardEntry[];
  /**
   * Has to call onReported for a failed entry as well as for a successful one. The dialog closes
   * and its button stops loading only in that call.
   */
  submitCard: (cardId: string, onReported: () => void) => void;
  refreshing: boolean;
  onRefresh: () => void;
};

export function RewardsPremium({
  prizeDraw,
  stampCards,
  submitCard,
  refreshing,
  onRefresh,
}: RewardsPremiumProps) {
  // Two different measures: isWide sets the layout of the page and its panels, while only the
  // dialog goes by isTabletDevice.
  const { isWide, isTabletDevice } = useLayout();
  const paddingBottom = useBottomRoom();
  // Card and visibility change together, so an open dialog has the id of the card whose button was
  // pressed.
  const [modal, setModal] = useState({ cardId: '', visible: false });
  const [isContinueButtonLoading, setIsContinueButtonLoading] = useState(false);
  useScreenDisplayedEvent('reward');

  const closeModal = () => setModal({ cardId: '', visible: false });
  // Does not close the dialog itself. The button shows that it is busy from here until the parent
  // calls back, whatever the outcome.
  const confirm = () => {
    setIsContinueButtonLoading(true);
    Analytics.reward('tappedSubmitCard');
    // The id is read now and handed over, so clearing the dialog later does not affect the entry
    // under way.
    submitCard(modal.cardId, () => {
      closeModal();
      setIsContinueButtonLoading(false);
    });
  };

  // Shared by the carousel and the prizes panel, so that their edges line up.
  const paddingHorizontal = isWide ? spacing[24] : spacing[16];
  const cardGap = isWide ? spacing[40] : spacing[24];
  // A single card neither bounces nor gets space below. On a wide screen one card has 40 above and
  // 0 below, while two cards have 40 on both sides.
  const hasSeveralCards = stampCards.length > 1;
  // The dialog is a sibling of the scroll view, outside the scrolled content. Inside, the prize
  // draw is read twice: its subtitle fills the strip at the top, and its cards decide between the
  // two panels further down. An empty list of cards gives the panel with the stopwatch.
  return (
    <>
      <ScrollView
        testID="reward-premium-screen"
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <Loaded of={prizeDraw} placeholder={<NextDraw />} failure={null}>
          {({ subtitle }) => <NextDraw text={subtitle} />}
        </Loaded>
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
                    // Logged when the dialog opens. The confirmation has an event of its own, so
                    // members who turn back can be told from those who go on.
                    Analytics.reward('tappedChooseReward');
                    setModal({ cardId: item.id, visible: true });
                  }}
                />
              )}
            />
          </View>
        )}
        <View style={styles.divider} />
        <Loaded of={prizeDraw} placeholder={null} failure={null}>
          {(prizeDrawInfo) =>
            prizeDrawInfo.cards.length > 0 ? (
              <RewardWinnersPanel
                prizeDrawInfo={prizeDrawInfo}
                paddingHorizontal={paddingHorizontal}
                isTablet={isWide}
              />
            ) : (
              <RewardEmptyWinnersPanel title={prizeDrawInfo.subtitle} isTablet={isWide} />
            )
          }
        </Loaded>
        <View style={[styles.terms, { padding: isWide ? spacing[40] : spacing[24] }]}>
          <Link text={strings.termsAndCondition} onPress={openTerms} />
        </View>
      </ScrollView>
      <ConfirmationModal
        visible={modal.visible}
        isTablet={isTabletDevice}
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
        onContinue={confirm}
        onModalClose={closeModal}
      />
    </>
  );
}

/**
 * Both content and terms may grow. On a page shorter than the screen the terms take the remaining
 * height, so their background reaches the bottom.
 */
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
