import { AppConfig } from '@/core/config/AppConfig';

/** The picture of a cause's logo; none when the service has only its placeholder to offer. */
export const causeLogo = (address?: string | null) =>
  address && address !== AppConfig.noImage ? { uri: address } : undefined;
