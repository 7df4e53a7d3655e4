/** Writes the app's drawings: whole components, and the shapes of those that colour themselves. */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { fromHere } from './paths.mjs';
import { compact } from './shapes.mjs';

/**
 * Folder names are joined straight on to this, so the closing slash is needed.
 */
const target = fromHere('../../src/components/illustrations/');
const HEADER = '// Written by tools/artwork: change the drawing there, not here.\n';
const LINE = 100;

/**
 * Numbers go in braces and other values in quotes; only path data is compacted.
 */
const attribute = ([name, value]) => {
  if (typeof value === 'number') return `${name}={${value}}`;
  return `${name}="${name === 'd' ? compact(value) : value}"`;
};

/**
 * Writes an element and, by calling itself, its children two spaces further in. It stays on one
 * line if that fits in 100 characters or it has a single attribute; otherwise each attribute gets
 * its own line.
 */
function jsx({ tag, attributes, children = [] }, indent) {
  const written = Object.entries(attributes).map(attribute);
  // The space before "/>" is for the one-line form; trim drops it when the end stands alone.
  const end = children.length ? '>' : ' />';
  const oneLine = `${indent}<${[tag, ...written].join(' ')}${end}`;
  const open =
    oneLine.length <= LINE || written.length === 1
      ? oneLine
      : [
          `${indent}<${tag}`,
          ...written.map((text) => `${indent}  ${text}`),
          indent + end.trim(),
        ].join('\n');
  if (!children.length) return open;
  return [open, ...children.map((child) => jsx(child, `${indent}  `)), `${indent}</${tag}>`].join(
    '\n',
  );
}

const tagsOf = ({ tag, children = [] }) => [tag, ...children.flatMap(tagsOf)];

function component(name, picture) {
  const { canvas, children } = picture;
  // Nested tags count too, so the import names what the drawing uses, once each and in a steady
  // order.
  const tags = [...new Set(children.flatMap(tagsOf))].sort();
  // With fill "none" on the canvas, a path that has only a stroke is not filled in black.
  const root = Object.entries({ ...canvas, fill: 'none' })
    .map(attribute)
    .join(' ');
  return `${HEADER}import { ${tags.join(', ')} } from 'react-native-svg';

import { Canvas } from '../Canvas';
import type { DrawingProps } from '../types';

export default function ${picture.component ?? name}(props: DrawingProps) {
  return (
    <Canvas ${root} {...props}>
${children.map((child) => jsx(child, '      ')).join('\n')}
    </Canvas>
  );
}
`;
}

const data = (shape) => `'${compact(shape)}'`;

function constant([name, shape]) {
  const start = `export const ${name} =`;
  if (Array.isArray(shape))
    return `${start} [\n${shape.map((one) => `  ${data(one)},\n`).join('')}];\n`;
  // The 2 stands for the space before the string and the semicolon after it.
  const isShort = start.length + data(shape).length + 2 <= LINE;
  return `${start}${isShort ? ' ' : '\n  '}${data(shape)};\n`;
}

for (const folder of ['drawings', 'shapes']) mkdirSync(target + folder, { recursive: true });
for (const file of readdirSync(fromHere('illustrations/'))) {
  // Every file in the folder is loaded, so a new one needs no registration, only a default export
  // from picture name to picture.
  const pictures = await import(`./illustrations/${file}`);
  for (const [name, picture] of Object.entries(pictures.default)) {
    if (picture.shapes) {
      const constants = Object.entries(picture.shapes).map(constant);
      writeFileSync(`${target}shapes/${name}.ts`, [HEADER, ...constants].join('\n'));
    } else {
      writeFileSync(`${target}drawings/${name}.tsx`, component(name, picture));
    }
  }
}
