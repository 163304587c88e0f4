/*
 * Ends a call, whatever state it is in, and settles what follows. `hangUp` picks the reason from
 * who leaves and when, and `endCall` closes the call, frees the master, records the income and
 * tells the listeners.
 */
import type { ConsultationOrderEndReason } from '@orlavo/shared-types/billing';
import type { RealtimeCallInvitationStatus } from '@orlavo/shared-types/realtime-call';
import { setMutedInGroup } from '../im/admission';
import { recordServed } from '../masters/served';
import type { Person } from '../people/person';
import { closeChannel } from '../relay/channels';
import type { Store } from '../store';
import { MASTERS_SHARE } from '../wallet/pricing';
import { type Call, callEnded, invitationChanged, sideOf, sidesOf } from './calls';

/**
 * Any other reason leaves an unanswered invitation as 'cancelled'.
 */
const UNANSWERED_AS: Partial<Record<ConsultationOrderEndReason, RealtimeCallInvitationStatus>> = {
  MASTER_REJECT: 'rejected',
  MASTER_NO_ANSWER_TIMEOUT: 'expired',
};

/**
 * A subsidy is added even when no coins were paid, but a call that never connected earns nothing.
 */
export const incomeFrom = ({ startedAt, paidCoins, free }: Call) =>
  startedAt ? Math.round(paidCoins * MASTERS_SHARE) + (free?.terms.masterSubsidyCoins ?? 0) : 0;

/** The one way out, ringing or connected. The master earns from a call that was connected. */
export function endCall(store: Store, call: Call, endReason: ConsultationOrderEndReason) {
  // The first reason stands; later attempts to end the call change nothing.
  if (call.endedAt) return;
  const { sessionId, master, caller } = call;
  // The wait for somebody who never came back isn't counted.
  const lastTogether = Math.min(
    store.clock.now(),
    ...sidesOf(call).map(({ awaySince }) => awaySince ?? Infinity),
  );
  // Set before any event goes out, so listeners already see an ended call, and ending it again
  // from one of them does nothing.
  call.endedAt = new Date(lastTogether).toISOString();
  call.endReason = endReason;
  call.captions.revision += 1;
  if (call.status === 'pending') {
    call.status = UNANSWERED_AS[endReason] ?? 'cancelled';
    invitationChanged.emit(store, call);
  } else {
    master.isBusy = false;
    closeChannel(store, sessionId);
    for (const { person } of sidesOf(call)) setMutedInGroup(store, sessionId, person.id, true);
  }
  if (call.startedAt) {
    recordServed(store, {
      orderId: call.orderId,
      masterId: master.id,
      customerId: caller.person.id,
      kind: 'voice',
      sessionId: null,
      income: incomeFrom(call),
    });
  }
  callEnded.emit(store, call);
}

export function hangUp(store: Store, call: Call, person: Pick<Person, 'id'>) {
  // A callee who leaves after accepting but before the connection also gives 'MASTER_REJECT'; the
  // invitation then stays 'accepted', since just a pending one changes its status.
  if (sideOf(call, person) === call.caller)
    endCall(store, call, call.startedAt ? 'USER_HANGUP' : 'USER_CANCEL_BEFORE_TRIGGER');
  else endCall(store, call, call.startedAt ? 'MASTER_HANGUP' : 'MASTER_REJECT');
}
