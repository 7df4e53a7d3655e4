/** The vector animations, apart from the pictures: each is a large record, and few screens play one. */

interface Animation {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: unknown[];
  layers: unknown[];
}

export const ANDROID_DR_ACTIVATE: Animation = require('../assets/images/animations/reminder-activate.json');
export const ANDROID_DR_SEARCH: Animation = require('../assets/images/animations/reminder-search.json');
export const DON_CON_CELEBERATION_LOTTIE: Animation = require('../assets/images/animations/donation-celebration.json');
export const PRIZE_CONFETTI: Animation = require('../assets/images/animations/prize-confetti.json');
