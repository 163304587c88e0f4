// The router delivers a repeated parameter as a list, of which the first value counts.
export const firstParam = (value: string | string[] | undefined): string | undefined =>
  Array.isArray(value) ? value[0] : value;

/** The value of a parameter that holds percent-encoded JSON. The router may have decoded it already. */
export function jsonParam(value: string | string[] | undefined): unknown {
  const text = firstParam(value);
  if (!text) return undefined;
  for (const decode of [String, decodeURIComponent]) {
    try {
      return JSON.parse(decode(text));
    } catch {}
  }
  return undefined;
}

/** For a parameter that counts only where it is one text. */
export const textParam = (value: string | string[] | undefined): string =>
  typeof value === 'string' ? value : '';
