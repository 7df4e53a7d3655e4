/*
 * Draws by the loader's record of loaded families, read again at each render; a pending load ends
 * in a redraw or a warning.
 */
import { useEffect, useState } from 'react';

import { isLoaded, loadAsync } from './loading';
import type { FontFiles, Fonts } from './types';

export const fonts: Fonts = { load: loadAsync };

/** Loads fonts with their first use, and tells whether they can be drawn. */
export function useFonts(files: FontFiles) {
  // A fresh object never equals the last state, so setting it renders again and `canDraw` is
  // worked out anew.
  const [, redraw] = useState<object>();
  const canDraw = Object.keys(files).every(isLoaded);
  useEffect(() => {
    if (canDraw) return;
    let isShown = true;
    loadAsync(files).then(
      () => isShown && redraw({}),
      (error) => console.warn('A font did not load.', Object.keys(files), error),
    );
    return () => {
      isShown = false;
    };
  }, [canDraw, files]);
  return canDraw;
}
