/**
 * Keeps six bits of each byte, so 16 bytes give 16 characters.
 */
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

export function encodeShortId(bytes: Uint8Array): string {
  return Array.from(bytes, (byte) => ALPHABET[byte & 63]).join('');
}
