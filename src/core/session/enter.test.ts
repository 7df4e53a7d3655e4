/*
 * Lets two links wait on the same promise, releases both at once and looks at which screens were
 * handed to navigateToScreen.
 */
import { ROUTES } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';
import { navigateToScreen } from '../ports';
import { setupStore } from '../store';
import { openWhenDrawn } from './enter';
import { beginEntry } from './entries';

jest.mock('../navigation/whenDrawn');

test('of the links that come while something stands before the app, the last one opens', async () => {
  let draw = () => {};
  // The promise runs its function at once, so `draw` already releases the links when it is called
  // below.
  jest.mocked(whenDrawn).mockReturnValue(new Promise((resolve) => (draw = resolve)));
  const open = jest.fn((..._target: unknown[]) => () => {});
  navigateToScreen.provide(open);

  const { dispatch } = setupStore();
  const links = [ROUTES.CauseTab, ROUTES.OffersTab].map((tab) =>
    openWhenDrawn(dispatch, beginEntry(), tab),
  );
  draw();
  await Promise.all(links);
  expect(open.mock.calls.map(([, screen]) => screen)).toEqual([ROUTES.OffersTab]);
});
