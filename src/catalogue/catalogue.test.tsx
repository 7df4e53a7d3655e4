/*
 * Drives the whole catalogue through what it draws: most tests open an entry by name, press or
 * type, and then read the screen or the log of calls. Time is faked throughout, so nothing moves
 * on until a test advances the clock, usually through `settle`. The first test depends on no story
 * having been loaded, so it has to run before the ones that open entries. The last two feed `view`
 * a story file of their own instead of using the listed ones.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';

import { addDailyStreak } from '@/core/rewards/streaks';

import { controls, number } from './controls';
import type { Stories } from './framework';
import { listEntries } from './framework/entries';
import { CatalogueRoot } from './index';
import { storyIndex } from './storyIndex';
import { loadedFiles } from './testing';
import { view } from './view';

// The factory hands out the very module from which this test imports `loadedFiles`, so that list
// tells what the index has loaded.
jest.mock('./storyFiles', () => jest.requireActual('./testing'));
// Each picture is said to be 320 by 240, so no story has to wait for a real image to be measured.
jest.mock('@/platform/picture/getPictureSize', () => ({
  getPictureSize: async () => ({ width: 320, height: 240 }),
}));

/**
 * The async form also lets promises settle between timers, which loading a story needs. It works
 * only with the fake timers that `beforeEach` turns on.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

// A story may be the first to load a whole feature.
jest.setTimeout(60_000);

beforeEach(() => jest.useFakeTimers());

/** Opens an entry as a developer does. */
async function open(name: string) {
  render(<CatalogueRoot />);
  fireEvent.changeText(screen.getByLabelText('Find a component'), name);
  fireEvent.press(screen.getByRole('radio', { name }));
  await settle();
}

/** What the log holds, the newest first. */
function readLog() {
  fireEvent.press(screen.getByRole('button', { name: /^Actions/ }));
  // `queryAll` gives an empty list when nothing was recorded, where `getAll` would throw. The
  // pattern /./ skips empty texts, so a call without arguments reads 'onPress', with no trailing
  // space, and one with an argument reads 'onValueChange true'.
  return screen.queryAllByTestId('recordedCall').map((call) =>
    within(call)
      .getAllByText(/./)
      .map(({ children }) => children.join(''))
      .join(' '),
  );
}

test('a story file loads when it is looked up', () => {
  // Holds only while this test comes first. Building the table for `test.each` below reads just
  // the keys, which loads nothing.
  expect(loadedFiles).toEqual([]);
  const [path] = storyIndex.keys();
  expect(path).toBe('./Atoms/Accordion/Accordion.stories.tsx');

  // The path is found with or without its file extension, and both give the same module object.
  // The loaded paths are compared as sets, so how often a path was noted does not matter.
  const story = storyIndex('./Atoms/Accordion/Accordion.stories');
  expect(story?.default.title).toBe('Atoms/Accordion');
  expect(storyIndex(path)).toBe(story);
  expect(new Set(loadedFiles)).toEqual(new Set([path]));

  // 'constructor' and '__proto__' are names that plain objects inherit, so a bare property lookup
  // would find something under them.
  for (const unknown of ['./Atoms/Nope/Nope.stories', 'constructor', '__proto__']) {
    expect(storyIndex(unknown)).toBeUndefined();
  }
  expect(() => storyIndex.resolve(path)).toThrow(/not implement/);
});

test.each(listEntries(storyIndex.keys()))('$title draws all its stories', async (entry) => {
  const complaints = jest.spyOn(console, 'error');
  await open(entry.name);
  // An entry can be spread over several files, and all of them have to declare the title under
  // which they are listed.
  const modules = entry.paths.map((path) => storyIndex(path)!);
  expect(modules.map((module) => module.default.title)).toEqual(modules.map(() => entry.title));

  // The stories are the named exports of all the entry's files together; `default` describes the
  // component and is no story.
  const names = new Set(modules.flatMap(Object.keys));
  names.delete('default');
  for (const name of names) {
    // With a single story there is no choice to press, as it is already on view.
    if (names.size > 1) fireEvent.press(screen.getByRole('radio', { name }));
    await settle();
    expect(screen.queryByRole('alert')).toBeNull();
  }
  // The spy still prints, so a failing run shows the message too. React reports its warnings
  // through `console.error`, so a story that draws but causes one fails here.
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
  fireEvent.press(screen.getByRole('radio', { name: 'WithWrapper' }));
  // The item is looked up once and kept: after the first press it is expanded and would no longer
  // match `expanded: false`. The two presses report true, then false, and the log lists the newest
  // first.
  const [item] = screen.getAllByRole('button', { expanded: false });
  fireEvent.press(item);
  fireEvent.press(item);
  // Chosen once more, the story goes on as it is.
  fireEvent.press(screen.getByRole('radio', { name: 'WithWrapper' }));
  await settle();
  expect(readLog()).toEqual(['onPress false', 'onPress true']);
});

