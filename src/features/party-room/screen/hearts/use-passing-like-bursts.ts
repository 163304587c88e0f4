/*
 * Hands the room's like bursts to the screen and keeps one removal timer per sender. A new key
 * restarts its sender's timer, and when that runs out the sender's burst is cleared.
 */
import { useEffect, useRef } from 'react';
import { clearVoiceRoomLikeBurst } from '../../runtime/audience';
import { useShownRoom } from '../../runtime/shown-room';

export const HEARTS_SHOWN_MS = 2000;

/** A sender's hearts go when no more have come from them for a while. */
export function usePassingLikeBursts() {
  const likeBursts = useShownRoom((state) => state.likeBursts);
  const ends = useRef(new Map<string, { key: number; timer: ReturnType<typeof setTimeout> }>());

  useEffect(() => {
    for (const { senderUserId, presentationKey: key } of likeBursts) {
      const held = ends.current.get(senderUserId);
      // The effect runs at each change of the list, so a burst already timed must keep its end
      // when another sender's likes arrive.
      if (held?.key === key) continue;
      clearTimeout(held?.timer);
      // A burst seen at 0 ms and replaced at 1500 goes at 3500, not at 2000.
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
