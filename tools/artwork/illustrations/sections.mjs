/*
 * Makes the section icons as pairs of paths, an accent to be filled and an outline, with no colour
 * set here. Both come from the same base shape, so an edit to it changes the two together. Lines
 * are joined by union, which merges them where they cross.
 */
import { shapes } from '../elements.mjs';
import {
  band,
  box,
  cut,
  disc,
  fit,
  fitting,
  heart,
  line,
  mirror,
  polygon,
  ring,
  turn,
  unite,
} from '../shapes.mjs';
import { bellBody } from './bells.mjs';

const WIDTH = 1.2;
/**
 * The axis of every icon but the bell: shapes run from 10.1 to 30.7, or lie evenly about 20.4, and
 * mirroring uses it.
 */
const MIDDLE = 20.4;

const house = polygon(
  [
    [MIDDLE, 13.1],
    [30.7, 22.3],
    [28, 22.3],
    [28, 32.9],
    [12.8, 32.9],
    [12.8, 22.3],
    [10.1, 22.3],
  ],
  0.6,
);
/**
 * Home cuts a box from 18.2 to 22.6 out of the base line. Those are the door's inner edges, 17.6 +
 * 0.6 and 23.2 - 0.6, so they depend on this path and WIDTH.
 */
const door = `M17.6 32.9V27.4A2.8 2.8 0 0 1 23.2 27.4V32.9`;

const causeHeart = heart(10.1, 13.6, 30.7, 32.4);

const coins = 'M11.1 16.6A9.3 3.5 0 0 1 29.7 16.6V29.4A9.3 3.5 0 0 1 11.1 29.4Z';
/**
 * The front half of a coin's rim. At 16.6 it closes the top ellipse; 20.9 and 25.2 divide the rest
 * into a stack of four.
 */
const coinEdge = (y) => `M11.1 ${y}A9.3 3.5 0 0 0 29.7 ${y}`;

const tag = fit(
  polygon([
    [1, 1, 1.6],
    [7.6, 1, 1],
    [15.4, 8.8, 1],
    [8.8, 15.4, 1],
    [1, 7.6, 1],
  ]),
  10.1,
  13.1,
  30.7,
  32.9,
);
const label = mirror(tag, MIDDLE);
const labelHole = disc(25.9, 17.9, 1.9);

const cup = 'M14.4 13.1H26.4V19.4A6 6 0 0 1 14.4 19.4Z';
const handle = line('M14.4 14.9H12.3A2.2 2.2 0 0 0 10.1 17.2C10.2 20.6 12.4 22.2 15.4 22.4', WIDTH);

/** A bell that swings to the right, with its ring and clapper, filling its canvas. */
const swing = (shape) => turn(shape, 38, 12, 12);
const ringAt = disc(12, 1.6, 1.5);
const clapper = 'M9.4 18.4A2.6 2.6 0 0 0 14.6 18.4Z';
const place = fitting(swing(unite(bellBody, ringAt, clapper)), 1.7, 1.7, 22.3, 22.3);
/**
 * Ring and clapper outlines have this body cut out of them, so they show only where they stick
 * out.
 */
const bell = place(swing(bellBody));

export default {
  Home: shapes({
    accent: house,
    outline: cut(unite(band(house, WIDTH), line(door, WIDTH)), box(18.2, 32, 22.6, 34)),
  }),
  Cause: shapes({ accent: causeHeart, outline: band(causeHeart, WIDTH) }),
  Donations: shapes({
    accent: coins,
    outline: unite(band(coins, WIDTH), ...[16.6, 20.9, 25.2].map((y) => line(coinEdge(y), WIDTH))),
  }),
  Offers: shapes({
    accent: cut(label, labelHole),
    outline: band(label, WIDTH) + band(labelHole, WIDTH),
  }),
  Rewards: shapes({
    accent: cup,
    outline: unite(
      band(cup, WIDTH),
      handle,
      mirror(handle, MIDDLE),
      ring(MIDDLE, 18.4, 2.4, 1.3),
      line(`M${MIDDLE} 25.4V32`, 2),
      line('M15.1 32.9H25.7', WIDTH),
    ),
  }),
  Activity: shapes({
    accent: bell,
    outline: unite(
      band(bell),
      cut(band(place(swing(clapper))), bell),
      cut(band(place(swing(ringAt))), bell),
      place(swing(line('M8.4 12.4V9.8M8.4 7.6V7.5', 0.9))),
    ),
  }),
};
