import type { ConsultationEndResponse as Settlement } from '@orlavo/shared-types/billing';
import { hasConfirmedVoiceSettlement } from './billing-state';
import type { CallDependencies } from './dependencies';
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

/** Never fails: a call ends also without its settlement. */
export async function settleAndRefresh(
  { service, telemetry, onSettled }: CallDependencies,
  { action, sessionId, notifyBackend, ...options }: End,
): Promise<Settlement | null> {
  const params = { action, session_id: sessionId };
  try {
    if (options.beforeCleanup) await options.beforeCleanup();
    let settlement = options.settlement ?? null;
    if (!hasConfirmedVoiceSettlement(settlement)) {
      if (notifyBackend) settlement = await service.endRealtimeCallSession(sessionId);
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
