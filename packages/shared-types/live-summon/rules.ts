/*
 * Reports broken rules of a prize draw to a Zod refinement. The require helpers take the parse
 * context, test a list that is already parsed, and go through `fail`, which records an issue and
 * returns. Nothing throws here, so a caller can run several checks and collect the issues of them
 * all.
 */
import type { z } from 'zod';

/**
 * `requireAllDrawCounts` takes both the size and the members from this list, but its message
 * spells the counts out, so a change here needs a change there.
 */
export const LIVE_SUMMON_DRAW_COUNTS = [1, 10, 50] as const;

/** Chances are counted in hundredths of a percent. */
export const LIVE_SUMMON_PROBABILITY_BPS_TOTAL = 10_000;

/**
 * Asks for `addIssue` alone, so a full Zod refinement context fits and so does any object with
 * that one method.
 */
type Context = Pick<z.RefinementCtx, 'addIssue'>;

export const fail = (context: Context, path: (string | number)[], message: string): void =>
  context.addIssue({ code: 'custom', path, message });

export function requireUnique(context: Context, values: string[], path: string, message: string): void {
  if (new Set(values).size !== values.length) fail(context, [path], message);
}

/**
 * The sum must match exactly: 2500 + 7500 passes, 2500 + 7499 does not. An empty list sums to 0
 * and is refused.
 */
export function requireWeightTotal(context: Context, weights: number[]): void {
  if (weights.reduce((sum, weight) => sum + weight, 0) !== LIVE_SUMMON_PROBABILITY_BPS_TOTAL)
    fail(context, ['prizes'], `weights must sum to ${LIVE_SUMMON_PROBABILITY_BPS_TOTAL}`);
}

export function requireAllDrawCounts(context: Context, tiers: { count: number }[]): void {
  const counts = new Set(tiers.map(({ count }) => count));
  // Both tests are needed. The size turns away an extra count, as in 1, 10, 50, 100; the
  // membership test turns away a swapped one, as in 1, 10, 20, which has the right size but lacks
  // 50. The order of the tiers does not matter.
  if (
    counts.size !== LIVE_SUMMON_DRAW_COUNTS.length ||
    LIVE_SUMMON_DRAW_COUNTS.some((count) => !counts.has(count))
  )
    fail(context, ['tiers'], 'tiers must include draw counts 1, 10, and 50 exactly once');
}
