import type { FileOf } from './types';

/** The bundler tells a browser only the smallest file of a packaged picture; the sharper ones lie beside it. */
export const fileOf: FileOf = (source) => {
  const address = typeof source === 'number' ? source : source?.uri;
  const isPackaged = typeof address === 'string' && address.startsWith('/assets/');
  if (!isPackaged) return { address, scale: 1 };

  const sharpest = address.endsWith('.gif') ? 2 : 3;
  const scale = Math.min(Math.ceil(window.devicePixelRatio), sharpest);
  if (scale < 2) return { address, scale: 1 };
  return { address: address.replace(/\.\w+$/, `@${scale}x$&`), scale };
};
