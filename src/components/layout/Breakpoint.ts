/** The classes of window width that screens choose their layouts by. */
export enum Breakpoint {
  Breakpoint375,
  Breakpoint480,
  Breakpoint768,
  Breakpoint1024,
  Breakpoint1366,
}

export const breakpointOf = (width: number): Breakpoint => {
  if (width >= 1366) return Breakpoint.Breakpoint1366;
  if (width >= 1024) return Breakpoint.Breakpoint1024;
  if (width >= 768) return Breakpoint.Breakpoint768;
  return width >= 480 ? Breakpoint.Breakpoint480 : Breakpoint.Breakpoint375;
};
