import { parseSystemUrl } from './system-url';

const ENTRY_PATH = '/live-room-entry';
const LIVE_DOMAIN = 'live_streaming';
const ID = /^[A-Za-z0-9_-]{1,128}$/;

// The entry page sorts out a link without a usable room.
export function getBusinessLiveRoomPath(link: string): string | null {
  const url = parseSystemUrl(link);
  if (!url) return null;
  const { params } = url;
  const target = url.host === 'app' ? url.path : url.host;
  const parts = params.get('g')?.split('/') ?? [];
  const invited =
    parts.length === 3 && parts[0] === 'live' ? { roomId: parts[1], sessionId: parts[2] } : null;
  const isLiveDomain = params.get('businessDomain') === LIVE_DOMAIN;
  if (!invited && !isLiveDomain && target !== 'live-room') return null;

  const roomId = readId(invited ? invited.roomId : params.get('roomId'));
  if (!roomId) return ENTRY_PATH;
  if (!invited && !isLiveDomain) return `${ENTRY_PATH}?${new URLSearchParams({ roomId })}`;

  const sessionId = readId(invited ? invited.sessionId : params.get('sessionId'));
  if (!sessionId) return ENTRY_PATH;
  return `${ENTRY_PATH}?${new URLSearchParams({ roomId, businessDomain: LIVE_DOMAIN, sessionId })}`;
}

const readId = (text: string | null | undefined) => (text && ID.test(text) ? text : null);
