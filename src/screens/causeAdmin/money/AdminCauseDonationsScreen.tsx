/*
 * Shows the donations raised for one cause, either as a page of its own or as content inside
 * another page. `AdminCauseDonationsScreen` gets the cause id from `CauseFiguresPage` and passes
 * it to `CauseDonations`, which loads the list and chooses between the donations and an empty
 * state. The module-level handlers send their analytics event before they open anything.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loaded } from '@/components/loading/Loaded';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import {
  DonationList,
  explainDonations,
  NoTransactions,
  TransactionDetail,
  type ShowOpened,
} from '@/screens/donations';
import { CauseAdminScreen } from '@/strings/causeAdmin';
import { DonationStrings } from '@/strings/donations';

import { CauseFiguresPage } from '../CauseAdminPage';
import { useCauseDonations } from './useCauseDonations';

function openHelp() {
  Analytics.causeDonations('causeDonationsHelpLink');
  explainDonations('cause');
}

/**
 * The event goes out first, and the opening is not awaited, so its result does not affect this
 * page.
 */
function claimDonation() {
  Analytics.causeDonations('donationHistoryTappedMakeAClaim');
  openAuthenticatedUrl(AppConfig.donationHistoryUrls.makeAClaim);
}

/** Everything that supporters have raised for the administered cause. */
export const AdminCauseDonationsScreen = () => (
  <CauseFiguresPage
    title={CauseAdminScreen.screens.adminCauseDonationsScreen.headerText}
    closingEvent="dashboardTappedCloseDonationsRaised"
    state="donation raised"
  >
    {(causeId) => <CauseDonations causeId={causeId} suppressAdobeEvents />}
  </CauseFiguresPage>
);

/**
 * Kept outside the component so that the list gets the same function on each render. `onOpened`
 * comes from the list and is passed straight to the row.
 */
const renderDonation = (donation: MappedTransaction, onOpened: ShowOpened) => (
  <TransactionDetail
    transaction={donation}
    onOpened={onOpened}
    displayQueryButton={false}
    donationType="cause"
  />
);

type CauseDonationsProps = {
  causeId: number;
  /** For a page that tells product analytics itself that it is on view. */
  suppressAdobeEvents?: boolean;
};

/**
 * The page above passes `suppressAdobeEvents` and gives `CauseFiguresPage` a `state` instead. Used
 * without the flag, this component reports the state itself, so leaving the flag out on a page
 * that already reports would count one visit twice.
 */
export function CauseDonations({ causeId, suppressAdobeEvents }: CauseDonationsProps) {
  const donations = useCauseDonations(causeId);
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    if (!suppressAdobeEvents) adobeTrackState('donation screen - cause');
  }, [suppressAdobeEvents]);
  // The choice is made on the loaded list, inside `Loaded`, so the empty state does not stand in
  // for a list that is still on its way. The totals come from `lastPage`, while the rows come from
  // the joined `list`. A cause without donations gets a button that leads to the home page.
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <Loaded of={donations}>
        {({ list, lastPage }) =>
          list.data.length > 0 ? (
            <DonationList
              testID="CauseDonationsList"
              list={list}
              stats={lastPage.stats}
              title={DonationStrings.supportsRaisedPlaceHolder}
              renderDonation={renderDonation}
              onPressHelp={openHelp}
              onPressClaim={claimDonation}
              roomBelow={bottom}
            />
          ) : (
            <NoTransactions onPress={() => navigate(ROUTES.HomeMainPage)} />
          )
        }
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
