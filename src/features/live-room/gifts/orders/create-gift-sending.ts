import type {
  GetTencentGiftOrderByIdempotencyResponse,
  LiveGiftErrorCode,
  LiveGiftRemainingBalance,
  PrepareTencentLiveGiftRequest,
} from '@orlavo/shared-types/live-gift';
import { getErrorCode } from '@/core/failure';
import type { Clock } from '@/core/time/clock';
import { toDeviceClock } from '@/core/time/server-time';
import { isPaidRefusal } from '@/services/paid-command';
import type { createGiftReports } from './create-gift-reports';
import { readRetryAfterMs } from './create-gift-reports';
import type {
  GiftResult,
  getTencentGiftOrderByIdempotency,
  prepareTencentLiveGift,
  reportTencentGiftProviderResult,
} from './orders';
import { isSameScope, type ReportScope } from './report-tasks';

/** An answer that took longer may come too late for the SDK. */
const LATE_MS = 30_000;
/** After each look-up. */
const WAITS_MS = [1000, 2000, 4000, 8000, ...Array<number>(7).fill(10_000), 0];

/** What to tell of a refusal. Of any other, that nothing was sent. */
const REFUSALS = {
  INSUFFICIENT_BALANCE: 'insufficientBalance',
  ROOM_NOT_OPEN: 'prepareRejected.sessionInactive',
  LIVE_SESSION_NOT_ACTIVE: 'prepareRejected.sessionInactive',
  SENDER_IS_HOST: 'prepareRejected.senderIsHost',
  SENDER_NOT_ALLOWED: 'forbidden',
  SENDER_MUTED: 'forbidden',
  SENDER_REMOVED: 'forbidden',
  SENDER_BANNED: 'forbidden',
  GIFT_NOT_FOUND: 'prepareRejected.giftNotFound',
  GIFT_INACTIVE: 'prepareRejected.giftInactive',
  TENCENT_GIFT_UNBOUND: 'prepareRejected.giftUnbound',
  TENCENT_GIFT_NOT_AVAILABLE: 'prepareRejected.giftUnbound',
  TENCENT_GIFT_PRICE_MISMATCH: 'prepareRejected.priceMismatch',
} as const satisfies Partial<Record<LiveGiftErrorCode, string>>;
type Refusal = (typeof REFUSALS)[keyof typeof REFUSALS] | 'notSent';

/** An order stands under the key, or may be made in a moment. */
const OPEN_CODES: LiveGiftErrorCode[] = [
  'RATE_LIMITED',
  'IDEMPOTENCY_CONFLICT',
  'TENCENT_GIFT_SEND_PENDING',
  'TENCENT_GIFT_AUTHORIZATION_EXPIRED',
  'TENCENT_GIFT_PROVIDER_UNCERTAIN',
];

/** What to tell the user. */
export type GiftOutcome =
  | 'sent'
  | 'cancelled'
  | Refusal
  | 'confirmed'
  | 'reversed'
  | 'refunded'
  /** Not known. Whatever was charged is the server's to give back. */
  | 'pending'
  /** The SDK may have shown it. The reports find out. */
  | 'syncPending';

interface GiftOrder {
  roomId: string;
  request: PrepareTencentLiveGiftRequest;
  /** Asks the SDK to show the gift. "unknown" when it doesn't answer. */
  show: () => Promise<'shown' | 'unknown'>;
  /** Whether the order is being looked for. */
  onConfirming: (isConfirming: boolean) => void;
  signal: AbortSignal;
}

interface GiftSendingPorts {
  clock: Clock;
  activity: { isActive(): boolean; subscribe(listener: () => void): () => void };
  getScope: () => ReportScope | null;
  prepare: typeof prepareTencentLiveGift;
  query: typeof getTencentGiftOrderByIdempotency;
  report: typeof reportTencentGiftProviderResult;
  reports: Pick<ReturnType<typeof createGiftReports>, 'noteStart' | 'noteResult'>;
  onCharged: (remaining: LiveGiftRemainingBalance) => void;
  /** The coins have moved without an answer that says what is left. */
  onBalanceUnknown: () => void;
}

interface GiftAttempt extends GiftOrder {
  /** Nothing may be sent in the name of whoever has signed in since. */
  isOwn: () => boolean;
}

/** An order that waits for the SDK, or how it has ended. */
type Prepared = { giftOrderId: string } | GiftOutcome;

function refusalOf(error: unknown): Refusal | undefined {
  if (!isPaidRefusal(error, OPEN_CODES)) return undefined;
  return REFUSALS[getErrorCode(error) as keyof typeof REFUSALS] ?? 'notSent';
}

