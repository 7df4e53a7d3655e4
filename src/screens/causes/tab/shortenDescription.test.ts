/*
 * Checks where a description is cut, with filler of known length that puts a tag, an entity, an
 * emoji or a full stop at the limit of 190.
 */
import { shortenDescription } from './shortenDescription';

const filler = (length: number) => 'x'.repeat(length);

// The fish takes two code units, at 189 and 190, so the cut moves back to 189.
test.each([
  ['a short text stays whole', '<p>Hello R&D.</p>', '<p>Hello R&D.</p>'],
  ['a long text ends after 190 characters', filler(300), `${filler(190)}...`],
  ['a text of 190 characters stays whole', filler(190), filler(190)],
  ['a text that only its tags make longer stays whole', `${filler(188)}</p>`, `${filler(188)}</p>`],
  ['a full stop gives way to the dots', `${filler(189)}. And on`, `${filler(189)}...`],
  ['a tag is not cut', `${filler(188)}<strong>now</strong>`, `${filler(188)}...`],
  ['an entity is not cut', `${filler(187)}&hellip; and on`, `${filler(187)}...`],
  ['an emoji is not cut', `${filler(189)}🐟 and chips`, `${filler(189)}...`],
  ['a sign that only looks like a tag stays', `${filler(186)} < 5 pounds`, `${filler(186)} < 5...`],
])('%s', (_, description, shortened) => {
  expect(shortenDescription(description)).toBe(shortened);
});
