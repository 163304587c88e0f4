/*
 * Takes a person's application to become a master, from the first checks to the verdict. `apply`
 * puts a pending record on the `masters` shelf and hands `review` a callback, which later settles
 * that same record, the person's status and, on approval, their verified identity. Either verdict
 * ends in a notification that opens the review.
 */
import type { BecomeMasterRequest } from '@orlavo/shared-types/master';
import { recordVerifiedIdentity } from '../identity/identities';
import { review } from '../identity/reviewer';
import { message, notify } from '../notifications/notifications';
import { notice } from '../notifications/words';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { revisionOf } from '../remote-config/remote-config';
import type { Store } from '../store';
import { BEGINNER, type Master } from './master';
import { masterOfPerson, masters } from './masters';

/**
 * All refusals come before the first write, so a refused call leaves the earlier record as it was.
 */
export function apply(store: Store, person: Person, application: BecomeMasterRequest) {
  const earlier = masterOfPerson(store, person.id);
  // After a rejection one may apply again; a pending or approved record stands in the way.
  if (earlier && earlier.status !== 'rejected') {
    throw new Refusal(409, 'MASTER_ALREADY_APPLIED', 'You have applied already.');
  }
  const { specialtiesConfigRevision: revision, nickname, serviceScope, specialties } = application;
  // The revision is optional: an application without one skips this check.
  if (revision !== undefined && revision !== revisionOf(store, 'master.specialties')) {
    throw new Refusal(409, 'MASTER_SPECIALTY_CONFIG_STALE', 'The specialties have changed.');
  }
  if (specialties.length === 0)
    throw new Refusal(400, 'MASTER_SPECIALTY_REQUIRED', 'Choose at least one specialty.');

  // `BEGINNER` goes first, so that the fields below override it: `isAvailable` is true there and
  // false here. A second application keeps the master's id but starts again with no
  // `latestReviewId`.
  const master: Master = {
    ...BEGINNER,
    id: earlier?.id ?? newId(),
    userId: person.id,
    displayName: nickname,
    status: 'pending',
    approvedAt: null,
    isAvailable: false,
    serviceScope,
    specialties,
    professionalExperience: application.professionalExperience,
    introduction: application.introduction,
    serviceIntroduction: application.serviceIntroduction,
  };
  // The old record has to go: `masterOfPerson` takes the first match, and would go on finding the
  // rejected one.
  const all = store.get(masters);
  if (earlier) all.splice(all.indexOf(earlier), 1);
  all.push(master);
  person.masterStatus = 'pending';

  // A reason means rejection, none means approval. The callback changes the object that is already
  // on the shelf, so readers of `masters` see the verdict without another write.
  review(store, (rejectionReason) => {
    const reviewId = newId();
    master.latestReviewId = reviewId;
    master.status = rejectionReason ? 'rejected' : 'approved';
    // The status is held twice, here and on the master; the two must change together.
    person.masterStatus = master.status;
    // Returns before the approval date and the identity are recorded.
    if (rejectionReason) return tellOfRejection(store, master, reviewId, rejectionReason);
    master.approvedAt = store.clock.iso();
    const {
      realName,
      idType,
      idNumber,
      idFrontPhoto: idFrontPhotoUrl,
      idBackPhoto: idBackPhotoUrl,
    } = application;
    recordVerifiedIdentity(store, person.id, { realName, idType, idNumber, idFrontPhotoUrl, idBackPhotoUrl });
    tellOfApproval(store, master, reviewId);
  });
}

function tellOfApproval(store: Store, { id: masterId, userId }: Master, reviewId: string) {
  notify(store, userId, {
    ...message(newId(), store.clock.iso(), notice('masterApproved')),
    category: 'account',
    type: 'legacy',
    action: { type: 'open_master_review', masterId, reviewId },
    resource: null,
  });
}

function tellOfRejection(store: Store, { id: masterId, userId }: Master, reviewId: string, reason: string) {
  notify(store, userId, {
    ...message(newId(), store.clock.iso(), notice('masterRejected', { reason })),
    category: 'account',
    type: 'master_review_rejected',
    action: { type: 'open_master_review', masterId, reviewId },
    resource: null,
  });
}
