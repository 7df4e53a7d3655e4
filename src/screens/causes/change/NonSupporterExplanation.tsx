/*
 * Shows the member's present cause, their address and the cause they would change to, with a
 * button that opens a dialog. Confirming there hands over to the parent through onConfirm;
 * cancelling returns to the text. The state kept here is whether the dialog is open, which also
 * decides whether a closing counts as a cancellation.
 */
import { useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/components/buttons/Button';
import { useLayout } from '@/components/layout/useLayout';
import { ConfirmationModal } from '@/components/overlays/ConfirmationModal';
import { Divider } from '@/components/lists/Divider';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { useAppSelector } from '@/core/store';
import { NonSupporterStrings } from '@/strings/causes';
import { ModalStrings } from '@/strings/shared';
import { borderRadius, colors, height, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { getEmailSplit } from './emailSplit';

/** Says why the member has to change their cause, and asks before it is changed. */
export function NonSupporterExplanation({ onConfirm }: { onConfirm: () => void }) {
  const { isWide } = useLayout();
  const insets = useSafeAreaInsets();
  const causeName = useAppSelector((state) => state.appState.cause.name);
  // The fallback keeps this a string, since getEmailSplit calls string methods on it.
  const email = useAppSelector((state) => state.appState.user.emailAddress ?? '');
  const [emailName, emailDomain] = getEmailSplit(email);
  // Drives the dialog's visibility and guards cancel, so it must be true for as long as the dialog
  // may be cancelled.
  const [isAsking, setIsAsking] = useState(false);

  const ask = () => {
    Analytics.coBrandNonSupporter('clickedChangeCause');
    setIsAsking(true);
  };
  // The dialog reports its closing in every case, also when a button has closed it.
  const cancel = () => {
    // Pressing Cancel calls this first through onCancel, with isAsking true: the event is recorded
    // and the dialog closes. The report of the closing then finds isAsking false and ends here.
    // Without this line one press would be recorded twice.
    if (!isAsking) return;
    Analytics.coBrandNonSupporter('clickedCancel');
    setIsAsking(false);
  };
  // Leaves isAsking as it is. The parent answers by showing the next stage in place of this
  // component, and the dialog goes with it.
  const confirm = () => {
    Analytics.coBrandNonSupporter('clickedConfirmChange');
    onConfirm();
  };

  // Read while rendering and not when the module loads, so a name set after the import still
  // reaches both the text and the dialog.
  const { defaultCauseName } = AppConfig;
  return (
    <ScrollView
      alwaysBounceVertical={false}
      style={styles.screen}
      contentContainerStyle={[styles.scrolled, { paddingBottom: insets.bottom + spacing[16] }]}
    >
      <StatusBar barStyle="dark-content" backgroundColor="transparent" translucent />
      <View style={[styles.column, isWide && styles.tabletColumn]}>
        <View>
          <Text style={styles.text}>{NonSupporterStrings.header}</Text>
          <Text style={[styles.text, fontFamilyStyles.fontMedium]}>{causeName}</Text>
        </View>
        <View style={styles.email}>
          <Icon iconSet="zuny-icons" name="email" size={height[24]} color={colors.ink500} />
          <View style={styles.address}>
            <Text numberOfLines={1} ellipsizeMode="tail" style={styles.emailName}>
              {emailName}
            </Text>
            <Text style={styles.emailDomain}>{emailDomain}</Text>
          </View>
        </View>
        <View style={isWide && styles.tabletDivider}>
          <Divider type="solid" />
        </View>
        <Text style={styles.text}>
          {NonSupporterStrings.instructionTextStart}
          <Text style={fontFamilyStyles.fontRegular}>{defaultCauseName}</Text>
          {NonSupporterStrings.instructionTextEnd}
        </Text>
        <Button hugType="centered" text={NonSupporterStrings.buttonText} onPress={ask} />
      </View>
      <ConfirmationModal
        visible={isAsking}
        padding={spacing[24]}
        isTablet={isWide}
        titleText={NonSupporterStrings.modalConfirmationTitle}
        body={
          <Text style={styles.question}>
            {NonSupporterStrings.modalConfirmationBody}
            <Text style={fontFamilyStyles.fontMedium}>{defaultCauseName}</Text>.
          </Text>
        }
        cancelButtonText={ModalStrings.cancel}
        onCancel={cancel}
        continueButtonText={ModalStrings.confirm}
        onContinue={confirm}
        onModalClose={cancel}
      />
    </ScrollView>
  );
}

/**
 * In scrolled, flexGrow stretches a short page to the full height so that it can be centred, while
 * a long one grows past it and scrolls. The tablet divider is meant to be wider than its column:
 * 400 against 343, so centring lets it stand out by 28.5 on either side. In the address row,
 * flexShrink lets the name give way instead of pushing beyond the box.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  scrolled: { flexGrow: 1, justifyContent: 'center', padding: spacing[16] },
  column: { width: '100%', gap: spacing[32] },
  tabletColumn: { maxWidth: 343, alignSelf: 'center' },
  text: { ...globalStyles.tinyLightFont, ...globalStyles.colorInk500, textAlign: 'center' },
  email: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    padding: spacing[16],
    borderRadius: borderRadius[4],
    backgroundColor: colors.monoCanvas,
  },
  // The domain goes to the next line rather than out of view, and a long one into several.
  address: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1 },
  emailName: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500, flexShrink: 1 },
  emailDomain: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500, flexShrink: 1 },
  tabletDivider: { width: 400, alignSelf: 'center' },
  question: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk500,
    marginBottom: spacing[24],
  },
});
