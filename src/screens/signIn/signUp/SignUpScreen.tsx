/*
 * Shows the e-mail sign-up form and turns what is typed into a new account. The cause, referral,
 * terms and biometric facts come from hooks; on submit they are joined with the validated fields
 * by makeSignUpPayload and handed to the createAccount thunk. The screen does not wait for that
 * thunk: progress and the reason for a refusal come back through createAccountViewState. Biometric
 * setup travels along as a callback, because it needs the new member's session and has to end
 * before the app is entered.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { FormError } from '@/components/forms/FormError';
import { Analytics } from '@/core/analytics/Analytics';
import { adobeTrackState, useScreenDisplayedEvent } from '@/core/analytics/tracking';
import type { UserSession } from '@/core/api/signIn';
import { WhitelabelSelector } from '@/core/config/edition';
import { FieldValidity, isValidLength } from '@/core/helpers/validation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { LoginScreenStrings } from '@/strings/signIn';
import { SignUpOptionsStrings, SignUpStrings } from '@/strings/signUp';
import { globalStyles } from '@/theme/textStyles';

import { deleteKeys, enrollUserBiometrics } from '../biometrics/enrolment';
import { BiometricsSwitch } from '../biometrics/BiometricsSwitch';
import { TitledPasswordInput } from '../forms/TitledPasswordInput';
import type { BiometricEnrolmentOptions } from '../biometrics/types';
import { useBiometrics } from '../biometrics/useBiometrics';
import { useForm, type FieldRules } from '../forms/useForm';
import { ChosenCause } from './ChosenCause';
import { MarketingCheckboxes, MarketingChoice, TermsStatement } from './Consent';
import { createAccount } from './createAccount';
import { useChosenCause, useInvitation, type Invitation } from './invitation';
import { keepPersonalDraft, usePersonalDraft } from './personalDraft';
import {
  fieldProps,
  focusFirstError,
  PERSONAL_RULES,
  PersonalFields,
  useInputs,
  type PersonalField,
} from './PersonalFields';
import { SignUpLayout, useFormReset } from './SignUpLayout';
import { makeSignUpPayload } from './signUpPayload';
import { useTermsAndConditions, type MarketingAnswer } from './useTermsAndConditions';

const { errors } = SignUpStrings;

/**
 * Seven characters are refused and eight are accepted.
 */
const MIN_PASSWORD_LENGTH = 8;

/**
 * The spelling of markettingRadioVal is the key in the rules, the values and the errors alike, so
 * it has to change in all of them or in none.
 */
type Field = PersonalField | 'password' | 'markettingRadioVal';

/**
 * The marketing answer is left out here: a required rule for it would block a form that shows
 * checkboxes and no choice of two.
 */
const RULES: Record<Exclude<Field, 'markettingRadioVal'>, FieldRules> = {
  ...PERSONAL_RULES,
  password: {
    // Returning undefined means that the text is fine. An empty password gets the required message
    // instead of the one about length.
    onChange: (text) =>
      isValidLength(text, MIN_PASSWORD_LENGTH)
        ? undefined
        : { message: LoginScreenStrings.error.passwordLength, type: FieldValidity.INVALID },
    requiredError: errors.password,
  },
};

/** Where the marketing question is a choice of two. */
const RULES_WITH_CHOICE = { ...RULES, markettingRadioVal: { requiredError: errors.radioVal } };

export type SignUpParams = Invitation & {
  /** The answer to the marketing question that was given before the form opened. */
  marketingTermsRadioButtonVal?: MarketingAnswer;
};

/** Follows the new account; a key pair that an earlier member left on the device is removed. */
async function setUpBiometrics(options: BiometricEnrolmentOptions, session: UserSession) {
  if (options.enableBiometrics) {
    Analytics.signUp('displayedEnableBiometrics');
    adobeTrackState('Biometric registration setup');
  }
  // With both flags set the old keys are deleted and nothing is enrolled, so neither of the two
  // result events below is sent.
  if (options.isBiometrcisDisplayPrompt && options.isEnabled) {
    await deleteKeys();
    return;
  }
  // This runs whether or not enableBiometrics is set; the result decides which event is reported.
  const isEnrolled = await enrollUserBiometrics(options, session);
  Analytics.signUp(isEnrolled ? 'biometricsAllowed' : 'biometricsNotAllowed', {
    sensorType: options.sensorType,
  });
}

