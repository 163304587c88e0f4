/*
 * Runs the attempt at a free consultation, which rings one master after another until one answers
 * or none is left. The attempt hangs on the person's entitlement and is changed in place. Commands
 * ring or end calls, and followCalls must be registered for a store, because its listeners turn a
 * call's acceptance, connection or end into the attempt's next status. A missed call leads to an
 * offer, which the customer takes or swaps by quoting the attempt's revision, or declines.
 */
import type {
  NewcomerConsultationAttempt,
  NewcomerConsultationAttemptStatus,
} from '@orlavo/shared-types/newcomer-consultation';
import { type Call, callConnected, callEnded, invitationChanged, sidesOf } from '../calls/calls';
import { endCall } from '../calls/ending';
import { ring, whyUnreachable } from '../calls/invitations';
import type { Master } from '../masters/master';
import { masterById, mastersForNewcomers } from '../masters/masters';
import { summaryOf } from '../masters/summary';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import type { Store } from '../store';
import {
  type Attempt,
  type Entitlement,
  entitlementOf,
  entitlements,
  hasRunOut,
  refuse,
  usableEntitlement,
} from './benefits';
import { closeUnlessContinued, freeStartOf } from './free-call';

export type Held = Entitlement & { attempt: Attempt };

/**
 * Each step raises both revisions, and leaving out the candidate withdraws the offer. A new
 * attempt has revision 1; a missed call makes it 2 with an offer, so the replacement must quote 2
 * and leaves it at 3.
 */
function move(
  store: Store,
  held: Held,
  status: NewcomerConsultationAttemptStatus,
  candidate: Master | null = null,
) {
  held.revision += 1;
  Object.assign(held.attempt, {
    status,
    candidate,
    revision: held.attempt.revision + 1,
    updatedAt: store.clock.iso(),
  });
}

const candidatesFor = (store: Store, { person, attempt }: Held) =>
  mastersForNewcomers(store).filter(
    (master) =>
      master.userId !== person.id &&
      !attempt.attemptedMasterIds.includes(master.id) &&
      !whyUnreachable(store, person, master),
  );

/** The next master who could answer, after the one who is on offer. */
function offerAnother(store: Store, held: Held) {
  if (hasRunOut(store, held)) return move(store, held, 'expired');
  const { candidate: offered } = held.attempt;
  const candidates = candidatesFor(store, held);
  // Steps on from the offered master and wraps round. With A, B and C as candidates and B on
  // offer, index 1 leads to C; with nothing on offer, or an offered master who has dropped out,
  // indexOf gives -1 and A is next. An empty list makes the remainder NaN, so next is undefined,
  // and a lone candidate already on offer comes up again: both end as exhausted.
  const next = candidates[(candidates.indexOf(offered as Master) + 1) % candidates.length];
  if (next && next !== offered) move(store, held, 'awaiting_replacement', next);
  else move(store, held, 'exhausted');
}

function invite(store: Store, { person, terms }: Entitlement, attemptId: string, master: Master): Call {
  return ring(store, person, master, {
    ringMs: terms.masterResponseTimeoutSeconds * 1000,
    free: freeStartOf(store, terms, attemptId),
  });
}

export function startAttempt(store: Store, person: Person, masterId: string): Held {
  const entitlement = usableEntitlement(store, person);
  const master = masterById(store, masterId);
  if (master && !master.isNewcomerBenefitEligible) throw refuse('NEWCOMER_MASTER_NOT_ELIGIBLE');
  if (!master || whyUnreachable(store, person, master)) throw refuse('NEWCOMER_MASTER_UNAVAILABLE');
  const attemptId = newId();
  const now = store.clock.iso();
  const attempt: Attempt = {
    attemptId,
    status: 'inviting',
    call: invite(store, entitlement, attemptId, master),
    attemptedMasterIds: [master.id],
    candidate: null,
    revision: 1,
    createdAt: now,
    updatedAt: now,
  };
  // Written into the stored entitlement itself, so that the listeners and ownAttempt find it. An
  // earlier attempt that ended unanswered is replaced.
  return Object.assign(entitlement, { attempt, revision: entitlement.revision + 1 });
}

export function ownAttempt(store: Store, person: Person, attemptId: string): Held {
  const entitlement = entitlementOf(store, person);
  if (entitlement?.attempt?.attemptId !== attemptId)
    throw new Refusal(404, 'NOT_FOUND', 'There is no such attempt.');
  return entitlement as Held;
}

