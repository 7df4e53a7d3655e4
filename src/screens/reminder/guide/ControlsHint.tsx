/*
 * Fills a ConfirmationModal with two texts, a picture and a button that leads to the settings. It
 * holds no state: the caller decides when the dialog is visible and reacts to the two callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { ConfirmationModal } from '@/components/overlays/ConfirmationModal';
import { Text } from '@/components/texts/Text';
import { Picture } from '@/platform/picture';
import { AndroidDREnhancedOnboardingStrings } from '@/strings/reminder';
import { spacing } from '@/theme';
import { SAMSUNG_DR_ENABLE_CONTROLS } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

const { modal: strings } = AndroidDREnhancedOnboardingStrings;

type ControlsHintProps = {
  /**
   * Nothing here changes this value, so the caller has to set it to false in onDismiss.
   */
  isVisible: boolean;
  /** Also called when the dialog has gone for another reason. */
  onDismiss: () => void;
  /**
   * The button calls this alone and not onDismiss, so a caller that wants the dialog gone as well
   * must see to it here.
   */
  onOpenSettings: () => void;
};

/** Tells how to switch between the app and the settings. */
export const ControlsHint = ({ isVisible, onDismiss, onOpenSettings }: ControlsHintProps) => (
  <ConfirmationModal
    visible={isVisible}
    padding={spacing[24]}
    titleText={strings.title}
    titleCloseBtnText={strings.close}
    onTitleCloseBtnCancel={onDismiss}
    onModalClose={onDismiss}
    body={
      <View style={styles.body}>
        <Text style={styles.text}>{strings.heading}</Text>
        <Picture source={SAMSUNG_DR_ENABLE_CONTROLS} resizeMode="contain" style={styles.picture} />
        <Text style={styles.text}>{strings.description}</Text>
        <Button hugType="centered" text={strings.button} onPress={onOpenSettings} />
      </View>
    }
  />
);

/**
 * The picture's height follows from its width: 300 across gives about 163. Without the ratio the
 * style would set no height.
 */
const styles = StyleSheet.create({
  body: { gap: spacing[16], paddingTop: spacing[8] },
  text: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  picture: { width: '100%', aspectRatio: 1.84 },
});
