import type { ConsultationEndResponse as Settlement } from '@orlavo/shared-types/billing';
import { hasConfirmedVoiceSettlement } from '../billing/billing-state';
import type { RealtimeCallSummaryTarget } from '../summary/realtimeCallSummaryRoute';
import type { CallDependencies } from './dependencies';
import { getRemoteRoomEnteredParticipant } from './participants';
import type { CallAction } from './state';

export interface EndSessionOptions {
  reason?: string;
  /** One that is known already. */
  settlement?: Settlement | null;
  beforeCleanup?(): Promise<void>;
  /** For an end that the server has made itself. */
  resolveSettlement?(): Promise<Settlement | null>;
}

interface End extends EndSessionOptions {
  action: CallAction;
  sessionId: string;
  notifyBackend: boolean;
}

const NO_SETTLEMENT = 'rtc_room_end_no_settle';

export const resolvePassiveEndSettlement = async (
  { service }: CallDependencies,
  sessionId: string,
  fallback: Settlement | null,
) =>
  hasConfirmedVoiceSettlement(fallback)
    ? fallback
    : service.getRealtimeCallSessionSummary(sessionId).catch(() => fallback);

/** The summary of a call that has ended while its customer was away, as in a reload. Never fails. */
export async function findMissedSummary(
  { service, userId }: CallDependencies,
  sessionId: string,
): Promise<RealtimeCallSummaryTarget | null> {
  try {
    const { status, participants } = await service.getRealtimeCallSession(sessionId);
    const peer = getRemoteRoomEnteredParticipant(participants, userId);
    if (status !== 'ended' || !peer) return null;
    // The invitation is gone. Only the payer's settlement carries a wallet.
    const { walletSnapshot } = await service.getRealtimeCallSessionSummary(sessionId);
    return walletSnapshot ? { peerUserId: peer.userId, sessionId } : null;
  } catch {
    return null;
  }
}

/** Never fails: a call ends also without its settlement. */
export async function settleAndRefresh(
  { hangUps, telemetry, onSettled }: CallDependencies,
  { action, sessionId, notifyBackend, ...options }: End,
): Promise<Settlement | null> {
  const params = { action, session_id: sessionId };
  try {
    if (options.beforeCleanup) await options.beforeCleanup();
    let settlement = options.settlement ?? null;
    if (!hasConfirmedVoiceSettlement(settlement)) {
      if (notifyBackend) settlement = await hangUps.hangUp(sessionId);
      else if (options.resolveSettlement) settlement = await options.resolveSettlement();
    }
    if (hasConfirmedVoiceSettlement(settlement)) onSettled();
    return settlement;
  } catch (error) {
    void telemetry.recordRealtimeCallCrashlyticsError(NO_SETTLEMENT, error, params);
    if (notifyBackend) void telemetry.logRealtimeCallAnalyticsEvent(NO_SETTLEMENT, params);
    return null;
  }
}
