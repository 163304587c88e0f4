import { z } from 'zod';

const texts = new Map<string, z.ZodString>();

/**
 * Text that loses its surrounding white space first; the length rule applies to what is left.
 * The contracts have hundreds of these, and each schema takes its time to build: equal ones are one.
 */
export function trimmedText(min = 1, max?: number): z.ZodString {
  const key = `${min} ${max}`;
  const known = texts.get(key);
  if (known) return known;
  const text = z.string().trim().min(min);
  const schema = max === undefined ? text : text.max(max);
  texts.set(key, schema);
  return schema;
}

export const nonEmptyTextSchema = z.string().min(1);
