/*
 * Builds a dialog from top to bottom: an optional header, the title with an optional closing text,
 * a scrolling body and a row of buttons. It holds no state of its own. Presses go to the caller's
 * handlers, and the dialog leaves only when the caller changes `visible`. The whole is capped in
 * height, and the body is the part that gives way.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Button, type HugType } from '../buttons/Button';
import { Pressable } from '../buttons/Pressable';
import { useLayout } from '../layout/useLayout';
import { Modal } from './Modal';
import { ModalHeader } from './ModalHeader';
import { LINE_SLOP, Text } from '../texts/Text';

type ConfirmationModalProps = {
  visible: boolean;
  /**
   * Also names the dialog for screen readers.
   */
  titleText?: string;
  /**
   * Lies in a scroll view that lets a press on a control in it through while the keyboard is open,
   * instead of spending that press on closing the keyboard.
   */
  body?: ReactNode;
  padding?: number;
  /** Each button shows only with both its text and its handler. */
  onCancel?: () => void;
  cancelButtonText?: string;
  onContinue?: () => void;
  continueButtonText?: string;
  /**
   * Concerns the continue button alone; cancel stays as it is.
   */
  isContinueButtonLoading?: boolean;
  leftButtonHugType?: HugType;
  rightButtonHugType?: HugType;
  /**
   * The handler alone decides whether the closing text stands beside the title, so pass
   * `titleCloseBtnText` along with it.
   */
  onTitleCloseBtnCancel?: () => void;
  titleCloseBtnText?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Only widens the space between the title and its closing text, from `spacing[24]` to
   * `spacing[40]`.
   */
  isTablet?: boolean;
  /**
   * Without it the header's media, text and handler below are ignored.
   */
  isHeaderVisible?: boolean;
  headerMediaComponent?: ReactNode;
  headerCloseBtnText?: string;
  onHeaderCloseBtn?: () => void;
  /** Called whenever the dialog has closed, whatever closed it. */
  onModalClose?: () => void;
  modalBackdropStyle?: StyleProp<ViewStyle>;
};

/** A dialog with a title, any body and up to two buttons. */
export function ConfirmationModal({
  visible,
  titleText,
  body,
  padding,
  onCancel,
  cancelButtonText,
  onContinue,
  continueButtonText,
  isContinueButtonLoading,
  leftButtonHugType = 'centered',
  rightButtonHugType = 'centered',
  onTitleCloseBtnCancel,
  titleCloseBtnText,
  titleStyle,
  titleContainerStyle,
  isTablet = false,
  isHeaderVisible = false,
  headerMediaComponent,
  headerCloseBtnText,
  onHeaderCloseBtn,
  onModalClose,
  modalBackdropStyle,
}: ConfirmationModalProps) {
  // Gives the height that caps the dialog: in a window of 800, with 48 kept free above and below,
  // 704 would be left for everything including `padding`.
  const window = useLayout();
  // A long body, or large text on a small phone, scrolls: the buttons stay in reach.
  const maxHeight = window.height - 2 * spacing[48];
  // Made a real boolean because it is used with `&&` in the markup: an empty text would otherwise
  // be rendered itself, and React Native does not accept a bare string in a `View`. The two flags
  // also decide on the gap, which is needed only between two buttons.
  const hasCancel = Boolean(onCancel && cancelButtonText);
  const hasContinue = Boolean(onContinue && continueButtonText);

  return (
    <Modal
      visible={visible}
      accessibilityLabel={titleText}
      onClose={() => onModalClose?.()}
      backdropStyle={modalBackdropStyle}
    >
      <View testID="ConfirmationContentContainer" style={{ padding, maxHeight }}>
        {isHeaderVisible && (
          <ModalHeader
            headerMediaComponent={headerMediaComponent}
            headerCloseBtnText={headerCloseBtnText}
            onHeaderCloseBtn={onHeaderCloseBtn}
          />
        )}
        <View style={[styles.row, titleContainerStyle]}>
          <Text
            style={[
              globalStyles.baseMediumFont,
              globalStyles.colorInk500,
              styles.title,
              titleStyle,
            ]}
          >
            {titleText}
          </Text>
          {onTitleCloseBtnCancel && (
            <Pressable
              testID="titleCloseBtn"
              role="button"
              hitSlop={LINE_SLOP}
              onPress={onTitleCloseBtnCancel}
              activeOpacity={0.5}
              style={{ marginLeft: isTablet ? spacing[40] : spacing[24] }}
            >
              <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>
                {titleCloseBtnText}
              </Text>
            </Pressable>
          )}
        </View>
        <ScrollView
          style={styles.body}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
        >
          {body}
        </ScrollView>
        <View style={[styles.buttons, hasCancel && hasContinue && styles.buttonGap]}>
          {hasCancel && (
            <Button
              type="secondary"
              hugType={leftButtonHugType}
              text={cancelButtonText}
              onPress={onCancel}
              style={styles.button}
            />
          )}
          {hasContinue && (
            <Button
              hugType={rightButtonHugType}
              text={continueButtonText}
              onPress={onContinue}
              isLoading={isContinueButtonLoading}
              style={styles.button}
            />
          )}
        </View>
      </View>
    </Modal>
  );
}

/**
 * `body` does not grow, so a short one leaves no empty space above the buttons, and it shrinks
 * once the cap is reached. Each button asks for the full width and can shrink: one alone fills the
 * row, while two share it evenly. In a row of 300 with a gap of 12 they ask for 612, each gives up
 * 156, and each ends at 144.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, marginBottom: spacing[4] },
  body: { flexGrow: 0, flexShrink: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  buttonGap: { gap: spacing[12] },
  // Both are as high as the one whose text needs more lines.
  button: {
    width: '100%',
    flexShrink: 1,
    alignSelf: 'stretch',
    paddingHorizontal: spacing[8],
  },
});
