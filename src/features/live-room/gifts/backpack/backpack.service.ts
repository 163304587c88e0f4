/*
 * Reads the backpack, sends a gift from it and looks up that gift's order, each answer being
 * parsed by a shared schema. A send and its later lookup belong together through the idempotency
 * key, which names the order in the lookup's path. Failures are thrown to the caller, who can get
 * a known code or null from `backpackErrorCode`.
 */
import {
  type GameBackpackErrorCode,
  gameBackpackErrorCodeSchema,
  gameBackpackResponseSchema,
  getBackpackGiftOrderResponseSchema,
  type SendBackpackGiftRequest,
  sendBackpackGiftRequestSchema,
  sendBackpackGiftResponseSchema,
} from '@orlavo/shared-types/game-backpack';
import { getErrorCode } from '@/core/failure';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';
import { OrderRefused } from '@/services/paid-command';

const OPTIONS = { timeout: 8000, skipGlobalErrorToast: true };

export const getGameBackpack = async () =>
  lenient(gameBackpackResponseSchema).parse(await apiGet(buildApiUrl('/game-backpack'), OPTIONS));

export async function sendBackpackGift(roomId: string, request: SendBackpackGiftRequest) {
  // Parsed before anything goes out, so a malformed request throws here and costs nothing.
  const body = sendBackpackGiftRequestSchema.parse(request);
  const path = apiPath`/live-rooms/${roomId}/game-backpack`;
  // A throw here doesn't prove that the gift stayed: the answer can be lost after the server has
  // taken it.
  return sendBackpackGiftResponseSchema.parse(await apiPost(buildApiUrl(path), body, OPTIONS));
}

export async function getBackpackOrder(roomId: string, idempotencyKey: string) {
  const path = apiPath`/live-rooms/${roomId}/game-backpack/orders/${idempotencyKey}`;
  return getBackpackGiftOrderResponseSchema.parse(await apiGet(buildApiUrl(path), OPTIONS));
}

/** The server has refused a gift, as its order tells. */
export class BackpackBusinessError extends OrderRefused {}

/** Null for a failure that doesn't say what has become of the gift. */
export const backpackErrorCode = (failure: unknown): GameBackpackErrorCode | null =>
  gameBackpackErrorCodeSchema.safeParse(getErrorCode(failure)).data ?? null;
