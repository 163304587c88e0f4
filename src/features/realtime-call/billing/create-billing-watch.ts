/*
 * Polls the cost of a call while its caller has to pay, publishes what changed and ends the call
 * when billing is over. The call's changes drive it through follow, which starts or stops a single
 * repeating request.
 */
import type { Call } from '../session/call';
import { POLL_EVERY_MS, repeat } from '../session/repeat';
import { isExitingConnectionState } from '../session/state';
import {
  isBillingStateRenderEquivalent,
  shouldEndRoomFromBillingState,
  toSettlementFromBillingState,
} from './billing-state';

/** Asks what the call costs for as long as its customer pays, and ends it when they can't any more. */
export function createBillingWatch(call: Call) {
  const { clock, service, telemetry, logRoomDebugEvent } = call.dependencies;
  let stopAsking: (() => void) | undefined;

  async function syncVoiceBillingState(sessionId: string, isStopped: () => boolean) {
    try {
      const billingState = await service.syncRealtimeCallBilling(sessionId);
      // The watch may have stopped during the request, and a late answer must not alter or end the
      // call.
      if (isStopped()) return;
      // Equal answers are not published, which spares the call a change at each poll.
      if (!isBillingStateRenderEquivalent(call.state.billingState, billingState))
        call.publish({ billingState });
      if (!shouldEndRoomFromBillingState(billingState)) return;
      logRoomDebugEvent('billing_requested_local_end', {
        billing_session_id: sessionId,
        next_billing_auto_closed: billingState.autoClosed,
        next_billing_end_reason: billingState.order.endReason,
        next_billing_order_status: billingState.order.status,
      });
      // Null unless the order has ended. A cancelled order, for example, closes the room without a
      // settlement.
      const settlement = toSettlementFromBillingState(billingState);
      void call.endSessionLocally(false, { reason: 'billing_inactive', settlement });
    } catch (error) {
      if (!isStopped())
        telemetry.reportRealtimeCallFailure('rtc_room_billing_fail', error, { active_session_id: sessionId });
    }
  }

  function stop() {
    stopAsking?.();
    stopAsking = undefined;
  }

  return {
    stop,
    /** Called with every change of the call. */
    follow() {
      const { sessionId, role, consultation, connectionState, isRemoteUserPresent } = call.state;
      // A call without a consultation is paid for. One with a consultation is free in all phases
      // but paid_active.
      const isFree = consultation !== null && consultation.phase !== 'paid_active';
      const isPaying = role === 'caller' && !isFree && isRemoteUserPresent;
      if (!sessionId || !isPaying || isExitingConnectionState(connectionState)) return stop();
      // Changes come often, and the watch's own publishing is one of them, so a running request
      // loop must not be doubled.
      if (!call.isLive || stopAsking) return;
      stopAsking = repeat(clock, POLL_EVERY_MS, (isStopped) => syncVoiceBillingState(sessionId, isStopped));
    },
  };
}

export type BillingWatch = ReturnType<typeof createBillingWatch>;
