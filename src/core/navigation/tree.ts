import type { RouteName } from './routes';

/** The screens of a navigator, its first one first. A screen with `screens` is a navigator itself. */
export type ScreenTree = { readonly [route in RouteName]?: Screen };
type Screen = { readonly screens?: ScreenTree };

/** A screen on the way from the root, and what it holds if it is a navigator. */
export type Place = Screen & { name: string };

let readRoot: () => ScreenTree = () => ({});

/** The navigators tell where each screen lives, once somebody has to find one. */
export const provideScreenTree = (read: () => ScreenTree) => {
  readRoot = read;
};

/** Every way from the root to a screen. Where several would do equally well, the first is taken. */
export const waysTo = (name: string, screens: ScreenTree = readRoot()): Place[][] =>
  Object.entries(screens).flatMap(([route, screen]) => {
    const place = { name: route, screens: screen.screens };
    const below = screen.screens ? waysTo(name, screen.screens) : [];
    return [...(route === name ? [[place]] : []), ...below.map((way) => [place, ...way])];
  });
