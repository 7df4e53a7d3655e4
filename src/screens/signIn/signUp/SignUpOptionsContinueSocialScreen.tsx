/*
 * Lets someone whose social sign-in found no account accept the terms and go on to make one. The
 * route may hold Facebook's data; if they are incomplete or absent, the stored Apple data are used
 * instead. The edition decides between a plain column and a page with a picture, and both layouts
 * get the same children and button. Creation itself, its busy state and its error text come from
 * useSignUpSocial, and nothing is shown until the terms have loaded.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Breakpoint } from '@/components/layout/Breakpoint';
import { Button } from '@/components/buttons/Button';
import { ContentContainer } from '@/components/cards/ContentContainer';
import { FormError } from '@/components/forms/FormError';
import { centredColumn } from '@/components/layout/centredColumn';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { WhitelabelSelector } from '@/core/config/edition';
import { SignUpOptionsStrings } from '@/strings/signUp';
import { spacing } from '@/theme';
import { APPLE_TERMS } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

import type { FacebookData } from '../social/facebookSignIn';
import { ChosenCause } from './ChosenCause';
import { MarketingCheckboxes, TermsStatement } from './Consent';
import { useInvitation } from './invitation';
import { OnceTermsLoaded } from './OnceTermsLoaded';
import { useFormReset } from './SignUpLayout';
import { useSignUpSocial } from './useSignUpSocial';
import { useTermsAndConditions } from './useTermsAndConditions';

/**
 * The button comes as props and not as an element, so that each layout can set its own size and
 * alignment.
 */
type LayoutProps = { children: ReactNode; button: ComponentProps<typeof Button> };

/**
 * hugType stands after the spread and so wins over one given in the button props.
 */
function MainLayout({ children, button }: LayoutProps) {
  const { pageMargin } = useLayout();
  return (
    <ScrollView style={styles.screen}>
      <View style={[styles.column, { paddingHorizontal: pageMargin }]}>
        {children}
        <Button {...button} hugType="centered" />
      </View>
    </ScrollView>
  );
}

/** A picture above the content, or beside it in landscape, where only the content scrolls. */
function PartnerLayout({ children, button }: LayoutProps) {
  // Orientation decides what scrolls and how the button sits, while width decides the padding and
  // the breakpoint. The two are independent of each other.
  const { isLandscape, isWide, pageMargin } = useLayout();

  // In portrait the block grows to fill the page, and space-between pushes the button to the
  // bottom. In landscape it keeps its own height so that the scroll view around it can centre it.
  const content = (
    <View
      style={[
        styles.partnerContent,
        !isLandscape && styles.grow,
        { paddingHorizontal: pageMargin, paddingVertical: spacing[isWide ? 32 : 24] },
      ]}
    >
      <View style={styles.texts}>{children}</View>
      <Button
        {...button}
        hugType={isLandscape ? 'tiny' : 'centered'}
        style={isLandscape && styles.atStart}
      />
    </View>
  );
  // In landscape the content gets a scroll view of its own, which leaves the picture in place
  // beside it.
  const page = (
    <ContentContainer
      imageSource={APPLE_TERMS}
      breakpoint={isWide ? Breakpoint.Breakpoint768 : Breakpoint.Breakpoint375}
      isLandscape={isLandscape}
      content={
        isLandscape ? (
          <ScrollView style={styles.wide} contentContainerStyle={styles.centred}>
            {content}
          </ScrollView>
        ) : (
          content
        )
      }
    />
  );
  // The landscape page must not be wrapped in a second vertical scroll view, as its content
  // scrolls already. In portrait the picture and the content scroll together.
  if (isLandscape) return <View style={styles.screen}>{page}</View>;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.grow}>
      {page}
    </ScrollView>
  );
}

/**
 * Both halves of the Facebook data are optional here, so they have to be checked before use.
 */
type ContinueSocialParams = { facebookData?: Partial<FacebookData> };

/**
 * A type guard: after it the compiler accepts the data as whole. Having oAuthData without
 * personalData is not enough, and such a sign-up takes the Apple branch.
 */
const isComplete = (data?: Partial<FacebookData>): data is FacebookData =>
  Boolean(data?.oAuthData && data.personalData);

/** Finishes a sign-up that began as a sign-in, with what Apple or Facebook told then. */
export function SignUpOptionsContinueSocialScreen({
  route,
}: {
  route: { params?: ContinueSocialParams };
}) {
  // No route params are passed to useInvitation, since this route declares none for an invitation.
  const social = useSignUpSocial(useInvitation());
  const consent = useTermsAndConditions('signUpOptions');
  useScreenDisplayedEvent('signUpOptions');
  useFormReset();

  // The params are read at the time of the press. Apple is the fallback and needs nothing from the
  // route, because its handler works from what was stored.
  const getStarted = () => {
    const facebookData = route.params?.facebookData;
    if (isComplete(facebookData)) social.handleContinueWithFacebookStored(facebookData);
    else social.handleContinueWithAppleStored();
  };

  // The capital letter matters: JSX would take a lower-case name for a built-in element. Both
  // candidates are defined at module level, so a new render does not remount the page.
  const Layout = WhitelabelSelector.isQbyOrCorbelton ? MainLayout : PartnerLayout;
  return (
    <OnceTermsLoaded>
      <Layout
        button={{
          text: SignUpOptionsStrings.getStarted,
          isLoading: social.isCreatingUser,
          onPress: getStarted,
        }}
      >
        <ChosenCause area="signUpOptions" causeName={social.causeName} />
        {social.errorMessage !== '' && <FormError text={social.errorMessage} />}
        <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500]}>
          {SignUpOptionsStrings.continueWithAppleIntroText}
        </Text>
        <MarketingCheckboxes {...consent} />
        <TermsStatement area="signUpOptions" />
      </Layout>
    </OnceTermsLoaded>
  );
}

/**
 * grow serves two places, the portrait scroll content and the block inside it. Both need it, or
 * the button would not reach the bottom of a tall screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, ...globalStyles.whiteBackgroundColor },
  column: {
    ...centredColumn(600),
    paddingTop: spacing[16],
    paddingBottom: spacing[48],
    gap: spacing[24],
  },
  partnerContent: { width: '100%', justifyContent: 'space-between', gap: spacing[32] },
  texts: { gap: spacing[24] },
  wide: { width: '100%' },
  grow: { flexGrow: 1 },
  centred: { flexGrow: 1, justifyContent: 'center' },
  atStart: { alignSelf: 'flex-start' },
});
