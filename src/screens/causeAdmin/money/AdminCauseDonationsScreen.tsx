import { Loaded } from '@/components/loading/Loaded';
import { Analytics } from '@/core/analytics/Analytics';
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
} from '@/screens/donations';
import { CauseAdminScreen } from '@/strings/causeAdmin';
import { DonationStrings } from '@/strings/donations';

import { CauseFiguresPage } from '../CauseAdminPage';
import { useCauseDonations } from './useCauseDonations';

function openHelp() {
  Analytics.causeDonations('causeDonationsHelpLink');
  explainDonations('cause');
}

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
    {(causeId) => <CauseDonations causeId={causeId} />}
  </CauseFiguresPage>
);

const renderDonation = (donation: MappedTransaction) => (
  <TransactionDetail transaction={donation} displayQueryButton={false} donationType="cause" />
);

const CauseDonations = ({ causeId }: { causeId: number }) => (
  <Loaded of={useCauseDonations(causeId)}>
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
        />
      ) : (
        <NoTransactions onPress={() => navigate(ROUTES.HomeMainPage)} />
      )
    }
  </Loaded>
);
