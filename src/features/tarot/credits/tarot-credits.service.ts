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
import { getErrorCode, isFinalRefusal } from '@/core/failure';
import { apiGet, apiPost, buildApiUrl } from '@/services/api';
import { paidCommand } from '@/services/paid-command';

const url = (path: string) => buildApiUrl(`/chat/tarot${path}`);

export const loadTarotQuota = async (): Promise<TarotQuotaResponse> =>
  tarotQuotaResponseSchema.parse(await apiGet(url('/quota')));

export const loadTarotCreditPacks = async (): Promise<TarotCreditPackListResponse> =>
  tarotCreditPackListResponseSchema.parse(await apiGet(url('/credit-packs')));

export const purchaseTarotPack = async (
  request: CreateTarotPackOrderRequest,
): Promise<TarotPackOrderResponse> =>
  tarotPackOrderResponseSchema.parse(
    await apiPost(url('/pack-orders'), createTarotPackOrderRequestSchema.parse(request)),
  );

export const tarotPackOrder = paidCommand({
  journal: 'tarot-pack',
  schema: createTarotPackOrderRequestSchema,
  // Whatever its version: a pack whose price has changed meanwhile may be paid for already.
  subject: ({ packCode }) => packCode,
  send: purchaseTarotPack,
  isRefusal: (error) => isFinalRefusal(error) && getErrorCode(error) !== 'TAROT_PURCHASE_IN_PROGRESS',
});
