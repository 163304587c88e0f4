/*
 * Talks to the server about tarot readings: the quota, the packs for sale, their orders, and the
 * reserving and releasing of a reading. Request data is checked by a schema before it is sent and
 * answers are checked before they are returned, so callers get typed data or an error. Buying goes
 * through paidCommand, which remembers a purchase whose outcome is unknown; the other calls go
 * straight to the API.
 */
import {
  type CreateTarotPackOrderRequest,
  createTarotPackOrderRequestSchema,
  createTarotUsageOperationRequestSchema,
  createTarotUsageOperationResponseSchema,
  listTarotPackOrdersQuerySchema,
  listTarotPackOrdersResponseSchema,
  releaseTarotUsageOperationRequestSchema,
  releaseTarotUsageOperationResponseSchema,
  type TarotCreditPackListResponse,
  type TarotPackOrderResponse,
  type TarotQuotaResponse,
  tarotBillingErrorResponseSchema,
  tarotCreditPackListResponseSchema,
  tarotPackOrderResponseSchema,
  tarotQuotaResponseSchema,
} from '@orlavo/shared-types/tarot';
import type { z } from 'zod';
import { getErrorStatus } from '@/core/failure';
import { ApiError, apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';
import { paidCommand } from '@/services/paid-command';

/**
 * The shape before parsing, so callers may leave out what the schema fills in.
 */
export type ReleaseRequest = z.input<typeof releaseTarotUsageOperationRequestSchema>;

// Their screens say in their own words what went wrong.
const QUIET = { skipGlobalErrorToast: true };
const get = (path: string) => apiGet(buildApiUrl(`/chat/tarot${path}`), QUIET);
const post = (path: string, body: object) => apiPost(buildApiUrl(`/chat/tarot${path}`), body, QUIET);

export const loadTarotQuota = async (): Promise<TarotQuotaResponse> =>
  tarotQuotaResponseSchema.parse(await get('/quota'));

export const loadTarotCreditPacks = async (): Promise<TarotCreditPackListResponse> =>
  lenient(tarotCreditPackListResponseSchema).parse(await get('/credit-packs'));

/**
 * An answer that fails its schema throws here, inside the paid command, although the server may
 * have taken the coins by then.
 */
const orderPack = async (request: CreateTarotPackOrderRequest): Promise<TarotPackOrderResponse> =>
  tarotPackOrderResponseSchema.parse(
    await post('/pack-orders', createTarotPackOrderRequestSchema.parse(request)),
  );

const packOrder = paidCommand({
  name: 'tarot-pack',
  schema: createTarotPackOrderRequestSchema,
  // Whatever its version: a pack whose price has changed meanwhile may be paid for already.
  subject: ({ packCode }) => packCode,
  send: orderPack,
  openCodes: ['TAROT_PURCHASE_IN_PROGRESS'],
});
/**
 * Lets callers tell a refused purchase from one whose outcome is unknown.
 */
export const isPackRefusal = packOrder.isRefusal;

/** Buys a pack. After an unknown outcome, the next call settles that purchase instead of paying again. */
export async function buyTarotPack(
  pack: Pick<CreateTarotPackOrderRequest, 'packCode' | 'packVersion'>,
): Promise<TarotPackOrderResponse> {
  const result = await packOrder.run(pack);
  if (result.outcome !== 'answered') throw result.error;
  const { idempotentReplay, status, quota } = result.answer;
  // Its readings came, and have been used since: the user wants more.
  const isUsedUp = idempotentReplay && status === 'completed' && !quota.canStart;
  // The old purchase has just been settled, so the repeated call places a new order. All three
  // conditions are needed: without the replay check, a fresh order that leaves no reading to start
  // would be followed by another payment.
  return isUsedUp ? buyTarotPack(pack) : result.answer;
}

export const reserveTarotUsage = async (request: z.input<typeof createTarotUsageOperationRequestSchema>) =>
  createTarotUsageOperationResponseSchema.parse(
    await post('/usage-operations', createTarotUsageOperationRequestSchema.parse(request)),
  );

/**
 * The id goes through apiPath, which encodes it: 'a/b' becomes a%2Fb and can't add a segment to
 * the path.
 */
export const releaseTarotUsage = async (operationId: string, request: ReleaseRequest) =>
  releaseTarotUsageOperationResponseSchema.parse(
    await post(
      apiPath`/usage-operations/${operationId}/release`,
      releaseTarotUsageOperationRequestSchema.parse(request),
    ),
  );

export async function loadTarotPackOrders(query: z.input<typeof listTarotPackOrdersQuerySchema>) {
  const { usageStatus, limit, cursor, includeDisplayOrderNo } = listTarotPackOrdersQuerySchema.parse(query);
  // An absent cursor is left out altogether, because URLSearchParams would write it as the text
  // "undefined".
  const page = { usageStatus, limit: String(limit), ...(cursor && { cursor }) };
  const load = async (parameters: Record<string, string>) =>
    lenient(listTarotPackOrdersResponseSchema).parse(
      await get(`/pack-orders?${new URLSearchParams(parameters)}`),
    );
  if (!includeDisplayOrderNo) return load(page);
  try {
    // The await keeps a rejection inside this try; a bare return would let it pass the catch.
    return await load({ ...page, includeDisplayOrderNo: 'true' });
  } catch (error) {
    // An older server doesn't know that parameter.
    if (getErrorStatus(error) === 400) return load(page);
    // Other failures, such as a 500, say nothing about the parameter, so they aren't tried again
    // without it.
    throw error;
  }
}

/**
 * Gives undefined for errors that aren't from the API and for bodies of another shape, so callers
 * need no try of their own.
 */
export const getTarotBillingError = (error: unknown) =>
  error instanceof ApiError ? tarotBillingErrorResponseSchema.safeParse(error.data).data : undefined;
