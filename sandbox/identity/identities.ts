/*
 * Keeps one identity record per person and leads it from UNVERIFIED through PENDING to VERIFIED or
 * REJECTED. `submitIdentity` stores a pending record, which the reviewer's callback later changes
 * in place. `recordVerifiedIdentity` skips the wait, for documents already approved with an
 * application. After a rejection somebody may submit again, which replaces the old record.
 */
import type {
  IdentityVerificationResponse,
  SubmitIdentityVerificationRequest,
} from '@orlavo/shared-types/identity-verification';
import { CHEN } from '../people/seed';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { review } from './reviewer';

const UNVERIFIED: IdentityVerificationResponse = {
  status: 'UNVERIFIED',
  source: null,
  realName: null,
  idType: null,
  idNumber: null,
  idNumberMasked: null,
  idFrontPhotoUrl: null,
  idBackPhotoUrl: null,
  rejectionReason: null,
  submittedAt: null,
  verifiedAt: null,
};
const VERIFIED_AS_MASTER = { ...UNVERIFIED, status: 'VERIFIED', source: 'MASTER_APPLICATION' } as const;

const identities = shelf(
  () =>
    new Map<string, IdentityVerificationResponse>([
      [
        CHEN.id,
        {
          ...VERIFIED_AS_MASTER,
          realName: 'Chen Guoliang',
          idType: 'China Passport',
          verifiedAt: CHEN.joinedAt,
        },
      ],
    ]),
);

/**
 * Whoever has no record gets the shared constant, so a caller must not change the result.
 */
export const identityOf = (store: Store, personId: string) =>
  store.get(identities).get(personId) ?? UNVERIFIED;

/**
 * Masks each character that has at least four more after it: "A12345678" becomes "*****5678".
 */
const received = (store: Store, documents: SubmitIdentityVerificationRequest) => ({
  ...documents,
  idNumberMasked: documents.idNumber.replace(/.(?=.{4})/g, '*'),
  submittedAt: store.clock.iso(),
});

/** The documents of an application that was approved. */
export function recordVerifiedIdentity(
  store: Store,
  personId: string,
  documents: SubmitIdentityVerificationRequest,
) {
  // Replaces any earlier record. The order of the spreads matters: the documents have to come
  // after the defaults, whose nulls would otherwise erase them.
  store
    .get(identities)
    .set(personId, { ...VERIFIED_AS_MASTER, ...received(store, documents), verifiedAt: store.clock.iso() });
}

export function submitIdentity(store: Store, personId: string, documents: SubmitIdentityVerificationRequest) {
  const { status } = identityOf(store, personId);
  if (status === 'PENDING' || status === 'VERIFIED') {
    throw new Refusal(409, 'IDENTITY_ALREADY_SUBMITTED', 'Your documents have arrived already.');
  }
  // A fresh object, as the review writes to it later and `UNVERIFIED` is shared.
  const record: IdentityVerificationResponse = {
    ...UNVERIFIED,
    ...received(store, documents),
    status: 'PENDING',
    source: 'WITHDRAWAL_IDENTITY',
  };
  store.get(identities).set(personId, record);
  // Runs when the review time is over, so the caller still receives PENDING. It changes this very
  // object: if another record has taken its place in the map by then, that one stays as it is.
  review(store, (rejectionReason) => {
    record.status = rejectionReason ? 'REJECTED' : 'VERIFIED';
    record.rejectionReason = rejectionReason;
    record.verifiedAt = rejectionReason ? null : store.clock.iso();
  });
  return record;
}
