import type { Value } from './phrases';

export const ModularTemplateStrings = {
  accessibility: {
    callToAction: 'Button to perform an action',
    shareButton: 'Button to share the above content using the ShareSheet',
  },
};

export const TenancyInterstitialStrings = {
  buttonDismiss: 'Dismiss',
  welcomeHeaderText: 'Welcome',
  donationAmount: (amount: Value) => `Donations are up to ${amount} for a limited time`,
  accessibility: {
    ctaButton: 'Call to action button',
    dismissButton: 'Tenancy Interstitial - dismiss button',
    userHeader: 'Tenancy Interstitial - user header',
  },
};
