import type { ConsultationEndResponse, ConsultationStateResponse } from '@orlavo/shared-types/billing';
import type { RealtimeCallConsultation, RealtimeCallCounterpart } from '@orlavo/shared-types/realtime-call';
import type { MicrophoneFailure } from '../media/realtime-call-permission';
import type { AudioRoute, NetworkQuality } from '../media/types';

export type CallAction = 'create' | 'join' | 'invitation';
export type CallConnectionState = 'connecting' | 'connected' | 'ending' | 'ended' | 'error';

/** Why the call isn't running: it doesn't exist, it has no microphone, or anything else. */
export type CallFailure = 'gone' | MicrophoneFailure | 'connection';

export interface CallSessionState {
  sessionId: string | null;
  connectionState: CallConnectionState;
  /** The caller is the customer. Null in a session that no invitation has opened. */
  role: 'caller' | 'callee' | null;
  counterpart: RealtimeCallCounterpart | null;
  isRemoteUserPresent: boolean;
  /** When both had entered the room, by the device's clock. */
  callStartedAtTimestamp: number | null;
  localNetworkQuality: NetworkQuality;
  remoteNetworkQuality: NetworkQuality;
  audioRoute: AudioRoute;
  isMuted: boolean;
  failure: CallFailure | null;
  /** For records. The screen words `failure` itself. */
  errorMessage: string | null;
  consultation: RealtimeCallConsultation | null;
  consultationServerNow: string | null;
  billingState: ConsultationStateResponse | null;
  lastSettlement: ConsultationEndResponse | null;
  isUpdatingCaptionEnabled: boolean;
}

export const INITIAL_CALL_STATE: CallSessionState = {
  sessionId: null,
  connectionState: 'connecting',
  role: null,
  counterpart: null,
  isRemoteUserPresent: false,
  callStartedAtTimestamp: null,
  localNetworkQuality: 'unknown',
  remoteNetworkQuality: 'unknown',
  audioRoute: 'default',
  isMuted: false,
  failure: null,
  errorMessage: null,
  consultation: null,
  consultationServerNow: null,
  billingState: null,
  lastSettlement: null,
  isUpdatingCaptionEnabled: false,
};

export const normalizeRealtimeCallSessionId = (sessionId?: string | null) => sessionId?.trim() || null;

export const isExitingConnectionState = (state: CallConnectionState) =>
  state === 'ending' || state === 'ended' || state === 'error';

export const isToggleableAudioRoute = (route: AudioRoute) =>
  route === 'default' || route === 'earpiece' || route === 'speaker';
