import { parseSeatIndex, publishVoiceRoomInviteIntent } from '@/features/voice-live/public/room-invite';
import { buildCurrentRoutePath } from './current-path';
import { getBusinessLiveRoomPath } from './live-room-link';
import { getVoiceRoomInviteParams } from './room-invite-link';

// The router would take the host for the first part of the path.
const APP_ADDRESS = /^orlavo:\/\/app(?:\/|$|(?=\?))/;

export interface SystemLink {
  // Whether the link launched the app.
  initial: boolean;
  path: string;
}

// Every link that the system hands to the app passes here before it is routed.
export function redirectSystemPath({ initial, path }: SystemLink): string {
  const liveRoomPath = getBusinessLiveRoomPath(path);
  if (liveRoomPath) return liveRoomPath;

  const invite = getVoiceRoomInviteParams(path);
  if (!invite) return path.replace(APP_ADDRESS, '/');

  if (!initial) {
    publishVoiceRoomInviteIntent({ roomId: invite.roomId, seatIndex: parseSeatIndex(invite.seatIndex) });
    return buildCurrentRoutePath();
  }
  const params = new URLSearchParams({ voiceRoomInviteRoomId: invite.roomId });
  if (invite.seatIndex) params.set('voiceRoomInviteSeatIndex', invite.seatIndex);
  return `/?${params}`;
}
