/**
 * For loads that may overlap, of which only the newest counts. Each says when it begins, and can then
 * ask whether another one has begun since. Loads for different places leave one another alone.
 */
export function newestOnly() {
  const newest = new Map<unknown, object>();
  return (place?: unknown) => {
    const own = {};
    newest.set(place, own);
    return () => newest.get(place) !== own;
  };
}
