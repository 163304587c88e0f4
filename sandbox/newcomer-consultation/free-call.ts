/*
 * Works out the phases of a free call and moves it on to paid time or to its end. Phases are
 * computed from the call's timestamps and the clock, so no timer marks the end of the free time; a
 * single timer closes the call after the decision window unless payment has begun by then.
 */
import type {
  NewcomerConsultationBenefitSnapshot,
  NewcomerConsultationContinuationStatus,
} from '@orlavo/shared-types/newcomer-consultation';
import type { RealtimeCallConsultation } from '@orlavo/shared-types/realtime-call';
import { canPayStep, startPaying } from '../calls/billing';
import type { Call, FreeStart } from '../calls/calls';
import { endCall } from '../calls/ending';
import { type Store, shelf } from '../store';
import { refuse } from './benefits';

function describe(
  store: Store,
  terms: NewcomerConsultationBenefitSnapshot,
  call: Call,
): RealtimeCallConsultation {
  const { startedAt, paidStartedAt } = call;
  const { freeDurationSeconds, decisionWindowSeconds } = terms;
  // Has no value until the call has connected. With 300 free seconds and 90 to decide, a call
  // connected at 10:00:00 is free until 10:05:00 and may be continued until 10:06:30.
  const after = (seconds: number) =>
    startedAt && new Date(Date.parse(startedAt) + seconds * 1000).toISOString();
  const freeEndsAt = after(freeDurationSeconds);

  function phase() {
    if (call.endedAt) return 'ended';
    if (paidStartedAt) return 'paid_active';
    if (!freeEndsAt) return 'awaiting_connection';
    return store.clock.now() < Date.parse(freeEndsAt) ? 'free_active' : 'continuation_decision';
  }

  return {
    programType: 'newcomer_benefit',
    phase: phase(),
    freeStartedAt: startedAt,
    freeEndsAt,
    decisionWindowSeconds,
    decisionEndsAt: after(freeDurationSeconds + decisionWindowSeconds),
    paidStartedAt,
  };
}

export const freeStartOf = (
  store: Store,
  terms: NewcomerConsultationBenefitSnapshot,
  attemptId: string,
): FreeStart => ({
  terms: {
    consultationProgram: 'newcomer_benefit',
    benefitAttemptId: attemptId,
    freeDurationSeconds: terms.freeDurationSeconds,
    masterSubsidyCoins: terms.subsidyCoins,
  },
  describe: (call) => describe(store, terms, call),
});

/** A call that nobody has agreed to pay for ends with its decision window. */
export function closeUnlessContinued(store: Store, call: Call) {
  // There is no deadline before startedAt is set, so calling this any earlier would schedule
  // nothing.
  const decisionEndsAt = call.free?.describe(call).decisionEndsAt;
  if (!decisionEndsAt) return;
  store.clock.after(Date.parse(decisionEndsAt) - store.clock.now(), () => {
    // Looked up when the timer fires, since payment may have begun in the meantime.
    if (!call.paidStartedAt) endCall(store, call, 'SYSTEM_FORCE_CLOSE');
  });
}

/** What a switch has laid out as the next answer to "continue". */
export const nextContinuation = shelf((): { status?: 'processing' | 'window_closed' } => ({}));

/** Agreeing twice is agreeing once. */
export function continueAsPaid(store: Store, call: Call): NewcomerConsultationContinuationStatus {
  const phase = call.free?.describe(call).phase;
  if (phase === 'paid_active') return 'paid_active';
  if (phase === 'ended') throw refuse('CONTINUATION_WINDOW_CLOSED');
  if (phase !== 'continuation_decision') throw refuse('CONSULTATION_STATE_CONFLICT');
  // Returned and not thrown: the call stays in its decision window, and the customer can try again
  // until it closes.
  if (!canPayStep(store, call)) return 'insufficient_balance';
  startPaying(store, call);
  return 'paid_active';
}
