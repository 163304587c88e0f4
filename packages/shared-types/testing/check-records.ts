import { expect, it } from 'vitest';
import type { z } from 'zod';

type Outcome =
  | 'accepted'
  | 'refused'
  /** The whole record as parsed; a field that is undefined counts as absent. */
  | { gives: unknown }
  /** Every issue, as its path and message. */
  | { issues: [path: string, message: string][] };

export type RecordCase = [what: string, schema: z.ZodType, value: unknown, outcome: Outcome];

export function checkRecords(cases: RecordCase[]) {
  it.each(cases)('%s', (_what, schema, value, outcome) => {
    const result = schema.safeParse(value);
    if (outcome === 'refused') {
      expect(result.success).toBe(false);
    } else if (typeof outcome === 'object' && 'issues' in outcome) {
      const issues = result.error?.issues.map((issue) => [issue.path.join('.'), issue.message]);
      expect(issues).toEqual(outcome.issues);
    } else {
      expect(result.error?.issues).toBeUndefined();
      if (typeof outcome === 'object') expect(result.data).toEqual(outcome.gives);
    }
  });
}
