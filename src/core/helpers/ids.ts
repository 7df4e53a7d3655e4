import { random } from '@/platform/random';

const UNSET_INSTALL_ID = '-- NOT SET --';

/** 32 hexadecimal digits. */
export const generateGuid = () => random.uuidV4().replace(/-/g, '');

export const invalidInstallId = (id?: string | null) =>
  !id || id === UNSET_INSTALL_ID || id.length !== 32;

let sessionId = '';

/** The session that product analytics and the web site's links are told of. */
export const getSessionId = () => sessionId;

export function setSessionId(id: string) {
  sessionId = id;
}

/** A 32-bit hash of the text. */
export function generateHash(text: string) {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  }
  return hash;
}
