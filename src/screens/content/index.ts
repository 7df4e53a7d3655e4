export { CachedImage } from './CachedImage';
export { CampaignCard } from './CampaignCard';
export { PromotionalCard } from './PromotionalCard';
export { TenancyBanner } from './TenancyBanner';
export { TenancyCarousel } from './TenancyCarousel';
export { useSPMOverride } from './useSPMOverride';
