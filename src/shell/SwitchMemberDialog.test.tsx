/*
 * Checks that the promise behind the question resolves to false when the dialog is unmounted
 * unanswered, and to true when the switch is pressed after a new mount.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { User } from '@/core/api/account';

import { askToSwitchMember, SwitchMemberDialog } from './SwitchMemberDialog';

const member = (firstName: string): User => ({ firstName, lastName: '', emailAddress: '' });

/** Gives what tells the answer, once there is one. */
function ask() {
  const tell = jest.fn();
  // The void keeps the callback from returning the promise, so act does not wait for the answer.
  act(() => void askToSwitchMember(member('Sam'), member('Nia')).then(tell));
  return tell;
}
/**
 * Lets pending promise callbacks run; without it tell could not have been called yet.
 */
const settle = () => act(async () => {});

test('who sees the app drawn anew in place of the question stays, and can be asked again', async () => {
  render(<SwitchMemberDialog />);
  const unanswered = ask();
  expect(screen.getByText('Log in as somebody else?')).toBeOnTheScreen();
  await settle();
  expect(unanswered).not.toHaveBeenCalled();
  screen.unmount();
  await settle();
  expect(unanswered).toHaveBeenCalledWith(false);

  render(<SwitchMemberDialog />);
  const answered = ask();
  fireEvent.press(screen.getByText('Switch'));
  await settle();
  expect(answered).toHaveBeenCalledWith(true);
});
