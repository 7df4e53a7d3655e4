import { Parser } from 'htmlparser2';

export type HtmlElement = {
  tag: string;
  href?: string;
  children: HtmlNode[];
  /** Stands by itself instead of flowing with the words around it. */
  isBlock: boolean;
};
export type HtmlNode = HtmlElement | string;

const BLOCKS = new Set(
  (
    'address article aside blockquote center dd div dl dt figcaption figure footer ' +
    'h1 h2 h3 h4 h5 h6 header li main nav ol p pre section table td th tr ul'
  ).split(' '),
);

/** Their text is not for reading. */
const SILENT = new Set(['head', 'iframe', 'noscript', 'script', 'style', 'template', 'title']);

/** Most texts of the content service are one paragraph of words: they need no parser. */
const PLAIN_PARAGRAPH = /^<p>([^<&]*)<\/p>$/;

const WHITE_SPACE = /[ \t\r\n\f]+/g;

export const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && node.isBlock;

/**
 * Reads a fragment of HTML as a browser would: unclosed and unknown tags are no error, and white
 * space counts once between words and not at all at the edges of a block.
 */
export function parseHtml(html: string): HtmlNode[] {
  const words = PLAIN_PARAGRAPH.exec(html)?.[1].replace(WHITE_SPACE, ' ').replace(/^ | $/g, '');
  if (words) return [{ tag: 'p', children: [words], isBlock: true }];

  const root: HtmlElement = { tag: '', children: [], isBlock: true };
  const open = [root];
  let silentDepth = 0;
  let lastText: { siblings: HtmlNode[]; index: number } | undefined;
  let spaceIsDue = false;

  const endLine = () => {
    if (lastText) {
      const { siblings, index } = lastText;
      siblings[index] = (siblings[index] as string).replace(/ $/, '');
    }
    lastText = undefined;
    spaceIsDue = false;
  };

  const parser = new Parser({
    onopentag(tag, { href }) {
      if (SILENT.has(tag)) silentDepth += 1;
      if (tag === 'br' || BLOCKS.has(tag)) endLine();
      const element: HtmlElement = { tag, href, children: [], isBlock: BLOCKS.has(tag) };
      open[open.length - 1].children.push(element);
      open.push(element);
    },
    ontext(raw) {
      if (silentDepth > 0) return;
      let text = raw.replace(WHITE_SPACE, ' ');
      if (!spaceIsDue) text = text.replace(/^ /, '');
      if (!text) return;
      const siblings = open[open.length - 1].children;
      lastText = { siblings, index: siblings.push(text) - 1 };
      spaceIsDue = !text.endsWith(' ');
    },
    onclosetag(tag) {
      if (SILENT.has(tag)) silentDepth -= 1;
      if (BLOCKS.has(tag)) endLine();
      const closed = open.pop();
      // A link or a bold passage around whole paragraphs is a block as they are.
      if (closed?.children.some(isBlock)) closed.isBlock = true;
    },
  });
  parser.end(html);
  endLine();
  return root.children;
}

const wordsOf = (nodes: HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? node : wordsOf(node.children))).join('');

/** What a fragment says, for a screen reader to name something by. */
export const wordsOfHtml = (html: string) => wordsOf(parseHtml(html));
