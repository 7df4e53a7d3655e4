export type Random = {
  /** A version-4 UUID: 36 characters. */
  uuidV4: () => string;
};
