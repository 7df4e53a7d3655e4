// Written by tools/artwork: change the drawing there, not here.

export const mark =
  'M.4 .5a.5 .5 0 0 1 .5-.5l.6 0a.5 .5 0 0 1 .5 .5l0 3.8a.5 .5 0 0 1-.5 .5l-.6 0a.5 .5 0 0 1-.5-.5zm0 6.7a.8 .8 0 0 1 1.6 0 .8 .8 0 0 1-1.6 0z';
