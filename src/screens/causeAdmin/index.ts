export { AdminCauseLeaderboardScreen } from './main/AdminCauseLeaderboardScreen';
export { CauseAdminMain } from './main/CauseAdminMain';
export { CauseSettingsScreen } from './main/CauseSettingsScreen';
export { InsightsCard } from './main/InsightsCard';
export { LoadingPerformanceCard, PerformanceCard } from './main/PerformanceCard';
export { IterableNotification } from './messages/IterableNotification';
