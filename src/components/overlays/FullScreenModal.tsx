import type { ReactNode } from 'react';
import { Modal } from 'react-native';

import { AboveSystemButtons } from '../layout/windowInsets';

type FullScreenModalProps = {
  visible: boolean;
  /** Android's back button reaches nothing below the window. */
  onBackPress: () => void;
  children?: ReactNode;
  testID?: string;
};

/** A page above everything else, which slides up from the bottom. */
export const FullScreenModal = ({ onBackPress, children, ...modal }: FullScreenModalProps) => (
  <Modal animationType="slide" statusBarTranslucent onRequestClose={onBackPress} {...modal}>
    <AboveSystemButtons>{children}</AboveSystemButtons>
  </Modal>
);
