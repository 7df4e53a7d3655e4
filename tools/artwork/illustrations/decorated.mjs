/*
 * Draws seven small pictures in one style: pale shapes, gold shading on one side and an ink
 * outline. Each function works out its shapes and returns layers from back to front, which the
 * default export sets on a canvas. The order of those lists matters, since a later layer hides the
 * joins and ends of earlier ones. Shading comes from overlapping a shape with a strip, or from
 * cutting a disc or a shifted copy out of it.
 */
import {
  clipped,
  CREAM,
  drawing,
  evenOdd,
  fill,
  fixedDrawing,
  GOLD,
  INK,
  WHITE,
} from '../elements.mjs';
import {
  band,
  bluntLine,
  box,
  cut,
  disc,
  fit,
  heart,
  line,
  meet,
  mirror,
  move,
  polygon,
  ray,
  ring,
  star,
  turn,
} from '../shapes.mjs';

const whole = [0, 0, 40, 40];
const outline = (shape, ...more) => fill(INK, [band(shape), ...more].join(''));
const rightEdge = (shape, x) => fill(GOLD, meet(shape, box(x, 0, 40, 40)));
/**
 * The disc cut away lies 3 further left and is 0.2 larger, so gold stays along the right, about
 * 2.8 wide whatever r is: for 15.3 it runs from x + 12.1 to x + 14.9.
 */
const crescent = (x, y, r) => fill(GOLD, cut(disc(x, y, r - 0.4), disc(x - 3, y - 0.8, r - 0.2)));

function stopwatch() {
  const [x, y] = [20, 24.1];
  // Side button parts are laid out upright above the middle and then turned about it, so they keep
  // pointing at the centre of the watch.
  const toSide = (shape) => turn(shape, 49, x, y);
  const neck = toSide(box(18.3, 6.4, 21.7, 10.2));
  const cap = toSide(box(15.6, 2.5, 24.4, 6.7, 1.3));
  const stem = box(18.5, 6.3, 21.5, 8.6);
  const crown = box(14.4, 0.5, 25.7, 6.3, 1.5);
  // The gold strip is turned together with the shape, so it follows the tilted right half instead
  // of a vertical line.
  const shaded = (shape) => [
    fill(WHITE, shape),
    fill(GOLD, meet(shape, toSide(box(20.6, 0, 40, 12)))),
    outline(shape),
  ];
  const plain = (shape) => [fill(WHITE, shape), outline(shape)];
  // Eight marks, 45 degrees apart; they end at 11, just past the face ring's inner radius of 10.9,
  // so no gap shows between them.
  const ticks = Array.from({ length: 8 }, (_, index) => ray(x, y, 8.9, 11, index * 45));
  // The side necks come before the white disc because it must cover their feet: they reach to 13.9
  // from the middle, inside its radius of 15.3.
  return [
    ...plain(mirror(neck, x)),
    ...plain(mirror(cap, x)),
    ...shaded(neck),
    ...shaded(cap),
    fill(WHITE, disc(x, y, 15.3)),
    crescent(x, y, 15.3),
    fill(INK, ring(x, y, 15.8, 14.8)),
    fill(CREAM, disc(x, y, 11.4)),
    fill(INK, ring(x, y, 11.9, 10.9)),
    ...plain(stem),
    fill(WHITE, crown),
    rightEdge(crown, 22.8),
    outline(crown, ...ticks, ray(x, y, 1, 6, 45)),
    fill(GOLD, disc(x, y, 1.95)),
    fill(INK, ring(x, y, 2.45, 1.45)),
  ];
}

function shopping() {
  const large = polygon(
    [
      [2, 8.9],
      [27.5, 8.9],
      [29, 35.5],
      [0.5, 35.5],
    ],
    1.2,
  );
  const small = polygon(
    [
      [19.9, 20.3],
      [38.4, 20.3],
      [39.5, 39.5],
      [19, 39.5],
    ],
    1.2,
  );
  // The strip's left edge leans inwards while the bag's side leans outwards, so it widens
  // downwards: on the large bag from about 2.7 at the top to 5.2 at the foot.
  const side = (shape, left) =>
    fill(
      GOLD,
      meet(
        shape,
        polygon([
          [left, 0],
          [40, 0],
          [40, 40],
          [left - 1.6, 40],
        ]),
      ),
      evenOdd,
    );
  return [
    fill(WHITE, large, evenOdd),
    side(large, 25.2),
    outline(large),
    fill(CREAM, small, evenOdd),
    side(small, 37),
    outline(small, line('M10 12.3V5.25A4.75 4.75 0 0 1 19.5 5.25V12.3')),
    fill(INK, line('M25.3 22.8V17.500A3.9 3.9 0 0 1 33.1 17.5V22.8')),
  ];
}

