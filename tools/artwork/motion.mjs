/*
 * Builds Lottie animations from shapes and keyframes, writes them as JSON for the app and the
 * sandbox, and adds a GIF at two sizes. Path data comes from parts.svg and from the source of a
 * finished drawing, while confetti, the tapped reminder and the shop page are reused between
 * scenes. Lists of layers and shapes run from front to back, so a new background goes last. All
 * scenes are built while the module loads, and the files are written at its end.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import gifenc from 'gifenc';
import { animation, box, disc, fill, line, over, path } from './lottie.mjs';
import { fromHere, images } from './paths.mjs';
import { draw } from './render.mjs';

/**
 * Colours need a # and six digits, since lottie.mjs reads the pairs at places 1, 3 and 5.
 */
const INK = '#0c4758';
const GOLD = '#ffd44a';
const TEAL = '#59d9c8';
const PALE = '#cedade';
const GREEN = '#01914c';
const RED = '#df4a32';
const WHITE = '#ffffff';

const parts = readFileSync(fromHere('parts.svg'), 'utf8');
/**
 * Takes the first d attribute found after the id, even one on a later element, so the id belongs
 * on the path itself or on a group that begins with it. An unknown id throws.
 */
const part = (id) => path(parts.match(new RegExp(`id="${id}"[^]*? d="([^"]+)"`))[1]);

/** A burst of paper bits from one point, the same at every build. */
function confetti(count, [x, y], start, reach) {
  const colours = [GOLD, TEAL, RED, '#e8922a', '#81b84a'];
  return Array.from({ length: count }, (_, index) => {
    // A step of 2.4 radians, about 137.5 degrees, scatters neighbouring bits to different sides
    // without any random numbers.
    const angle = index * 2.4;
    // Lies between 0.55 and 1 times the reach. With a reach of 118, bit 0 flies 64.9, which the
    // next line widens to about 97 sideways.
    const distance = reach * (0.55 + 0.45 * Math.abs(Math.sin(index * 1.7)));
    const top = [x + Math.cos(angle) * distance * 1.5, y + Math.sin(angle) * distance * 0.75];
    return {
      shapes: [fill(colours[index % 5], index % 3 ? box(-5, -3, 10, 6, 2) : disc(0, 0, 4))],
      at: over([start, [x, y]], [start + 22, top], [start + 60, [top[0], top[1] + 46]]),
      turn: over([start, 0], [start + 60, index % 2 ? 300 : -260]),
      opacity: over([start, 0], [start + 2, 100], [start + 38, 100], [start + 58, 0]),
    };
  });
}

/**
 * The heart swells past its size by frame 14 and settles, the tick follows on top of it from frame
 * 16, and the heart beats once more around frame 56. The confetti comes after the heart in the
 * list, so it bursts from behind it.
 */
const celebration = animation(375, 215, 90, [
  {
    shapes: [line(WHITE, 7, path('M-15 1L-4 12L17 -11'))],
    at: [187.5, 107],
    scale: over([16, 0], [26, 115], [32, 100]),
  },
  {
    shapes: [fill(RED, part('heart'))],
    pivot: [12, 12.5],
    at: [187.5, 107],
    scale: over([2, 0], [14, 640], [20, 560], [50, 560], [56, 600], [62, 560]),
  },
  ...confetti(30, [187.5, 104], 12, 118),
  { shapes: [fill('#ffe9a8', disc(0, 0, 84))], at: [187.5, 107], scale: over([0, 0], [14, 100]) },
]);

/** Flies out from behind a picture in its middle. */
const prizeConfetti = animation(375, 280, 64, confetti(24, [187.5, 140], 2, 118));

