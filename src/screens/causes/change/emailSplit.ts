/** Parts an address before its last "@", so that a long name can be cut without the domain. */
export function getEmailSplit(email: string): [name: string, domain: string] {
  const at = Math.max(email.lastIndexOf('@'), 0);
  return [email.slice(0, at), email.slice(at)];
}
