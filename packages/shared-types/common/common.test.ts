import { expect, it } from 'vitest';
import { utcDateTimeSchema } from './date-time';
import { trimmedText } from './text';

// Later versions of the schema library differ in both.
it('takes a time without seconds, and counts a text in UTF-16 units, as the server does', () => {
  expect(utcDateTimeSchema.safeParse('2026-03-04T10:00Z').success).toBe(true);
  expect(trimmedText(1, 2).safeParse('🌙').success).toBe(true);
  expect(trimmedText(1, 2).safeParse('🌙🌙').success).toBe(false);
});
