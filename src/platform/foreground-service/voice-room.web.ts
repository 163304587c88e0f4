/*
 * Keeps at most one run of heartbeats for the page, in a variable that start and stop share. A
 * repeated start with equal interval and address leaves the socket open; otherwise the old run
 * ends before the next begins.
 */
import { sendHeartbeats } from './heartbeats.web';
import type { VoiceRoomForegroundServiceOptions, VoiceRoomHeartbeat } from './types';

let running: { heartbeat: VoiceRoomHeartbeat; stop(): void } | undefined;

const isSame = (one: VoiceRoomHeartbeat, other: VoiceRoomHeartbeat) =>
  one.intervalMs === other.intervalMs && one.websocketUrl === other.websocketUrl;

export const hasVoiceRoomForegroundService = (): boolean => true;

export async function startVoiceRoomForegroundService({ heartbeat }: VoiceRoomForegroundServiceOptions) {
  const next = heartbeat?.enabled ? heartbeat : undefined;
  if (next && running && isSame(next, running.heartbeat)) return;
  running?.stop();
  // Without an enabled heartbeat this becomes undefined, so such a start works as a stop.
  running = next && { heartbeat: next, stop: sendHeartbeats(next) };
}

export async function stopVoiceRoomForegroundService() {
  running?.stop();
  running = undefined;
}

export async function setVoiceRoomNotificationChannelName(_name: string) {}
