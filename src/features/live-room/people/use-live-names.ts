/*
 * Collects the ids of the people in a live room and looks up a profile for each, so that views can
 * show names, ids and pictures by user id. PeopleInRoom gathers the ids and hands them up as one
 * text; the caller wires its onChange to the hook's onPeopleChange. useLiveNames joins that text
 * with ids requested one by one, runs one query per id, and has gatherNames fold the results into
 * three maps.
 */
import type { LiveStreamingProfileResponse } from '@orlavo/shared-types/live-streaming';
import { type UseQueryResult, useQueries } from '@tanstack/react-query';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { isRecord } from '@/core/is-record';
import { useLiveAudienceState } from '@/features/live-kit/audience/audience-state';
import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';
import { useBarrageState } from '@/features/live-kit/chat/use-barrage-state';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import { createLiveProfileLookup } from '@/services/live-profiles/create-profile-lookup';
import {
  getLiveUserProfiles,
  isProviderUserId,
  liveProfileKey,
} from '@/services/live-profiles/live-profiles';

const MESSAGES_READ = 100;
const FRESH_MS = 15_000;

/**
 * The id inside the sender comes first, then the message's own userID, then the sender itself,
 * which may be a bare id. The result is unchecked, so it has to go through isProviderUserId.
 */
function findSender(message: BarrageMessage): unknown {
  const { sender, userID } = message as { sender?: unknown; userID?: unknown };
  return (isRecord(sender) && sender.userID) || userID || sender;
}

interface PeopleInRoomProps {
  liveID: string;
  /** Gets their ids, in one text. */
  onChange: (people: string) => void;
}

/** Finds everybody in a room whom the user may see by name. By itself, so that a busy chat draws nothing else anew. */
export function PeopleInRoom({ liveID, onChange }: PeopleInRoomProps): null {
  const owner = useLiveListState().currentLive?.liveOwner?.userID;
  const { audienceList } = useLiveAudienceState(liveID);
  const { messageList } = useBarrageState(liveID);
  const people = useMemo(() => {
    const senders = messageList.slice(-MESSAGES_READ).map(findSender);
    const ids = [owner, ...audienceList.map(({ userID }) => userID), ...senders];
    // Sorted and joined, the same set of people gives the same text in whatever order they came,
    // so onChange isn't called again for a new message from somebody already known.
    return [...new Set(ids.filter(isProviderUserId))].sort().join(' ');
  }, [owner, audienceList, messageList]);
  useEffect(() => onChange(people), [people, onChange]);
  return null;
}

function gatherNames(results: UseQueryResult<LiveStreamingProfileResponse>[]) {
  const names: Record<string, string> = {};
  const userIds: Record<string, string> = {};
  const pictures: Record<string, string> = {};
  for (const { data } of results) {
    if (!data?.profile) continue;
    const { providerUserId, displayName, userIdDisplay, avatarUrl } = data.profile;
    if (displayName.trim()) names[providerUserId] = displayName;
    // Only digits count: "1204" is kept, "12a4" leaves no entry.
    if (userIdDisplay && /^\d+$/.test(userIdDisplay)) userIds[providerUserId] = userIdDisplay;
    if (avatarUrl) pictures[providerUserId] = avatarUrl;
  }
  return { names, userIds, pictures };
}

/** What the app calls the people of the live room that the device is in. */
export function useLiveNames(accountId: string, active: boolean) {
  const { currentLive } = useLiveListState();
  // Empty while inactive or in no room; then no profile is queried and no request is taken.
  const liveID = active ? (currentLive?.liveID ?? '') : '';
  const scope = `${accountId}:${liveID}`;

  const [requests, setRequests] = useState({ scope, ids: [] as string[] });
  // Set while rendering, so React starts over with the empty list before anything below is drawn,
  // and ids requested in an earlier room aren't looked up in this one.
  if (requests.scope !== scope) setRequests({ scope, ids: [] });
  const onRequestUserId = useCallback(
    (id: string) => {
      if (!liveID || !isProviderUserId(id)) return;
      // Returning `held` itself for a repeated id, or for a callback left from an earlier scope,
      // keeps the state as it is and draws nothing anew.
      setRequests((held) =>
        held.scope !== scope || held.ids.includes(id) ? held : { scope, ids: [...held.ids, id] },
      );
    },
    [liveID, scope],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: nobody is looked up for another account
  const lookUp = useMemo(() => createLiveProfileLookup(getLiveUserProfiles), [accountId]);
  const [present, setPresent] = useState('');
  // Splitting an empty `present` gives one empty string, which filter(Boolean) takes out.
  const people = useMemo(
    () => [...new Set([...present.split(' '), ...requests.ids])].filter(Boolean).sort(),
    [present, requests.ids],
  );
  const known = useQueries({
    queries: (liveID ? people : []).map((id) => ({
      queryKey: liveProfileKey(accountId, id),
      queryFn: ({ signal }: { signal: AbortSignal }) => lookUp(id, signal),
      staleTime: FRESH_MS,
      retry: false,
    })),
    combine: gatherNames,
  });
  return { names: { ...known, onRequestUserId }, liveID, onPeopleChange: setPresent };
}
