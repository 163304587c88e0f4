import {
  getGiftOrderByIdempotencyResponseSchema,
  type SendGiftRequest,
  sendGiftRequestSchema,
  sendGiftResponseSchema,
} from '@orlavo/shared-types/live-gift';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';

const OPTIONS = { timeout: 8000, skipGlobalErrorToast: true };

export async function sendLiveGift(roomId: string, request: SendGiftRequest) {
  const body = sendGiftRequestSchema.parse(request);
  const path = apiPath`/voice-rooms/${roomId}/gifts`;
  return sendGiftResponseSchema.parse(await apiPost(buildApiUrl(path), body, OPTIONS));
}

/** A 404 means that nothing was booked under the key, so that the gift may be sent again with it. */
export async function getLiveGiftOrderByIdempotencyKey(roomId: string, idempotencyKey: string) {
  const path = apiPath`/voice-rooms/${roomId}/gift-orders/by-idempotency/${idempotencyKey}`;
  return getGiftOrderByIdempotencyResponseSchema.parse(await apiGet(buildApiUrl(path), OPTIONS));
}
