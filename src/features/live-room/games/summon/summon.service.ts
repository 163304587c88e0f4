/*
 * Makes the requests for draws, their orders and the panel, and parses each answer by its shared
 * schema. A failed request or an answer of the wrong form throws, and callers turn the failure
 * into a code with `liveSummonErrorCode`.
 */
import {
  getSummonOrderByIdempotencyResponseSchema,
  type ListSummonOrdersResponse,
  type LiveSummonErrorCode,
  listSummonOrdersResponseSchema,
  liveSummonErrorCodeSchema,
  liveSummonPanelResponseSchema,
  type SummonLiveGiftRequest,
  summonLiveGiftRequestSchema,
  summonLiveGiftResponseSchema,
} from '@orlavo/shared-types/live-summon';
import { getErrorCode } from '@/core/failure';
import { apiGet, apiPath, apiPost, buildApiUrl, withQuery } from '@/services/api';

/**
 * Failures raise no general toast, since the game has notices of its own. A draw that times out
 * after 8 seconds may still have been made.
 */
const OPTIONS = {
  timeout: 8000,
  skipGlobalErrorToast: true,
  // This app knows games that add no gift of their own.
  headers: { 'x-live-summon-optional-fixed-gift': '1' },
};

export async function getLiveSummonPanel(roomId: string) {
  const path = apiPath`/live-rooms/${roomId}/summon/panel`;
  return liveSummonPanelResponseSchema.parse(await apiGet(buildApiUrl(path), OPTIONS));
}

export async function summonLiveGifts(roomId: string, request: SummonLiveGiftRequest) {
  // A request of the wrong form throws here, before it can cost anything.
  const body = summonLiveGiftRequestSchema.parse(request);
  const path = apiPath`/live-rooms/${roomId}/summon`;
  return summonLiveGiftResponseSchema.parse(await apiPost(buildApiUrl(path), body, OPTIONS));
}

/**
 * Asks by the key made on the device, because after a lost answer the order's own id isn't known.
 * An unknown key is reported as the status 'not_found'.
 */
export async function getLiveSummonOrder(roomId: string, idempotencyKey: string) {
  const path = apiPath`/live-rooms/${roomId}/summon/orders/${idempotencyKey}`;
  return getSummonOrderByIdempotencyResponseSchema.parse(await apiGet(buildApiUrl(path), OPTIONS));
}

export async function listLiveSummonOrders(roomId: string, cursor?: ListSummonOrdersResponse['nextCursor']) {
  // Without a cursor both fields are undefined, which asks for the first page. The id tells apart
  // orders made at the same moment.
  const query = { limit: 20, beforeCreatedAt: cursor?.createdAt, beforeOrderId: cursor?.orderId };
  const path = withQuery(apiPath`/live-rooms/${roomId}/summon/orders`, query);
  return listSummonOrdersResponseSchema.parse(await apiGet(buildApiUrl(path), OPTIONS));
}

/** Has the gifts given now, and not only when they are due. */
export async function deliverLiveSummonOrder(roomId: string, idempotencyKey: string) {
  const path = apiPath`/live-rooms/${roomId}/summon/orders/${idempotencyKey}/deliver`;
  return summonLiveGiftResponseSchema.parse(await apiPost(buildApiUrl(path), {}, OPTIONS));
}

/** Null for a failure that doesn't say what has become of the draw. */
export const liveSummonErrorCode = (failure: unknown): LiveSummonErrorCode | null =>
  liveSummonErrorCodeSchema.safeParse(getErrorCode(failure)).data ?? null;
