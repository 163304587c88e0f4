/*
 * Builds the app's one set of room sockets from the system clock, the signed-in session, the
 * platform's WebSocket and the caption settings, and exports its service and its commands
 * separately. The socket's address is built from the room and the token.
 */
import { buildApiWebSocketUrl } from '@/core/addresses/server-address';
import { systemClock } from '@/core/time/clock';
import { useAuthStore } from '@/store/auth.store';
import { getPartyCaptionRequest, subscribePartyCaptionLanguage } from '../../media/captions/caption-request';
import { createRoomRealtime } from './create-room-realtime';

/** Holds the access token: never log it. */
export const getVoiceRoomRealtimeUrl = (roomId: string, token: string): string =>
  buildApiWebSocketUrl('/voice-rooms/realtime/ws', { roomId, token });

const realtime = createRoomRealtime({
  clock: systemClock,
  // Reads the store at each call, so a socket opened after the token was renewed gets the new one.
  // Undefined when there is no session.
  getAccessToken: () => useAuthStore.getState().authSession?.accessToken,
  openSocket: (roomId, accessToken) => new WebSocket(getVoiceRoomRealtimeUrl(roomId, accessToken)),
  getCaptionRequest: getPartyCaptionRequest,
  subscribeCaptionLanguage: subscribePartyCaptionLanguage,
});

export const voiceRoomRealtimeService = realtime.service;
export const { sendVoiceRoomLikes, sendVoiceRoomLeave, sendVoiceRoomClearChat, sendVoiceRoomHeartbeat } =
  realtime;
