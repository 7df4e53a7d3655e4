/*
 * Renders `Html` with short fragments and checks what a reader gets: the split into blocks, the
 * links, the italics and the styles. The helpers turn the drawn tree back into plain strings, one
 * for each outermost text, and the table of fragments is compared with those. The later tests
 * press links or read flattened styles instead, because words alone do not show them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { tellUnopenedPage } from '@/core/ports';
import { links } from '@/platform/links';
import { colors } from '@/theme';

import { Html } from './Html';

/** The lines that a reader sees, block by block. */
const blocks = () =>
  screen
    .UNSAFE_getAllByType(Text)
    .filter(({ parent }) => !hasTextAbove(parent))
    .map(wordsOf);

type Node = ReturnType<typeof screen.UNSAFE_getByType>;
/**
 * The words of a nested text already belong to the one around it. Without this check `terms` would
 * be listed again after `Read our terms first`.
 */
const hasTextAbove = (node: Node | null): boolean =>
  node !== null && (node.type === Text || hasTextAbove(node.parent));
const wordsOf = (node: Node | string): string =>
  typeof node === 'string' ? node : node.children.map(wordsOf).join('');

// The row for lists expects `1.`, `One`, `2.`, `Two`, `•`, `Dot`: a marker is a text of its own
// beside its item.
it.each([
  ['one paragraph of words', '<p> Read \n our terms </p>', ['Read our terms']],
  ['words and their marks', '<p>Read  our\n <b>terms </b> first</p>', ['Read our terms first']],
  ['entities', 'Fish &amp; chips&nbsp;&pound;5', ['Fish & chips\u00a0£5']],
  ['line breaks, except a last one', '<p>One<br>two<br/></p>', ['One\ntwo']],
  ['unclosed tags', '<p>One<p>Two <i>three', ['One', 'Two three']],
  ['loose words beside blocks', 'One <div>two</div> three', ['One', 'two', 'three']],
  [
    'lists',
    '<ol> <li>One</li> <li>Two</li> </ol><ul><li>Dot</ul>',
    [...'1', ...'2'].flatMap((n, i) => [`${n}.`, ['One', 'Two'][i]]).concat('•', 'Dot'),
  ],
  ['no scripts', '<script>alert(1)</script><style>p{}</style>Safe', ['Safe']],
  ['nothing', '', []],
])('draws %s', (_, html, texts) => {
  render(<Html html={html} />);
  // `blocks` throws when there is no text at all, as with the empty fragment, so that case is
  // asked for first.
  expect(screen.UNSAFE_queryAllByType(Text).length > 0 ? blocks() : []).toEqual(texts);
});

// The first link holds only words and becomes a pressable text. The second holds a paragraph,
// which makes the link itself a block. The two are drawn by different code.
it('hands on the address of a link, be it a word or a whole block', () => {
  const onLinkPress = jest.fn();
  render(
    <Html
      html='<a href="/terms?a=1&amp;b=2">Terms</a><a href="/shop"><p>Shop</p></a>'
      onLinkPress={onLinkPress}
    />,
  );
  const event = { nativeEvent: {} };
  screen.getAllByRole('link').forEach((link) => fireEvent.press(link, event));
  expect(onLinkPress.mock.calls).toEqual([
    [event, '/terms?a=1&b=2'],
    [event, '/shop'],
  ]);
});

it('opens links by itself, and tells when one leads nowhere', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  const tell = jest.fn();
  tellUnopenedPage.provide(tell);
  render(<Html html='<a href="https://a.example">Terms</a> <a href="file:///x">File</a>' />);

  fireEvent.press(screen.getByText('Terms'));
  // The asynchronous `act` lets pending promises settle before the calls are counted.
  await act(async () => fireEvent.press(screen.getByText('File')));
  expect(openURL.mock.calls).toEqual([['https://a.example']]);
  expect(tell).toHaveBeenCalledTimes(1);
});

// `null` is not the same as leaving `onLinkPress` out, which would open the links.
it('draws as plain words what cannot be pressed', () => {
  render(<Html html='<a href="/terms">Terms</a> <a>Anchor</a>' onLinkPress={null} />);
  expect(screen.queryByRole('link')).toBeNull();
  expect(screen.getByText('Terms')).not.toHaveStyle({ textDecorationLine: 'underline' });
});

it('draws italics from fonts of their own, the weight kept', () => {
  render(<Html html="<p>One <i>two</i> <em><b>three</b></em></p><h2><em>Four</em></h2>" />);
  const familyOf = (text: string) =>
    StyleSheet.flatten(screen.getByText(text, { exact: true }).props.style);
  expect(familyOf('two')).toMatchObject({ fontFamily: 'SofiaPro-Italic', fontStyle: 'normal' });
  expect(familyOf('three')).toMatchObject({ fontFamily: 'SofiaPro-SemiBoldItalic' });
  // No `b` is needed here: the words inherit the semi-bold family from the heading.
  expect(familyOf('Four')).toMatchObject({ fontFamily: 'SofiaPro-SemiBoldItalic' });
});

it('replaces the style of a tag whole, and the base style property by property', () => {
  render(
    <Html html="<p>Text</p>" fontStyle={{ fontSize: 12 }} tagsStyles={{ p: { color: 'red' } }} />,
  );
  expect(screen.getByText('Text')).toHaveStyle({ fontSize: 12, lineHeight: 28, color: 'red' });
  const box = () =>
    StyleSheet.flatten(screen.root.children.map((child) => (child as Node).props.style));
  // The new `p` style has no `margin`, so the paragraph's own space applies: 1 × 12, halved to 6
  // because the margins of neighbours add up.
  expect(box()).toMatchObject({ marginVertical: 6 });

  screen.rerender(<Html html="<p>Text</p>" />);
  expect(screen.getByText('Text')).toHaveStyle({ color: colors.ink500 });
  // The default `p` style sets `margin: 0`, and then no `marginVertical` may be added, as it would
  // win.
  expect(box()).toEqual({ margin: 0 });
});
