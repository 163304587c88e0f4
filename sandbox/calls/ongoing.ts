/*
 * Lists a customer's calls in progress in the shape of ongoing consultations.
 */
import type { OngoingConsultationItem } from '@orlavo/shared-types/order';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { paidUntilAtMost } from './billing';
import { callsOf, isInProgress } from './calls';

/**
 * A master's own incoming calls are left out by the check on the caller. The end shown is the paid
 * one, else that of the free time, else null; updatedAt is createdAt until the call connects.
 */
export const ongoingCallsOf = (store: Store, customer: Pick<Person, 'id'>): OngoingConsultationItem[] =>
  callsOf(store, customer)
    .filter((call) => isInProgress(call) && call.caller.person.id === customer.id)
    .map((call) => ({
      state: 'voice_active',
      type: 'voice',
      orderId: call.orderId,
      masterChatSessionId: null,
      voiceSessionId: call.sessionId,
      masterName: call.master.displayName,
      avatarUrl: call.callee.person.avatarUrl,
      masterOnline: call.master.isAvailable,
      previewText: null,
      updatedAt: call.startedAt ?? call.createdAt,
      firstResponseDeadlineAt: null,
      consultationEndsAt: paidUntilAtMost(store, call) ?? call.free?.describe(call).freeEndsAt ?? null,
    }));
