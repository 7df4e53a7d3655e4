export * from './appTexts';
export * from './homeTexts';
export * from './sharedTexts';
export * from './rewardsTexts';
export * from './summaryTexts';
export * from './session';
