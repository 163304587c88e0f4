import { z } from 'zod';

/** Text that loses its surrounding white space first; the length rule applies to what is left. */
export function trimmedText(min = 1, max?: number) {
  const text = z.string().trim().min(min);
  return max === undefined ? text : text.max(max);
}

export const nonEmptyTextSchema = z.string().min(1);
