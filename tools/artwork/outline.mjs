/*
 * Turns a simple SVG drawing into one path fit for a font glyph. Each element becomes path data,
 * its fill and stroke are added to or cut from the ink gathered so far, and wind then sets the
 * direction of every contour. The drawing has to be flat, as only the root's own children are read
 * and each needs an entry in SHAPES. Importing modules wait until CanvasKit has loaded.
 */
import { DOMParser } from '@xmldom/xmldom';
import initCanvasKit from 'canvaskit-wasm';
import svgpath from 'svgpath';

const skia = await initCanvasKit();

const SHAPES = {
  path: (at) => at('d'),
  line: (at) => `M${at('x1')} ${at('y1')}L${at('x2')} ${at('y2')}`,
  circle: (at) => ellipse(+at('cx'), +at('cy'), +at('r'), +at('r')),
  ellipse: (at) => ellipse(+at('cx'), +at('cy'), +at('rx'), +at('ry')),
  rect: (at) => roundedBox(+at('x'), +at('y'), +at('width'), +at('height'), +at('rx')),
};

const ellipse = (x, y, rx, ry) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`;

const roundedBox = (x, y, width, height, r) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

const CAPS = { round: skia.StrokeCap.Round, butt: skia.StrokeCap.Butt };

/**
 * The filled outline of a drawing, as the data of one path.
 * Fonts know no strokes and no colours: strokes become shapes, and what is painted white is cut out.
 */
export function outline(svg) {
  const root = new DOMParser().parseFromString(svg, 'image/svg+xml').documentElement;
  let ink = skia.Path.MakeFromSVGString('');

  for (const element of Array.from(root.childNodes).filter((node) => node.nodeType === 1)) {
    // An attribute missing on the element comes from the root, else it is empty. Empty still
    // counts as paint below, so a drawing must say "none" where it wants no fill or stroke.
    const at = (name) => element.getAttribute(name) || root.getAttribute(name) || '';
    const shape = skia.Path.MakeFromSVGString(SHAPES[element.tagName](at));

    // Order matters: white removes only ink laid down before it, and later ink can cover the gap
    // again.
    const paint = (painted, colour) => {
      const operation = colour === 'white' ? skia.PathOp.Difference : skia.PathOp.Union;
      ink = skia.Path.MakeFromOp(ink, painted, operation);
    };
    if (at('fill') !== 'none') paint(shape, at('fill'));
    if (at('stroke') !== 'none') {
      // Two numbers parted by a space make dashes, so "4 2" gives [4, 2]. A missing attribute
      // gives [0], whose length of 1 means a solid line.
      const dashes = at('stroke-dasharray').split(' ').map(Number);
      const line = dashes.length === 2 ? shape.makeDashed(...dashes, 0) : shape;
      const pen = {
        width: +at('stroke-width'),
        cap: CAPS[at('stroke-linecap')],
        join: skia.StrokeJoin.Round,
        precision: 20,
      };
      paint(line.makeStroked(pen), at('stroke'));
    }
  }
  return wind(ink.toSVGString());
}

/**
 * Fonts fill what a path runs round clockwise and leave open what it runs round the other way, so
 * each contour's direction must tell whether it borders ink or a hole.
 */
function wind(data) {
  const contours = data.split(/(?=M)/).map((contour) => {
    const segments = svgpath(contour)
      .abs()
      .unshort()
      .segments.filter(([command]) => command !== 'Z');
    return { area: skia.Path.MakeFromSVGString(contour), segments };
  });
  return contours
    .map((contour) => {
      const [x, y] = contour.segments[0].slice(-2);
      // Counts the contours around this one's first point. In a ring the outer edge has none and
      // is ink, the inner edge has one and is a hole; an island inside would have two and be ink
      // again.
      const around = contours.filter((other) => other !== contour && other.area.contains(x, y));
      const isInk = around.length % 2 === 0;
      return isInk === isClockwise(contour.segments)
        ? contour.segments
        : reversed(contour.segments);
    })
    .map((segments) => `${segments.map(([command, ...at]) => command + at.join(' ')).join('')}Z`)
    .join('');
}

function isClockwise(segments) {
  const points = segments.flatMap(([, ...at]) => pairs(at));
  // The shoelace sum, with control points counted as corners. The square 0 0, 10 0, 10 10, 0 10
  // gives 200, and as y grows downwards, positive means clockwise.
  const doubleArea = points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length];
    return sum + x * nextY - nextX * y;
  }, 0);
  return doubleArea > 0;
}

function reversed(segments) {
  const end = segments[segments.length - 1].slice(-2);
  // Each segment now ends where the one before it ended, with its control points swapped: M0 0 L10
  // 0 L10 10 becomes M10 10 L10 0 L0 0.
  const back = segments.slice(1).map(([command, ...at], index) => {
    const controls = pairs(at).slice(0, -1).reverse();
    return [command, ...controls.flat(), ...segments[index].slice(-2)];
  });
  return [['M', ...end], ...back.reverse()];
}

const pairs = (numbers) =>
  numbers.flatMap((x, index) => (index % 2 === 0 ? [[x, numbers[index + 1]]] : []));
