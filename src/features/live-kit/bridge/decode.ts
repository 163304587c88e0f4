/** The native side may send any value as JSON text. A text that is no JSON stays as it is. */
export function decode(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
