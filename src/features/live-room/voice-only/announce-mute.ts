import type { Clock } from '@/core/time/clock';
import type { callNativeAPI } from '@/features/live-kit/calls/call-native-api';
import { encodeLiveRoomModeration } from '../hosting/controls/moderation-message';

const VOICE_ROOM_MODERATION_BUSINESS_ID = 'orlavo.voice-room-moderation';
const WAITS_MS = [0, 400, 1200];

interface Mute {
  liveID: string;
  userID: string;
  muted: boolean;
}

interface AnnouncePorts {
  clock: Clock;
  call: typeof callNativeAPI;
}

/**
 * Tells the room whom its host keeps from writing, and so from the seats. The last such message decides for whoever it
 * is about, so that one which is lost would leave them muted: this throws unless it was sent.
 */
export async function announceMute({ liveID, userID, muted }: Mute, { clock, call }: AnnouncePorts) {
  for (const wait of WAITS_MS) {
    await clock.wait(wait);
    const { success } = await call('sendCustomMessage', {
      liveID,
      businessID: VOICE_ROOM_MODERATION_BUSINESS_ID,
      data: encodeLiveRoomModeration({ liveID, userID, muted, sentAt: clock.now() }),
    });
    if (success) return;
  }
  throw new Error('VOICE_MODERATION_NOT_SENT');
}
