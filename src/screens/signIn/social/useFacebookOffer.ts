import { AppConfig } from '@/core/config/AppConfig';
import { useToggle } from '@/core/flags/features';

/** Whether the screens offer Facebook: the build has to know its app there, and the service may object. */
export function useFacebookOffer() {
  const [isOff, isUnknown] = useToggle('disable-facebook-auth');
  return AppConfig.facebookAppId !== '' && !isUnknown && !isOff;
}
