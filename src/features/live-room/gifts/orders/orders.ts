/*
 * Takes one gift order through its calls to the server: preparing it, finding it again, and
 * telling how the SDK dealt with it. Request bodies and answers pass through shared schemas, so
 * one that doesn't fit rejects the call instead of reaching the network or the caller. The calls
 * share options that ask for no global error toast, which leaves a failure to whoever called.
 */
import {
  getTencentGiftOrderByIdempotencyResponseSchema,
  type PrepareTencentLiveGiftRequest,
  prepareTencentLiveGiftRequestSchema,
  prepareTencentLiveGiftResponseSchema,
  tencentLiveGiftProviderResultResponseSchema,
  tencentLiveGiftProviderResultSchema,
} from '@orlavo/shared-types/live-gift';
import { apiGet, apiPath, apiPost, buildApiUrl, withQuery } from '@/services/api';

const OPTIONS = { timeout: 8000, skipGlobalErrorToast: true };
/**
 * The same limit that a stored report task sets on its own reason.
 */
const LONGEST_REASON = 128;

/** Takes the coins. Until the order expires, the room's SDK may be asked to show the gift. */
export async function prepareTencentLiveGift(roomId: string, request: PrepareTencentLiveGiftRequest) {
  const body = prepareTencentLiveGiftRequestSchema.parse(request);
  const path = apiPath`/live-streaming/rooms/${roomId}/gifts/prepare`;
  return prepareTencentLiveGiftResponseSchema.parse(await apiPost(buildApiUrl(path), body, OPTIONS));
}

export interface GiftOrderNames {
  roomId: string;
  sessionId: string;
  idempotencyKey: string;
}

/**
 * Needs only what the sender knew before preparing, so an order can be found without its id.
 */
export async function getTencentGiftOrderByIdempotency({
  roomId,
  sessionId,
  idempotencyKey,
}: GiftOrderNames) {
  const path = apiPath`/live-streaming/rooms/${roomId}/gift-orders/by-idempotency/${idempotencyKey}`;
  return getTencentGiftOrderByIdempotencyResponseSchema.parse(
    await apiGet(buildApiUrl(withQuery(path, { sessionId })), OPTIONS),
  );
}

/** Whether the SDK has shown the gift. */
export interface GiftResult {
  result: 'success' | 'failure';
  reason?: string;
}

export async function reportTencentGiftProviderResult(giftOrderId: string, { result, reason }: GiftResult) {
  // A reason that is missing or only blanks adds no field. The cut is made on the untrimmed text:
  // of 200 characters the first 128 stay, leading blanks included.
  const body = tencentLiveGiftProviderResultSchema.parse({
    giftOrderId,
    ...(reason?.trim() && { reason: reason.slice(0, LONGEST_REASON) }),
  });
  const path = apiPath`/live-streaming/gift-orders/${giftOrderId}`;
  // The result travels in the path and not in the body: a success posts to provider-success.
  return tencentLiveGiftProviderResultResponseSchema.parse(
    await apiPost(buildApiUrl(`${path}/provider-${result}`), body, OPTIONS),
  );
}
