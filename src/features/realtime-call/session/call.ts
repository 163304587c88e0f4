import type { RealtimeCallSession } from '@orlavo/shared-types/realtime-call';
import { getErrorMessage } from '@/core/failure';
import type { CallCaptions } from '../captions/CallCaptions';
import type { CallDependencies } from './dependencies';
import type { EndSessionOptions } from './settle';
import type { CallFailure, CallSessionState } from './state';

/** What the parts of one call know of it. */
export interface Call {
  readonly dependencies: CallDependencies;
  readonly captions: CallCaptions;
  readonly state: CallSessionState;
  /** Checked after every wait. */
  readonly isLive: boolean;
  publish(changes: Partial<CallSessionState>): void;
  /** Takes in any answer that is the session. Tells whether the other side has entered the room. */
  applySession(session: RealtimeCallSession): boolean;
  failSession(error: unknown, failure: CallFailure): void;
  followServerEnd(reason: string): void;
  endSessionLocally(notifyBackend: boolean, options?: EndSessionOptions): Promise<void>;
}

export const toErrorMessage = (error: unknown) =>
  getErrorMessage(error).trim() || 'Unable to connect the realtime call.';
