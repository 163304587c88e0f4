/*
 * Decides whether a channel is on, which items are still valid and whether a fetched list may be
 * trusted to be current. Validity rests on expiry, which the item filters share.
 */
import type {
  MarketingChannel,
  MarketingContentItem,
  MarketingPreference,
} from '@orlavo/shared-types/marketing';
import type { FetchStatus, QueryStatus } from '@tanstack/react-query';
import { toDeviceClock } from '@/core/time/server-time';

/** A channel is on until the server says otherwise. */
export const marketingPreference = (
  preferences: readonly MarketingPreference[] | undefined,
  channel: MarketingChannel,
): MarketingPreference =>
  preferences?.find((each) => each.channel === channel) ?? {
    channel,
    enabled: true,
    version: 0,
    updatedAt: null,
  };

/**
 * Converted to the device's clock to compare with Date.now(); an item without an expiry never runs
 * out.
 */
export const expiryOf = ({ expiresAt }: MarketingContentItem): number =>
  expiresAt ? toDeviceClock(expiresAt) : Number.POSITIVE_INFINITY;

/**
 * With an expiry of 5000 an item is active at 4999 and no longer at 5000.
 */
export const isActive = (item: MarketingContentItem, now = Date.now()): boolean => expiryOf(item) > now;

/** What hasn't expired, each delivery once. */
export const activeMarketingItems = (items: readonly MarketingContentItem[], now = Date.now()) =>
  items
    .filter((item) => isActive(item, now))
    .filter(
      (item, index, all) => all.findIndex(({ deliveryId }) => deliveryId === item.deliveryId) === index,
    );

interface ContentState {
  online: boolean;
  status: QueryStatus;
  fetchStatus: FetchStatus;
  fetchedAfterMount: boolean;
}

/**
 * A refetch in progress keeps the list visible; a paused one doesn't, as it's waiting for the
 * network.
 */
export const isMarketingContentFresh = ({ online, status, fetchStatus, fetchedAfterMount }: ContentState) =>
  online && status === 'success' && fetchStatus !== 'paused' && fetchedAfterMount;
