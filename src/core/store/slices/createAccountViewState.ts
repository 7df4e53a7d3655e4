import { ACTIONS } from '../actions';
import { assignFields, replaceField, sliceReducer } from '../slice';

/** What the screens of the sign-up share. The forms keep their fields themselves. */
export type CreateAccountViewState = {
  isBusy: boolean;
  isCreatingUser: boolean;
  errorMessage: string;
  currentlySelectedCauseHash: string;
  currentlySelectedCauseName: string;
};

const blankForm = { isBusy: false, isCreatingUser: false, errorMessage: '' };

const replace = replaceField<CreateAccountViewState>();

export const createAccountViewState = sliceReducer<CreateAccountViewState>(
  { ...blankForm, currentlySelectedCauseHash: '', currentlySelectedCauseName: '' },
  {
    [ACTIONS.SetCurrentlySelectedCauseDetails]: (
      state,
      { causeHash, causeName }: { causeHash: string; causeName: string },
    ) => ({
      ...state,
      currentlySelectedCauseHash: causeHash,
      currentlySelectedCauseName: causeName,
    }),
    [ACTIONS.ResetCAFields]: assignFields<CreateAccountViewState>()(blankForm),
    [ACTIONS.CreateAccountIsBusy]: replace('isBusy'),
    [ACTIONS.CreateUserIsWorking]: replace('isCreatingUser'),
    [ACTIONS.SetCAErrorMessage]: replace('errorMessage'),
  },
);

export const resetAllFields = () => ({ type: ACTIONS.ResetCAFields });

export const createAccountIsBusy = (flag: boolean) => ({
  type: ACTIONS.CreateAccountIsBusy,
  payload: flag,
});

export const createUserIsWorking = (flag: boolean) => ({
  type: ACTIONS.CreateUserIsWorking,
  payload: flag,
});

export const setErrorMessage = (message: string) => ({
  type: ACTIONS.SetCAErrorMessage,
  payload: message,
});

export const setCurrentlySelectedCauseDetails = (causeHash: string, causeName: string) => ({
  type: ACTIONS.SetCurrentlySelectedCauseDetails,
  payload: { causeHash, causeName },
});
