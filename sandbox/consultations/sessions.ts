/*
 * Decides who may consult whom, opens sessions and describes them to either side. openConsultation
 * runs checkMayConsult before it changes anything, then admits the pair for messaging and stores a
 * consultation without an order. The orders module runs the same check again on activation and on
 * start, so its rules hold at each of those moments.
 */
import { randomUUID } from 'node:crypto';
import {
  MASTER_CHAT_SELF_CONSULTATION_MESSAGE,
  type MasterChatSessionListItem,
} from '@orlavo/shared-types/master-chat';
import { admitPair, pairKey } from '../im/admission';
import type { Master } from '../masters/master';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import { profilesOf } from '../profiles/profiles';
import { Refusal } from '../refusal';
import { SDK_APP_ID } from '../relay/signatures';
import { interactionState } from '../safety/blocks';
import type { Store } from '../store';
import { type Consultation, consultations, GENERATION, runningBetween } from './consultations';

/**
 * Builds a new refusal on each call. The laid-out mishap uses it as well, so clients see the same
 * answer whether the profile is really missing or not.
 */
export const profileRequired = () =>
  new Refusal(409, 'PERSONAL_PROFILE_REQUIRED', 'Complete your own birth profile first.', {
    businessStatus: 'profile_required',
    details: {},
  });

export function checkHasOwnProfile(store: Store, customer: Person) {
  // Having profiles is not enough: one of them must be marked as the person's default.
  if (!profilesOf(store, customer).some(({ defaultUserProfile }) => defaultUserProfile))
    throw profileRequired();
}

/**
 * The order of the checks decides which refusal is seen. A customer without a profile who asks a
 * master with text chat turned off is told about the profile first.
 */
export function checkMayConsult(store: Store, customer: Person, master: Master) {
  if (customer.id === master.userId)
    throw new Refusal(400, 'BAD_REQUEST', MASTER_CHAT_SELF_CONSULTATION_MESSAGE);
  checkHasOwnProfile(store, customer);
  // Only the text switch and blocks count here; isAvailable is not asked, so a master shown as
  // offline can still be written to.
  if (!master.isTextChatEnabled || interactionState(store, customer.id, master.userId) !== 'none') {
    throw new Refusal(403, 'MASTER_UNAVAILABLE', 'This master cannot be consulted in writing.');
  }
  if (runningBetween(store, customer, master)) {
    throw new Refusal(409, 'ACTIVE_CONSULTATION_EXISTS', 'A consultation with this master is running.');
  }
}

export function openConsultation(store: Store, customer: Person, master: Master, language: string) {
  checkMayConsult(store, customer, master);
  // Comes after the check, so a refused customer gains no admission to write to the master.
  admitPair(store, customer.id, master.userId);
  const now = store.clock.iso();
  const consultation: Consultation = {
    sessionId: randomUUID(),
    customer,
    master,
    language,
    messages: [],
    order: null,
    createdAt: now,
    updatedAt: now,
  };
  // Put at the front, which keeps the shelf in newest-first order.
  store.get(consultations).unshift(consultation);
  return consultation;
}

export function listItemFor(
  store: Store,
  viewer: Person,
  consultation: Consultation,
): MasterChatSessionListItem {
  // The result depends on the viewer: peer and counterpart are the other side. The session status
  // is a fixed 'active' and does not follow the order, which is reported by stateFor.
  const { sessionId, customer, master, createdAt, updatedAt } = consultation;
  const isCustomer = viewer.id === customer.id;
  const peerUserId = isCustomer ? master.userId : customer.id;
  const peer = personById(store, peerUserId);
  return {
    session: {
      sessionId,
      masterId: master.id,
      customerUserId: customer.id,
      status: 'active',
      createdAt,
      updatedAt,
      transport: {
        provider: 'tencent',
        sdkAppId: SDK_APP_ID,
        environment: 'dev',
        conversationId: pairKey(customer.id, master.userId),
        peerUserId,
        generation: GENERATION,
      },
    },
    counterpart: {
      userId: peerUserId,
      userIdDisplay: peer?.userIdDisplay ?? null,
      name: isCustomer ? master.displayName : customer.name,
      avatarUrl: peer?.avatarUrl ?? null,
    },
  };
}
