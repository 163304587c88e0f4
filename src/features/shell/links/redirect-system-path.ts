import { GOOGLE_REDIRECT_PATH } from '@/services/auth/redirect-paths';
import { parseSeatIndex, publishVoiceRoomInviteIntent } from '@/store/room-invite-intent';
import { getBusinessLiveRoomPath } from './live-room-link';
import { toOpenPage } from './pages-for-links';
import { getVoiceRoomInviteParams } from './room-invite-link';
import { parseSystemUrl } from './system-url';

interface SystemLink {
  // Whether the link launched the app.
  initial: boolean;
  path: string;
  // The app itself has been at this address before, as after a reload.
  isOwn?: boolean;
}

// Every link that the system hands to the app passes here before it is routed. With null the app stays where it is.
export function redirectSystemPath({ initial, path, isOwn = false }: SystemLink): string | null {
  // Android hands the sign-in page's answer to everybody who listens for links. Only whoever opened that page reads it.
  if (parseSystemUrl(path)?.host === GOOGLE_REDIRECT_PATH) return initial ? '/' : null;

  const liveRoomPath = getBusinessLiveRoomPath(path);
  if (liveRoomPath) return liveRoomPath;

  const invite = getVoiceRoomInviteParams(path);
  if (!invite) return isOwn ? path : (toOpenPage(path) ?? (initial ? '/' : null));

  if (!initial) {
    publishVoiceRoomInviteIntent({ roomId: invite.roomId, seatIndex: parseSeatIndex(invite.seatIndex) });
    return null;
  }
  const params = new URLSearchParams({ voiceRoomInviteRoomId: invite.roomId });
  if (invite.seatIndex) params.set('voiceRoomInviteSeatIndex', invite.seatIndex);
  return `/?${params}`;
}
