/*
 * Keeps a call's consultation and publishes it with the server time that came with it. Reports and
 * the answers to a paid continuation take the same path, which drops overtaken ones, cancels the
 * pending timer and, in the free phase, sets a new one for the end of the free minutes. When that
 * time comes, the phase moves to the decision here, without waiting for another report.
 */
import type { RealtimeCallConsultation } from '@orlavo/shared-types/realtime-call';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import type { Clock } from '@/core/time/clock';
import { getServerNow, type ServerTime, toDeviceTime } from '@/core/time/countdown';
import type { CallSessionState } from '../session/state';

type Held = Pick<CallSessionState, 'consultation' | 'consultationServerNow'>;

export type NewcomerContinuation = Pick<
  RealtimeCallConsultation,
  'phase' | 'decisionEndsAt' | 'paidStartedAt'
> & { serverNow: string };

const USUAL_DECISION_WINDOW_SECONDS = 90;

const iso = (time: number) => new Date(time).toISOString();

/** Holds a newcomer's consultation, and ends its free minutes by the server's clock. */
export function createConsultationPhase(clock: Clock, publish: (held: Held) => void) {
  let consultation: RealtimeCallConsultation | null = null;
  let newestAnswerAt = 0;
  let cancelTimer = () => {};

  function hold(next: RealtimeCallConsultation | null, consultationServerNow: string | null) {
    // An equal consultation keeps the old object, so whoever compares by identity sees no change.
    // The server time is published in either case.
    if (!areSemanticValuesEqual(consultation, next)) consultation = next;
    publish({ consultation, consultationServerNow });
  }

  function moveToDecisionPhase(free: RealtimeCallConsultation, freeEndsAt: string, time: ServerTime) {
    const windowMs = (free.decisionWindowSeconds ?? USUAL_DECISION_WINDOW_SECONDS) * 1000;
    // The window counts from the end of the free minutes, not from the moment the timer fires: an
    // end at 10:05:00 without a reported window gives 10:06:30.
    const decisionEndsAt = iso(Date.parse(freeEndsAt) + windowMs);
    hold({ ...free, phase: 'continuation_decision', decisionEndsAt }, iso(getServerNow(time, clock.now())));
  }

  function syncConsultationState(next: RealtimeCallConsultation | null, serverNow?: string) {
    if (serverNow) {
      // A poll that was overtaken would bring the decision back after the customer has paid.
      if (Date.parse(serverNow) < newestAnswerAt) return;
      newestAnswerAt = Date.parse(serverNow);
    }
    cancelTimer();
    if (next?.phase !== 'free_active' || !next.freeEndsAt) return hold(next, (next && serverNow) ?? null);

    const { freeEndsAt } = next;
    const time = { serverNow: serverNow ?? iso(clock.now()), receivedAtMs: clock.now() };
    const endsAt = toDeviceTime(freeEndsAt, time);
    // If the free minutes are already over, the decision is published straight away and the free
    // phase isn't shown first.
    if (endsAt <= clock.now()) return moveToDecisionPhase(next, freeEndsAt, time);
    hold(next, serverNow ?? null);
    // The timer works on the consultation of this report. The next accepted report cancels it, so
    // it can't bring back older data.
    cancelTimer = clock.at(endsAt, () => moveToDecisionPhase(next, freeEndsAt, time));
  }

  return {
    syncConsultationState,
    applyContinuation({ phase, decisionEndsAt, paidStartedAt, serverNow }: NewcomerContinuation) {
      // An answer that comes when no consultation is held is dropped, as there is nothing to merge
      // it into.
      if (consultation)
        syncConsultationState({ ...consultation, phase, decisionEndsAt, paidStartedAt }, serverNow);
    },
  };
}
