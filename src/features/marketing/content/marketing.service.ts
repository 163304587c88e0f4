/*
 * Carries marketing's requests to the server and its answers back. Bodies are parsed by the shared
 * schemas before they're sent and answers before they're returned, so either kind of mismatch
 * rejects the call instead of spreading. Loaded lists also pass through the local click record,
 * which may know of reads that the server doesn't.
 */
import {
  type MarketingChannel,
  type MarketingContentChannel,
  type MarketingContentEvent,
  type MarketingContentItem,
  type MarketingInAppClaimRequest,
  marketingContentEventResponseSchema,
  marketingContentEventSchema,
  marketingContentListResponseSchema,
  marketingContentLookupResponseSchema,
  marketingInAppClaimRequestSchema,
  marketingInAppClaimResponseSchema,
  marketingPopupClaimRequestSchema,
  marketingPopupClaimResponseSchema,
  marketingPreferencesResponseSchema,
  type UpdateMarketingPreference,
  updateMarketingPreferenceSchema,
} from '@orlavo/shared-types/marketing';
import { type ApiRequestOptions, apiGet, apiPatch, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';
import { applyMarketingClickedReads } from './clicked-items';
import { currentMarketingOwner } from './owner';

const QUIET = { skipGlobalErrorToast: true };

const get = (path: string) => apiGet(buildApiUrl(`/marketing${path}`), QUIET);
/**
 * QUIET is spread last, so a caller's options can't bring the global error toast back.
 */
const post = (path: string, body: unknown, options?: ApiRequestOptions) =>
  apiPost(buildApiUrl(`/marketing${path}`), body, { ...options, ...QUIET });

/**
 * In base 36 a fraction reads like '0.i', which is 0.5, and the slice drops the '0.'. Letters
 * occur as well as digits.
 */
export const randomDigits = () => Math.random().toString(36).slice(2);

/**
 * The time alone would repeat within a millisecond; the random tail tells such ids apart.
 */
export const newMarketingRequestId = () => `marketing-${Date.now().toString(36)}-${randomDigits()}`;

export const loadMarketingPreferences = async () =>
  marketingPreferencesResponseSchema.parse(await get('/preferences'));

export async function updateMarketingPreference(
  channel: MarketingChannel,
  change: UpdateMarketingPreference,
  options?: ApiRequestOptions,
) {
  const url = buildApiUrl(`/marketing/preferences/${channel}`);
  const body = updateMarketingPreferenceSchema.parse(change);
  return marketingPreferencesResponseSchema.parse(await apiPatch(url, body, { ...options, ...QUIET }));
}

/** An opened inbox item stays read, also while its click is still on the way. */
export async function loadMarketingContent(channel: MarketingContentChannel) {
  // Noted before the request. If the click record belongs to another owner when the answer comes,
  // the items are returned as the server sent them.
  const owner = currentMarketingOwner();
  const { items } = lenient(marketingContentListResponseSchema).parse(
    await get(`/content?channel=${channel}`),
  );
  return applyMarketingClickedReads(items, owner);
}

export const loadMarketingContentItem = async (deliveryId: string) =>
  marketingContentLookupResponseSchema.parse(await get(apiPath`/content/${deliveryId}`)).item;

export async function claimMarketingPopup(request: { openId: string }) {
  const answer = await post('/popup/claim', marketingPopupClaimRequestSchema.parse(request));
  return marketingPopupClaimResponseSchema.parse(answer).item;
}

export async function claimMarketingInAppNotice(request: MarketingInAppClaimRequest) {
  const answer = await post('/in-app/claim', marketingInAppClaimRequestSchema.parse(request));
  return marketingInAppClaimResponseSchema.parse(answer).item;
}

/**
 * The options let a caller send its own headers, as the inbox flush does to bind a click to the
 * token it has just checked.
 */
export async function recordMarketingEvent(
  deliveryId: string,
  event: MarketingContentEvent,
  options?: ApiRequestOptions,
) {
  const answer = await post(
    apiPath`/content/${deliveryId}/events`,
    marketingContentEventSchema.parse(event),
    options,
  );
  return marketingContentEventResponseSchema.parse(answer).recorded;
}

type EventType = MarketingContentEvent['type'];
/**
 * The presentation id, where there is one, takes the place of the delivery id in the event id. A
 * click on delivery d1 is 'd1:click' each time; shown as presentation p1 it's 'p1:click', so
 * separate presentations count separately.
 */
type Shown = Pick<MarketingContentItem, 'deliveryId' | 'popupPresentationId'>;

/** The id is the same however often a thing happens, so the server counts it once. */
export const eventOf = (
  { deliveryId, popupPresentationId }: Shown,
  type: EventType,
): MarketingContentEvent => ({
  eventId: `${popupPresentationId ?? deliveryId}:${type}`,
  type,
});

/** For events that nothing waits for. */
export function reportMarketingEvent(shown: Shown, type: EventType): void {
  // The function is async, so even a body that its schema refuses ends up in this catch and not
  // with the caller.
  recordMarketingEvent(shown.deliveryId, eventOf(shown, type)).catch(() => {});
}
