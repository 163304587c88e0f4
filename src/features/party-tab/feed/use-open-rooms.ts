import type { LiveRoomDiscoveryItem } from '@orlavo/shared-types/live-streaming';
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { useEffect } from 'react';
import { useLiveRoomBusinessCapabilities, useLiveRoomDiscovery } from '@/features/live-room/public/discovery';
import { openLegacyLiveRoom } from '@/features/party-room/public/open-room';
import { uniqueRooms, useVoiceRooms } from '@/features/party-room/public/room-lists';
import type { ListQuery } from '@/ui/lists/PagedList';
import { forgetClosedRooms } from './forget-closed-rooms';
import { openDiscoveredRoom } from './open-discovered-room';

/** A room of either list, as a card shows it. */
export interface OpenRoom {
  key: string;
  room: Pick<LiveRoomDiscoveryItem, 'roomId' | 'title' | 'coverUrl' | 'accessType'> & { mediaMode?: string };
  hostName: string;
  /** Null where nobody knows it. */
  hotScore: number | null;
  open: () => void;
}

interface OpenRooms {
  /** Undefined until the server has answered. */
  rooms: OpenRoom[] | undefined;
  query: ListQuery;
  /** Where the next page begins, once there is one. */
  next: { hasMore: boolean; cursor: string | null };
}

export const readSnapshot = (snapshot: VoiceRoomSnapshot): OpenRoom => {
  const { room, seats, hotScore } = snapshot;
  return {
    key: room.roomId,
    room,
    hostName: seats.find(({ userId }) => userId === room.hostUserId)?.displayName ?? '',
    hotScore,
    open: () => void openLegacyLiveRoom(room),
  };
};

const readDiscoveryItem = (item: LiveRoomDiscoveryItem): OpenRoom => ({
  key: `${item.businessDomain}:${item.roomId}`,
  room: item,
  hostName: item.host.displayName,
  hotScore: item.metrics.available ? item.metrics.hotScore : null,
  open: () => void openDiscoveredRoom(item),
});

const END = { hasMore: false, cursor: null };

/** Some users see party rooms and live rooms in one list, others party rooms alone: the server says which. */
export function useOpenRooms({ category, enabled }: { category?: string; enabled: boolean }): OpenRooms {
  useEffect(forgetClosedRooms, []);
  const capabilities = useLiveRoomBusinessCapabilities(enabled);
  const { route, canView } = capabilities.data ?? {};
  const isMixed = route === 'tencent';
  const discovery = useLiveRoomDiscovery({ enabled: enabled && isMixed && canView === true, category });
  // Without an answer, party rooms are there for everybody.
  const party = useVoiceRooms({ enabled: enabled && capabilities.isFetched && !isMixed, category });

  if (isMixed && !canView) {
    const query = { ...capabilities, error: new Error('LIVE_ROOM_UNAVAILABLE') };
    return { rooms: undefined, query, next: END };
  }
  if (isMixed) {
    const cursor = discovery.data?.pages.at(-1)?.nextCursor ?? null;
    return {
      rooms: discovery.data?.pages.flatMap(({ items }) => items.map(readDiscoveryItem)),
      query: discovery,
      next: { hasMore: cursor !== null, cursor },
    };
  }
  const last = party.data?.pages.at(-1);
  return {
    rooms: party.data && uniqueRooms(party.data.pages).map(readSnapshot),
    query: party,
    next: last ? { hasMore: last.hasMore, cursor: last.nextCursor } : END,
  };
}
