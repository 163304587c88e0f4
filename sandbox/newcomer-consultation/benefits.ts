/*
 * Holds each person's entitlement to a free consultation and tells where it stands. The status is
 * worked out on each reading from the use, the attempt's call and the clock, so there is no stored
 * status to keep in step. Lookups go through entitlementOf, which may itself grant; benefitOf
 * reports the result, and usableEntitlement refuses unless a new attempt may start.
 */
import {
  NEWCOMER_CONSULTATION_BUSINESS_STATUSES,
  type NewcomerConsultationAttemptStatus,
  type NewcomerConsultationBenefit,
  type NewcomerConsultationBenefitSnapshot,
  type NewcomerConsultationBusinessCode,
} from '@orlavo/shared-types/newcomer-consultation';
import type { Call } from '../calls/calls';
import { liveliness } from '../cast/lively';
import { HOUR_MS } from '../clock';
import type { Master } from '../masters/master';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

export const TERMS: NewcomerConsultationBenefitSnapshot = {
  benefitName: 'Welcome gift',
  validityHours: 72,
  freeDurationSeconds: 300,
  decisionWindowSeconds: 90,
  masterResponseTimeoutSeconds: 60,
  subsidyCoins: 5,
};

export interface Attempt {
  attemptId: string;
  status: NewcomerConsultationAttemptStatus;
  /** The latest invitation. */
  call: Call;
  attemptedMasterIds: string[];
  candidate: Master | null;
  revision: number;
  createdAt: string;
  updatedAt: string;
}

export interface Entitlement {
  entitlementId: string;
  person: Person;
  terms: NewcomerConsultationBenefitSnapshot;
  grantedAt: string;
  expiresAt: string;
  /** Set when the connected call has ended. */
  used: { at: string; orderId: string } | null;
  /**
   * Counts changes to the entitlement, including each move of its attempt, which has a revision of
   * its own.
   */
  revision: number;
  attempt: Attempt | null;
}

/** By the id of their person. */
export const entitlements = shelf(() => new Map<string, Entitlement>());

export const refuse = (code: NewcomerConsultationBusinessCode) =>
  new Refusal(409, code, 'The free consultation cannot go on like this.', {
    businessStatus: NEWCOMER_CONSULTATION_BUSINESS_STATUSES[code],
    details: {},
  });

/**
 * Replaces whatever the person held, with its attempt and revision. With the default terms, a gift
 * granted at noon on Monday expires 72 hours later, at noon on Thursday.
 */
export function grant(store: Store, person: Person, terms = TERMS): Entitlement {
  const entitlement = {
    entitlementId: newId(),
    person,
    terms,
    grantedAt: store.clock.iso(),
    expiresAt: store.clock.iso(terms.validityHours * HOUR_MS),
    used: null,
    revision: 1,
    attempt: null,
  };
  store.get(entitlements).set(person.id, entitlement);
  return entitlement;
}

/** Whoever has just joined a lively sandbox gets the gift when they first ask. A flow grants it by a switch. */
export function entitlementOf(store: Store, person: Person): Entitlement | undefined {
  // Joining decides only who is new. Expiry runs from the grant, so someone who joined 71 hours
  // ago and asks now still gets the full 72 hours.
  const isNew = store.clock.now() - Date.parse(person.joinedAt) < TERMS.validityHours * HOUR_MS;
  const isDue = isNew && store.get(liveliness).isLively;
  // An existing entitlement comes first, even a used or expired one, so asking again doesn't grant
  // a second gift.
  return store.get(entitlements).get(person.id) ?? (isDue ? grant(store, person) : undefined);
}

export const hasRunOut = (store: Store, { expiresAt }: Entitlement) =>
  Date.parse(expiresAt) <= store.clock.now();

/** Only a call that rings or runs holds the benefit: after a missed one, any master may be called. */
function statusOf(store: Store, entitlement: Entitlement) {
  // The order matters: a call that is still open past the expiry counts as occupying, and a used
  // benefit isn't reported as expired later.
  if (entitlement.used) return 'used';
  if (entitlement.attempt && !entitlement.attempt.call.endedAt) return 'occupying';
  return hasRunOut(store, entitlement) ? 'expired' : 'unused';
}

export function benefitOf(store: Store, person: Person): NewcomerConsultationBenefit {
  const entitlement = entitlementOf(store, person);
  if (!entitlement) {
    return {
      status: 'ineligible',
      entitlementId: null,
      grantedAt: null,
      expiresAt: null,
      usedAt: null,
      usedOrderId: null,
      benefitSnapshot: null,
      revision: 0,
    };
  }
  const { entitlementId, grantedAt, expiresAt, used, terms, revision } = entitlement;
  return {
    status: statusOf(store, entitlement),
    entitlementId,
    grantedAt,
    expiresAt,
    usedAt: used?.at ?? null,
    usedOrderId: used?.orderId ?? null,
    benefitSnapshot: terms,
    revision,
  };
}

/**
 * Has no entry for 'unused', so it can be indexed only after that status is ruled out.
 */
const NOT_USABLE = {
  occupying: 'NEWCOMER_BENEFIT_OCCUPIED',
  used: 'NEWCOMER_BENEFIT_USED',
  expired: 'NEWCOMER_BENEFIT_EXPIRED',
} as const;

export function usableEntitlement(store: Store, person: Person): Entitlement {
  const entitlement = entitlementOf(store, person);
  if (!entitlement) throw refuse('NEWCOMER_BENEFIT_INELIGIBLE');
  const status = statusOf(store, entitlement);
  if (status !== 'unused') throw refuse(NOT_USABLE[status]);
  return entitlement;
}
