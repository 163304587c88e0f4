/*
 * Finds a name and picture for whoever wrote in the chat. The ids of peers are looked up one query
 * each, the answers are gathered into one record by user id, and the seats of the room give a
 * second record. The returned function picks from these for a single message, and gives undefined
 * when neither knows the sender and no lookup is pending.
 */
import type { LiveStreamingProfileResponse } from '@orlavo/shared-types/live-streaming';
import type { VoiceRoomSeat } from '@orlavo/shared-types/voice-room';
import { type UseQueryResult, useQueries } from '@tanstack/react-query';
import { useMemo } from 'react';
import { createLiveProfileLookup } from '@/services/live-profiles/create-profile-lookup';
import {
  getLiveUserProfiles,
  isProviderUserId,
  liveProfileKey,
} from '@/services/live-profiles/live-profiles';
import { useUserId } from '@/store/auth.store';
import { selectActiveSnapshot, type VoiceRoomChatMessage } from '../../runtime/room-state';
import { useShownRoom } from '../../runtime/shown-room';
import type { Sender } from './chat-row';

const FRESH_MS = 5 * 60_000;

const lookUp = createLiveProfileLookup(getLiveUserProfiles);

type Senders = Record<string, Sender>;

/** Stands for a name that is on its way. Whom the server doesn't know is a guest. */
const ASKED_FOR: Sender = { name: '…', avatarUrl: null };

function gatherSenders(results: UseQueryResult<LiveStreamingProfileResponse>[]) {
  const found: Senders = {};
  for (const { data } of results) {
    // An answer without a profile leaves no entry, so that person falls through to their seat or
    // the placeholder.
    if (!data?.profile) continue;
    const { providerUserId, displayName, avatarUrl } = data.profile;
    found[providerUserId] = { name: displayName, avatarUrl };
  }
  // One pending lookup keeps the placeholder for all who have no entry: with two of three
  // answered, an id that came back empty shows `…` until the third is done.
  return { found, unknown: results.some(({ isPending }) => isPending) ? ASKED_FOR : undefined };
}

function gatherSeated(seats: readonly VoiceRoomSeat[] = []) {
  const seated: Senders = {};
  for (const { userId, displayName, avatarUrl } of seats)
    if (userId && displayName) seated[userId] = { name: displayName, avatarUrl };
  return seated;
}

/** Who has written, as the server knows them. Until it has said so, whoever sits in the room is known by their seat. */
export function useSenders(messages: readonly VoiceRoomChatMessage[]) {
  const accountId = useUserId() ?? '';
  const seats = useShownRoom((state) => selectActiveSnapshot(state)?.seats);
  const seated = useMemo(() => gatherSeated(seats), [seats]);
  // The set asks once for somebody who wrote ten messages. Own messages and empty ids become `[]`,
  // which `flatMap` drops.
  const ids = new Set(
    messages.flatMap(({ sender, senderUserId }) => (sender === 'peer' && senderUserId) || []),
  );
  // Without retries a failed lookup stops being pending at once, so it doesn't hold up the
  // placeholder. `gatherSenders` lives outside the hook and so stays the same function across
  // renders.
  const { found, unknown } = useQueries({
    queries: [...ids].filter(isProviderUserId).map((id) => ({
      queryKey: liveProfileKey(accountId, id),
      queryFn: ({ signal }: { signal: AbortSignal }) => lookUp(id, signal),
      staleTime: FRESH_MS,
      retry: false,
    })),
    combine: gatherSenders,
  });
  return ({ senderUserId }: VoiceRoomChatMessage) =>
    senderUserId ? (found[senderUserId] ?? seated[senderUserId] ?? unknown) : undefined;
}
