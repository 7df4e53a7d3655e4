/*
 * Draws the in-store content as two rows of one list: the linked cards on top, and below them the
 * tabs for stores and questions. Pressing delete on a card notes which card it is and opens the
 * dialog; the deletion itself starts from the dialog's continue button. While content is loaded
 * again, the earlier content stays drawn but inert under a spinner.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { TabCarousel } from '@/components/carousels/TabCarousel';
import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { useLayout } from '@/components/layout/useLayout';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Loaded } from '@/components/loading/Loaded';
import { LoadingContainer } from '@/components/loading/LoadingContainer';
import { TabErrorRetry } from '@/components/loading/TabErrorRetry';
import { useOnView } from '@/components/loading/useOnView';
import { ConfirmationModal } from '@/components/overlays/ConfirmationModal';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { InstoreScreenStrings } from '@/strings/instore';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { FAQTab } from './FAQTab';
import { PaymentCardCarousel } from './PaymentCardCarousel';
import { RetailerTab } from './RetailerTab';
import type { PaymentCardDetails } from './types';
import { useInstoreContent, type InstoreContent } from './useInstoreContent';

/**
 * The keys are the same as those of `tabContent` below, which is what ties a title to its content.
 * Change them in both places.
 */
const TABS = [
  { key: 'retailers', title: InstoreScreenStrings.retailerTab },
  { key: 'faq', title: InstoreScreenStrings.faqTab },
];

/** The member's linked payment cards, and the stores where paying with them raises a donation. */
export function InstoreMainPage() {
  const { isTabletDevice, isTabletWindow, pageMargin } = useLayout();
  const paddingBottom = useBottomRoom();
  const { content, deleteCard } = useInstoreContent();
  // Kept apart from the card to delete: closing the dialog leaves `cardToDelete` set, so the
  // question still has its last digits while the dialog goes away.
  const [isAsking, setIsAsking] = useState(false);
  const [cardToDelete, setCardToDelete] = useState<PaymentCardDetails>();
  // Asks for the content anew when the member comes back, since a card may have been added or
  // taken off meanwhile.
  useOnView(content.renew);

  useEffect(() => {
    Analytics.inStore('dashboardDisplayed');
  }, []);

  // The caller looks the card up by its id, hence the optional parameter. With no match the dialog
  // has no question in its body, and confirming deletes nothing.
  const askToDelete = (card?: PaymentCardDetails) => {
    setCardToDelete(card);
    setIsAsking(true);
    Analytics.inStore('dashboardDeleteCardTapped');
  };
  // Closes the dialog without waiting for the deletion. How that goes is seen on the page, where
  // the spinner stands while the content is loading.
  const confirmDelete = () => {
    Analytics.inStore('dashboardDeleteCardContinue');
    setIsAsking(false);
    if (cardToDelete) deleteCard(cardToDelete.cardId);
  };
  // Logs the choice, unlike the close button, which goes through `stopAsking`.
  const cancelDelete = () => {
    Analytics.inStore('dashboardDeleteCardCancel');
    setIsAsking(false);
  };
  const stopAsking = () => setIsAsking(false);

  // The items of the outer list are finished elements, so `renderItem` returns them as they are.
  // They are made anew on each render, which gives the handlers the current cards, while the index
  // keys 0 and 1 keep both rows mounted.
  const makeSections = ({ cards, retailers }: InstoreContent) => [
    <View key="cards" style={styles.cards}>
      <PaymentCardCarousel
        cards={cards}
        onAddCardPress={() => Analytics.inStore('dashboardAddCard')}
        onDeleteCardPress={(id) => askToDelete(cards.find(({ cardId }) => cardId === id))}
        onInfoPress={() => Analytics.inStore('dashboardInfoTapped')}
      />
    </View>,
    <View
      key="tabs"
      style={
        isTabletWindow ? styles.tabletTabs : [styles.phoneTabs, { paddingHorizontal: pageMargin }]
      }
    >
      <TabCarousel
        tabs={TABS}
        scrollEnabled
        tabStyle={styles.tab}
        tabContent={{ retailers: <RetailerTab retailers={retailers} />, faq: <FAQTab /> }}
      />
    </View>,
  ];
  // The dialog stands beside `Loaded` and not inside it, so it does not depend on which of the
  // loading, failed or loaded views is drawn.
  return (
    <>
      <Loaded
        of={content}
        placeholder={<LoadingContainer />}
        failure={<TabErrorRetry isLoading={content.isLoading} onPress={content.reload} />}
      >
        {(loaded) => (
          <>
            <View
              style={styles.page}
              aria-hidden={content.isLoading}
              {...{ inert: content.isLoading }}
            >
              {/* A list, so that the list of stores inside it draws only what is near the window. */}
              <FlatList
                data={makeSections(loaded)}
                renderItem={({ item }) => item}
                keyExtractor={(_, index) => String(index)}
                contentContainerStyle={{ paddingBottom }}
              />
            </View>
            {content.isLoading && <FullScreenSpinner />}
          </>
        )}
      </Loaded>
      <ConfirmationModal
        visible={isAsking}
        isTablet={isTabletDevice}
        padding={spacing[24]}
        titleText={InstoreScreenStrings.modalTitle}
        titleStyle={globalStyles.tinyMediumFont}
        titleContainerStyle={styles.modalTitle}
        body={
          cardToDelete && (
            <Text style={[globalStyles.miniRegularFont, styles.question]}>
              {InstoreScreenStrings.modalDescription(cardToDelete.last4digits)}
            </Text>
          )
        }
        continueButtonText={InstoreScreenStrings.modalSubmitBtn}
        rightButtonHugType="mini"
        onContinue={confirmDelete}
        cancelButtonText={InstoreScreenStrings.modalCancelBtn}
        leftButtonHugType="mini"
        onCancel={cancelDelete}
        titleCloseBtnText={InstoreScreenStrings.modalClose}
        onTitleCloseBtnCancel={stopAsking}
        onModalClose={stopAsking}
        modalBackdropStyle={styles.backdrop}
      />
    </>
  );
}

/**
 * The tablet column of 480 has room for two store tiles of 232 with 16 between them: 2 × 232 + 16
 * = 480. Change it together with the tile width in `RetailerTab`.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  cards: {
    paddingVertical: spacing[24],
    backgroundColor: colors.monoCanvas,
    borderBottomWidth: borderWidth[1],
    borderBottomColor: colors.ink100,
  },
  phoneTabs: { paddingTop: spacing[24] },
  tabletTabs: { width: 480, alignSelf: 'center', paddingTop: spacing[40] },
  // The first title stands in line with the content.
  tab: { paddingLeft: 0, paddingRight: spacing[24] },
  modalTitle: { alignItems: 'flex-start' },
  question: { color: colors.ink500, marginTop: spacing[8], marginBottom: spacing[24] },
  backdrop: { backgroundColor: colors.overlaySolid, opacity: 0.6 },
});