/** The master on offer, if the command was meant for the attempt as it stands. */
function checkOffer(store: Store, held: Held, masterId: string, revision: number): Master {
  const { attempt } = held;
  // No timer here ends an offer: expiry is noticed when a command arrives, and it is stored before
  // the refusal is thrown.
  if (attempt.status === 'awaiting_replacement' && hasRunOut(store, held)) move(store, held, 'expired');
  if (attempt.status === 'expired') throw refuse('NEWCOMER_BENEFIT_EXPIRED');
  if (attempt.status === 'exhausted') throw refuse('NEWCOMER_REPLACEMENT_EXHAUSTED');
  if (attempt.status !== 'awaiting_replacement') throw refuse('CONSULTATION_STATE_CONFLICT');
  if (attempt.candidate?.id !== masterId || attempt.revision !== revision)
    throw refuse('NEWCOMER_REPLACEMENT_STALE');
  return attempt.candidate;
}

export function replaceMaster(store: Store, held: Held, masterId: string, revision: number) {
  const master = checkOffer(store, held, masterId, revision);
  const { attempt } = held;
  if (whyUnreachable(store, held.person, master)) {
    // The offer moves on before the refusal is thrown, so a customer who reads the attempt again
    // finds the new master, or that none is left.
    offerAnother(store, held);
    throw refuse(attempt.candidate ? 'NEWCOMER_REPLACEMENT_STALE' : 'NEWCOMER_REPLACEMENT_EXHAUSTED');
  }
  // The new call takes the old one's place before the status moves, and later events of the old
  // call no longer match.
  attempt.call = invite(store, held, attempt.attemptId, master);
  attempt.attemptedMasterIds.push(master.id);
  move(store, held, 'inviting');
}

export function refreshOffer(store: Store, held: Held, masterId: string, revision: number) {
  checkOffer(store, held, masterId, revision);
  offerAnother(store, held);
  if (!held.attempt.candidate) throw refuse('NEWCOMER_REPLACEMENT_EXHAUSTED');
}

export function cancelAttempt(store: Store, held: Held, recommendReplacement: boolean) {
  const { attempt } = held;
  if (attempt.call.startedAt) throw refuse('CONSULTATION_STATE_CONFLICT');
  // Has to be read before endCall. An open call that is cancelled with a wish for a replacement
  // gets the next offer; one that had ended already keeps the offer it has.
  const wasOpen = !attempt.call.endedAt;
  endCall(store, attempt.call, 'USER_CANCEL_BEFORE_TRIGGER');
  if (recommendReplacement && wasOpen) offerAnother(store, held);
  else if (!recommendReplacement && attempt.status === 'awaiting_replacement') move(store, held, 'cancelled');
}

/** An attempt goes where its call goes, whichever route has moved that. */
export function followCalls(store: Store) {
  const whenHeld = (follow: (held: Held, call: Call) => void) => (call: Call) => {
    const entitlement = store.get(entitlements).get(call.caller.person.id);
    // Compared by identity, so ordinary calls and invitations that have since been replaced leave
    // the attempt alone.
    if (entitlement?.attempt?.call === call) follow(entitlement as Held, call);
  };

  function noteEnd(held: Held, call: Call) {
    // A connected call uses up the benefit and removes the attempt, so ownAttempt no longer finds
    // it. An unconnected one leaves the benefit unused.
    if (call.startedAt) {
      Object.assign(held, {
        used: { at: call.startedAt, orderId: call.orderId },
        attempt: null,
        revision: held.revision + 1,
      });
    } else if (call.endReason === 'USER_CANCEL_BEFORE_TRIGGER') move(store, held, 'cancelled');
    else offerAnother(store, held);
  }

  invitationChanged.on(
    store,
    whenHeld((held, call) => call.status === 'accepted' && move(store, held, 'accepted')),
  );
  callConnected.on(
    store,
    whenHeld((held, call) => {
      move(store, held, 'connected');
      closeUnlessContinued(store, call);
    }),
  );
  callEnded.on(store, whenHeld(noteEnd));
}

export function recordOf(
  store: Store,
  { attempt, entitlementId, expiresAt }: Held,
): NewcomerConsultationAttempt {
  const { attemptId, status, call, attemptedMasterIds, candidate, revision, createdAt, updatedAt } = attempt;
  const isOpen = !call.endedAt;
  const isAnswered = isOpen && call.status === 'accepted';
  // Derived on reading and not stored: the attempt stays 'accepted' until callConnected, though
  // one side may already be in the room.
  const isEntering = status === 'accepted' && sidesOf(call).some(({ roomEnteredAt }) => roomEnteredAt);
  return {
    attemptId,
    entitlementId,
    status: isEntering ? 'awaiting_connection' : status,
    currentMasterId: isOpen ? call.master.id : null,
    attemptedMasterIds,
    invitationOrdinal: attemptedMasterIds.length,
    invitationId: isOpen ? call.invitationId : null,
    sessionId: isAnswered ? call.sessionId : null,
    responseDeadlineAt: status === 'inviting' ? call.expiresAt : null,
    entitlementExpiresAt: expiresAt,
    connectionConfirmedAt: call.startedAt,
    orderId: isAnswered ? call.orderId : null,
    revision,
    replacementCandidate: candidate && summaryOf(store, candidate),
    createdAt,
    updatedAt,
  };
}
