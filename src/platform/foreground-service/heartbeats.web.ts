import { mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import { systemClock } from '@/core/time/clock';
import { appI18n } from '@/i18n';
import { newUuid } from '../ids';
import type { VoiceRoomHeartbeat } from './types';

/** Over a socket of its own, opened again at the next heartbeat after a loss. Gives back its own end. */
export function sendHeartbeats({ intervalMs, roomId, websocketUrl }: VoiceRoomHeartbeat): () => void {
  let socket: WebSocket;

  function send() {
    socket.send(
      JSON.stringify({
        stream: 'command',
        type: 'voice-room.command.heartbeat',
        commandId: newUuid(),
        roomId,
        payload: { captionLanguage: mapLocaleToLiveCaptionLanguage(appI18n.language) },
      }),
    );
  }

  function open() {
    socket = new WebSocket(websocketUrl);
    socket.onopen = send;
  }

  open();
  const stop = systemClock.every(intervalMs, () => {
    if (socket.readyState === WebSocket.OPEN) send();
    else if (socket.readyState === WebSocket.CLOSED) open();
  });
  return () => {
    stop();
    // A browser logs an error when a socket is closed before it has opened.
    if (socket.readyState === WebSocket.CONNECTING) socket.onopen = () => socket.close();
    else socket.close();
  };
}
