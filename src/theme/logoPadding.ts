import { spacing } from './scale';

/** Inset of a logo inside its box, by the width of the box. */
export const LOGO_IMAGE_PADDING: Record<number, number> = {
  56: 6,
  80: spacing[8],
  160: spacing[16],
  320: spacing[32],
};
