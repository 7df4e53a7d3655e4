/*
 * Walks the whole screen tree, checking that its leaves load and that names are found at the
 * expected depth.
 */
import { waysTo } from '@/core/navigation/tree';

import type { Screens } from './ScreenStack';
import { SCREEN_TREE } from './screenTree';

/** The screens that are no navigators, by their ways from the root. */
const screensOf = (screens: Screens, way = ''): [string, unknown][] =>
  Object.entries(screens).flatMap(([name, entry]) =>
    entry.screens
      ? screensOf(entry.screens, `${way}${name} > `)
      : [[way + name, entry.screen()] as [string, unknown]],
  );

test.each(screensOf(SCREEN_TREE as Screens))('%s can be loaded', (_, component) => {
  // Holds for function and class components; one wrapped in memo is an object and would fail here.
  expect(component).toBeInstanceOf(Function);
});

test('a name from outside leads to a screen of the app, or nowhere', () => {
  const depthsOf = (name: string) => waysTo(name, SCREEN_TREE).map((way) => way.length);
  // Four steps: drawer, tabs, Home tab, page.
  expect(depthsOf('HomeMainPage')).toEqual([4]);
  expect(depthsOf('RetailerModalStack')).toEqual([1]);
  // Every plain object inherits this name, so a lookup that is not limited to own keys would find
  // something.
  expect(depthsOf('constructor')).toEqual([]);
});
