import {
  VOICE_ROOM_CAPABILITY_HEADER,
  VOICE_ROOM_TENCENT_CAPABILITY_VERSION,
} from '@orlavo/shared-types/voice-room';

/** Every call but those of the management says what this app can deal with. */
export const CAPABILITY = {
  headers: { [VOICE_ROOM_CAPABILITY_HEADER]: `${VOICE_ROOM_TENCENT_CAPABILITY_VERSION}` },
};
