/*
 * Passes a room's gift events from the socket service to the presentation store, for as long as
 * the screen has focus, and draws nothing itself.
 */
import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { voiceRoomRealtimeService } from '../server/socket/voice-room-realtime';
import {
  activateLiveGiftPresentationRoom,
  deactivateLiveGiftPresentationRoom,
  recordLiveGiftPresentationEvent,
} from './presentation/presentation-store';

/** Shows the gifts of this room while its screen is in view. */
export function GiftRealtimeBridge({ roomId }: { roomId: string | null }) {
  const isInView = useIsFocused();
  useEffect(() => {
    if (!roomId || !isInView) return;
    // The room is activated before its first event can come in, and the cleanup unsubscribes
    // before it deactivates. A new roomId cleans up the old one first.
    activateLiveGiftPresentationRoom(roomId);
    const unsubscribe = voiceRoomRealtimeService.subscribeGiftEvents(roomId, (event) =>
      recordLiveGiftPresentationEvent(event),
    );
    return () => {
      unsubscribe();
      deactivateLiveGiftPresentationRoom(roomId);
    };
  }, [roomId, isInView]);
  return null;
}
