/*
 * Holds events in ledgers until the transport takes them. Registrations, profiles and questions
 * belong to a user: adding one also flushes, and one that isn't taken waits for a later flush.
 * Feature views belong to a session and aren't part of a flush, so one that fails waits for the
 * next view of the same feature. Both ways end in submit, which reports the outcome.
 */
import { createActivation } from './create-activation';
import type { AdjustFeatureEvent } from './event-tokens';
import type { AdjustSubmission, AdjustSubmissionIds } from './google-play-events';
import type { AdjustRuntimeSetup, ReportStage } from './runtime-setup';
import { createSubmissionLedger } from './submission-ledger';

type EventsSetup = Pick<AdjustRuntimeSetup, 'transport' | 'storage' | 'generateId'> & {
  report: ReportStage;
  canSend(): boolean;
};

// The events that wait to go out, and those that have.
export function createTrackedEvents({ transport, storage, generateId, report, canSend }: EventsSetup) {
  const features = createSubmissionLedger<AdjustFeatureEvent>();
  const registrations = createSubmissionLedger<'unique' | 'nonUnique'>();
  const profiles = createSubmissionLedger<string>();
  const questions = createSubmissionLedger<string>();

  function submit(
    eventName: string,
    { callbackId }: AdjustSubmissionIds,
    call: () => AdjustSubmission,
    screenKey?: string,
  ): boolean {
    // A disabled or failed answer and a throw all leave this false, so the ledger keeps the event
    // and its ids for another try.
    let isTaken = false;
    try {
      isTaken = call().status === 'submitted';
    } catch {}
    report(isTaken ? 'sdk_submitted' : 'sdk_failed', { eventName, callbackId, screenKey });
    return isTaken;
  }

  const flushActivation = createActivation({ storage, generateId }, (ids) =>
    submit('appActivated', ids, () => transport.activation(ids)),
  );

  function flush() {
    if (!canSend()) return;
    flushActivation();
    // The ledger stops at its first event that isn't taken, so the non-unique registration waits
    // behind the unique one, while profiles and questions still get their turn.
    registrations.submitAll(canSend, (kind, ids) => {
      const nonUnique = kind === 'nonUnique';
      const eventName = nonUnique ? 'registrationCompletedNonUnique' : 'registrationCompleted';
      return submit(eventName, ids, () => transport.registration({ nonUnique, ...ids }));
    });
    profiles.submitAll(canSend, (_, ids) =>
      submit('registrationProfileEntrySubmitted', ids, () => transport.profile(ids)),
    );
    questions.submitAll(canSend, (_, ids) =>
      submit('first_ai_question_asked', ids, () => transport.questionCompleted(ids), 'ai-talk'),
    );
  }

  return {
    flush,
    forgetSession: features.clear,
    forgetOwner() {
      for (const ledger of [registrations, profiles, questions]) ledger.clear();
    },

    // Once in a session.
    view(eventName: AdjustFeatureEvent, screenKey: string, sessionId: string | null) {
      if (!canSend()) return;
      // The entry outlives the submission: a second view in the session finds it taken and sends
      // nothing. Session s1 and homeViewed give the id s1:homeViewed.
      features.add(eventName, () => ({
        callbackId: generateId(),
        deduplicationId: `${sessionId}:${eventName}`,
      }));
      features.submitOne(eventName, (ids) =>
        submit(eventName, ids, () => transport.viewed({ eventName, ...ids }), screenKey),
      );
    },

    addProfile(operationId: string) {
      profiles.add(operationId, () => ({
        callbackId: generateId(),
        deduplicationId: `profile:${operationId}`,
      }));
      flush();
    },

    addRegistration() {
      for (const kind of ['unique', 'nonUnique'] as const) {
        // No id comes in from the caller, so the callback id also makes the deduplication id.
        // Until forgetOwner, a second confirmation finds both entries and adds nothing.
        registrations.add(kind, () => {
          const callbackId = generateId();
          return { callbackId, deduplicationId: `registration:${callbackId}` };
        });
      }
      flush();
    },

    addQuestion(sid: string) {
      questions.add(sid, () => ({ callbackId: generateId(), deduplicationId: `ai-question:${sid}` }));
      flush();
    },
  };
}
