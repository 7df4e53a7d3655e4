/*
 * Completes a social sign-up when the network's data lack something the account needs. The route
 * brings the names, address and credentials already known; a kept draft fills the gaps, and the
 * form starts from the two together. Submitting validates the form, passes the result through
 * completeSignUp, and builds and dispatches the account request inside its callback. Busy state
 * and error text live in the createAccountViewState slice, which is reset on opening and again on
 * unmounting. While the cause is loading, a loader replaces the form.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { FormError } from '@/components/forms/FormError';
import { centredColumn } from '@/components/layout/centredColumn';
import { Loader } from '@/components/loading/Loader';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { getCauseDetails } from '@/core/causes/causeDetails';
import { AppConfig } from '@/core/config/AppConfig';
import { generateGuid } from '@/core/helpers/ids';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { resetAllFields } from '@/core/store/slices/createAccountViewState';
import { FormScrollView } from '@/platform/keyboard';
import { SignUpAdditionalInformationStrings, SignUpOptionsStrings } from '@/strings/signUp';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { removeStoredAppleAuth } from '../social/appleRecords';
import { useErrorInView } from '../forms/useErrorInView';
import { useForm } from '../forms/useForm';
import { ChosenCause } from './ChosenCause';
import { createAccount } from './createAccount';
import { useChosenCause, useInvitation, type Invitation } from './invitation';
import { keepPersonalDraft, usePersonalDraft } from './personalDraft';
import {
  focusFirstError,
  PERSONAL_RULES,
  PersonalFields,
  useInputs,
  type PersonalField,
} from './PersonalFields';
import { useFormReset } from './SignUpLayout';
import { OnceTermsLoaded } from './OnceTermsLoaded';
import { makeSignUpPayload } from './signUpPayload';
import { useSignUpSocial, type SocialData, type SocialSource } from './useSignUpSocial';

const ROUTE = ROUTES.SignUpAdditionalInformation;

/**
 * The route params carry the network's data and the invitation side by side, so the same object
 * feeds both the destructuring of personalData and useInvitation.
 */
type AdditionalInformationParams = SocialData & Invitation & { source: SocialSource };

/** The edition's own cause, once it has been loaded. */
const useDefaultCause = () =>
  useAppSelector(({ causeDetails: { cause } }) =>
    cause.hash && cause.hash === AppConfig.defaultCauseHash ? cause : undefined,
  );

