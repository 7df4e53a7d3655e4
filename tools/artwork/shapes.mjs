/** Shapes as SVG path data, and what can be made of them. Every function takes and gives such text. */
import { readFileSync } from 'node:fs';
import initCanvasKit from 'canvaskit-wasm';
import svgpath from 'svgpath';
import { fromHere } from './paths.mjs';

const skia = await initCanvasKit();
const parts = readFileSync(fromHere('parts.svg'), 'utf8');

/** A shape that other pictures use as well. */
export const part = (id) => parts.match(new RegExp(`id="${id}"[^]*? d="([^"]+)"`))[1];

const read = (data) => skia.Path.MakeFromSVGString(data);

/**
 * The library knows arcs as weighted curves. Here they become arcs again, and pieces that follow each
 * other on one circle become one, so that the text stays short and exact.
 */
function arc([x0, y0], [x1, y1, x2, y2, weight], before) {
  const half = Math.acos(weight);
  const radius = Math.hypot(x1 - x0, y1 - y0) / Math.tan(half);
  const isRound = Math.abs(Math.hypot(x2 - x1, y2 - y1) / Math.tan(half) / radius - 1) < 0.01;
  if (!isRound) return null;
  const sweep = (x1 - x0) * (y2 - y1) > (y1 - y0) * (x2 - x1) ? 1 : 0;
  const towards = (sweep ? 1 : -1) / Math.tan(half);
  const centre = [x0 - (y1 - y0) * towards, y0 + (x1 - x0) * towards];
  const continues =
    before?.sweep === sweep &&
    Math.hypot(centre[0] - before.centre[0], centre[1] - before.centre[1]) < radius / 50 &&
    before.angle + 2 * half < Math.PI + 0.001;
  return { radius, sweep, centre, angle: 2 * half + (continues ? before.angle : 0), continues };
}

const curve = ([x0, y0], [x1, y1, x2, y2, weight]) => {
  const pull = (4 * weight) / (3 * (1 + weight));
  const towards = (from, to) => from + (to - from) * pull;
  return `C${towards(x0, x1)} ${towards(y0, y1)} ${towards(x2, x1)} ${towards(y2, y1)} ${x2} ${y2}`;
};

const POINTS = { M: 2, L: 2, Q: 4, K: 5, C: 6, Z: 0 };
const VERBS = 'MLQKCZ';

/** The contours of a path, each a list of steps [verb, from, control points and weight, to]. */
function contoursOf(path) {
  const commands = path.toCmds();
  const contours = [];
  let last;
  for (let i = 0; i < commands.length;) {
    const verb = VERBS[commands[i]];
    const at = Array.from(commands.slice(i + 1, i + 1 + POINTS[verb]));
    i += 1 + POINTS[verb];
    const weight = verb === 'K' ? at.splice(4) : [];
    const to = at.splice(-2);
    if (verb === 'M') contours.push([]);
    else if (verb !== 'Z') contours.at(-1).push({ verb, from: last, controls: at, weight, to });
    if (verb !== 'Z') last = to;
  }
  return contours.filter((steps) => steps.length > 0);
}

const backwards = (steps) =>
  steps.toReversed().map(({ from, controls, to, ...step }) => {
    const [x1, y1, ...second] = controls;
    return {
      ...step,
      from: to,
      controls: controls.length > 2 ? [...second, x1, y1] : controls,
      to: from,
    };
  });

function isClockwise(steps) {
  const points = steps.flatMap(({ from, controls }) => [from, controls.slice(0, 2)]);
  const corners = points.filter((point) => point.length);
  const doubleArea = corners.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = corners[(index + 1) % corners.length];
    return sum + x * nextY - nextX * y;
  }, 0);
  return doubleArea > 0;
}

function writeContour(steps) {
  const written = [`M${steps[0].from}`];
  let open = null;
  for (const { verb, from, controls, weight, to } of steps) {
    const at = [...controls, ...to];
    open = verb === 'K' ? arc(from, [...at, ...weight], open) : null;
    if (open?.continues) written.pop();
    if (open) written.push(`A${open.radius} ${open.radius} 0 0 ${open.sweep} ${to}`);
    else written.push(verb === 'K' ? curve(from, [...at, ...weight]) : verb + at);
  }
  return `${written.join('')}Z`;
}

/** What lies inside a contour is open when that runs against the one around it. */
function write(path) {
  const contours = contoursOf(path).map((steps) => ({ steps, area: read(writeContour(steps)) }));
  return contours
    .map((contour) => {
      const around = contours.filter(
        (other) => other !== contour && other.area.contains(...contour.steps[0].from),
      );
      const isSolid = around.length % 2 === 0;
      return isSolid === isClockwise(contour.steps) ? contour.steps : backwards(contour.steps);
    })
    .map(writeContour)
    .join('');
}

const combinePaths = (operation, first, others) =>
  write(others.reduce((sum, other) => skia.Path.MakeFromOp(sum, other, operation), first));
const combine =
  (operation) =>
  (first, ...others) =>
    combinePaths(operation, read(first), others.map(read));

export const unite = combine(skia.PathOp.Union);
export const cut = combine(skia.PathOp.Difference);
export const meet = combine(skia.PathOp.Intersect);

const pen = { join: skia.StrokeJoin.Round, cap: skia.StrokeCap.Round, precision: 10 };
const stroke = (data, width, options) => {
  const stroked = read(data).makeStroked({ ...pen, ...options, width });
  return combinePaths(skia.PathOp.Union, stroked, [read('')]);
};

