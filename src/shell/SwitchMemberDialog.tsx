import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ConfirmationModal } from '@/components/overlays/ConfirmationModal';
import { Text } from '@/components/texts/Text';
import type { User } from '@/core/api/account';
import type { MayReplace } from '@/core/session/signInByFingerprint';
import { SwitchMemberStrings } from '@/strings/session';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type Question = { current: User; next: User; answer: (isSwitch: boolean) => void };

const stay = ({ answer }: Question) => answer(false);
let ask = stay;

/** Asks the member on this phone whether a link may sign somebody else in. */
export const askToSwitchMember: MayReplace = (current, next) =>
  new Promise((answer) => ask({ current, next, answer }));

const nameOf = ({ firstName, lastName, emailAddress }: User) =>
  [firstName, lastName].filter(Boolean).join(' ') || emailAddress;

/** Shows nothing until there is something to ask. */
export function SwitchMemberDialog() {
  const [question, setQuestion] = useState<Question>();
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    let asked: Question | undefined;
    const show = (next: Question) => {
      asked = next;
      setQuestion(next);
      setIsOpen(true);
    };
    ask = show;
    // Android draws the app anew when the size of letters or the language changes.
    return () => {
      if (ask === show) ask = stay;
      if (asked) stay(asked);
    };
  }, []);

  if (!question) return null;
  const close = (isSwitch: boolean) => () => {
    question.answer(isSwitch);
    setIsOpen(false);
  };
  return (
    <ConfirmationModal
      visible={isOpen}
      padding={spacing[24]}
      titleText={SwitchMemberStrings.title}
      body={
        <Text style={styles.question}>
          {SwitchMemberStrings.description(nameOf(question.current), nameOf(question.next))}
        </Text>
      }
      cancelButtonText={SwitchMemberStrings.stay}
      onCancel={close(false)}
      continueButtonText={SwitchMemberStrings.switch}
      onContinue={close(true)}
      // A press beside the dialog changes nothing either.
      onModalClose={close(false)}
    />
  );
}

const styles = StyleSheet.create({
  question: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[8],
    marginBottom: spacing[24],
  },
});
