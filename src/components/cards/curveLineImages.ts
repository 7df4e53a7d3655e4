/*
 * Maps each layout breakpoint to its curve image; the `Record` type makes the compiler reject a
 * breakpoint without one.
 */
import type { ImageRequireSource } from 'react-native';

import { Breakpoint } from '../layout/Breakpoint';

/**
 * Shared by the two widest breakpoints. The path is a plain literal because the bundler resolves
 * `require` at build time.
 */
const curveLine1024: ImageRequireSource = require('@/assets/images/contentContainerCurveLine/curve-line-1024.png');

/** The curved edge between a picture and the white content under it. */
export const curveLineImages: Record<Breakpoint, ImageRequireSource> = {
  [Breakpoint.Breakpoint375]: require('@/assets/images/contentContainerCurveLine/curve-line-375.png'),
  [Breakpoint.Breakpoint480]: require('@/assets/images/contentContainerCurveLine/curve-line-480.png'),
  [Breakpoint.Breakpoint768]: require('@/assets/images/contentContainerCurveLine/curve-line-768.png'),
  [Breakpoint.Breakpoint1024]: curveLine1024,
  [Breakpoint.Breakpoint1366]: curveLine1024,
};
