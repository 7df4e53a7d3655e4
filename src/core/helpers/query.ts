/** Adds to the query of an address, before its fragment. */
export function appendQuery(url: string, query: string) {
  const end = url.includes('#') ? url.indexOf('#') : url.length;
  const address = url.slice(0, end);
  return address + (address.includes('?') ? '&' : '?') + query + url.slice(end);
}
