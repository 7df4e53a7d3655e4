/** Font files by the family name that styles use. */
export type FontFiles = Record<string, number | string>;

export type Fonts = {
  /** Resolves when the families can be drawn; rejects when a file cannot be read. */
  load: (files: FontFiles) => Promise<void>;
};