/** A line as a shape, with round ends. */
export const line = (data, width = 1) => stroke(data, width);
export const bluntLine = (data, width = 1) => stroke(data, width, { cap: skia.StrokeCap.Butt });
/** The outline of a closed shape: a band along its edge, half inside and half outside. */
export const band = (data, width = 1) => stroke(data, width);
export const inset = (data, depth) => cut(data, band(data, 2 * depth));
export const outset = (data, depth) => unite(data, band(data, 2 * depth));
/** Rounds the corners that point outwards. */
export const soften = (data, radius) => outset(inset(data, radius), radius);

export const ellipse = (x, y, width, height) =>
  `M${x - width / 2} ${y}a${width / 2} ${height / 2} 0 0 1 ${width} 0a${width / 2} ${height / 2} 0 0 1 ${-width} 0z`;
export const disc = (x, y, r) => ellipse(x, y, 2 * r, 2 * r);
const hole = (x, y, r) =>
  `M${x - r} ${y}A${r} ${r} 0 0 0 ${x + r} ${y}A${r} ${r} 0 0 0 ${x - r} ${y}Z`;
export const ring = (x, y, outer, inner) => disc(x, y, outer) + hole(x, y, inner);

/** A closed shape of straight sides; a corner is [x, y] or, with a radius of its own, [x, y, r]. */
export function polygon(corners, radius = 0) {
  const steps = corners.map(([x, y, r = radius], index) => {
    const [before, after] = [corners.at(index - 1), corners[(index + 1) % corners.length]].map(
      ([toX, toY]) => {
        const length = Math.hypot(toX - x, toY - y);
        return [(toX - x) / length, (toY - y) / length];
      },
    );
    if (!r) return `${x} ${y}`;
    const turn = Math.acos(before[0] * after[0] + before[1] * after[1]);
    const distance = r / Math.tan(turn / 2);
    const clockwise = before[0] * after[1] < before[1] * after[0];
    const along = ([dx, dy]) => `${x + dx * distance} ${y + dy * distance}`;
    return `${along(before)}A${r} ${r} 0 0 ${clockwise ? 1 : 0} ${along(after)}`;
  });
  return `M${steps.join('L')}Z`;
}

export const box = (left, top, right, bottom, radius) =>
  polygon(
    [
      [left, top],
      [right, top],
      [right, bottom],
      [left, bottom],
    ],
    radius,
  );

/** A point on a circle; 0 degrees is up, and the angle grows clockwise. */
export const onCircle = (x, y, r, degrees) => {
  const angle = (degrees * Math.PI) / 180;
  return [x + r * Math.sin(angle), y - r * Math.cos(angle)];
};

/** A bar along a ray of a circle. */
export function ray(x, y, from, to, degrees, width = 1, draw = line) {
  return draw(`M${onCircle(x, y, from, degrees)}L${onCircle(x, y, to, degrees)}`, width);
}

export const star = (x, y, outer, inner, degrees = 0) =>
  polygon(
    Array.from({ length: 10 }, (_, index) =>
      onCircle(x, y, index % 2 ? inner : outer, degrees + index * 36),
    ),
  );

/** A four-pointed star with hollow sides. */
export const sparkle = (x, y, width, height = width) => {
  const [w, h] = [width / 2, height / 2];
  const [nearX, nearY] = [w * 0.14, h * 0.14];
  return (
    `M${x} ${y - h}Q${x + nearX} ${y - nearY} ${x + w} ${y}Q${x + nearX} ${y + nearY} ${x} ${y + h}` +
    `Q${x - nearX} ${y + nearY} ${x - w} ${y}Q${x - nearX} ${y - nearY} ${x} ${y - h}Z`
  );
};

/** A closed soft curve through points. */
export function blob(points) {
  const at = (index) => points[(index + points.length) % points.length];
  const steps = points.map((_, index) => {
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const handle = (point, back, forth, sign) => [
      point[0] + (sign * (forth[0] - back[0])) / 6,
      point[1] + (sign * (forth[1] - back[1])) / 6,
    ];
    return `C${handle(from, before, to, 1)} ${handle(to, from, after, -1)} ${to}`;
  });
  return `M${points[0]}${steps.join('')}Z`;
}

const change =
  (step) =>
  (data, ...how) =>
    step(svgpath(data), ...how).toString();

export const move = change((path, x, y = 0) => path.translate(x, y));
export const scale = change((path, x, y = x) => path.scale(x, y));
export const turn = change((path, degrees, x = 0, y = 0) => path.rotate(degrees, x, y));
/** The mirror image across an upright line. */
export const mirror = (data, x) => move(scale(data, -1, 1), 2 * x);

export const bounds = (data) => Array.from(read(data).computeTightBounds());

/** How to stretch and move a shape so that it fills a box exactly, for that shape and its details. */
export function fitting(data, left, top, right, bottom) {
  const [fromLeft, fromTop, fromRight, fromBottom] = bounds(data);
  const across = (right - left) / (fromRight - fromLeft);
  const down = (bottom - top) / (fromBottom - fromTop);
  return (shape) =>
    move(scale(shape, across, down), left - fromLeft * across, top - fromTop * down);
}
export const fit = (data, ...target) => fitting(data, ...target)(data);

export const heart = (left, top, right, bottom) => fit(part('heart'), left, top, right, bottom);

/** Short text for the source file; a hundredth of a unit is finer than any screen. */
export const compact = (data) =>
  svgpath(data)
    .rel()
    .round(2)
    .toString()
    .replace(/(?<![\d.])0\./g, '.')
    .replaceAll(' m', 'm');
