import type { RouteName } from './routes';

let isBuilt: (route: RouteName) => boolean = () => true;

/** The navigators say which of the routes have a screen. */
export const provideBuiltRoutes = (test: (route: RouteName) => boolean) => {
  isBuilt = test;
};

/** Whether a route can be opened: a control that would lead nowhere is not shown. */
export const isRouteBuilt = (route: RouteName) => isBuilt(route);
