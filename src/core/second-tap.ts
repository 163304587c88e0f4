/** People tap twice. For so long after a tap, what has taken its place under the finger ignores another. */
export const SECOND_TAP_MS = 400;