function prizeDraw() {
  const upright = polygon(
    [
      [-4.2, 0],
      [0, 3],
      [4.2, 0],
      [4.2, 25],
      [-4.2, 25],
    ],
    0.3,
  );
  // The notched ribbon is tilted first and fitted afterwards, so the four edges hold for the
  // tilted shape.
  const left = fit(turn(upright, -34), 0.5, 0.5, 21.5, 25);
  const right = mirror(left, 20);
  const best = fit(star(20, 20, 9, 4.4), 12, 16.1, 28, 31.4);
  // The ribbons reach past the middle line (21.5 and 18.5 against 20) and cross there; the disc,
  // whose top is at y 8, has to come later to cover their lower ends.
  return [
    fill(WHITE, left),
    outline(left),
    fill(WHITE, right),
    fill(GOLD, cut(right, move(right, -2.1, -1.4))),
    outline(right),
    fill(WHITE, disc(20, 23.75, 15.75)),
    crescent(20, 23.75, 15.75),
    fill(INK, ring(20, 23.75, 16.25, 15.25)),
    fill(CREAM, best),
    outline(best),
  ];
}

function stampGift() {
  const parcel = box(3, 13.3, 37, 39.5, 0.8);
  const lid = box(0.5, 7.3, 39.5, 16.3, 0.8);
  const ribbon = box(15.7, 7.3, 24.3, 39.5);
  // This repeats the part of the ribbon that lies on the lid, so its outline adds the line across
  // at y 16.3.
  const knot = box(15.7, 7.3, 24.3, 16.3);
  const loop =
    'M20.6 7.3C18.5 3 14.6 0.4 12.2 0.5C9.8 0.7 10.3 4.7 13.5 6C15.4 6.8 18 7.2 20.6 7.3Z';
  // The lid follows the parcel to cover its upper edge, and the ribbon follows both so that it
  // runs unbroken over them.
  return [
    fill(WHITE, parcel),
    rightEdge(parcel, 34.5),
    outline(parcel, band(loop)),
    outline(mirror(loop, 21)),
    fill(WHITE, lid),
    rightEdge(lid, 37),
    outline(lid),
    fill(CREAM, ribbon),
    outline(ribbon),
    fill(CREAM, knot),
    outline(knot),
  ];
}

function heartAndHand() {
  const given = fit(turn(heart(0, 0, 20, 18), 14), 10.4, 1, 29.9, 20);
  const hand = fit(
    'M4.7 30C8.5 25.3 12 22.8 16 23C19.5 23.2 21.5 25 25 25.100H28.200C31.2 25.2 31.6 28 30.2 29' +
      'L35.6 21.300C37.2 19.2 40.3 21.2 39 23.500L33 33.600C31.8 35.6 30 36.3 27.5 36.300H17.500C14.5 36.3 12 37 9.8 38.600Z',
    4.7,
    19.2,
    39,
    37.3,
  );
  // The pivot is the box's own middle, (2.2 + 7.6) / 2 = 4.9 and (28.3 + 38.3) / 2 = 33.3, so the
  // cuff tilts without shifting.
  const cuff = turn(box(2.2, 28.3, 7.6, 38.3, 1), -18, 4.9, 33.3);
  // On the hand, the copy cut away sits 2.8 higher, which leaves gold along lower edges, and the
  // extra box keeps it off everything left of x 14.
  return [
    fill(WHITE, given),
    fill(WHITE, line('M20.5 5.600L22 5.9', 0.5)),
    fill(GOLD, cut(given, disc(13.5, 9, 12.2))),
    outline(given),
    fill(CREAM, hand),
    fill(GOLD, cut(hand, move(hand, -0.8, -2.8), box(0, 0, 14, 40))),
    outline(hand),
    fill(INK, line('M21 28.500H27.500C29 28.5 30 27.9 30 26.5')),
    fill(GOLD, cuff),
    outline(cuff),
  ];
}

