/*
 * Shows the user's own hearts at once, sends them to the room in batches, and ends the bursts of
 * each sender after a while. The batch lives in a ref, so presses cause no render here. The bursts
 * come from the runtime store and are removed there again.
 */
import { useEffect, useRef } from 'react';
import type { LiveRoomEngagementLayerHandle } from '../frame/LiveRoomEngagementLayer';
import { sendVoiceRoomLikes } from '../realtime/voice-room-realtime';
import { clearVoiceRoomLikeBurst } from '../runtime/audience';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';

/** Quick presses travel together. */
const GATHER_MS = 400;
export const HEARTS_SHOWN_MS = 2000;

export function useRoomHearts(roomId: string) {
  const layer = useRef<LiveRoomEngagementLayerHandle>(null);
  const pending = useRef<{ count: number; send: () => void }>(null);

  // What was pressed last still goes out when the user leaves.
  useEffect(() => () => pending.current?.send(), []);

  function sendHeart() {
    layer.current?.incrementLocalGift();
    // The first press starts the wait and later ones don't extend it: presses at 0, 100 and 390 ms
    // leave together at 400 ms as a count of 3.
    if (pending.current) {
      pending.current.count += 1;
      return;
    }
    const timer = setTimeout(() => gathered.send(), GATHER_MS);
    const gathered = {
      count: 1,
      send() {
        // The cleanup on unmount may come here before the timer does; without this the same hearts
        // would go out twice.
        clearTimeout(timer);
        pending.current = null;
        sendVoiceRoomLikes(roomId, gathered.count);
      },
    };
    pending.current = gathered;
  }

  return { layer, likeBursts: usePassingLikeBursts(), sendHeart };
}

/** A sender's hearts go when no more have come from them for a while. */
function usePassingLikeBursts() {
  const likeBursts = useVoiceRoomRuntimeStore((state) => state.likeBursts);
  const ends = useRef(new Map<string, { key: number; timer: ReturnType<typeof setTimeout> }>());

  useEffect(() => {
    for (const { senderUserId, presentationKey: key } of likeBursts) {
      const held = ends.current.get(senderUserId);
      // The same key is the same burst, so its timer runs on. A new key starts the two seconds
      // again.
      if (held?.key === key) continue;
      clearTimeout(held?.timer);
      const timer = setTimeout(() => {
        ends.current.delete(senderUserId);
        clearVoiceRoomLikeBurst(senderUserId);
      }, HEARTS_SHOWN_MS);
      ends.current.set(senderUserId, { key, timer });
    }
  }, [likeBursts]);

  useEffect(() => {
    const { current } = ends;
    return () => {
      for (const { timer } of current.values()) clearTimeout(timer);
      current.clear();
    };
  }, []);

  return likeBursts;
}