/** A gift in a live room: the server takes the coins, the SDK shows it, and the server hears of it. */
export function createGiftSending(ports: GiftSendingPorts) {
  const { clock, activity, getScope, reports } = ports;

  /** Over after the time, or as soon as the app returns. It doesn't end in the background. */
  const pause = (milliseconds: number, signal: AbortSignal) =>
    new Promise<void>((resolve) => {
      let isOver = false;
      function check() {
        if (!signal.aborted && !(isOver && activity.isActive())) return;
        cancelTimer();
        unsubscribe();
        signal.removeEventListener('abort', check);
        resolve();
      }
      function end() {
        isOver = true;
        check();
      }
      const cancelTimer = clock.at(clock.now() + milliseconds, end);
      const unsubscribe = activity.subscribe(end);
      signal.addEventListener('abort', check);
    });

  async function prepare(attempt: GiftAttempt): Promise<Prepared> {
    const { roomId, request, signal, onConfirming } = attempt;
    const askedAt = clock.now();
    try {
      const { giftOrderId, expiresAt, remainingBalance } = await ports.prepare(roomId, request);
      ports.onCharged(remainingBalance);
      if (!activity.isActive()) await pause(0, signal);
      const isLate = clock.now() - askedAt >= LATE_MS || clock.now() >= toDeviceClock(expiresAt);
      if (!isLate || signal.aborted) return { giftOrderId };
    } catch (error) {
      const refusal = refusalOf(error);
      if (refusal) return refusal;
    }
    onConfirming(true);
    const found = await find(attempt);
    ports.onBalanceUnknown();
    if (!signal.aborted) onConfirming(false);
    return found;
  }

  async function prepareAgain(...[roomId, request]: Parameters<typeof ports.prepare>) {
    try {
      await ports.prepare(roomId, request);
    } catch (error) {
      const refusal = refusalOf(error);
      if (refusal) return refusal;
      throw error;
    }
  }

  /** After an answer that was lost or came too late. The same key never buys a second gift. */
  async function find({ roomId, request, signal, isOwn }: GiftAttempt): Promise<Prepared> {
    const { sessionId, idempotencyKey } = request;
    let refusal: Refusal | undefined;
    let isSettling = false;
    const isOver = () => signal.aborted || !isOwn();

    function judge(order: GetTencentGiftOrderByIdempotencyResponse, tookMs: number): Prepared | null {
      if (order.status === 'not_found') return refusal ?? null;
      if (order.roomId !== roomId || order.sessionId !== sessionId) return 'pending';
      switch (order.status) {
        case 'succeeded':
          return 'confirmed';
        case 'reversed':
          return 'reversed';
        case 'failed':
          if (order.failureCode === 'INSUFFICIENT_BALANCE') return 'insufficientBalance';
          return order.refundStatus === 'completed' ? 'refunded' : 'notSent';
        case 'ready': {
          const { giftOrderId, expiresAt, serverTime } = order;
          const isAsked = (['giftId', 'tencentGiftId', 'tencentUnitCoins', 'quantity'] as const).every(
            (field) => order[field] === request[field],
          );
          const isInTime = Date.parse(expiresAt) - Date.parse(serverTime) > tookMs;
          return isAsked && isInTime && !isSettling ? { giftOrderId } : null;
        }
        case 'preparing':
          return null;
        default:
          isSettling = true;
          return null;
      }
    }

    for (const waitMs of WAITS_MS) {
      if (isOver()) return 'cancelled';
      let retryAfterMs = 0;
      try {
        const askedAt = clock.now();
        const order = await ports.query({ roomId, sessionId, idempotencyKey });
        if (!activity.isActive()) await pause(0, signal);
        if (isOver()) return 'cancelled';
        const prepared = judge(order, clock.now() - askedAt);
        if (prepared) return prepared;
        if (order.status === 'not_found' && !isSettling) {
          refusal = await prepareAgain(roomId, request);
          // An earlier request may have gone through after all: one more look tells.
          if (refusal) continue;
        }
      } catch (error) {
        retryAfterMs = readRetryAfterMs(error);
      }
      if (waitMs > 0) await pause(Math.max(waitMs, retryAfterMs), signal);
    }
    if (isOver()) return 'cancelled';
    return refusal ?? 'pending';
  }

  /** The coins come back at once, and not only when the order expires. */
  async function giveBack(giftOrderId: string, reason: string) {
    await ports.report(giftOrderId, { result: 'failure', reason }).catch(() => {});
    ports.onBalanceUnknown();
  }

  return async function send(order: GiftOrder): Promise<GiftOutcome> {
    const { roomId, request, signal, show } = order;
    const { sessionId, idempotencyKey } = request;
    const scope = getScope();
    if (!scope || signal.aborted) return 'cancelled';
    const isOwn = () => isSameScope(scope, getScope());
    const prepared = await prepare({ ...order, isOwn });
    if (typeof prepared === 'string') return prepared;
    const { giftOrderId } = prepared;
    if (!isOwn()) return 'cancelled';

    try {
      if (signal.aborted) throw new Error('Room session ended before gift delivery');
      if (!reports.noteStart({ roomId, sessionId, idempotencyKey, giftOrderId })) return 'pending';
    } catch (error) {
      await giveBack(giftOrderId, String(error));
      return signal.aborted ? 'cancelled' : 'notSent';
    }

    let result: GiftResult = { result: 'success' };
    try {
      if ((await show()) === 'unknown') return 'syncPending';
    } catch (error) {
      result = { result: 'failure', reason: String(error) };
    }
    reports.noteResult(scope, giftOrderId, result);
    return result.result === 'success' ? 'sent' : 'notSent';
  };
}
