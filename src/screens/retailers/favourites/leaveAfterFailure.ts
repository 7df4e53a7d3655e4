import { reportFailure } from '@/core/analytics/reportFailure';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';

/** Without its retailers the wizard is of no use. Several of its pages may fail, or fail late. */
export function leaveAfterFailure(message: string, error: unknown) {
  reportFailure(message, error);
  const isShown = navigationRef.getCurrentRoute()?.name === ROUTES.GuidedFavourites;
  if (isShown) navigate(ROUTES.HomeTab);
}
