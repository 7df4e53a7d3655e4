/*
 * Draws the member's own donation history as a list, or an empty view with a way to the home page
 * when the loaded list holds no rows. The history hook feeds Loaded, whose render function makes
 * that choice once there is a value. The tap handlers stand outside the component because they
 * need none of its state, and each records its analytics event before it opens anything. Besides
 * the history, the screen rereads the account whenever it gains focus and reads a flag that
 * decides on the push prompt.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useBottomRoom } from '@/components/layout/useBottomRoom';
import { Loaded } from '@/components/loading/Loaded';
import { useOnView } from '@/components/loading/useOnView';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { useToggle } from '@/core/flags/features';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { rereadAccount } from '@/core/session/rereadAccount';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import { DonationStrings } from '@/strings/donations';

import { makeAClaim, queryDonationUrl } from '../claims';
import { explainDonations } from '../help/explainDonations';
import { canQueryDonationType } from '../transactionTables';
import { DonationList } from './DonationList';
import { NoTransactions } from './NoTransactions';
import { PushPrompt } from './PushPrompt';
import { TransactionDetail, type ShowOpened } from './TransactionDetail';
import { useDonationHistory } from './useDonationHistory';

/**
 * The address is built once and used twice, so the event names exactly the page that is opened.
 */
function queryDonation(id: MappedTransaction['id']) {
  const queryUrl = queryDonationUrl(id);
  Analytics.donationHistory('donationHistoryTappedQueriedDonation', { queryUrl });
  openAuthenticatedUrl(queryUrl);
}

function claimDonation() {
  Analytics.donationHistory('donationHistoryTappedMakeAClaim');
  openAuthenticatedUrl(makeAClaim);
}

function openHelp() {
  Analytics.donationHistory('donationHistoryHelpLink');
  explainDonations('supporter');
}

/**
 * Being defined outside the component, it keeps one identity across renders, so drawing the screen
 * again does not hand the list a new render function. The press handler is passed for every
 * donation; the type only decides whether the query button is displayed.
 */
const renderDonation = (donation: MappedTransaction, onOpened: ShowOpened) => (
  <TransactionDetail
    transaction={donation}
    onOpened={onOpened}
    displayQueryButton={canQueryDonationType(donation.transactionType)}
    onPress={() => queryDonation(donation.id)}
  />
);

/** The donations that the member's own shopping has raised. */
export function YourDonations() {
  const history = useDonationHistory();
  const roomBelow = useBottomRoom();
  useOnView(history.renew);
  const isFocused = useIsFocused();
  // Also runs when focus is lost, and then does nothing.
  useEffect(() => {
    // Home tells the total as well. It is read at each return to the app in any case.
    if (isFocused) rereadAccount();
  }, [isFocused]);
  // Read while the history loads, so that the donations need not make room for the prompt.
  const [offersPush, isReadingOffer] = useToggle(
    'mobile-app-show-donation-pushnotification-primer',
  );

  // The empty dependency list ties this to mounting: coming back into focus rereads the account
  // above but does not track the screen state again.
  useEffect(() => {
    adobeTrackState('donation screen - supporter');
  }, []);

  // Both branches offer the claim link, but only the list can hold the push prompt, and not until
  // the flag has been read.
  return (
    <Loaded of={history}>
      {({ list, lastPage }) =>
        list.data.length > 0 ? (
          <DonationList
            testID="YourDonationsList"
            list={list}
            stats={lastPage.stats}
            title={DonationStrings.amountRaisedPlaceHolder}
            renderDonation={renderDonation}
            onPressHelp={openHelp}
            onPressClaim={claimDonation}
            roomBelow={roomBelow}
          >
            {offersPush && !isReadingOffer && <PushPrompt />}
          </DonationList>
        ) : (
          <NoTransactions
            onPress={() => navigate(ROUTES.HomeMainPage)}
            onPressClaimLink={claimDonation}
          />
        )
      }
    </Loaded>
  );
}
