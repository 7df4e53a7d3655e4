/*
 * Offers the ways to sign up for a chosen cause: by e-mail, with Apple on iOS, and with Facebook
 * where it is on offer. The e-mail button passes the invitation and the marketing answer to the
 * form, while the network buttons start the sign-up right here through useSignUpSocial. If the
 * terms contain a radio group, the networks wait for its answer; otherwise checkboxes appear and
 * nothing is held back. Busy state and error text are shared with the other sign-up screens.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/lists/Divider';
import { FormError } from '@/components/forms/FormError';
import { Analytics } from '@/core/analytics/Analytics';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { isIOS } from '@/core/config/device';
import { WhitelabelSelector } from '@/core/config/edition';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store';
import { setErrorMessage } from '@/core/store/slices/createAccountViewState';
import { MiscStrings } from '@/strings/shared';
import { SignUpOptionsStrings, SignUpStrings } from '@/strings/signUp';
import { spacing } from '@/theme';

import { SocialButton } from '../social/SocialButton';
import { useFacebookOffer } from '../social/useFacebookOffer';
import { ChosenCause } from './ChosenCause';
import { MarketingCheckboxes, MarketingChoice, TermsStatement } from './Consent';
import { useInvitation, type Invitation } from './invitation';
import { SignUpLayout, useFormReset } from './SignUpLayout';
import type { SignUpParams } from './SignUpScreen';
import { useSignUpSocial } from './useSignUpSocial';
import { useTermsAndConditions } from './useTermsAndConditions';

/** Where a visitor with a cause chooses how to sign up. */
export function SignUpOptionsScreen({ route }: { route: { params?: Invitation } }) {
  const dispatch = useAppDispatch();
  const invitation = useInvitation(route.params);
  // The same invitation feeds the social sign-up and the params of the e-mail form, so both routes
  // work for one cause and one referral.
  const social = useSignUpSocial(invitation);
  const consent = useTermsAndConditions('signUpOptions');
  // Undefined when the terms have no such question. It decides both which marketing control is
  // drawn and whether an answer is required.
  const group = consent.terms.marketingPreferencesRadioGroup;
  const [isAnswerMissing, setIsAnswerMissing] = useState(false);
  const hasFacebook = useFacebookOffer();

  useScreenDisplayedEvent('signUpOptions');
  // The shared error is cleared when this screen unmounts. If it stays mounted beneath the form,
  // that does not happen, so continueWithEmail clears the text itself.
  useFormReset();

  const continueWithEmail = () => {
    Analytics.signUpOptions('tappedContinueWithEmail');
    // The form has the same error box: what failed here is none of its business.
    dispatch(setErrorMessage(''));
    // The answer may still be undefined here, as this route does not insist on one.
    const params: SignUpParams = {
      ...invitation,
      marketingTermsRadioButtonVal: consent.answer,
    };
    navigate(ROUTES.SignUp, params);
  };

  /** The form asks for the answer itself; the networks' buttons have nothing else that would. */
  const onceAnswered = (signUp: () => void) => () => {
    // The answer object is tested, not its value, so a refusal with value false passes. The
    // wrapper is made anew on each render and therefore sees the latest answer.
    if (group && !consent.answer) setIsAnswerMissing(true);
    else signUp();
  };

  // The buttons share one loading state, so starting one way marks the others as busy too. The
  // divider is drawn when at least one network button follows it.
  return (
    <SignUpLayout columnWidth={480} title={SignUpOptionsStrings.createAnAccountOptions}>
      <ChosenCause area="signUpOptions" causeName={social.causeName} />
      <Button
        type={WhitelabelSelector.isQbyOrCorbelton ? 'secondary' : 'primary'}
        hugType="centered"
        text={SignUpOptionsStrings.useEmailAddress}
        isLoading={social.isCreatingUser}
        onPress={continueWithEmail}
      />
      {(isIOS() || hasFacebook) && <Divider type="text" text={MiscStrings.orDivider} />}
      {social.errorMessage !== '' && <FormError text={social.errorMessage} />}
      <View style={styles.social}>
        {isIOS() && (
          <SocialButton
            testID="appleBtn"
            network="apple"
            accessibilityLabel={SignUpOptionsStrings.useApple}
            isLoading={social.isCreatingUser}
            onPress={onceAnswered(social.handleContinueWithApple)}
          />
        )}
        {hasFacebook && (
          <SocialButton
            testID="facebookBtn"
            network="facebook"
            accessibilityLabel={SignUpOptionsStrings.useFacebook}
            isLoading={social.isCreatingUser}
            onPress={onceAnswered(social.handleContinueWithFacebook)}
          />
        )}
      </View>
      {group ? (
        <MarketingChoice
          group={group}
          answer={consent.answer}
          errorMessage={isAnswerMissing ? SignUpStrings.errors.radioVal : undefined}
          onAnswer={(chosen) => {
            // The message goes as soon as something is chosen, without waiting for the next press.
            // Only the value reaches the consent hook, not the option's text.
            setIsAnswerMissing(false);
            consent.onToggleConsent(chosen.value);
          }}
        />
      ) : (
        <MarketingCheckboxes {...consent} />
      )}
      <TermsStatement area="signUpOptions" />
    </SignUpLayout>
  );
}

/**
 * The network buttons sit in one centred row, so a single one stays in the middle when the other
 * is not offered.
 */
const styles = StyleSheet.create({
  social: { flexDirection: 'row', justifyContent: 'center', gap: spacing[16] },
});
