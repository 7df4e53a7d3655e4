export const CampaignLandingScreen = {
  accessibility: {
    ctaButton: 'Campaign Screen - call to action button',
    closeButton: 'Campaign Screen - modal close button',
  },
};
