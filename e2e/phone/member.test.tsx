/** A member's way through the app as a phone draws it, with the sandbox behind it. */
import type * as TestingLibrary from '@testing-library/react-native';
import { spawn, type ChildProcess } from 'node:child_process';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';

// Its first run compiles the whole app, beside whatever else the machine does.
jest.setTimeout(600_000);

let sandbox: ChildProcess;

beforeAll(async () => {
  // The input is a pipe that nobody writes to: the sandbox exits when it ends, so it also goes
  // when this process dies. The output is a pipe because the address comes through it.
  sandbox = spawn(process.execPath, ['e2e/phone/startSandbox.mjs'], {
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  // The sandbox is started on port 0, so the system picks a free port and only the first printed
  // line tells which.
  const site = await new Promise<string>((resolve) =>
    createInterface(sandbox.stdout!).once('line', resolve),
  );
  // Has to happen before the first launch loads the app, so that its modules find the port in use
  // instead of 4010.
  process.env.EXPO_PUBLIC_SETTINGS = process.env.EXPO_PUBLIC_SETTINGS!.replaceAll(
    'http://localhost:4010',
    site,
  );
});
afterAll(() => sandbox.kill());

/**
 * Looks every 100 ms, at most 100 times, so for about ten seconds. It then returns without an
 * error, and the caller's next step has to fail by itself.
 */
async function waitUntil(isDone: () => boolean) {
  for (let tries = 0; !isDone() && tries < 100; tries++) await setTimeout(100);
}

/** Starts the app from nothing but what the phone has kept. */
function launch() {
  // Empties the module registry, so that the requires below load the app afresh, without the state
  // of the launch before. An import at the top of the file would keep the old modules.
  jest.resetModules();
  const { Linking } = require('react-native') as typeof import('react-native');
  const { act, configure, fireEvent, render } =
    require('@testing-library/react-native/pure') as typeof TestingLibrary;
  // Without a screen the account menu never slides in, so that it counts as hidden.
  configure({ asyncUtilTimeout: 15_000, defaultIncludeHiddenElements: true });
  const opened = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  // The array is taken after mockClear, which begins a new one, and before the render: listeners
  // that the app adds later appear in it too.
  const linkListeners = jest.spyOn(Linking, 'addEventListener').mockClear().mock.calls;
  const { Main } = require('@/shell/Main') as typeof import('@/shell/Main');
  const app = render(<Main />);

  // Several elements may match, as hidden ones count: a text takes the last (-1), a label the
  // first (0).
  const press = async (found: Promise<TestingLibrary.RenderAPI['root'][]>, which: number) =>
    fireEvent.press((await found).at(which)!);
  return {
    opened,
    shows: (text: string | RegExp) => app.findAllByText(text),
    press: (text: string) => press(app.findAllByText(text), -1),
    pressLabel: (label: string | RegExp) => press(app.findAllByLabelText(label), 0),
    type: (label: string, text: string) => fireEvent.changeText(app.getByLabelText(label), text),
    follow: (url: string) =>
      act(async () => linkListeners.forEach(([, listen]) => listen({ url }))),
    close: app.unmount,
  };
}

test('a member signs in, shops, follows a link, returns to a session and ends it', async () => {
  const first = launch();
  await first.press('Log in to your existing account');
  await first.shows('Email address');
  first.type('Email address', 'sam@quillbury.test');
  first.type('Password', 'quillbury');
  await first.press('Log in');
  await first.shows(/£[\d.]+ raised/);

  await first.pressLabel(/Fernway Travel/);
  await first.shows('up to 3% donation');
  await first.press('Shop now');
  await waitUntil(() => first.opened.mock.calls.length > 0);
  const visit = new URL(first.opened.mock.calls[0][0]);
  expect(visit.pathname).toBe('/retailer/fernway-travel/visit/');
  expect(visit.searchParams.get('fp')).toBeTruthy();

  await first.follow('qby://donations');
  await first.shows("You've raised");
  first.close();

  // Nobody logs in here: the amount raised can only show if the session was kept on the disk.
  const second = launch();
  await second.shows(/£[\d.]+ raised/);
  await second.pressLabel('Account icon with link');
  await second.press('Log out');
  await second.shows('Email address');
  second.close();

  // The login offer shows that logging out also ended the kept session.
  const third = launch();
  await third.shows('Log in to your existing account');
  third.close();
});
