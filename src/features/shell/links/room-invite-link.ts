import { parseSystemUrl } from './system-url';

interface VoiceRoomInviteParams {
  roomId: string;
  seatIndex: string | null;
}

export function getVoiceRoomInviteParams(link: string): VoiceRoomInviteParams | null {
  const url = parseSystemUrl(link);
  if (!url) return null;
  const { host, path, params } = url;
  if (path === 'deeplink') {
    const invite = parseVoiceRoomInviteRoute(params.get('g'));
    if (invite) return invite;
  }

  const target = host || path;
  if (target !== 'party-room' && target !== 'video-room') return null;
  const roomId = params.get('roomId')?.trim();
  if (!roomId) return null;
  // A video room has no seats to offer.
  const seatIndex = target === 'party-room' ? params.get('seatIndex')?.trim() : null;
  return { roomId, seatIndex: seatIndex || null };
}

// "room/<id>", "room/<id>/seat/<index>" or "video-room/<id>".
export function parseVoiceRoomInviteRoute(route: string | null): VoiceRoomInviteParams | null {
  const [kind, roomId, place, seatIndex] = (route ?? '')
    .split('/')
    .map((part) => part.trim())
    .filter(Boolean);
  if (!roomId || (kind !== 'room' && kind !== 'video-room')) return null;
  return { roomId, seatIndex: (kind === 'room' && place === 'seat' && seatIndex) || null };
}
