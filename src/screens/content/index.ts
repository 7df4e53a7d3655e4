export { CachedImage } from './CachedImage';
export { CampaignCard } from './CampaignCard';
export type { ModularPlatform } from './modular/blocks';
export { ModularPage, pageMargin } from './modular/ModularPage';
export { ModularTemplate } from './modular/ModularTemplate';
export { PromotionalCard } from './PromotionalCard';
export { TenancyBanner } from './TenancyBanner';
export { TenancyCarousel } from './TenancyCarousel';
export { useSPMOverride } from './useSPMOverride';
