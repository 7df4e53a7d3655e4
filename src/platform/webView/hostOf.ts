/** The part of an address that tells whose it is; empty when it has none. */
export function hostOf(url: string) {
  try {
    return new URL(url).host;
  } catch {
    return '';
  }
}
