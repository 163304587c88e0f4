/*
 * Keeps a WebSocket open for the owner present at the time of subscribing and hands content
 * announcements to the listener. Each socket authenticates on opening and counts as usable once
 * the server says ready. An error, a close or a slow handshake leads through reconnect, which
 * drops the socket and waits before the next attempt.
 */
import {
  type MarketingUpdateChannel,
  marketingUpdateServerMessageSchema,
} from '@orlavo/shared-types/marketing';
import { buildApiWebSocketUrl } from '@/core/addresses/server-address';
import { systemClock } from '@/core/time/clock';
import { currentMarketingOwner, getAccessToken } from '../content/owner';

const HANDSHAKE_MS = 10_000;
const FIRST_WAIT_MS = 1000;
const LONGEST_WAIT_MS = 30_000;

/**
 * Turns a frame that isn't text, JSON or a known message into null, so it is ignored and the
 * socket stays open.
 */
function readMessage(frame: unknown) {
  try {
    return typeof frame === 'string' ? marketingUpdateServerMessageSchema.parse(JSON.parse(frame)) : null;
  } catch {
    return null;
  }
}

/** Tells of new content; without a channel whenever a socket is ready, as anything may have come meanwhile. */
export function subscribeMarketingUpdates(listener: (channel?: MarketingUpdateChannel) => void): () => void {
  const owner = currentMarketingOwner();
  let socket: WebSocket | null = null;
  let attempt = 0;
  // The handshake's limit, or the wait for the next attempt.
  let cancelTimer = () => {};

  function after(milliseconds: number, run: () => void) {
    cancelTimer = systemClock.at(systemClock.now() + milliseconds, run);
  }

  function detach() {
    cancelTimer();
    if (!socket) return;
    // The handlers go before close, as onclose would otherwise start a reconnect after a wanted
    // end.
    Object.assign(socket, { onopen: null, onmessage: null, onerror: null, onclose: null }).close();
    socket = null;
  }

  function reconnect() {
    detach();
    // The wait doubles with each failure: 1, 2, 4, 8 and 16 seconds, then 30, where doubling would
    // give 32.
    if (owner === currentMarketingOwner())
      after(Math.min(LONGEST_WAIT_MS, FIRST_WAIT_MS * 2 ** attempt++), connect);
  }

  function connect() {
    const token = getAccessToken();
    if (!token || owner !== currentMarketingOwner()) return;
    try {
      socket = new WebSocket(buildApiWebSocketUrl('/marketing/updates/ws'));
    } catch {
      return reconnect();
    }
    let isReady = false;
    // Runs on past the opening of the socket, until ready arrives.
    after(HANDSHAKE_MS, reconnect);
    socket.onopen = () => socket?.send(JSON.stringify({ type: 'authenticate', token }));
    socket.onerror = reconnect;
    socket.onclose = reconnect;
    socket.onmessage = ({ data }) => {
      const message = owner === currentMarketingOwner() ? readMessage(data) : null;
      if (message?.type === 'content_available' && isReady) listener(message.channel);
      if (message?.type !== 'ready' || isReady) return;
      isReady = true;
      // Reset here and not in onopen, so a server that accepts sockets but doesn't get ready still
      // meets growing waits.
      attempt = 0;
      cancelTimer();
      listener();
    };
  }

  connect();
  return detach;
}
