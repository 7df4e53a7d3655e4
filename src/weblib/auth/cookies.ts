/** The value as it stands in the document: empty when missing or ambiguous, none on a server. */
export function getCookie(name: string) {
  if (typeof document === 'undefined') return undefined;
  const pieces = `; ${document.cookie}`.split(`; ${name}=`);
  return pieces.length === 2 ? pieces[1].split(';')[0] : '';
}
