import { AppConfig } from '../config/AppConfig';

/** A logo's or a member's picture; none where the service has only its placeholder to offer. */
export const pictureAt = (address?: string | null) =>
  address && address !== AppConfig.noImage ? { uri: address } : undefined;
