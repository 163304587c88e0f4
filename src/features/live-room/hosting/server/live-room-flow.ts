/*
 * Holds the error type, the room identity and the voice check that the hosting code shares.
 * Callers tell failures apart by `code`, which is also the message.
 */
import type {
  LiveRoomBinding,
  LiveRoomMediaMode,
  LiveRoomVoiceConfig,
} from '@orlavo/shared-types/live-streaming';

type LiveRoomFlowErrorCode =
  'ACCOUNT_CHANGED' | 'RECOVERY_REQUIRED' | 'INTENT_CHANGED' | 'BINDING_MISMATCH' | 'ROOM_ENDED';

export class LiveRoomFlowError extends Error {
  override readonly name = 'LiveRoomFlowError';

  constructor(readonly code: LiveRoomFlowErrorCode) {
    super(code);
  }
}

/**
 * Returning `never` lets TypeScript narrow types after a guard that calls this.
 */
export function failFlow(code: LiveRoomFlowErrorCode): never {
  throw new LiveRoomFlowError(code);
}

export interface LiveRoomIdentity {
  roomId: string;
  sessionId: string;
  operationId: string;
  binding: LiveRoomBinding;
  /** Only of voice rooms. */
  mediaMode?: LiveRoomMediaMode;
  voiceConfig?: LiveRoomVoiceConfig;
}

/** What a voice room adds. Throws when this app can't show its seats. */
export function roomMediaMetadata({
  mediaMode,
  voiceConfig,
}: {
  mediaMode?: LiveRoomMediaMode;
  voiceConfig?: LiveRoomVoiceConfig;
}): { mediaMode?: 'voice'; voiceConfig?: LiveRoomVoiceConfig } {
  // A video or missing mode gives an empty object, so spreading it adds no keys to an identity.
  if (mediaMode !== 'voice') return {};
  return voiceConfig ? { mediaMode, voiceConfig } : failFlow('BINDING_MISMATCH');
}
