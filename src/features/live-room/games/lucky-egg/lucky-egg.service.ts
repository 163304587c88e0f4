/*
 * Holds the game's calls to the server, one function for each. Answers are parsed with the shared
 * schemas, so one of the wrong shape throws here instead of reaching the game. An order is looked
 * up and fulfilled by the idempotency key it was placed with, which lets the game ask about eggs
 * whose answer never arrived.
 */
import {
  getLuckyEggOrderResponseSchema,
  type ListLuckyEggOrdersResponse,
  type LuckyEggErrorCode,
  type LuckyEggPanelResponse,
  listLuckyEggOrdersResponseSchema,
  luckyEggErrorCodeSchema,
  luckyEggPanelResponseSchema,
  type PlayLuckyEggRequest,
  playLuckyEggRequestSchema,
  playLuckyEggResponseSchema,
} from '@orlavo/shared-types/lucky-egg';
import { getErrorCode, getErrorStatus } from '@/core/failure';
import { apiGet, apiPath, apiPost, buildApiUrl, withQuery } from '@/services/api';

/**
 * The global toast is skipped because the game tells its failures in its own notices.
 */
const OPTIONS = { timeout: 8000, skipGlobalErrorToast: true };

/** A room that doesn't know the game has it switched off. */
export async function getLuckyEggPanel(roomId: string): Promise<LuckyEggPanelResponse> {
  try {
    const path = apiPath`/live-rooms/${roomId}/lucky-egg/panel`;
    return luckyEggPanelResponseSchema.parse(await apiGet(buildApiUrl(path), OPTIONS));
  } catch (error) {
    // Only a 404 means switched off. Other failures are thrown on, so that a passing fault doesn't
    // pass for a game that is off.
    if (getErrorStatus(error) === 404) return { enabled: false };
    throw error;
  }
}

export async function playLuckyEgg(roomId: string, request: PlayLuckyEggRequest) {
  // Parsed before it is sent: a malformed request throws before anything can be paid.
  const body = playLuckyEggRequestSchema.parse(request);
  const path = apiPath`/live-rooms/${roomId}/lucky-egg`;
  return playLuckyEggResponseSchema.parse(await apiPost(buildApiUrl(path), body, OPTIONS));
}

/**
 * A lookup that buys nothing, so it can be repeated; the game polls with it. An order still being
 * processed or not found comes back as a status, which callers have to check.
 */
export async function recoverLuckyEgg(roomId: string, idempotencyKey: string) {
  const path = apiPath`/live-rooms/${roomId}/lucky-egg/orders/${idempotencyKey}`;
  return getLuckyEggOrderResponseSchema.parse(await apiGet(buildApiUrl(path), OPTIONS));
}

/** Has the gifts given out now, and not only when they are due. */
export async function fulfillLuckyEgg(roomId: string, idempotencyKey: string) {
  const path = apiPath`/live-rooms/${roomId}/lucky-egg/orders/${idempotencyKey}/fulfill`;
  return playLuckyEggResponseSchema.parse(await apiPost(buildApiUrl(path), {}, OPTIONS));
}

export async function listLuckyEggOrders(roomId: string, cursor?: ListLuckyEggOrdersResponse['nextCursor']) {
  // Without a cursor this asks for the first page. The cursor's two fields go together, and the
  // next page is asked for by handing back the nextCursor of the last.
  const query = {
    limit: '20',
    ...(cursor && { beforeCreatedAt: cursor.createdAt, beforeOrderId: cursor.orderId }),
  };
  const path = withQuery(apiPath`/live-rooms/${roomId}/lucky-egg/orders`, query);
  return listLuckyEggOrdersResponseSchema.parse(await apiGet(buildApiUrl(path), OPTIONS));
}

/** Null for a failure that doesn't say what has become of the eggs. */
export const luckyEggErrorCode = (failure: unknown): LuckyEggErrorCode | null =>
  luckyEggErrorCodeSchema.safeParse(getErrorCode(failure)).data ?? null;
