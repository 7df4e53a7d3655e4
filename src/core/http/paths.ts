/** A value from outside as one segment of a path, so that it can change neither path nor query. */
export function pathSegment(value: string | number) {
  const text = String(value);
  if (text === '.' || text === '..') throw new Error(`"${text}" cannot be part of an address`);
  return encodeURIComponent(text);
}

const decoded = (value: string) => {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
};

/** A value of the service as one part of an address. What comes encoded is not encoded twice. */
export const addressPart = (value: string | number) => pathSegment(decoded(String(value)));