test('samples differ from one another, and are the same at each start', () => {
  // `isolateModules` runs its callback at once with an empty module registry, so `sampleData`
  // starts from the beginning at each call. Within one start the three sentences differ; a second
  // start has to give the same three in the same order.
  const start = () => {
    let texts: string[] = [];
    jest.isolateModules(() => {
      const { sentence } = jest.requireActual<typeof import('./sampleData')>('./sampleData');
      texts = [sentence(), sentence(), sentence()];
    });
    return texts;
  };
  const texts = start();
  expect(new Set(texts).size).toBe(3);
  expect(start()).toEqual(texts);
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
  await settle();
  // Counts the messages on view. After `open` and one more `settle`, 200 ms of faked time have
  // passed and there is still one; each further 800 ms brings the next, up to three.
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
  // Touches the device's own record before the story opens, to show that the story does not depend
  // on it.
  await addDailyStreak(-1);
  await open('HeaderStreak');
  fireEvent.press(screen.getByTestId('UpdateIconSvg'));
  expect(alert).toHaveBeenCalledWith('Component Pressed');
});

/** Gives the catalogue one story file, as a developer's change does. */
const change = (importFn: Stories['importFn']) =>
  act(() => view.onStoriesChanged({ paths: ['./Atoms/Half/Half.stories.tsx'], importFn }));

test('a corrected story takes the place of its error', async () => {
  render(<CatalogueRoot />);
  change(() => Promise.reject(new Error('Unexpected token')));
  fireEvent.press(screen.getByRole('radio', { name: 'Half' }));
  await settle();
  expect(screen.getByRole('alert')).toHaveTextContent(/Unexpected token/);

  // The same path arrives again with a working module. Nothing is pressed this time: the story on
  // view has to pick up the change by itself. `as never` lets the sketch of a module past the type
  // check.
  change(async () => ({ default: { title: 'Atoms/Half', component: Text }, Basic: {} }) as never);
  await settle();
  expect(screen.queryByRole('alert')).toBeNull();
});

test('half-written values wait, and a story that throws does so in its own place', async () => {
  // React also reports an error thrown while drawing to the console; here that is expected, so it
  // is silenced.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  function Half({ of: whole }: { of: number }) {
    if (whole < 0) throw new Error('Nothing to share');
    return <Text>{`Half is ${whole / 2}`}</Text>;
  }
  const argTypes = controls(number('of'));
  const module = {
    default: { title: 'Atoms/Half', component: Half, argTypes },
    Basic: { args: { of: 4 } },
  };
  render(<CatalogueRoot />);
  change(async () => module as never);
  fireEvent.press(screen.getByRole('radio', { name: 'Half' }));
  await settle();

  // The story starts with 4, so it shows 2. A lone '-' cannot be read and leaves that 2 in place,
  // while '-6' is read and makes the component throw. The field still holds '-6' then, because the
  // error replaces only the story, and typing '6' recovers with 3.
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('of'), text);
  type('-');
  expect(screen.getByText('Half is 2')).toBeOnTheScreen();
  type('-6');
  expect(screen.getByRole('alert')).toHaveTextContent(/Nothing to share/);
  expect(screen.getByLabelText('of')).toHaveDisplayValue('-6');
  type('6');
  expect(screen.getByText('Half is 3')).toBeOnTheScreen();
  expect(screen.queryByRole('alert')).toBeNull();
  // An emptied number field means no value, so the story's own 4 counts again and the result is 2,
  // not half of the last 6.
  type('');
  expect(screen.getByText('Half is 2')).toBeOnTheScreen();
});
