/*
 * Builds the routes to the call summary and reads a summary back from route params. One route
 * carries just two ids, from which the screen fetches the settlement; the other carries the whole
 * summary as strings, which the parser turns into numbers again. A settlement is mapped to the
 * same summary shape.
 */
import type { ConsultationEndResponse } from '@orlavo/shared-types/billing';
import { firstParam } from '@/core/route-params';

export const CALL_SUMMARY_PATH = '/realtime-call-summary';

export interface RealtimeCallSummaryTarget {
  /** The other side, whom the summary asks to review. */
  peerUserId: string;
  sessionId: string;
}

export interface RealtimeCallSummaryParams {
  consumedCoins: number;
  discountDurationSec: number;
  masterId: string;
  orderId: string;
  peerUserId: string;
  stepMinutes: number | null;
  unitCoins: number;
  voiceDurationSec: number;
}

export const buildRealtimeCallSummaryRoute = ({ peerUserId, sessionId }: RealtimeCallSummaryTarget) =>
  ({ pathname: CALL_SUMMARY_PATH, params: { peerUserId, sessionId } }) as const;

/**
 * Route params are text, so numbers become strings. A null stepMinutes is left out, and the parser
 * reads the gap as null again.
 */
export function buildRealtimeCallSummaryRouteFromParams(summary: RealtimeCallSummaryParams) {
  const present = Object.entries(summary).filter(([, value]) => value !== null);
  return {
    pathname: CALL_SUMMARY_PATH,
    params: Object.fromEntries(present.map(([name, value]) => [name, String(value)])),
  } as const;
}

export const toRealtimeCallSummaryParamsFromSettlement = ({
  settlement: { order, ruleSnapshot, settlementSnapshot },
  peerUserId,
}: {
  /**
   * Holds no peer id that is used here, so the caller hands that in beside it. A missing discount
   * counts as 0 seconds.
   */
  settlement: ConsultationEndResponse;
  peerUserId: string;
}): RealtimeCallSummaryParams => ({
  consumedCoins: settlementSnapshot.consumedCoins,
  discountDurationSec: settlementSnapshot.discountDurationSec ?? 0,
  masterId: order.masterId,
  orderId: order.orderId,
  peerUserId,
  stepMinutes: ruleSnapshot.stepMinutes,
  unitCoins: ruleSnapshot.unitCoins,
  voiceDurationSec: settlementSnapshot.voiceDurationSec,
});

type ParamName = keyof RealtimeCallSummaryParams;

export function parseRealtimeCallSummaryRouteParams(
  params: Partial<Record<ParamName, string | string[]>>,
): RealtimeCallSummaryParams | null {
  const text = (name: ParamName) => firstParam(params[name])?.trim() ?? '';
  function atLeast(least: number, name: ParamName) {
    // parseInt reads the leading whole number, so '12abc' gives 12 and '3.7' gives 3. Empty text
    // gives NaN, which fails the comparison and becomes null like a value that is too small.
    const value = Number.parseInt(text(name), 10);
    return value >= least ? value : null;
  }
  const ids = { masterId: text('masterId'), orderId: text('orderId'), peerUserId: text('peerUserId') };
  const consumedCoins = atLeast(0, 'consumedCoins');
  const voiceDurationSec = atLeast(0, 'voiceDurationSec');
  const unitCoins = atLeast(1, 'unitCoins');
  // These are required, and one bad value refuses the whole route. A cost or duration of 0 is
  // valid, hence the null checks; a unit price must be at least 1.
  if (Object.values(ids).includes('') || consumedCoins === null || voiceDurationSec === null || !unitCoins)
    return null;
  return {
    ...ids,
    consumedCoins,
    discountDurationSec: atLeast(0, 'discountDurationSec') ?? 0,
    stepMinutes: atLeast(1, 'stepMinutes'),
    unitCoins,
    voiceDurationSec,
  };
}
