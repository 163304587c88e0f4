/** The request header in which a client says what it can deal with. */
export const VOICE_ROOM_CAPABILITY_HEADER = 'X-Voice-Room-Capability';

/** Neither video rooms nor the group chat. */
export const VOICE_ROOM_LEGACY_CAPABILITY_VERSION = 1;
export const VOICE_ROOM_VIDEO_CAPABILITY_VERSION = 2;
export const VOICE_ROOM_TENCENT_CAPABILITY_VERSION = 3;

export type VoiceRoomCapabilityVersion =
  | typeof VOICE_ROOM_LEGACY_CAPABILITY_VERSION
  | typeof VOICE_ROOM_VIDEO_CAPABILITY_VERSION
  | typeof VOICE_ROOM_TENCENT_CAPABILITY_VERSION;

export function parseVoiceRoomCapabilityVersion(
  value: number | string | null | undefined,
): VoiceRoomCapabilityVersion {
  const known = [VOICE_ROOM_TENCENT_CAPABILITY_VERSION, VOICE_ROOM_VIDEO_CAPABILITY_VERSION] as const;
  return (
    known.find((version) => value === version || value === `${version}`) ??
    VOICE_ROOM_LEGACY_CAPABILITY_VERSION
  );
}
