import { fireEvent, render, screen } from '@testing-library/react-native';

import { Picture } from './index';

jest.mock('expo-image', () => ({ Image: jest.requireActual('react-native').View }));

test('a late failure of the picture before does not count as one of the new picture', () => {
  const onError = jest.fn();
  const picture = (uri: string) => <Picture testID="picture" source={{ uri }} onError={onError} />;
  const { rerender } = render(picture('https://pictures.example/bad.png'));
  const before = screen.getByTestId('picture');
  rerender(picture('https://pictures.example/good.png'));

  fireEvent(before, 'error');
  expect(onError).not.toHaveBeenCalled();
  fireEvent(screen.getByTestId('picture'), 'error');
  expect(onError).toHaveBeenCalledTimes(1);
});
