// Written by tools/artwork: change the drawing there, not here.

export const rays =
  'M1.5 13.3l0-9.6a1 1 0 0 1 2 0l0 9.6a1 1 0 0 1-2 0zm19.5-1.81a1 1 0 0 1 1.34 1.49l-7.13 6.42a1 1 0 0 1-1.34-1.48l7.13-6.43zm-2.3 17.01l9.6 0a1 1 0 0 1 0 2l-9.6 0a1 1 0 0 1 0-2z';
