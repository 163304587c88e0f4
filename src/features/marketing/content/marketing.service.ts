import {
  type MarketingChannel,
  type MarketingContentChannel,
  type MarketingContentEvent,
  type MarketingContentItem,
  type MarketingPreference,
  type MarketingPreferencesResponse,
  marketingContentEventResponseSchema,
  marketingContentListResponseSchema,
  marketingPreferencesResponseSchema,
} from '@orlavo/shared-types/marketing';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';

export const loadMarketingPreferences = async () =>
  marketingPreferencesResponseSchema.parse(await apiGet(buildApiUrl('/marketing/preferences')));

export const loadMarketingContent = async (channel: MarketingContentChannel) =>
  marketingContentListResponseSchema.parse(await apiGet(buildApiUrl(`/marketing/content?channel=${channel}`)))
    .items;

export const recordMarketingEvent = async (deliveryId: string, event: MarketingContentEvent) =>
  marketingContentEventResponseSchema.parse(
    await apiPost(buildApiUrl(apiPath`/marketing/content/${deliveryId}/events`), event),
  ).recorded;

export const marketingPreference = (
  answer: MarketingPreferencesResponse | undefined,
  channel: MarketingChannel,
): MarketingPreference =>
  answer?.preferences.find((each) => each.channel === channel) ?? {
    channel,
    enabled: true,
    version: 0,
    updatedAt: null,
  };

/** What hasn't expired, each delivery once. */
export const activeMarketingItems = (items: readonly MarketingContentItem[], now = Date.now()) =>
  items
    .filter(({ expiresAt }) => !expiresAt || Date.parse(expiresAt) > now)
    .filter(
      (item, index, all) => all.findIndex(({ deliveryId }) => deliveryId === item.deliveryId) === index,
    );
