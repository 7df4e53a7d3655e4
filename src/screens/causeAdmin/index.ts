export { AdminCauseLeaderboardScreen } from './main/AdminCauseLeaderboardScreen';
export { CauseAdminMain } from './main/CauseAdminMain';
export { CauseSettingsScreen } from './main/CauseSettingsScreen';
export { AdminCauseDonationsScreen } from './money/AdminCauseDonationsScreen';
export { AdminCausePaymentsScreen } from './money/AdminCausePaymentsScreen';
