/*
 * Shows a bottom drawer that asks for one reason and a free comment, and hands both to its parent.
 * The parent owns the visibility and the three callbacks, while the chosen reason and the typed
 * text live here as state. The send and skip buttons do not call the parent directly: they pass
 * their callback to the drawer's own closeDrawer, through a ref. Each change from hidden to shown
 * is reported to analytics once.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import { DrawerModal, type DrawerModalHandle } from '@/components/overlays/DrawerModal';
import { Image } from '@/components/pictures/Image';
import { Input } from '@/components/forms/Input';
import { Link } from '@/components/buttons/Link';
import { RadioButton, type RadioButtonData } from '@/components/forms/RadioButton';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { FormScrollView } from '@/platform/keyboard';
import { AndroidDRFeedbackStrings } from '@/strings/reminder';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { FEEDBACK_EMOTICONS_IMAGE } from '@/theme/assets';
import { globalStyles } from '@/theme/textStyles';

/**
 * What the parent gets on send. selectedOption is an empty string when no reason was picked, and
 * comments is the text exactly as typed, untrimmed and possibly empty, so a receiver must cope
 * with both being blank.
 */
export type DRFeedback = { selectedOption: string; comments: string };

type AndroidDRFeedbackModalProps = {
  visible: boolean;
  onSendPress: (feedback: DRFeedback) => void;
  /**
   * Wired to the drawer's own close event, whereas the send and skip callbacks travel through
   * closeDrawer.
   */
  onClosePress: () => void;
  onSkipPress: () => void;
};

/**
 * Each option's visible text is also its value, so selectedOption carries the displayed wording.
 * Rewording a string therefore changes what onSendPress receives, and two options with the same
 * text could not be told apart by value.
 */
const REASONS: RadioButtonData<string>[] = [
  AndroidDRFeedbackStrings.optionDontKnow,
  AndroidDRFeedbackStrings.optionNotInterested,
  AndroidDRFeedbackStrings.optionUsingApp,
  AndroidDRFeedbackStrings.optionRememberToRaise,
  AndroidDRFeedbackStrings.optionOther,
].map((text) => ({ text, value: text }));

/** Asks why the member does not want the donation reminder. */
export function AndroidDRFeedbackModal({
  visible,
  onSendPress,
  onClosePress,
  onSkipPress,
}: AndroidDRFeedbackModalProps) {
  // Gives the buttons access to closeDrawer. They call it with optional chaining, so a press while
  // the ref is empty does nothing at all: the drawer is not closed and the callback is not passed
  // on.
  const drawer = useRef<DrawerModalHandle>(null);
  // Both outlast a closed drawer: the member finds the answers as they were left.
  const [reason, setReason] = useState<RadioButtonData<string>>();
  const [comments, setComments] = useState('');

  // Remembers visible from the previous effect run. It starts at the first value of the prop, so
  // the survey event needs a real change from false to true; a modal mounted with visible already
  // true sends nothing.
  const wasVisible = useRef(visible);
  useEffect(() => {
    if (visible && !wasVisible.current) {
      Analytics.experimentAction('DROffPanelSurveyDisplayed');
    }
    // Must come after the comparison above. Written before it, the ref would already equal visible
    // and the event would never be sent. It also stores false on closing, which lets the next
    // opening count again: false, true, false, true gives two events.
    wasVisible.current = visible;
  }, [visible]);

  // Built anew on each render, so it holds the reason and comments of the render in which the
  // button was pressed. With no reason chosen and "hello" typed it sends { selectedOption: '',
  // comments: 'hello' }.
  const send = () => onSendPress({ selectedOption: reason?.value ?? '', comments });

  return (
    <DrawerModal
      ref={drawer}
      visible={visible}
      accessibilityLabel={AndroidDRFeedbackStrings.title}
      onDrawerClose={onClosePress}
      headerLeftComponent={
        <Image
          source={FEEDBACK_EMOTICONS_IMAGE}
          width={80}
          height={36}
          containerBackgroundColor="transparent"
        />
      }
      modalStyle={styles.drawer}
      closeButtonStyle={styles.header}
      closeIconStyle={styles.close}
    >
      <FormScrollView contentContainerStyle={styles.content}>
        {/* A press beside the controls puts the keyboard away; for screen readers this is no control. */}
        <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss}>
          <Text role="heading" style={styles.title}>
            {AndroidDRFeedbackStrings.title}
          </Text>
          <Text style={styles.subtitle}>{AndroidDRFeedbackStrings.subtitle}</Text>
          <RadioButton
            data={REASONS}
            selectedItem={reason}
            onPress={setReason}
            radioButtonIconStyle={styles.ring}
            radioButtonInnerIconStyle={styles.dot}
            radioButtonTextStyle={styles.reason}
          />
          <Text style={styles.commentsTitle}>{AndroidDRFeedbackStrings.comments}</Text>
          <View style={styles.comments}>
            <Input
              multiline
              inputHeight={120}
              accessibilityLabel={AndroidDRFeedbackStrings.comments}
              value={comments}
              onChangeText={setComments}
              inputStyle={styles.input}
            />
          </View>
          <Button
            text={AndroidDRFeedbackStrings.sendButton}
            hugType="centered"
            onPress={() => drawer.current?.closeDrawer(send)}
          />
          <Link
            text={AndroidDRFeedbackStrings.skipButton}
            onPress={() => drawer.current?.closeDrawer(onSkipPress)}
            textStyle={styles.skip}
            containerStyle={styles.skipRow}
          />
        </Pressable>
      </FormScrollView>
    </DrawerModal>
  );
}

/**
 * The minHeight of 120 on the comments box matches the inputHeight given to the input, so change
 * the two together. On Android a multiline input centres its text vertically by default;
 * textAlignVertical puts the first line at the top.
 */
const styles = StyleSheet.create({
  drawer: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing[16],
    paddingTop: spacing[16],
  },
  close: { marginVertical: 0 },
  content: { paddingHorizontal: spacing[16], paddingTop: spacing[12], paddingBottom: spacing[16] },
  title: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  subtitle: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500, marginTop: spacing[4] },
  ring: {
    width: spacing[24],
    height: spacing[24],
    marginRight: spacing[12],
    borderRadius: spacing[12],
    borderWidth: borderWidth[1],
    borderColor: colors.ink300,
  },
  dot: {
    width: spacing[12],
    height: spacing[12],
    borderRadius: borderRadius[8],
    backgroundColor: colors.ink500,
  },
  reason: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  commentsTitle: {
    ...globalStyles.miniSemiBoldFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[24],
    marginBottom: spacing[8],
  },
  comments: { minHeight: 120, marginBottom: spacing[24] },
  input: { textAlignVertical: 'top' },
  skip: { ...globalStyles.miniRegularFont, textDecorationLine: 'none' },
  skipRow: { alignSelf: 'center', marginTop: spacing[16] },
});
