import type { RadioButtonData } from '@/components/forms/RadioButton';
import { Analytics } from '@/core/analytics/Analytics';
import { setCustomMarketingConsent, setMarketingConsent } from '@/core/session/terms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { MarketingRadioGroup } from '@/core/store/slices/termsAndConditions';

export type MarketingAnswer = RadioButtonData<boolean>;

export const getRadioButtonData = ({
  agreetext,
  disagreetext,
}: MarketingRadioGroup): MarketingAnswer[] => [
  { text: agreetext, value: true },
  { text: disagreetext, value: false },
];

/**
 * The terms with the visitor's answers, and how to answer. The whole sign-up shares the answers: what a
 * screen shows is what the account is made with. `area` is the category of the events.
 */
export function useTermsAndConditions(area: 'signUp' | 'signUpOptions') {
  const dispatch = useAppDispatch();
  const terms = useAppSelector((state) => state.termsAndConditions);
  const { marketingPreferencesRadioGroup: group, isMarketingAnswered, marketingConsent } = terms;

  const onToggleConsent = (value: boolean) => {
    Analytics[area]('tappedMarketingConsent');
    dispatch(setMarketingConsent(value));
  };
  const onToggleConsentCustom = (value: boolean) => {
    dispatch(setCustomMarketingConsent(value));
  };

  return {
    terms,
    /** Where the marketing question is a choice of two: the one that was chosen. */
    answer:
      group && isMarketingAnswered
        ? getRadioButtonData(group).find(({ value }) => value === marketingConsent)
        : undefined,
    onToggleConsent,
    onToggleConsentCustom,
  };
}
