export const INVALID_CHARACTER = '\uFFFD';

/** What is no UTF-8 comes out as that character. */
export const decodeUtf8 = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);
