export { HeaderStreak } from './HeaderStreak';
export { HeaderStreakOfTab } from './HeaderStreakOfTab';
export { MoreAboutInfoScreen } from './MoreAboutInfoScreen';
export { StreaksScreen } from './StreaksScreen';
