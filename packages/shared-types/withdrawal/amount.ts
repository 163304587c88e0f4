/*
 * Checks amounts as trimmed decimal text and hands back the text, not a number, so " 10.00 " comes
 * out as "10.00" with its zeros kept.
 */
import { z } from 'zod';

/** Money travels as decimal text, never as a number. */
const decimalAmountSchema = z
  .string()
  .trim()
  .regex(/^(0|[1-9][0-9]*)(\.[0-9]+)?$/, 'Expected decimal amount string');

/**
 * Number serves the comparison alone. "0.00" fits the pattern and is refused here.
 */
export const positiveAmountSchema = decimalAmountSchema.refine(
  (amount) => Number(amount) > 0,
  'Expected positive decimal amount string',
);
export const nonNegativeAmountSchema = decimalAmountSchema.refine(
  (amount) => Number(amount) >= 0,
  'Expected non-negative decimal amount string',
);
