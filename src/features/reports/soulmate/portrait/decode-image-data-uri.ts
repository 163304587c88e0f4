/**
 * Accepts only base64 JPEG or PNG data URIs, decodes them, and compares the leading bytes with the
 * signature of the declared type. A wrong format, broken base64 or a mismatch all give null rather
 * than an exception.
 */
const DATA_URI = /^data:image\/(jpeg|png);base64,([A-Za-z0-9+/]+={0,2})$/;
const SIGNATURES = { png: [137, 80, 78, 71, 13, 10, 26, 10], jpeg: [255, 216, 255] };

/** The bytes, if they are of the type that the address declares. */
export function decodeImageDataUri(dataUri: string | null | undefined): Uint8Array | null {
  const [, type, base64] = DATA_URI.exec(dataUri ?? '') ?? [];
  if (!base64) return null;
  try {
    const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
    const signature = type === 'png' ? SIGNATURES.png : SIGNATURES.jpeg;
    return signature.every((byte, index) => bytes[index] === byte) ? bytes : null;
  } catch {
    return null;
  }
}