/** The reminder comes up over a shop's page and is tapped, which turns its button green. */
function reminderTapped(start) {
  // The button's change and the confetti are timed from this frame, as is the hand's stay on the
  // button, so they shift together.
  const tap = start + 44;
  // At 420 the card is wholly below the 400 high picture. It rises 8 past its resting place at 234
  // and sinks back.
  const card = { at: over([start, [72, 420]], [start + 16, [72, 226]], [start + 22, [72, 234]]) };
  // Where the hand's pivot lands. With the card at rest on 72 234, the button spans 146 to 288
  // across and 276 to 302 down, so this point is on it; moving the card or the button means moving
  // this too.
  const onButton = [238, 288];
  return [
    {
      shapes: [line(INK, 2.6, part('hand')), fill(WHITE, part('hand'))],
      pivot: [13, 2],
      at: over(
        [start + 22, [330, 440]],
        [tap - 6, onButton],
        [tap + 16, onButton],
        [tap + 34, [330, 440]],
      ),
      scale: over([tap - 4, 125], [tap, 108], [tap + 6, 125]),
    },
    ...confetti(12, [187, 270], tap + 4, 90),
    {
      shapes: [
        line(WHITE, 4, path('M143 55L149 61L160 48')),
        fill(GREEN, box(74, 42, 142, 26, 13)),
      ],
      ...card,
      opacity: over([tap, 0], [tap + 5, 100]),
    },
    {
      shapes: [
        fill(INK, box(108, 51, 74, 8, 4)),
        fill(GOLD, box(74, 42, 142, 26, 13)),
        fill(INK, box(74, 18, 118, 10, 5)),
      ],
      ...card,
    },
    { shapes: [fill(GOLD, part('quill'))], ...card, pivot: [-10.5, -12.5], scale: 175 },
    {
      shapes: [
        fill(INK, box(12, 16, 52, 52, 12)),
        fill(WHITE, box(0, 0, 230, 84, 16)),
        fill(PALE, box(-2, -2, 234, 90, 18)),
      ],
      ...card,
    },
  ];
}

/**
 * A picture 70 high with a bar for its caption 8 below it, 85 in all, which fits the rows 100
 * apart.
 */
const tile = (x, y, hex) => [
  fill(PALE, box(x, y + 78, 56, 7, 3.5)),
  fill(hex, box(x, y, 82, 70, 8)),
];
/**
 * The dark frame and its white page run down to 546 and 536, past the picture's lower edge, so the
 * device looks cut off there.
 */
const shopPage = {
  shapes: [
    fill('#e7eeef', box(96, 74, 182, 22, 11)),
    ...tile(96, 110, '#abdbf5'),
    ...tile(196, 110, '#f8cad0'),
    ...tile(96, 210, '#f7d49b'),
    ...tile(196, 210, '#cfe6b8'),
    ...tile(96, 310, '#f8cad0'),
    ...tile(196, 310, '#abdbf5'),
    fill(INK, box(155, 46, 64, 9, 4.5)),
    fill(WHITE, box(84, 36, 206, 500, 24)),
    fill(INK, box(74, 26, 226, 520, 32)),
  ],
};

const activate = animation(375, 400, 110, [...reminderTapped(12), shopPage]);

/**
 * The lens wanders over the page until frame 58 and fades between 54 and 62, while the reminder
 * starts to rise at 56, so one hands over to the other.
 */
const search = animation(375, 400, 150, [
  ...reminderTapped(56),
  {
    shapes: [
      line(INK, 9, path('M19 19L40 40')),
      line(INK, 7, disc(0, 0, 26)),
      fill('#eefbfa', disc(0, 0, 26)),
    ],
    at: over(
      [0, [120, 150]],
      [16, [236, 148]],
      [32, [136, 236]],
      [48, [230, 250]],
      [58, [236, 148]],
    ),
    opacity: over([54, 100], [62, 0]),
  },
  shopPage,
]);

