import { systemClock } from '@/core/time/clock';
import { watchLiveEnd } from '../screen/watch-live-end';
import type { HostNotice } from './sdk/hosted-room';
import { watchRoomConnection } from './sdk/watch-connection';
import { watchForeground } from './sdk/watch-foreground';
import type { LiveRoomHostSync } from './server/create-live-room-host-sync';
import type { LiveRoomIdentity } from './server/live-room-flow';

const SYNC_EVERY_MS = 15_000;

/** Keeps the server informed of a room, and learns from the SDK when it is over. Gives back its own end. */
export function attendRoom(
  accountId: string,
  room: LiveRoomIdentity,
  sync: LiveRoomHostSync,
  onEnded: (notice: HostNotice) => void,
): () => void {
  sync.setActive(true);
  void sync.tick();
  const stops = [
    systemClock.every(SYNC_EVERY_MS, () => void sync.tick()),
    watchForeground(() => void sync.tick('foreground')),
    watchRoomConnection(accountId, room, (state) => sync.onSdkConnection(state)),
    watchLiveEnd(room.binding.providerRoomId, onEnded),
  ];
  return () => {
    for (const stop of stops) stop();
    sync.setActive(false);
  };
}
