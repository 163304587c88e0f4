/*
 * Shows each pressed heart on the layer at once, but counts the presses and sends them to the room
 * as one number.
 */
import { useEffect, useRef } from 'react';
import { sendVoiceRoomLikes } from '../../server/socket/voice-room-realtime';
import type { LiveRoomEngagementLayerHandle } from './LiveRoomEngagementLayer';

/** Quick presses travel together. */
const GATHER_MS = 400;

export function useRoomHearts(roomId: string) {
  const layer = useRef<LiveRoomEngagementLayerHandle>(null);
  const pending = useRef<{ count: number; send: () => void }>(null);

  // What was pressed last still goes out when the user leaves.
  useEffect(() => () => pending.current?.send(), []);

  function sendHeart() {
    layer.current?.incrementLocalGift();
    if (pending.current) {
      pending.current.count += 1;
      return;
    }
    // The wait starts with the first press and later ones don't extend it: presses at 0, 100 and
    // 300 ms leave as a count of 3 at 400.
    const timer = setTimeout(() => gathered.send(), GATHER_MS);
    const gathered = {
      count: 1,
      send() {
        // Leaving may send before the timer fires, and the same presses must not go out twice.
        clearTimeout(timer);
        pending.current = null;
        sendVoiceRoomLikes(roomId, gathered.count);
      },
    };
    pending.current = gathered;
  }

  return { layer, sendHeart };
}