/** Asks for what Apple or Facebook did not tell, and makes the account. */
export function SignUpAdditionalInformationScreen({
  route,
}: {
  route: { params: AdditionalInformationParams };
}) {
  const { personalData, source, oAuthData } = route.params;
  const { cause: invitedCause, referralId } = useInvitation(route.params);
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const { isBusy, errorMessage } = useAppSelector((state) => state.createAccountViewState);
  const terms = useAppSelector((state) => state.termsAndConditions);
  const isCauseLoading = useAppSelector((state) => state.causeDetails.isLoading);
  const defaultCause = useDefaultCause();
  // An invited cause goes before the edition's own. The latter is undefined until the loaded cause
  // has the configured hash, so this value can change between renders.
  const cause = useChosenCause(invitedCause ?? defaultCause);
  const { completeSignUp } = useSignUpSocial({ cause, referralId });

  // An effect event reads the cause of the latest render without being a dependency, so a cause
  // that arrives later does not reset the form state or send the displayed event again.
  const open = useEffectEvent(() => {
    // What the screen before left behind.
    dispatch(resetAllFields());
    Analytics.signUpAdditionalInformation('displayedScreen');
    // The edition's cause is fetched if neither a hash nor a name is known. A cause with just one
    // of the two counts as chosen and is left alone.
    if (!cause.hash && !cause.name && AppConfig.defaultCauseHash) {
      dispatch(getCauseDetails(AppConfig.defaultCauseHash, ROUTE, 'stay'));
    }
  });
  useEffect(() => open(), []);
  useFormReset();
  const scrollView = useErrorInView(errorMessage);

  // The name fields stay hidden when both names came with the route. Apple's placeholder counts as
  // a name: with firstName 'unknown', lastName 'unknown' and email '', this is false and the
  // address alone is asked for. The initial value is computed once; after that, failed validation
  // can still turn it on.
  const [withNames, setWithNames] = useState(!personalData.firstName || !personalData.lastName);
  const draft = usePersonalDraft();
  // The operator is || and not ??, because a missing value may come as an empty string: an email
  // of '' has to fall through to the draft.
  const form = useForm<PersonalField>(PERSONAL_RULES, {
    firstName: personalData.firstName || draft.firstName,
    lastName: personalData.lastName || draft.lastName,
    email: personalData.email || draft.email,
  });
  // The form is a tuple read by position: the first item holds the current values, which onLeave
  // hands to keepPersonalDraft, and the fifth is the validating submit.
  const [values, , , , validateSubmit] = form;
  const inputs = useInputs();

  const submit = () => {
    // The keyboard's go key on the e-mail field calls submit as well as the button, so a second
    // request is stopped here and not just by the button's look.
    if (isBusy) return;
    validateSubmit(
      (values) => {
        // The member never types a password on this screen, so a fresh GUID fills that place in
        // the payload. It is made anew for each valid submit.
        const member = {
          firstName: values.firstName ?? '',
          lastName: values.lastName ?? '',
          email: values.email ?? '',
          password: generateGuid(),
        };
        Analytics.signUpAdditionalInformation('tappedCreateMyAccount', { source });
        // The typed data replace the route's personalData here. In the callback, the credentials
        // come from vouched and not from the route, while names and address still come from
        // member.
        completeSignUp(source, { oAuthData, personalData: member }, async (_, vouched) => {
          // For Facebook the user name sent with the credentials becomes the address in the form,
          // which may differ from what the network told. The spread comes first so that this value
          // wins. Apple's data pass unchanged.
          const payload = makeSignUpPayload({
            member,
            causeHash: cause.hash,
            terms,
            source,
            referralId,
            oAuthData:
              source === 'Facebook'
                ? { ...vouched.oAuthData, oAuthClientUsername: member.email }
                : vouched.oAuthData,
          });
          // Awaited, so that the callback's promise does not settle before the dispatched creation
          // does. The clean-up of Apple's stored records is handed over as a function, not run
          // here, and a Facebook sign-up passes none.
          await dispatch(
            createAccount(payload, {
              source,
              beforeEntering: source === 'Apple' ? removeStoredAppleAuth : undefined,
            }),
          );
        });
      },
      (errors) => {
        // A name that the network gave may break the rules, and has to be seen to be mended.
        if (errors.firstName || errors.lastName) setWithNames(true);
        focusFirstError(inputs, errors);
      },
    );
  };

  // This return has to stay below the hooks, which must run in the same order on every render. The
  // form's state belongs to this component, so what was typed survives while the loader is shown.
  if (isCauseLoading) {
    return (
      <View style={[styles.screen, styles.loading]}>
        <Loader size={40} color={colors.secondary} />
      </View>
    );
  }

  return (
    <OnceTermsLoaded>
      <FormScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        style={styles.screen}
        contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + spacing[16] }]}
      >
        <ChosenCause
          area="signUpAdditionalInformation"
          causeName={cause.name}
          onLeave={() => keepPersonalDraft(values)}
        />
        {errorMessage !== '' && <FormError text={errorMessage} />}
        <View style={styles.heading}>
          <Text role="heading" style={[globalStyles.baseRegularFont, globalStyles.colorInk500]}>
            {SignUpAdditionalInformationStrings.additionalInfoTitle}
          </Text>
          <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500]}>
            {withNames
              ? SignUpAdditionalInformationStrings.additionalInfoDescriptionAllFields
              : SignUpAdditionalInformationStrings.additionalInfoDescriptionEmailOnly}
          </Text>
        </View>
        <PersonalFields
          form={form}
          inputs={inputs}
          editable={!isBusy}
          withNames={withNames}
          emailReturnKey="go"
          onEmailSubmitted={submit}
        />
        <Button
          text={SignUpOptionsStrings.createMyAccount}
          hugType="centered"
          isLoading={isBusy}
          onPress={submit}
        />
      </FormScrollView>
    </OnceTermsLoaded>
  );
}

/**
 * The column's width includes its padding, so 16 on both sides is added to 520 to leave the fields
 * the full 520.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, ...globalStyles.backgroundColorMonoCanvas },
  loading: { alignItems: 'center', justifyContent: 'center' },
  content: {
    ...centredColumn(520 + 2 * spacing[16]),
    padding: spacing[16],
    gap: spacing[24],
  },
  heading: { gap: spacing[8] },
});
