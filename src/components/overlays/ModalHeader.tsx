/*
 * Sets optional media and a pressable text at opposite ends of a row, level at the top; the press
 * goes straight to the parent's handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { globalStyles } from '@/theme/textStyles';

import { Text } from '../texts/Text';

type ModalHeaderProps = {
  /**
   * Without it the text is the row's only child, which space-between puts at the start.
   */
  headerMediaComponent?: ReactNode;
  headerCloseBtnText?: string;
  onHeaderCloseBtn?: () => void;
};

/** The row above a dialog's title. */
export const ModalHeader = ({
  headerMediaComponent,
  headerCloseBtnText,
  onHeaderCloseBtn,
}: ModalHeaderProps) => (
  <View testID="modalHeader" style={styles.row}>
    {headerMediaComponent}
    <Text
      style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}
      onPress={onHeaderCloseBtn}
    >
      {headerCloseBtnText}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
});
