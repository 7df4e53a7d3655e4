import type { ImageSource } from '@/components/pictures/Image';
import { AppConfig } from '@/core/config/AppConfig';
import { DEFAULT_QBY_ICON } from '@/theme/assets';

/** The service gives the web site's placeholder for a retailer without a logo. */
export function chooseLogo(logoUri?: string): ImageSource | undefined {
  if (!logoUri) return undefined;
  return logoUri === AppConfig.noImage ? DEFAULT_QBY_ICON : { uri: logoUri };
}
