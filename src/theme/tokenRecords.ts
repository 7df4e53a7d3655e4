/** The forms of token that both token tables are made of. */

type Numbered<Family extends string, Size extends number, Token> = Record<
  `${Family}${Size}`,
  Token
>;

/** One token for each number, named by the family and the number. */
export const numbered = <Family extends string, const Size extends number, Token>(
  family: Family,
  sizes: readonly Size[],
  token: (size: Size) => Token,
) =>
  Object.fromEntries(sizes.map((size) => [`${family}${size}`, token(size)])) as Numbered<
    Family,
    Size,
    Token
  >;

/**
 * Hands the number back unchanged, so that plain sizes fit the same token parameter of numbered as
 * the record makers below.
 */
export const pixels = (size: number) => size;

/**
 * The four sides are equal, which is why the theme can read top alone.
 */
export const spacingRecord = (size: number) => ({
  top: size,
  bottom: size,
  left: size,
  right: size,
});

/**
 * Takes the colour first and returns a maker that needs only the weight, the form that numbered
 * calls for each size.
 */
export const solidBorder = (color: string) => (weight: number) => ({
  align: 'outside',
  dashPattern: [0, 0],
  lineCap: 'none',
  lineJoin: 'miter',
  miterLimit: 4,
  weight,
  color,
});

/**
 * The corners are equal, so the theme reads topLeft for all of them.
 */
export const cornerRadius = (size: number) => ({
  smoothing: 0,
  topLeft: size,
  topRight: size,
  bottomLeft: size,
  bottomRight: size,
});

/** A size of type with the weights it comes in, and those of them that can be underlined. */
export interface TypeClass {
  name: string;
  fontSize: number;
  lineHeight: number;
  /**
   * Counts as 0 when left out, as does the paragraph spacing; a missing text case becomes "none".
   */
  letterSpacing?: number;
  paragraphSpacing?: number;
  textCase?: string;
  weights: readonly string[];
  /**
   * Each entry must also stand in weights: the record is made while going through the weights,
   * though the type promises it for whatever is listed here.
   */
  underlined: readonly string[];
}

/**
 * Each field here becomes one typography token per style, so a new field adds as many tokens as
 * there are styles.
 */
export interface FontRecord {
  fontSize: number;
  textDecoration: string;
  fontFamily: string;
  fontWeight: number;
  fontStyle: string;
  fontStretch: string;
  letterSpacing: number;
  lineHeight: number;
  paragraphIndent: number;
  paragraphSpacing: number;
  textCase: string;
}

/**
 * The condition looks idle but makes the type distribute over a union of classes. Without it, the
 * name of one class would also be joined with the weights of another.
 */
type StyleName<Class extends TypeClass> = Class extends TypeClass
  ? | `${Class['name']}${Class['weights'][number]}`
    | `${Class['name']}${Class['underlined'][number]}Underlined`
  : never;

type Fonts<Class extends TypeClass> = Record<`Font${StyleName<Class>}`, FontRecord>;

type Typography<Class extends TypeClass> = {
  [
    Field in keyof FontRecord as `Typography${StyleName<Class>}${Capitalize<Field>}`
  ]: FontRecord[Field];
};

const fontRecord = (
  type: TypeClass,
  fontFamily: string,
  fontWeight: number,
  isUnderlined: boolean,
): FontRecord => ({
  fontSize: type.fontSize,
  textDecoration: isUnderlined ? 'underline' : 'none',
  fontFamily,
  fontWeight,
  fontStyle: 'normal',
  fontStretch: 'normal',
  letterSpacing: type.letterSpacing ?? 0,
  lineHeight: type.lineHeight,
  paragraphIndent: 0,
  paragraphSpacing: type.paragraphSpacing ?? 0,
  textCase: type.textCase ?? 'none',
});

/** A record for each type style, each weight followed by its underlined form. */
export const fontTokens = <Class extends TypeClass>(
  classes: readonly Class[],
  fontFamily: string,
  fontWeights: Record<Class['weights'][number], number>,
) => {
  const fonts: Record<string, FontRecord> = {};

  for (const type of classes) {
    for (const weight of type.weights as readonly Class['weights'][number][]) {
      // Name Base with weight Light gives FontBaseLight, and FontBaseLightUnderlined right after
      // it if Light can be underlined.
      const name = `Font${type.name}${weight}`;
      fonts[name] = fontRecord(type, fontFamily, fontWeights[weight], false);
      if (type.underlined.includes(weight)) {
        fonts[`${name}Underlined`] = fontRecord(type, fontFamily, fontWeights[weight], true);
      }
    }
  }
  return fonts as Fonts<Class>;
};

/** The same type styles once more, a token for each field. */
export const typographyTokens = <Class extends TypeClass>(fonts: Fonts<Class>) => {
  const tokens: Record<string, string | number> = {};

  for (const [name, font] of Object.entries<FontRecord>(fonts)) {
    // A string pattern replaces the first match only, which is the prefix.
    const style = name.replace('Font', 'Typography');
    for (const [field, value] of Object.entries(font)) {
      // The field fontSize of FontBaseLight becomes TypographyBaseLightFontSize.
      tokens[`${style}${field[0].toUpperCase()}${field.slice(1)}`] = value;
    }
  }
  return tokens as Typography<Class>;
};
