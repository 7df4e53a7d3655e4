/*
 * Offers the way from the login to the sign-up, which depends on the edition of the app. The
 * quillbury edition goes straight to the cause search, while the others leave the choice of the
 * next screen to usePartnerSignUp. Both show the same TextLink, so they differ only in what a
 * press does.
 */
import { View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { FormError } from '@/components/forms/FormError';
import { WhitelabelSwitcher } from '@/components/layout/WhitelabelSwitcher';
import { Loader } from '@/components/loading/Loader';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch } from '@/core/store';
import { LoginScreenStrings } from '@/strings/signIn';
import { WelcomeScreenStrings } from '@/strings/welcome';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { usePartnerSignUp } from '../signUp/usePartnerSignUp';
import { clearAppleSignInFlag } from '../social/appleRecords';

const TextLink = ({ onPress }: { onPress: () => void }) => (
  <Link
    text={LoginScreenStrings.createAccount}
    textStyle={[
      globalStyles.tinySemiBoldFont,
      globalStyles.colorSemanticInformation,
      { textAlign: 'center' },
    ]}
    onPress={onPress}
  />
);

function MainLink() {
  const dispatch = useAppDispatch();
  return (
    <TextLink
      onPress={() => {
        // Dispatched ahead of the navigation, as the login screen does before a password, Apple or
        // Facebook sign-in.
        dispatch(clearAppleSignInFlag());
        navigate(ROUTES.SignUpCauseSearch);
      }}
    />
  );
}

function PartnerLink() {
  const { begin, isBusy, hasFailed } = usePartnerSignUp(ROUTES.Login);
  // The loader takes the link's place, so a second press can't begin again meanwhile. After a
  // failure the link is back, below the message.
  if (isBusy) return <Loader size={height[24]} color={colors.secondary} />;
  return (
    <>
      {hasFailed && <FormError text={WelcomeScreenStrings.error.unavailable} />}
      <TextLink onPress={begin} />
    </>
  );
}

/** From the login to the sign-up, by the same way as from the welcome screen. */
export const CreateAccountLink = () => (
  <View style={{ alignItems: 'center', gap: spacing[16] }}>
    <WhitelabelSwitcher quillburyComponent={<MainLink />} defaultComponent={<PartnerLink />} />
  </View>
);
