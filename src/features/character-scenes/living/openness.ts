const CLOSING = 0.15;
const OPENING_AT = 0.175;
const OPENING = 0.3;
export const BLINK = OPENING_AT + OPENING;

const ease = (share: number) => {
  'worklet';
  const x = Math.min(Math.max(share, 0), 1);
  return x * x * (3 - 2 * x);
};

/** How far the eyes are open, from 0 to 1, so many seconds after a blink began. */
export function opennessAfter(seconds: number): number {
  'worklet';
  if (seconds < 0 || seconds > BLINK) return 1;
  return 1 - ease(seconds / CLOSING) * (1 - ease((seconds - OPENING_AT) / OPENING));
}
