import type { MemberTerms } from '@/core/api/signIn';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { setTermsContent } from '@/core/session/terms';
import type { AppThunk } from '@/core/store';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';

/** Where a sign-in without an account goes on, in an edition with a cause of its own. */
export const openSignUp =
  (terms: MemberTerms, params?: object): AppThunk =>
  (dispatch) => {
    const { defaultCauseHash, defaultCauseName } = AppConfig;
    dispatch(setTermsContent(terms));
    dispatch(setCurrentlySelectedCauseDetails(defaultCauseHash, defaultCauseName));
    navigate(ROUTES.SignUpOptionsContinueSocialScreen, params);
  };
