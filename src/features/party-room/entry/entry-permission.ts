import type { VoiceRoomJoinEnvelope, VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import type { DeviceKind } from '@/platform/media';
import { getRoomPermission, requestRoomPermission } from '@/platform/media/permissions';
import { ensureVoiceRoomMicrophonePermission } from './microphone-permission';

interface BroadcastPermissions {
  granted: boolean;
  /** What was refused first. */
  deniedPermission: DeviceKind | null;
}

const isGranted = async (kind: DeviceKind) =>
  (await getRoomPermission(kind)) === 'granted' || (await requestRoomPermission(kind)) === 'granted';

async function request(): Promise<BroadcastPermissions> {
  for (const kind of ['camera', 'microphone'] as const) {
    if (!(await isGranted(kind))) return { granted: false, deniedPermission: kind };
  }
  return { granted: true, deniedPermission: null };
}

let running: Promise<BroadcastPermissions> | null = null;

/** Whoever asks meanwhile gets the same answer, and the user one dialog for each device. */
export function requestVideoRoomBroadcastPermissions(): Promise<BroadcastPermissions> {
  running ??= request().finally(() => {
    running = null;
  });
  return running;
}

/** What the devices must allow before somebody is in a room. Whoever only listens is never asked. */
export async function ensureLiveRoomEntryPermission(
  mediaMode: VoiceRoomMediaMode | undefined,
  rtcRole: VoiceRoomJoinEnvelope['rtcRole'],
): Promise<boolean> {
  if (rtcRole !== 'broadcaster') return true;
  return mediaMode === 'video'
    ? (await requestVideoRoomBroadcastPermissions()).granted
    : ensureVoiceRoomMicrophonePermission();
}
