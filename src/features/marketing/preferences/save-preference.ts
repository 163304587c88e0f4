/*
 * Writes a channel's choice into the cached preferences before the server is asked, then replaces
 * it with the server's answer or puts the earlier preference back. Running saves are shared per
 * client, owner and channel, so a second call joins the first. The account can change while the
 * update is awaited, so ownership is checked again before each later write to the cache.
 */
import type {
  MarketingChannel,
  MarketingPreference,
  MarketingPreferencesResponse,
  UpdateMarketingPreference,
} from '@orlavo/shared-types/marketing';
import type { QueryClient } from '@tanstack/react-query';
import { clearMarketingContent, homeBannersOf } from '../content/clear-content';
import { newMarketingRequestId } from '../content/marketing.service';
import { marketingKeys } from '../content/marketing-keys';
import { marketingPreference } from '../content/marketing-rules';
import { singleFlights } from '../content/single-flights';

export interface PreferenceSave {
  client: QueryClient;
  userId: string;
  owner: string;
  getOwner(): string;
  channel: MarketingChannel;
  enabled: boolean;
  update(channel: MarketingChannel, change: UpdateMarketingPreference): Promise<MarketingPreferencesResponse>;
}

/**
 * The weak key means this map alone doesn't keep a client alive.
 */
const saves = new WeakMap<QueryClient, ReturnType<typeof singleFlights<void>>>();

/** Shows the choice at once, and takes it back if the server doesn't. A channel is saved once at a time. */
export function saveMarketingPreference(request: PreferenceSave): Promise<void> {
  const join = saves.get(request.client) ?? singleFlights<void>();
  saves.set(request.client, join);
  return join(`${request.owner}:${request.channel}`, () => save(request));
}

async function save({ client, userId, owner, getOwner, channel, enabled, update }: PreferenceSave) {
  const isCurrent = () => getOwner() === owner;
  if (!isCurrent()) return;
  const queryKey = marketingKeys.preferences(userId);
  const cached = () => client.getQueryData<MarketingPreferencesResponse>(queryKey)?.preferences ?? [];
  // Replaces the channel's entry in place, or appends it if there is none: an empty cache becomes
  // a list of one.
  function write(preference: MarketingPreference) {
    const all = cached().map((each) => (each.channel === channel ? preference : each));
    client.setQueryData(queryKey, { preferences: all.includes(preference) ? all : [...all, preference] });
  }

  // Has to be read before the write below, as it is both the value to go back to and the source of
  // expectedVersion.
  const previous = marketingPreference(cached(), channel);
  // A fetch already under way could otherwise land after the write and show the old choice again.
  void client.cancelQueries({ queryKey });
  write({ ...previous, enabled });
  clearMarketingContent(client, userId);
  try {
    const change = { enabled, expectedVersion: previous.version, requestId: newMarketingRequestId() };
    const { preferences } = await update(channel, change);
    // Takes this channel alone from the answer, so the others keep what the cache holds.
    if (isCurrent()) write(marketingPreference(preferences, channel));
  } catch (error) {
    if (isCurrent()) {
      write(previous);
      void client.invalidateQueries({ queryKey });
    }
    // Lets the caller see the failure, after the cleanup in finally has run.
    throw error;
  } finally {
    if (isCurrent()) {
      clearMarketingContent(client, userId);
      void client.invalidateQueries({ queryKey: marketingKeys.contentRoot(userId) });
      void client.invalidateQueries(homeBannersOf(userId));
    }
  }
}
