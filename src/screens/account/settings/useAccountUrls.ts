import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { AppConfig } from '@/core/config/AppConfig';
import { getAccountUrls } from '@/core/links/accountUrls';

/** The pages of the web site that the account leads to: the older ones until the toggle is read. */
export const useAccountUrls = () =>
  ifLoaded(useLoaded(getAccountUrls)) ?? AppConfig.defaultAccountUrls;
