/*
 * Checks the dialog's promise to its parent: onClose comes once, after the exit, and tells whether
 * the dialog or the parent began it. The fake clock moves past the 450 ms entrance or stops inside
 * the 300 ms exit. The last tests cover the box's width and the buttons of a confirmation.
 */
import '../testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';

import * as windowFacts from '@/platform/windowFacts';

import { ConfirmationModal } from './ConfirmationModal';
import { Modal } from './Modal';
import { Text } from '../texts/Text';

jest.useFakeTimers();

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const dialog = (visible: boolean, onClose: (byBackdrop: boolean) => void) => (
  <Modal visible={visible} onClose={onClose}>
    <Text>Inside</Text>
  </Modal>
);

test('a press beside the dialog closes it and reports that once', () => {
  const onClose = jest.fn();
  render(dialog(true, onClose));
  pass(500);

  fireEvent.press(screen.getByTestId('modalBackdrop'));
  pass(200);
  // 200 ms into the exit, so this press is ignored and the first one alone reports.
  fireEvent.press(screen.getByTestId('modalBackdrop'));
  expect(onClose).not.toHaveBeenCalled();
  pass(400);
  expect(onClose.mock.calls).toEqual([[true]]);
  expect(screen.queryByText('Inside')).toBeNull();
});

test.each([
  ['the phone\'s own "back"', () => fireEvent(screen.getByTestId('Modal'), 'requestClose')],
  [
    "VoiceOver's sign to go back",
    () => fireEvent(screen.getByText('Inside'), 'accessibilityEscape'),
  ],
  ['"Close" with VoiceOver', () => fireEvent(screen.getByLabelText('Close'), 'accessibilityTap')],
])('%s closes the dialog', (_, ask) => {
  const onClose = jest.fn();
  render(dialog(true, onClose));
  pass(500);
  ask();
  pass(400);
  // True stands for any close asked for from inside the window, not just for a press beside the
  // box.
  expect(onClose.mock.calls).toEqual([[true]]);
});

test('the dialog stays until it has left, and may be called back before that', () => {
  const onClose = jest.fn();
  const { rerender } = render(dialog(true, onClose));
  pass(500);
  rerender(dialog(false, onClose));
  // Half of the 300 ms exit: the parent has hidden the dialog, but its content must still be
  // drawn.
  pass(150);
  expect(screen.getByText('Inside')).toBeOnTheScreen();
  // The entrance takes over the same animated value and so cuts the exit short; an exit that did
  // not finish must not report a close.
  rerender(dialog(true, onClose));
  pass(1000);
  expect(onClose).not.toHaveBeenCalled();

  rerender(dialog(false, onClose));
  pass(400);
  expect(onClose.mock.calls).toEqual([[false]]);
  expect(screen.queryByText('Inside')).toBeNull();
});

// At 375 the margin of 16 on both sides leaves 343; at 700 and 1024 the limit of 640 decides.
test.each([
  [375, 343],
  [700, 640],
  [1024, 640],
])('in a window %d wide the dialog is %d wide', (windowWidth, width) => {
  jest.spyOn(windowFacts, 'useWindow').mockReturnValue({ width: windowWidth, height: 800 });
  render(dialog(true, jest.fn()));
  expect(screen.getByTestId('ModalContentContainer')).toHaveStyle({ width });
});

test('a confirmation shows a button only with both its text and its handler', () => {
  const onContinue = jest.fn();
  render(
    <ConfirmationModal
      visible
      titleText="Sure?"
      onCancel={jest.fn()}
      onContinue={onContinue}
      continueButtonText="Yes"
    />,
  );
  fireEvent.press(screen.getByText('Yes'));
  expect(onContinue).toHaveBeenCalledTimes(1);
  // onCancel came without a text, so only the continue button is drawn.
  expect(screen.getAllByTestId('Button')).toHaveLength(1);
});

test('a second press on the button that closes a confirmation does nothing', () => {
  const onContinue = jest.fn();
  const question = (visible: boolean) => (
    <ConfirmationModal visible={visible} onContinue={onContinue} continueButtonText="Delete" />
  );
  const { rerender } = render(question(true));
  fireEvent.press(screen.getByText('Delete'));
  rerender(question(false));
  // The button can still be found because the dialog is on its way out, but it must take no press
  // by now.
  fireEvent.press(screen.getByText('Delete'));
  expect(onContinue).toHaveBeenCalledTimes(1);
});
