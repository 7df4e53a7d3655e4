export { BigDonationsScreen } from './big/BigDonationsScreen';
export { DonationConfirmationNotification } from './confirmation/DonationConfirmationNotification';
export { DonationConfirmationPage } from './confirmation/DonationConfirmationPage';
export { DonationConfirmationPromoCard } from './confirmation/DonationConfirmationPromoCard';
export { Reciept } from './confirmation/Reciept';
export { DonationConfirmation } from './help/ActivityDonationConfirmation';
export { DonationHelp } from './help/DonationHelp';
export { explainDonations } from './help/explainDonations';
export { DonationFooter } from './history/DonationFooter';
export { DonationList } from './history/DonationList';
export { DonationScreen } from './history/DonationScreen';
export { NoTransactions } from './history/NoTransactions';
export { ScreenPrompt } from './history/ScreenPrompt';
export { TransactionDetail } from './history/TransactionDetail';
export { toListPage } from './history/useDonationHistory';
export { SummaryPlaybackCarouselItem } from './playback/SummaryPlaybackCarouselItem';
export { SummaryPlaybackMonthlyCarousel } from './playback/SummaryPlaybackMonthlyCarousel';
export { SummaryPlaybackMonthlyOverview } from './playback/SummaryPlaybackMonthlyOverview';
export { SummaryPlaybackMonthlyTray } from './playback/SummaryPlaybackMonthlyTray';
export { SummaryPlaybackYearlyCarousel } from './playback/SummaryPlaybackYearlyCarousel';
export { SummaryPlaybackYearlyOverview } from './playback/SummaryPlaybackYearlyOverview';
export { SummaryPlaybackYearlyTray } from './playback/SummaryPlaybackYearlyTray';
export { useCauseDateRangeSummary } from './playback/useCauseDateRangeSummary';
export {
  describeDonation,
  displayStatus,
  type MappedTransaction,
  statusMapper,
} from './transactions';
