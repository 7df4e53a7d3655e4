/** The blocks of the content team's pages. */
export const INK = '0c4758';

/** The kind of a block names it twice. */
export const block = (kind, entry) => ({ [kind]: { [kind]: [entry] } });

export const text = (kind, words) => block(kind, { text: words, alignment: 'Left', colour: INK });
