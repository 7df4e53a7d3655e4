/** What a drawing is made of, in the order in which it is painted. */

export const INK = '#0C4758';
export const SLATE = '#3D6C79';
export const PALE_SLATE = '#6D919B';
export const GREY = '#CEDADE';
export const CREAM = '#FFF7EB';
export const GOLD = '#FFD44A';
export const GREEN = '#01914C';
export const WHITE = '#fff';

/** The badges have a second set of colours, one step away from the first. */
export const BADGE_INK = '#1D454F';
export const BADGE_GOLD = '#FED44A';
export const AMBER = '#EBA54F';
export const DEEP_GOLD = '#DAA210';
export const MINT = '#58D9C8';
export const DEEP_MINT = '#13AD99';
export const HIGHLIGHT = '#FEFBF5';

export const evenOdd = { fillRule: 'evenodd', clipRule: 'evenodd' };

/** A path in the colour of its group or canvas. */
export const plain = (d, attributes) => ({ tag: 'Path', attributes: { ...attributes, d } });
export const fill = (colour, d, attributes) => plain(d, { fill: colour, ...attributes });

export const group = (attributes, ...children) => ({ tag: 'G', attributes, children });

/** A group of which only what lies in a rectangle shows. */
export const clipped = (id, [x, y, width, height], ...children) => [
  group({ clipPath: `url(#${id})` }, ...children),
  {
    tag: 'Defs',
    attributes: {},
    children: [
      {
        tag: 'ClipPath',
        attributes: { id },
        children: [{ tag: 'Rect', attributes: { x, y, width, height, fill: WHITE } }],
      },
    ],
  },
];

/** A drawing that scales with its canvas. */
export const drawing = (width, height, ...children) => ({
  canvas: { width, height, viewBox: `0 0 ${width} ${height}` },
  children: children.flat(),
});

/** A drawing that keeps its size, whatever canvas it is given. */
export const fixedDrawing = (width, height, ...children) => ({
  canvas: { ...(width && { width, height }) },
  children: children.flat(),
});

/** Only the shapes, for a component that colours them itself. */
export const shapes = (table) => ({ shapes: table });