/** Signs a visitor up with an e-mail address and a password. */
export function SignUpScreen({ route }: { route: { params?: SignUpParams } }) {
  const dispatch = useAppDispatch();
  const { isCreatingUser, errorMessage } = useAppSelector((state) => state.createAccountViewState);
  // The invitation comes first because its cause is the fallback when the visitor has not chosen
  // one.
  const invitation = useInvitation(route.params);
  const cause = useChosenCause(invitation.cause);

  useScreenDisplayedEvent('signUp');
  useFormReset();

  const biometricFacts = useBiometrics();
  const { sensorType, isEnabled, isBiometrcisDisplayPrompt } = biometricFacts;
  const [isSwitchedOn, setIsSwitchedOn] = useState(false);
  // FaceID turns enrolment on by itself. TouchID does so only when it is enabled and the prompt
  // flag is set; in other cases the switch decides.
  const enrolment: BiometricEnrolmentOptions = {
    ...biometricFacts,
    enableBiometrics:
      isSwitchedOn ||
      sensorType === 'FaceID' ||
      (sensorType === 'TouchID' && isEnabled && isBiometrcisDisplayPrompt),
  };

  useEffect(() => {
    // Null is passed over, because as a falsy value it would be reported as biometrics being
    // unavailable.
    if (sensorType === null) return;
    Analytics.signUp(sensorType ? 'biometricsAvaliable' : 'biometricsUnavailable');
  }, [sensorType]);

  const consent = useTermsAndConditions('signUp');
  const { terms } = consent;
  const group = terms.marketingPreferencesRadioGroup;
  const givenAnswer = route.params?.marketingTermsRadioButtonVal;
  // An effect event sees the current terms and consent without making the effect depend on them.
  // The effect then runs again only for a new given answer, not each time the terms change.
  const takeGivenAnswer = useEffectEvent(() => {
    // An answer already in the terms wins, so the one from the route cannot overwrite the
    // visitor's own choice.
    if (givenAnswer && !terms.isMarketingAnswered) consent.onToggleConsent(givenAnswer.value);
  });
  useEffect(() => takeGivenAnswer(), [givenAnswer]);

  const draft = usePersonalDraft();
  // Form values are texts, so a given answer of false becomes "false", which counts as answered,
  // while no answer becomes "". The value is needed here as well, since the effect above runs only
  // after the first render.
  const form = useForm<Field>(group ? RULES_WITH_CHOICE : RULES, {
    firstName: draft.firstName ?? '',
    lastName: draft.lastName ?? '',
    email: draft.email ?? '',
    password: '',
    markettingRadioVal: String(
      terms.isMarketingAnswered ? terms.marketingConsent : (givenAnswer?.value ?? ''),
    ),
  });
  const [values, validateField, , , validateSubmit, fieldErrors] = form;
  const inputs = useInputs();

  const onPressCreateAccount = () => {
    // The button and the keyboard both end up here; a second press while the account is being made
    // sends nothing.
    if (isCreatingUser) return;
    // The first callback runs only if every rule passes. Otherwise the second moves the focus to
    // the first field with an error.
    validateSubmit(
      ({ firstName = '', lastName = '', email = '', password = '' }) => {
        // The payload is a picture of this moment: consent, cause or referral that change later do
        // not reach the request.
        const payload = makeSignUpPayload({
          member: { firstName, lastName, email, password },
          causeHash: cause.hash,
          terms,
          source: 'Email',
          referralId: invitation.referralId,
        });
        Analytics.signUp('tappedCreateMyAccount', { source: 'Email' });
        dispatch(
          createAccount(payload, {
            source: 'Email',
            // Uses the biometric options of the render in which the visitor pressed. The app is
            // entered only after this promise resolves.
            beforeEntering: (session) => setUpBiometrics(enrolment, session),
          }),
        );
      },
      (shown) => focusFirstError(inputs, shown),
    );
  };

  return (
    <SignUpLayout
      columnWidth={520}
      title={WhitelabelSelector.select({
        heronmere: SignUpOptionsStrings.createAnAccountOptions,
        default: SignUpOptionsStrings.createAnAccount,
      })}
    >
      <ChosenCause area="signUp" causeName={cause.name} onLeave={() => keepPersonalDraft(values)} />
      {errorMessage !== '' && <FormError text={errorMessage} />}
      <PersonalFields
        form={form}
        inputs={inputs}
        editable={!isCreatingUser}
        emailReturnKey="next"
        onEmailSubmitted={() => inputs.password.current?.focus()}
      />
      <TitledPasswordInput
        {...fieldProps(form, 'password')}
        isNew
        inputRef={inputs.password}
        titleText={SignUpStrings.createAPassword}
        subtitleText={SignUpStrings.passwordSubtitle}
        editable={!isCreatingUser}
        returnKeyType="go"
        onSubmitEditing={onPressCreateAccount}
        onChangePasswordVisibility={(isHidden) => {
          // Only showing the password is reported, not hiding it again.
          if (!isHidden) Analytics.signUp('revealPassword');
        }}
      />
      {group && (
        <MarketingChoice
          group={group}
          answer={consent.answer}
          errorMessage={fieldErrors.markettingRadioVal?.message}
          onAnswer={(answer) => {
            // The answer goes to two places: the form needs it as text to clear the error, and the
            // terms need it as a boolean because the payload reads consent from there.
            validateField('markettingRadioVal', String(answer.value));
            consent.onToggleConsent(answer.value);
          }}
        />
      )}
      <Button
        text={SignUpOptionsStrings.createMyAccount}
        hugType="centered"
        isLoading={isCreatingUser}
        onPress={onPressCreateAccount}
      />
      <BiometricsSwitch {...enrolment} onChange={setIsSwitchedOn} />
      {!group && <MarketingCheckboxes {...consent} />}
      <TermsStatement
        area="signUp"
        fontStyle={{ ...globalStyles.preminiRegularFont, ...globalStyles.colorInk500 }}
      />
    </SignUpLayout>
  );
}
