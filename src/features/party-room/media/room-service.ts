import {
  startVoiceRoomForegroundService,
  stopVoiceRoomForegroundService,
} from '@/platform/foreground-service/voice-room';
import type { VoiceRoomBackgroundHeartbeat } from './rtc-driver';

/** Nobody waits for the service: the room goes on without it. */
function runVoiceRoomForegroundServiceTask(task: Promise<void>) {
  task.catch((error) =>
    console.warn('[voice-room][foreground-service] Failed to update foreground service.', error),
  );
}

interface RoomService {
  heartbeat: VoiceRoomBackgroundHeartbeat | null;
  microphoneActive: boolean;
  roomTitle: string;
}

/** Starts the service that keeps a room alive in the background, or tells it what has changed. */
export const updateRoomService = ({ heartbeat, ...room }: RoomService): void =>
  runVoiceRoomForegroundServiceTask(
    startVoiceRoomForegroundService({ ...room, heartbeat: heartbeat && { ...heartbeat, enabled: true } }),
  );

export const stopRoomService = (): void =>
  runVoiceRoomForegroundServiceTask(stopVoiceRoomForegroundService());

export const isSameHeartbeat = (
  one: VoiceRoomBackgroundHeartbeat | null,
  other: VoiceRoomBackgroundHeartbeat | null,
): boolean =>
  one?.intervalMs === other?.intervalMs &&
  one?.roomId === other?.roomId &&
  one?.websocketUrl === other?.websocketUrl;
