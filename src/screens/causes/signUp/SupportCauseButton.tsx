/*
 * Draws the primary button for supporting a cause; the caller decides how it hugs and what a press
 * does.
 */
import { Button, type HugType } from '@/components/buttons/Button';
import { SignUpCauseInfoStrings } from '@/strings/causes';

type SupportCauseButtonProps = { hugType: HugType; onPress: () => void };

export const SupportCauseButton = ({ hugType, onPress }: SupportCauseButtonProps) => (
  <Button
    type="primary"
    hugType={hugType}
    text={SignUpCauseInfoStrings.supportCauseButtonText}
    onPress={onPress}
  />
);
