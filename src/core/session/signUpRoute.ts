import { WhitelabelSelector } from '../config/edition';
import { ROUTES } from '../navigation/routes';

/**
 * Where the sign-up begins once there is a cause. Heronmere has no Apple and no Facebook sign-in, so its
 * members need a password and go straight to the form.
 */
export const signUpRoute = () =>
  WhitelabelSelector.select({ heronmere: ROUTES.SignUp, default: ROUTES.SignUpOptions });
