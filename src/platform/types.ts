/** Ends what a listener began. */
export type Subscription = { remove: () => void };
