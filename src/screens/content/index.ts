export { CachedImage } from './CachedImage';
export { CampaignCard } from './CampaignCard';
export { Interstitial } from './Interstitial';
export { ModularPage } from './modular/ModularPage';
export { ModularTemplate } from './modular/ModularTemplate';
export {
  loadModularTemplate,
  useModularPlatform,
  useModularTemplate,
} from './modular/useModularTemplate';
export { PromotionalCard } from './PromotionalCard';
export { TenancyBanner } from './TenancyBanner';
export { TenancyCard } from './TenancyCard';
export { TenancyCarousel } from './TenancyCarousel';
export { TenancyCarouselSkeleton } from './TenancyCarouselSkeleton';
