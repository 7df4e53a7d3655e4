import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { addDailyStreak } from '@/core/rewards/streaks';

import { listEntries } from './framework/entries';
import { CatalogueRoot } from './index';
import { storyIndex } from './storyIndex';
import { loadedFiles } from './testing';

jest.mock('./storyFiles', () => jest.requireActual('./testing'));

const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

// A story may be the first to load a whole feature.
jest.setTimeout(60_000);

beforeEach(() => jest.useFakeTimers());

/** Opens an entry as a developer does. */
async function open(name: string) {
  render(<CatalogueRoot />);
  fireEvent.changeText(screen.getByLabelText('Find a component'), name);
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

/** What the log holds, the newest first. */
function readLog() {
  fireEvent.press(screen.getByRole('button', { name: /^Actions/ }));
  return screen.queryAllByTestId('recordedCall').map((call) =>
    within(call)
      .getAllByText(/./)
      .map(({ children }) => children.join(''))
      .join(' '),
  );
}

test('a file is looked up with or without its ending, and loaded only then', () => {
  expect(loadedFiles).toEqual([]);
  const path = './Atoms/Accordion/Accordion.stories';
  expect(storyIndex(path)).toBe(storyIndex(`${path}.tsx`));
  expect(storyIndex(path)?.default.title).toBe('Atoms/Accordion');
  expect(['./Atoms/Nope/Nope.stories', 'constructor', '__proto__'].map(storyIndex)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test.each(listEntries(storyIndex.keys()))('$title draws all its stories', async (entry) => {
  const complaints = jest.spyOn(console, 'error');
  await open(entry.name);
  const modules = entry.paths.map((path) => storyIndex(path)!);
  expect(modules.map((module) => module.default.title)).toEqual(modules.map(() => entry.title));

  const names = new Set(modules.flatMap(Object.keys));
  names.delete('default');
  for (const name of names) {
    if (names.size > 1) fireEvent.press(screen.getByRole('button', { name }));
    await settle();
    expect(screen.queryByRole('alert')).toBeNull();
  }
  expect(complaints.mock.calls).toEqual([]);
});

test('the calls of a component are recorded with what they were given', async () => {
  await open('AlertBar');
  fireEvent.press(screen.getByText('Change cause'));
  expect(readLog()).toEqual(['onPress']);
  screen.unmount();

  await open('Checkbox');
  fireEvent.press(screen.getByText(/^I agree/));
  expect(readLog()).toEqual(['onValueChange true']);
  screen.unmount();

  await open('Accordion');
  fireEvent.press(screen.getByRole('button', { name: 'WithWrapper' }));
  const [item] = screen.getAllByRole('button', { expanded: false });
  fireEvent.press(item);
  fireEvent.press(item);
  expect(readLog()).toEqual(['onPress false', 'onPress true']);
});

test('a like is counted by the story itself', async () => {
  await open('ActivityLike');
  expect(screen.getByTestId('not-liked-icon')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('0 likes'));
  expect(screen.getByText('1 like')).toBeOnTheScreen();
  expect(screen.getByTestId('liked-icon')).toBeOnTheScreen();
});

test('a chat goes on by itself, and ends with its last button', async () => {
  await open('ChatContainer');
  const shown = () => screen.queryAllByText(/^(Hello world|hello|welcome to the app)$/).length;
  expect(shown()).toBe(1);
  expect(screen.queryByText('Press me!')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(800));
  expect(shown()).toBe(2);
  await act(() => jest.advanceTimersByTimeAsync(800));
  expect(shown()).toBe(3);
  fireEvent.press(screen.getByText('Press me!'));
  expect(screen.queryByText('Press me!')).toBeNull();
});

test('the streak button asks for an update, whatever the device has recorded', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await addDailyStreak();
  await open('HeaderStreak');
  fireEvent.press(screen.getByTestId('UpdateIconSvg'));
  expect(alert).toHaveBeenCalledWith('Component Pressed');
});
