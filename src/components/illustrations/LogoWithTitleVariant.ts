/** The colours of the logo: those of the emblem, and those of the name where they differ. */
export enum LogoWithTitleVariant {
  PrimaryInk,
  PrimaryWhite,
  Ink,
  White,
}
