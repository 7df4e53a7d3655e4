import type { ReactNode } from 'react';

import { AboveSystemButtons } from '../layout/windowInsets';
import { CoversFeet } from '../messages/messagePlace';
import { DialogWindow } from './DialogWindow';

type FullScreenModalProps = {
  visible: boolean;
  /** Android's back button reaches nothing below the window. */
  onBackPress: () => void;
  /** Names the page for screen readers. */
  accessibilityLabel: string | undefined;
  children?: ReactNode;
  testID?: string;
};

/** A page above everything else, which slides up from the bottom. */
export const FullScreenModal = ({ onBackPress, children, ...modal }: FullScreenModalProps) => (
  <DialogWindow animationType="slide" statusBarTranslucent onRequestClose={onBackPress} {...modal}>
    <CoversFeet value>
      <AboveSystemButtons>{children}</AboveSystemButtons>
    </CoversFeet>
  </DialogWindow>
);
