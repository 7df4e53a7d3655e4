/** Pictures for the sandbox: what the service would send. */
import { mkdirSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { fromHere } from './paths.mjs';
import { draw, toPng } from './render.mjs';
import { CAUSES, CLUBS, CLUB_COLOURS, SHOPS } from './samples/logos.mjs';
import { fontFiles } from './typefaces.mjs';

const SIDE = 240;
const target = fromHere('../../sandbox/pictures/');
/**
 * Gathers one row for each picture saved and is written out at the very end, in the order of
 * saving.
 */
const index = [];

/**
 * "A & B's" becomes "a-and-b-s". Names that differ only in signs or capitals share a file, and the
 * later one overwrites the earlier.
 */
const fileName = (name) =>
  name
    .toLowerCase()
    .replace(/&/g, 'and')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/**
 * Only the ampersand is handled, so a name must not contain "<".
 */
const escaped = (text) => text.replace(/&/g, '&amp;');

/** Every way to set the words in lines, an "&" staying with the word after it. */
function lineBreaks(name) {
  const words = name.replace(/& /g, '&\u00a0').split(' ');
  // Each bit of the counter decides one gap. For three words, 2 is binary 10: a space before the
  // second word and a break before the third. Every further word doubles the number of ways.
  return Array.from({ length: 2 ** (words.length - 1) }, (_, breaks) =>
    words
      .reduce((text, word, at) => text + (breaks & (1 << (at - 1)) ? '\n' : ' ') + word)
      .split('\n'),
  );
}

const HEAVY = ['Fraunces', 'Baloo 2', 'Josefin Sans', 'Space Grotesk', 'Caveat'];

/** The name as large as it fits into a width and a height, over as many lines as suit it. */
function fitted(name, font, width, height) {
  // Every way of breaking the name is set at font size 100 and measured, then scaled to the space.
  const options = lineBreaks(name).map((lines) => {
    const text = lines
      .map(
        (line, row) => `<text x="0" y="${row * 96}" text-anchor="middle">${escaped(line)}</text>`,
      )
      .join('');
    const style = `font-family="${font}" font-weight="${HEAVY.includes(font) ? 700 : 400}" font-size="100"`;
    const letters = `<g ${style}>${text}</g>`;
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="2000" height="2000">${letters}</svg>`;
    // Measured with the same font files that draw uses, so the size found here holds in the
    // finished picture.
    const box = new Resvg(svg, { font: { fontFiles, loadSystemFonts: false } }).getBBox();
    // The tighter of the two directions decides, so the text never leaves the box.
    const scale = Math.min(width / box.width, height / box.height);
    return { letters, box, scale, height: box.height * scale, lines: lines.length };
  });
  // A further line has to be worth it.
  options.sort((a, b) => a.lines - b.lines);
  // Starting from the fewest lines, another setting wins only if it is over 12 percent larger:
  // against a scale of 0.5 it needs more than 0.56.
  return options.reduce((best, other) => (other.scale > best.scale * 1.12 ? other : best));
}

/** A fitted name around a point. */
const lettering = ({ letters, box, scale }, ink, x, y) =>
  `<g fill="${ink}" transform="translate(${x - (box.x + box.width / 2) * scale} ${y - (box.y + box.height / 2) * scale}) scale(${scale})">${letters}</g>`;

/**
 * The marks.svg address is the form that draw replaces with its own copy of the marks. A size of
 * 24 means a scale of 1.
 */
const sign = (mark, ink, detail, size, x, y) =>
  `<use href="marks.svg#${mark}" fill="${ink}" color="${detail}" transform="translate(${x} ${y}) scale(${size / 24})"/>`;

const ground = (colour) => `<rect width="${SIDE}" height="${SIDE}" fill="${colour}"/>`;

/** A picture with a ground has an edge of its own; one without is drawn up to its edge. */
const marginOn = (colour) => (colour === '#ffffff' ? 0 : 16);

/**
 * Each layout takes name, mark, font, ink and colour in this order. The framed one relies on
 * getting exactly these five, since its 20 must land in the sixth place, the margin.
 */
const layouts = {
  tile: (name, mark, font, ink, colour) => ground(colour) + sign(mark, ink, colour, 148, 46, 46),
  badge: (name, mark, font, ink, colour) =>
    `${ground('#ffffff')}<circle cx="120" cy="120" r="114" fill="${colour}"/>${sign(mark, ink, colour, 128, 56, 56)}`,
  /** The sign above the name. */
  stack: (name, mark, font, ink, colour, margin = marginOn(colour)) => {
    const text = fitted(name, font, SIDE - 2 * margin, 124 - margin);
    const top = SIDE - margin - text.height;
    // Keeps 10 free between sign and name. On a coloured ground the margin is 16, so a name 108
    // high starts at 116 and the sign gets 116 - 16 - 10 = 90.
    const size = Math.min(top - margin - 10, 130);
    return (
      ground(colour) +
      sign(mark, ink, colour, size, (SIDE - size) / 2, (top - 10 + margin - size) / 2) +
      lettering(text, ink, SIDE / 2, top + text.height / 2)
    );
  },
  /** The same for places that leave no room around it. */
  framed: (...look) => layouts.stack(...look, 20),
  /** The sign on a disc above the name. */
  seal: (name, mark, font, ink, colour) => {
    const text = fitted(name, font, SIDE, 116);
    const top = SIDE - text.height;
    // The disc takes the height left above the name less a gap of 10. The sign fills 60 percent of
    // it, which is why it is set in by 20 percent on each side.
    const size = Math.min(top - 10, 150);
    const [x, y] = [(SIDE - size) / 2, (top - 10 - size) / 2];
    // The name stands on white here, so white ink gives way to the disc's colour.
    return `${ground('#ffffff')}<circle cx="${SIDE / 2}" cy="${y + size / 2}" r="${size / 2}" fill="${colour}"/>
      ${sign(mark, ink, colour, size * 0.6, x + size * 0.2, y + size * 0.2)}
      ${lettering(text, ink === '#ffffff' ? colour : ink, SIDE / 2, top + text.height / 2)}`;
  },
  /** The name alone. */
  word: (name, mark, font, ink, colour) => {
    const margin = marginOn(colour);
    const text = fitted(name, font, SIDE - 2 * margin, SIDE - 2 * margin);
    return ground(colour) + lettering(text, ink, SIDE / 2, SIDE / 2);
  },
};

/**
 * The club's place in the list picks everything: the colour in turn, gold instead of white for
 * every third, and a band or a stripe by odd or even. Reordering the clubs therefore changes their
 * crests.
 */
function crest(name, place) {
  const colour = CLUB_COLOURS[place % CLUB_COLOURS.length];
  const other = place % 3 ? '#ffffff' : '#ffd44a';
  const shape = 'M120 10l92 32v74c0 58-38 92-92 114-54-22-92-56-92-114V42z';
  // The edge is drawn last and outside the clipped group, so its full width of 8 shows.
  return `${ground('#ffffff')}<clipPath id="crest"><path d="${shape}"/></clipPath>
    <g clip-path="url(#crest)">${ground(colour)}<path d="${place % 2 ? 'M0 130h240v110H0z' : 'M84 0h72v240H84z'}" fill="${other}" opacity=".28"/></g>
    ${lettering(fitted(name[0], 'Abril Fatface', 100, 76), '#ffffff', 120, 82)}${sign('ball', '#ffffff', colour, 58, 91, 140)}
    <path d="${shape}" fill="none" stroke="${colour}" stroke-width="8"/>`;
}

function save(folder, name, body, colour) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}">${body}</svg>`;
  const file = `${folder}/${fileName(name)}.png`;
  writeFileSync(target + file, toPng(draw(svg), 32));
  index.push({ file, name, width: SIDE, height: SIDE, colour });
}

// Has to run before the first save, as writing a file does not create its folder.
for (const folder of ['retailers', 'causes', 'assets'])
  mkdirSync(target + folder, { recursive: true });

for (const [folder, rows] of Object.entries({ retailers: SHOPS, causes: CAUSES })) {
  for (const [name, layout, ...look] of rows) {
    // The look holds mark, font, ink and colour, so the first two are skipped.
    const [, , ink, colour] = look;
    // For a picture on white the index records the ink colour instead.
    save(folder, name, layouts[layout](name, ...look), colour === '#ffffff' ? ink : colour);
  }
}
CLUBS.forEach((club, place) => {
  const name = `${club} Football Club`;
  // The same choice of colour as in crest, so the index agrees with the picture.
  save('causes', name, crest(name, place), CLUB_COLOURS[place % CLUB_COLOURS.length]);
});

// The content service's pictures, at twice the size they are drawn in.
for (const file of readdirSync(fromHere('samples/pictures/'))) {
  const image = draw(readFileSync(fromHere(`samples/pictures/${file}`), 'utf8'), 2);
  const name = file.slice(0, -'.svg'.length);
  writeFileSync(`${target}assets/${name}.png`, toPng(image, 128));
  // Width and height are those of the doubled image, and these rows carry no colour.
  index.push({ file: `assets/${name}.png`, name, width: image.width, height: image.height });
}

// One row to a line, and still valid JSON as a whole.
writeFileSync(
  `${target}index.json`,
  `[\n${index.map((row) => `  ${JSON.stringify(row)}`).join(',\n')}\n]\n`,
);