/** A rocket is drawn upright round its middle, and then sent off to the upper right. */
function rocket() {
  // Turns first and moves second; the other order would swing the shape about the canvas corner.
  // The tip at (0, -21.3) turns to about (15.1, -15.1) and lands at (39.2, 0.8).
  const launch = (shape) => move(turn(shape, 45), 24.1, 15.9);
  const hull = 'M-4.4 14.4C-8 5 -6.8 -13 0 -21.300C6.8 -13 8 5 4.4 14.4Z';
  // The same box is cut from the hull and met with it, so body and nose share a seam at y -14.2
  // without gap or overlap.
  const top = box(-20, -30, 20, -14.2);
  const [body, nose] = [cut(hull, top), meet(hull, top)].map(launch);
  const fin = 'M-6.5 -2C-12 1.5 -14.6 8.5 -13 17.500C-10.5 14 -8 12.6 -4.6 12.600Z';
  const upperFin = fit(launch(fin), 1, 11.7, 19.1, 25.8);
  const lowerFin = fit(launch(mirror(fin, 0)), 14.2, 20.9, 28.3, 39);
  const nozzle = launch(box(-3.2, 14.4, 3.2, 17.4, 0.5));
  const panel = launch('M-2.2 14.400V7.800A2.2 2.2 0 0 1 2.2 7.800V14.4Z');
  // Given in canvas units, not upright ones: it is 3.8 right of and 3.8 above the launch point,
  // and so on the tilted axis.
  const porthole = disc(27.9, 12.1, 3.8);
  // Here x is measured from the upright rocket's axis, and the strip is launched too, so shading
  // runs along the hull.
  const right = (shape, x) => fill(GOLD, meet(shape, launch(`M${x} -30H20V30H${x}Z`)));
  // The arrow function passes the curl alone; handing line straight to map would give it the index
  // as its width.
  const curls = [
    'M9.2 29.500C6.5 27 2.8 29.5 4 32.5',
    'M4 32.500C1 33 1.5 37.5 4.6 37',
    'M4.6 37C5.5 39.8 9.8 39.3 9.5 36',
    'M9.5 36C11.5 35.5 11.3 32.8 10.3 31.8',
    'M6.5 33.500C7 32.2 8.3 32.2 8.8 33',
  ].map((curl) => line(curl));
  // The centre line runs down to 8, below the panel's top at 5.6, so the panel must be painted
  // after it.
  return [
    fill(WHITE, lowerFin),
    right(lowerFin, 9.5),
    outline(lowerFin),
    fill(WHITE, upperFin),
    outline(upperFin),
    fill(WHITE, body),
    right(body, 3.2),
    outline(body),
    fill(CREAM, nozzle),
    outline(nozzle),
    fill(WHITE, nose),
    right(nose, 1.4),
    outline(nose),
    fill(INK, launch(bluntLine('M0 -14.2V8'))),
    fill(CREAM, panel),
    outline(panel),
    fill(CREAM, porthole),
    fill(INK, ring(27.9, 12.1, 4.3, 3.3) + curls.slice(0, 3).join('')),
    ...curls.slice(3).map((curl) => fill(INK, curl)),
  ];
}

function envelopes() {
  const thin = (shape) => fill(INK, band(shape, 0.8));
  const triangle = (left, right, base, tip) =>
    polygon(
      [
        [left, base],
        [(left + right) / 2, tip],
        [right, base],
      ],
      0.2,
    );
  const closed = box(0.9, 0.4, 23.6, 15.2, 0.6);
  // The flap's tip at 9.4 reaches below the lower fold's at 6.6, so the flap has to be painted
  // later to lie on top.
  const [lower, upper] = [triangle(0.9, 23.6, 15.2, 6.6), triangle(0.9, 23.6, 0.4, 9.4)];
  const open = box(9.4, 16.7, 32.1, 31.6, 0.6);
  const front = triangle(9.4, 32.1, 31.6, 22.5);
  const inside = polygon(
    [
      [9.4, 16.7],
      [20.75, 6.6],
      [32.1, 16.7],
      [20.75, 26.9],
    ],
    0.3,
  );
  // Its lowest point meets that of the diamond behind it, so the letter seems to stand in the
  // pocket.
  const letter = polygon(
    [
      [13.4, 11.9],
      [28.2, 11.9],
      [28.2, 20.2],
      [20.8, 26.9],
      [13.4, 20.2],
    ],
    0.3,
  );
  const strip = (shape, right) => fill(GOLD, meet(shape, box(right - 2, 0, 33, 32)));
  return [
    fill('white', open),
    fill('white', closed),
    strip(closed, 23.6),
    thin(closed),
    fill('white', lower),
    thin(lower),
    fill(CREAM, upper),
    thin(upper),
    strip(open, 32.1),
    thin(open),
    fill('white', front),
    thin(front),
    fill('white', inside),
    fill(GOLD, cut(inside, move(inside, -2, 1.8))),
    thin(inside),
    fill('white', letter),
    thin(letter),
    ...[15, 17.5, 20].map((y) => fill(INK, line(`M16.8 ${y}H24.8`, 0.8))),
  ];
}

export default {
  DecoratedStopwatch: fixedDrawing(40, 40, clipped('DecoratedStopwatch', whole, ...stopwatch())),
  DecoratedShopping: drawing(40, 40, clipped('DecoratedShopping', whole, ...shopping())),
  DecoratedPrizeDraw: drawing(40, 40, prizeDraw()),
  DecoratedStampGift: drawing(40, 40, clipped('DecoratedStampGift', whole, ...stampGift())),
  HumanFaceAndHand: drawing(40, 40, clipped('HumanFaceAndHand', whole, ...heartAndHand())),
  Plane: drawing(40, 40, clipped('Plane', whole, ...rocket())),
  DecoratedCommunicationsAndReactions: drawing(
    33,
    32,
    clipped('DecoratedCommunicationsAndReactions', [0.5, 0, 32, 32], ...envelopes()),
  ),
};
