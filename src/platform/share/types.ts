export type ShareContent = {
  message: string;
  title?: string;
  /** Address of a picture on the device, as `capture` gives it. */
  fileUrl?: string;
};

export type ShareResult = {
  action: 'sharedAction' | 'dismissedAction';
  /** iOS only: where the member shared to. */
  activityType?: string | null;
};

export type Share = {
  /** Resolves when the member shared or closed the sheet, rejects on failure. */
  share: (content: ShareContent) => Promise<ShareResult>;
};