/** The reminder slides into a shop's page and is tapped: the same picture, its moving part shifted. */
function guideTop(scale) {
  const svg = readFileSync(fromHere('guideTop.svg'), 'utf8');
  // Distances below the resting place, one for each frame. The -6 carries the reminder a little
  // too high before it settles at 0.
  const shifts = [130, 96, 52, 18, -6, 0];
  // The shift is added as an attribute, so the reminder's tag must not carry a transform already:
  // XML forbids the same attribute twice.
  const frames = shifts.map((shift) =>
    draw(svg.replace('id="reminder"', `id="reminder" transform="translate(0 ${shift})"`), scale),
  );
  const { width, height } = frames[0];
  // One palette serves all frames. It is taken from the first and the last, so the colours of the
  // reminder at rest are counted; 127 leaves room for the clear colour within a table of 128.
  const palette = gifenc.quantize(
    Buffer.concat([frames[0].pixels, frames[frames.length - 1].pixels]),
    127,
  );
  // Read before the push, so it is the index that the added entry gets.
  const clear = palette.length;
  palette.push([0, 0, 0]);

  const gif = gifenc.GIFEncoder();
  // Undefined for the first frame, so nothing there counts as unchanged and all but the corners is
  // written.
  let before;
  frames.forEach(({ pixels }, index) => {
    // The clear entry is left out of the matching, or dark dots could be given its index and
    // vanish.
    const dots = gifenc.applyPalette(pixels, palette.slice(0, clear));
    // The clear colour stands for the corners, and for all that is as in the frame before.
    const changes = dots.map((dot, at) =>
      pixels[4 * at + 3] < 128 || dot === before?.[at] ? clear : dot,
    );
    // Milliseconds: 900 for the start, 70 for each of the four frames between and 2600 for the
    // end, 3.78 seconds a round.
    const delay = index === 0 ? 900 : index === frames.length - 1 ? 2600 : 70;
    // Dispose 1 leaves the earlier frame standing, which is what lets clear dots show it.
    const options = { palette, delay, transparent: true, transparentIndex: clear, dispose: 1 };
    gif.writeFrame(changes, width, height, options);
    // Keeps the full frame rather than the changes, because the next comparison needs every dot's
    // real colour.
    before = dots;
  });
  gif.finish();
  return gif.bytes();
}

const drawing = readFileSync(
  fromHere('../../src/components/illustrations/drawings/DecoratedStreaks.tsx'),
  'utf8',
);
/**
 * The names go by the order of the d attributes in the component's source, so reordering its paths
 * there gives these the wrong shapes.
 */
const [ground, sparks, flame, glow, core, coreEdge, flameEdge] = Array.from(
  drawing.matchAll(/ d="([^"]+)"/g),
  ([, data]) => path(data),
);

/** For the sandbox: the flame flickers, and a stamp comes in for each of five days. */
const days = [0, 1, 2, 3, 4];
/**
 * Seven values 18 frames apart fill frames 0 to 108, the streak's whole length. Equal first and
 * last values let it repeat without a jump.
 */
const flicker = (...values) => over(...values.map((value, index) => [index * 18, value]));
/**
 * Shared by all layers of the flame, so that they grow from the same point and stay in register.
 */
const inFlame = { pivot: [44, 62], at: [120, 150] };
/**
 * Each stamp starts 12 frames after the one before: the fifth at frame 60, at 48 + 4 * 36 = 192
 * across. All fade by frame 107, ready for the next round.
 */
const streak = animation(240, 240, 108, [
  ...days.map((day) => ({
    shapes: [line(WHITE, 2.8, path('M-5 0L-1.5 4L5.5 -4')), fill(GREEN, disc(0, 0, 12))],
    at: [48 + day * 36, 194],
    scale: over([12 + day * 12, 0], [20 + day * 12, 118], [25 + day * 12, 100]),
    opacity: over([100, 100], [107, 0]),
  })),
  ...days.map((day) => ({ shapes: [fill('#eef2f3', disc(0, 0, 12))], at: [48 + day * 36, 194] })),
  {
    shapes: [fill(INK, coreEdge), fill(GOLD, core)],
    ...inFlame,
    scale: flicker(210, 194, 216, 198, 214, 200, 210),
  },
  {
    shapes: [fill(INK, flameEdge), fill('#eba54f', glow), fill(WHITE, flame)],
    ...inFlame,
    scale: flicker(210, 217, 207, 218, 210, 216, 210),
  },
  {
    shapes: [fill(INK, sparks)],
    ...inFlame,
    scale: 210,
    opacity: flicker(100, 30, 100, 40, 100, 30, 100),
  },
  { shapes: [fill('#ffe9a8', ground)], ...inFlame, scale: 210 },
]);

/** For the sandbox: a present lets out a heart and a coin, and closes again. */
const inPresent = { pivot: [32, 60], scale: 270 };
/**
 * Begins and ends at size 0 behind the box, so the thing is unseen before frame 18 and after 102.
 * The lid comes down only at 108.
 */
