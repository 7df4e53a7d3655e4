/*
 * Renders `Picture` with a plain view in place of the `expo-image` component, so the tests can
 * fire load and error events themselves and read the props handed down. They cover which picture
 * an event counts for, and the tint and fade of one that is on its way.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { Picture } from './index';

jest.mock('expo-image', () => ({ Image: jest.requireActual('react-native').View }));

test('a late failure of the picture before does not count as one of the new picture', () => {
  const onError = jest.fn();
  const picture = (uri: string) => <Picture testID="picture" source={{ uri }} onError={onError} />;
  const { rerender } = render(picture('https://pictures.example/bad.png'));
  // Kept from before the rerender: the address is the element's `key`, so the new source mounts a
  // new element and this one still stands for the old picture.
  const before = screen.getByTestId('picture');
  rerender(picture('https://pictures.example/good.png'));

  fireEvent(before, 'error');
  expect(onError).not.toHaveBeenCalled();
  fireEvent(screen.getByTestId('picture'), 'error');
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a picture from the net has a tinted place until it is there, and fades in only where motion is welcome', () => {
  // The fade module registered this listener when it was imported; calling it plays a change of
  // the device's motion setting.
  const [, note] = jest
    .mocked(AccessibilityInfo.addEventListener)
    .mock.calls.find(([event]) => (event as string) === 'reduceMotionChanged')!;
  const show = (reducesMotion: boolean) => {
    note(reducesMotion as never);
    render(<Picture testID="picture" source={{ uri: 'https://pictures.example/good.png' }} />);
    return screen.getByTestId('picture');
  };
  expect(show(true).props.transition).toBe(0);
  const picture = show(false);
  expect(picture.props.transition).toBeGreaterThan(0);

  // Matches a background of whatever colour, so the tint can change without breaking the test.
  const ground = { backgroundColor: expect.any(String) };
  expect(picture).toHaveStyle(ground);
  fireEvent(picture, 'load', { source: { width: 10, height: 10 } });
  // The load has settled this address, which takes the tint away.
  expect(screen.getByTestId('picture')).not.toHaveStyle(ground);
});
