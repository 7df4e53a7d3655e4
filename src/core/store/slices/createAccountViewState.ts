/*
 * Holds the state of the account form: what is typed, whether each field is valid and has been
 * left, and which cause and referral go with it. The action creators at the end build the payloads
 * that the reducer's handlers take apart, so both sides must change together. Each change of a
 * field stores the text, judges it and then works out whether the whole form is valid.
 */
import { AppConfig } from '../../config/AppConfig';
import { limitString } from '../../helpers/text';
import { isEmpty, isNotEmail } from '../../helpers/validation';
import { ACTIONS } from '../actions';
import { assignFields, replaceField, sliceReducer } from '../slice';

/** First name, last name, e-mail address, password. */
type Slots<T> = [T, T, T, T];
type SlotIndex = 0 | 1 | 2 | 3;
/**
 * The position in Slots that is checked as an e-mail address; it must follow any reordering of the
 * tuple.
 */
const EMAIL_SLOT = 2;

export type CreateAccountViewState = {
  isBusy: boolean;
  isCreatingUser: boolean;
  createAccountValid: boolean;
  passwordVisible: boolean;
  errorMessage: string;
  /**
   * This and the next two tuples are parallel: the same index means the same field in each.
   */
  currentData: Slots<string>;
  currentDataValid: Slots<boolean>;
  fieldBlurred: Slots<boolean>;
  currentlySelectedCauseHash: string;
  currentlySelectedCauseName: string;
  /** Who has invited the visitor; empty without an invitation. */
  referralId: string;
};

/**
 * The part of the state that ResetCAFields puts back. The selected cause and the referral are left
 * out on purpose of the reset, and the initial state adds them separately.
 */
const blankForm = {
  isBusy: false,
  isCreatingUser: false,
  createAccountValid: false,
  passwordVisible: false,
  errorMessage: '',
  currentData: ['', '', '', ''] as Slots<string>,
  currentDataValid: [false, false, false, false] as Slots<boolean>,
  fieldBlurred: [false, false, false, false] as Slots<boolean>,
};

/**
 * Copies the tuple before writing, so the array in the previous state is not altered and the
 * changed slot comes with a new reference.
 */
function withSlot<T>(slots: Slots<T>, index: SlotIndex, value: T): Slots<T> {
  const copy: Slots<T> = [...slots];
  copy[index] = value;
  return copy;
}

const replace = replaceField<CreateAccountViewState>();

export const createAccountViewState = sliceReducer<CreateAccountViewState>(
  {
    ...blankForm,
    currentlySelectedCauseHash: '',
    currentlySelectedCauseName: '',
    referralId: '',
  },
  {
    [ACTIONS.SetReferralId]: replace('referralId'),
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
    // The text is limited first, so the check judges exactly what is stored. The form's validity
    // is taken from the new flags, not from the old state: with [true, true, false, true], a good
    // address at index 2 gives four true flags and createAccountValid becomes true in the same
    // step.
    [ACTIONS.ChangeCAField]: (state, { index, data }: { index: SlotIndex; data: string }) => {
      const text = limitString(data, AppConfig.maxInputLength);
      // Only the e-mail slot is checked for its form; the other three merely must not be empty.
      // The helper answers the opposite question, hence the negation.
      const isValid = index === EMAIL_SLOT ? !isNotEmail(text) : !isEmpty(text);
      const currentDataValid = withSlot(state.currentDataValid, index, isValid);
      return {
        ...state,
        currentData: withSlot(state.currentData, index, text),
        currentDataValid,
        createAccountValid: currentDataValid.every(Boolean),
      };
    },
    // Does not look at the text again; it relies on the flags left by the last ChangeCAField.
    [ACTIONS.BlurCAField]: (state, { index, flag }: { index: SlotIndex; flag: boolean }) => ({
      ...state,
      fieldBlurred: withSlot(state.fieldBlurred, index, flag),
      createAccountValid: state.currentDataValid.every(Boolean),
    }),
    [ACTIONS.ToggleCAPasswordState]: (state) => ({
      ...state,
      passwordVisible: !state.passwordVisible,
    }),
  },
);

/**
 * Despite the name, the selected cause and the referral are kept.
 */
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

export const setFieldBlurred = (index: SlotIndex, flag: boolean) => ({
  type: ACTIONS.BlurCAField,
  payload: { index, flag },
});

/**
 * The index must follow the order of Slots, since it decides which check the text gets.
 */
export const setFieldChanged = (index: SlotIndex, data: string) => ({
  type: ACTIONS.ChangeCAField,
  payload: { index, data },
});

export const togglePasswordVisible = () => ({ type: ACTIONS.ToggleCAPasswordState });

export const setCurrentlySelectedCauseDetails = (causeHash: string, causeName: string) => ({
  type: ACTIONS.SetCurrentlySelectedCauseDetails,
  payload: { causeHash, causeName },
});

/** It outlives the forms: an invitation counts until the account is made. */
export const setReferralId = (referralId: string) => ({
  type: ACTIONS.SetReferralId,
  payload: referralId,
});
