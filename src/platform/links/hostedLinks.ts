let hostedOrigin = '';

/** From then on the links of this origin belong to `dynamicLinks`. */
export function setHostedOrigin(origin: string) {
  hostedOrigin = origin.replace(/\/$/, '');
}

export function isHostedLink(url: string) {
  const [address] = url.split(/[?#]/);
  return hostedOrigin !== '' && `${address}/`.startsWith(`${hostedOrigin}/`);
}
