import { Analytics } from '@/core/analytics/Analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setCustomMarketingConsent, setMarketingConsent } from '@/core/session/terms';

/** The terms with the visitor's answers, and how to answer. `area` is the category of the events. */
export function useTermsAndConditions(area: 'signUp' | 'signUpOptions') {
  const dispatch = useAppDispatch();
  const terms = useAppSelector((state) => state.termsAndConditions);

  const onToggleConsent = (value: boolean) => {
    Analytics[area]('tappedMarketingConsent');
    dispatch(setMarketingConsent(value));
  };
  const onToggleConsentCustom = (value: boolean) => {
    dispatch(setCustomMarketingConsent(value));
  };

  return { terms, onToggleConsent, onToggleConsentCustom };
}
