import type { ConsultationEndResponse } from '@orlavo/shared-types/billing';
import type {
  RealtimeCallCaptionLanguage,
  RealtimeCallInvitationWithSession,
} from '@orlavo/shared-types/realtime-call';
import type { Clock } from '@/core/time/clock';
import type { HangUps } from '../hang-up/create-hang-ups';
import type { MicrophoneFailure } from '../media/realtime-call-permission';
import type { TencentRtcService } from '../media/TencentRtcService';
import type * as telemetry from '../reporting/realtime-call-analytics.service';
import type * as service from '../server/realtime-call.service';
import type { RealtimeCallSummaryTarget } from '../summary/realtimeCallSummaryRoute';
import type { CallAction, CallSessionState } from './state';

export interface CallRoute {
  action: CallAction;
  sessionId: string | null;
}

export interface CallEnd {
  /** They have hung up themselves. */
  isOwnEnd: boolean;
  /** Null where it couldn't be had. */
  settlement: ConsultationEndResponse | null;
  call: CallSessionState;
}

export interface CallDependencies {
  userId: string;
  clock: Clock;
  service: typeof service;
  hangUps: Pick<HangUps, 'hangUp' | 'ensureHeard'>;
  telemetry: typeof telemetry;
  /** This call's own, and never used for another. */
  media: TencentRtcService;
  getCaptionLanguage(): RealtimeCallCaptionLanguage;
  consumeJoinPayload(sessionId: string): RealtimeCallInvitationWithSession | null;
  ensureMicrophone(): Promise<void>;
  readMicrophoneFailure(error: unknown): MicrophoneFailure | undefined;
  /** Coins have moved for good. */
  onSettled(): void;
  /** The media are released. The summary takes the room's place, if one is due. */
  onEnded(summary: RealtimeCallSummaryTarget | null): void;
  /** For whoever gets no summary: the room has gone without a word. */
  tellHowItEnded(end: CallEnd): void;
  logRoomDebugEvent(event: string, fields: object): void;
}