const outAndBack = (x, size) => ({
  at: over([18, [187, 196]], [40, [x, 72]], [62, [x, 82]], [84, [x, 72]], [102, [187, 196]]),
  scale: over([18, 0], [40, size], [84, size], [102, 0]),
});
/**
 * The box is first in the list, so whatever rises from it passes behind its front. The lid dips by
 * 6 before it lifts, then sways while open.
 */
const present = animation(375, 280, 130, [
  {
    shapes: [fill(GOLD, box(27, 30, 10, 30, 0)), fill(TEAL, box(9, 30, 46, 30, 4))],
    ...inPresent,
    at: [187, 256],
  },
  {
    shapes: [
      fill(GOLD, box(27, 18, 10, 14, 0)),
      fill('#8be5d9', box(5, 18, 54, 14, 4)),
      line(
        '#e8922a',
        4.5,
        path('M32 19C27 6 20 3 15.5 6.5S14 19 32 19zM32 19C37 6 44 3 48.5 6.500S50 19 32 19z'),
      ),
    ],
    ...inPresent,
    at: over(
      [10, [187, 256]],
      [16, [187, 262]],
      [32, [187, 212]],
      [92, [187, 212]],
      [108, [187, 256]],
    ),
    turn: over([16, 0], [32, -9], [62, 7], [92, -5], [108, 0]),
  },
  { shapes: [fill(RED, part('heart'))], pivot: [12, 12.5], ...outAndBack(98, 330) },
  {
    shapes: [
      line(
        INK,
        3.4,
        path(
          'M29 18c-.8-2.800-2.500-4-5-4-3.300 0-5.300 2.500-4.700 5.900l.9 5.200c.5 2.800-.4 4.600-2.200 6h12M17 23.500h9.500',
        ),
      ),
      fill(GOLD, disc(24, 22.5, 22)),
      fill('#e8922a', disc(24, 24, 23)),
    ],
    pivot: [24, 24],
    ...outAndBack(277, 145),
  },
  ...confetti(18, [187, 130], 26, 110),
  { shapes: [fill('#ffe9a8', disc(0, 0, 124))], at: [187, 140] },
]);

/** For the sandbox: a finger presses the reminder's button, which turns green. */
const press = over([0, [206, 232]], [22, [140, 132]], [66, [140, 132]], [88, [206, 232]]);
/**
 * The finger arrives at frame 22 and shrinks until 28 to look pressed, and the green button fades
 * in over the gold one from 27. Gold shows again by 98, so the loop closes.
 */
const tap = animation(240, 240, 100, [
  {
    shapes: [line(INK, 2.6, part('hand')), fill(WHITE, part('hand'))],
    pivot: [13, 2],
    at: press,
    scale: over([22, 200], [28, 172], [34, 200]),
  },
  {
    shapes: [
      line(WHITE, 8, path('M104 112L115 123L137 100')),
      fill(GREEN, box(34, 78, 172, 68, 34)),
    ],
    opacity: over([27, 0], [32, 100], [88, 100], [98, 0]),
  },
  { shapes: [fill(INK, box(72, 105, 96, 14, 7)), fill(GOLD, box(34, 78, 172, 68, 34))] },
  { shapes: [fill('#ffe9a8', disc(0, 0, 112))], at: [120, 120] },
]);

mkdirSync(`${images}animations`, { recursive: true });
const animations = {
  'donation-celebration': celebration,
  'prize-confetti': prizeConfetti,
  'reminder-activate': activate,
  'reminder-search': search,
};
for (const [name, content] of Object.entries(animations)) {
  writeFileSync(`${images}animations/${name}.json`, JSON.stringify(content));
}
for (const [name, content] of Object.entries({ streak, present, tap })) {
  writeFileSync(fromHere(`../../sandbox/pictures/assets/${name}.json`), JSON.stringify(content));
}
writeFileSync(`${images}dr-guide-top.gif`, guideTop(1));
// Drawn anew from the SVG at double scale, not enlarged from the smaller GIF.
writeFileSync(`${images}dr-guide-top@2x.gif`, guideTop(2));
