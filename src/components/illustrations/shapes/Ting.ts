// Written by tools/artwork: change the drawing there, not here.

export const rays =
  'M1.5 3l0 10a1 1 0 0 0 2 0l0-10a1 1 0 0 0-2 0zm20.02 8.02l-7.43 6.7a1 1 0 0 0 1.34 1.48l7.43-6.69a1 1 0 0 0-1.34-1.49zm7.48 17.48l-10 0a1 1 0 0 0 0 2l10 0a1 1 0 0 0 0-2z';
