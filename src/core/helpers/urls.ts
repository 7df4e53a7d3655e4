/** Adds to the query of an address, before its fragment. */
export function appendQuery(url: string, query: string) {
  const end = url.includes('#') ? url.indexOf('#') : url.length;
  const address = url.slice(0, end);
  return address + (address.includes('?') ? '&' : '?') + query + url.slice(end);
}

const IN_QUERY = /([?&](?:fp|email)=)[^&#\s"'<>]+/gi;

/** Inside an address that is itself a value of the query, escaped once or more. */
const IN_WRAPPED_QUERY =
  /(%(?:25)*(?:3f|26)(?:fp|email)%(?:25)*3d)(?:(?!%(?:25)*(?:26|23|22|20))[^&#\s"'<>])+/gi;

/** The text with the fingerprint and the e-mail address taken out of every web address in it. */
export const withoutIdentity = (text: string) =>
  text.replace(IN_QUERY, '$1').replace(IN_WRAPPED_QUERY, '$1');

/** A text that is no URL encoding, such as "50% off", stays as it is. */
export function decodeUrl<Text extends string | null | undefined>(text: Text): Text | string {
  if (!text) return text;
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
