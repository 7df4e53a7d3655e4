import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Breakpoint, byWidth } from '@/components/Breakpoint';
import { Button } from '@/components/Button';
import { ContentContainer } from '@/components/ContentContainer';
import { FormError } from '@/components/FormError';
import { Text } from '@/components/Text';
import { WhitelabelSwitcher } from '@/components/WhitelabelSwitcher';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { useAppSelector } from '@/core/store';
import { useWindow } from '@/platform/windowFacts';
import { SignUpOptionsStrings } from '@/strings';
import { spacing } from '@/theme';
import { APPLE_TERMS } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import type { FacebookData } from '../facebookSignIn';
import { ChosenCause } from './ChosenCause';
import { MarketingCheckboxes, TermsStatement } from './Consent';
import { useFormReset } from './SignUpLayout';
import { useSignUpSocial } from './useSignUpSocial';
import { useTermsAndConditions } from './useTermsAndConditions';

type ContinueSocialParams = { facebookData?: Partial<FacebookData> };

const isComplete = (data?: Partial<FacebookData>): data is FacebookData =>
  Boolean(data?.oAuthData && data.personalData);

/** Finishes a sign-up that began as a sign-in, with what Apple or Facebook told then. */
export function SignUpOptionsContinueSocialScreen({
  route,
}: {
  route: { params?: ContinueSocialParams };
}) {
  const social = useSignUpSocial();
  const consent = useTermsAndConditions('signUpOptions');
  useScreenDisplayedEvent('signUpOptions');
  useFormReset();

  const getStarted = () => {
    const facebookData = route.params?.facebookData;
    if (isComplete(facebookData)) social.handleContinueWithFacebookStored(facebookData);
    else social.handleContinueWithAppleStored();
  };

  const content = (
    <>
      {social.errorMessage !== '' && <FormError text={social.errorMessage} />}
      <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500]}>
        {SignUpOptionsStrings.continueWithAppleIntroText}
      </Text>
      <MarketingCheckboxes {...consent} />
      <TermsStatement area="signUpOptions" />
    </>
  );
  const button = { text: SignUpOptionsStrings.getStarted, isLoading: social.isCreatingUser, onPress: getStarted };

  return (
    <WhitelabelSwitcher
      quillburyComponent={
        <MainLayout>
          <ChosenCause area="signUpOptions" causeName={social.causeName} />
          {content}
          <Button {...button} hugType="centered" />
        </MainLayout>
      }
      defaultComponent={<PartnerLayout content={content} button={button} />}
    />
  );
}
