/** Short names for the parts of a Lottie file that the animations here are made of. */
import svgpath from 'svgpath';

const still = (value) => ({ a: 0, k: value });
const colour = (hex) =>
  still([1, 3, 5].map((at) => +(parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3)));

/** A value that changes: pairs of frame and value, with a soft start and end. */
export const over = (...steps) => ({
  a: 1,
  k: steps.map(([t, value], index) => ({
    t,
    s: [value].flat(),
    ...(index < steps.length - 1 && { o: { x: [0.35], y: [0] }, i: { x: [0.25], y: [1] } }),
  })),
});

const asValue = (value) => (value?.k ? value : still(value));

const transform = ({ at = [0, 0], scale = 100, turn = 0, opacity = 100, pivot = [0, 0] }) => ({
  p: asValue(at),
  a: still(pivot),
  s: scale.k
    ? { a: 1, k: scale.k.map((key) => ({ ...key, s: [key.s[0], key.s[0]] })) }
    : still([scale, scale]),
  r: asValue(turn),
  o: asValue(opacity),
});

export const box = (x, y, width, height, radius) => [
  {
    ty: 'rc',
    p: still([x + width / 2, y + height / 2]),
    s: still([width, height]),
    r: still(radius),
  },
];
export const disc = (x, y, radius) => [
  { ty: 'el', p: still([x, y]), s: still([2 * radius, 2 * radius]) },
];

const round = (value) => +value.toFixed(2);

/** The contours of SVG path data: corner points, each with the handles of the curves that meet in it. */
export function path(data) {
  const contours = [];
  let last;
  const open = () => contours[contours.length - 1];
  const curveTo = (x1, y1, x2, y2, x, y) => {
    open().o[open().o.length - 1] = [round(x1 - last[0]), round(y1 - last[1])];
    open().v.push([round(x), round(y)]);
    open().i.push([round(x2 - x), round(y2 - y)]);
    open().o.push([0, 0]);
    last = [x, y];
  };
  svgpath(data)
    .abs()
    .unshort()
    .unarc()
    .iterate(([command, ...at], _, x, y) => {
      last = [x, y];
      if (command === 'M')
        contours.push({ c: false, v: [at.map(round)], i: [[0, 0]], o: [[0, 0]] });
      if (command === 'L') curveTo(x, y, ...at, ...at);
      if (command === 'H') curveTo(x, y, at[0], y, at[0], y);
      if (command === 'V') curveTo(x, y, x, at[0], x, at[0]);
      if (command === 'C') curveTo(...at);
      if (command === 'Q') {
        const towards = (from, control) => from + ((control - from) * 2) / 3;
        const [cx, cy, toX, toY] = at;
        curveTo(towards(x, cx), towards(y, cy), towards(toX, cx), towards(toY, cy), toX, toY);
      }
      if (command === 'Z') open().c = true;
    });
  return contours.map((contour) => ({ ty: 'sh', ks: still(contour) }));
}

const group = (shapes, ...paint) => ({
  ty: 'gr',
  it: [...shapes, ...paint, { ty: 'tr', ...transform({}) }],
});

export const fill = (hex, shapes) =>
  group(shapes, { ty: 'fl', c: colour(hex), o: still(100), r: 1 });

/** A line with round ends. */
export const line = (hex, width, shapes) =>
  group(shapes, { ty: 'st', c: colour(hex), o: still(100), w: still(width), lc: 2, lj: 2 });

/** An animation of layers, each {shapes, …movement}; the first layer and its first shape lie on top. */
export const animation = (width, height, frames, layers) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: layers.map(({ shapes, ...movement }, index) => ({
    ty: 4,
    ind: index + 1,
    ip: 0,
    op: frames,
    st: 0,
    sr: 1,
    bm: 0,
    ks: transform(movement),
    shapes,
  })),
});
