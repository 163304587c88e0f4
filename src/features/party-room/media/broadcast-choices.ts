import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';

export interface BroadcastChoices {
  isCameraOn: boolean;
  isMicrophoneMuted: boolean;
}

export const EVERYTHING_ON: BroadcastChoices = { isCameraOn: true, isMicrophoneMuted: false };

/** A reopened room is another opening. */
const openingOf = ({ snapshot: { room } }: VoiceRoomJoinEnvelope) => `${room.roomId}:${room.createdAt}`;

/**
 * What the host has switched off stays off when the connection is made anew: nobody goes live again without touching
 * anything. It is forgotten with the room.
 */
export function createBroadcastChoices() {
  let opening: string | null = null;
  let choices = EVERYTHING_ON;

  function follow(next: string | null) {
    if (next === opening) return;
    opening = next;
    choices = EVERYTHING_ON;
  }

  useVoiceRoomRuntimeStore.subscribe(({ activeEnvelope }) => {
    follow(activeEnvelope && openingOf(activeEnvelope));
  });

  return {
    of(envelope: VoiceRoomJoinEnvelope): BroadcastChoices {
      follow(openingOf(envelope));
      return choices;
    },
    remember(choice: Partial<BroadcastChoices>): void {
      choices = { ...choices, ...choice };
    },
  };
}
