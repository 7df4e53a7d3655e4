/** In how many columns a window of this width shows causes. */
export const causeColumns = (width: number) =>
  width >= 1366 ? 4 : width >= 1024 ? 3 : width >= 768 ? 2 : 1;
