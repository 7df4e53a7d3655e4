import { currencyFormat } from '@/core/helpers/money';
import { SignUpCauseInfoStrings, SignUpCauseSearchStrings } from './appTexts';

/** What a cause has raised, in pounds, as the cause screens word it. */
export const buildCauseAmount = (amount?: number | string | null) => {
  if (!amount || !parseFloat(String(amount))) return SignUpCauseInfoStrings.amountPlaceholder;
  return SignUpCauseSearchStrings.amountRaised(currencyFormat(amount));
};
