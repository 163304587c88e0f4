export interface Quality {
  text: string;
  /** Null as long as nothing has been measured. */
  isBad: boolean | null;
}

const UNKNOWN: Quality = { text: '—', isBad: null };

/** In milliseconds. */
export const describeDelay = (delay: number | undefined): Quality =>
  delay === undefined ? UNKNOWN : { text: `${Math.round(delay)}ms`, isBad: delay > 100 };

/** Given as a share up to 1, or as a percentage above it. */
export function describeLoss(loss: number | undefined): Quality {
  if (loss === undefined) return UNKNOWN;
  const percentage = loss <= 1 ? loss * 100 : loss;
  return { text: `${percentage.toFixed(1)}%`, isBad: percentage > 10 };
}
