/*
 * Reads the tarot quota and the credit packs and places pack orders, all below the API's
 * `/chat/tarot` path. Every answer passes its shared schema before the caller gets it, so one of
 * the wrong shape rejects the promise.
 */
import {
  type CreateTarotPackOrderRequest,
  createTarotPackOrderRequestSchema,
  type TarotCreditPackListResponse,
  type TarotPackOrderResponse,
  type TarotQuotaResponse,
  tarotCreditPackListResponseSchema,
  tarotPackOrderResponseSchema,
  tarotQuotaResponseSchema,
} from '@orlavo/shared-types/tarot';
import { apiGet, apiPost, buildApiUrl } from '@/services/api';

const url = (path: string) => buildApiUrl(`/chat/tarot${path}`);

export const loadTarotQuota = async (): Promise<TarotQuotaResponse> =>
  tarotQuotaResponseSchema.parse(await apiGet(url('/quota')));

export const loadTarotCreditPacks = async (): Promise<TarotCreditPackListResponse> =>
  tarotCreditPackListResponseSchema.parse(await apiGet(url('/credit-packs')));

/**
 * The order is parsed before the post is made, so an invalid request rejects without reaching the
 * network.
 */
export const purchaseTarotPack = async (
  request: CreateTarotPackOrderRequest,
): Promise<TarotPackOrderResponse> =>
  tarotPackOrderResponseSchema.parse(
    await apiPost(url('/pack-orders'), createTarotPackOrderRequestSchema.parse(request)),
  );
