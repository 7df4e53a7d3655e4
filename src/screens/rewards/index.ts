export { HeaderRewards } from './HeaderRewards';
export { HeaderStreak } from './HeaderStreak';
export { TabHeaderButtons } from './TabHeaderButtons';
export { MoreAboutInfoScreen } from './MoreAboutInfoScreen';
export { RewardCompleteScreen } from './programme/RewardCompleteScreen';
export { RewardsProgramme } from './programme/RewardsProgramme';
export { StampcardSubmissionResult } from './programme/StampcardSubmissionResult';
export { StreaksScreen } from './StreaksScreen';
