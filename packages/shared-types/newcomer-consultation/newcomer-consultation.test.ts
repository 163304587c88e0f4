/*
 * Runs sample records through the newcomer consultation schemas. Each row names a case, a schema,
 * an input and the expected outcome, and most inputs change one field of a valid record, so that a
 * refusal has a single cause.
 */
import { checkRecords } from '../testing/check-records';
import {
  newcomerConsultationBenefitSchema as benefit,
  cancelNewcomerConsultationAttemptRequestSchema as cancel,
  newcomerConsultationBusinessErrorResponseSchema as refusal,
  startNewcomerConsultationAttemptRequestSchema as start,
} from '.';

/**
 * Each key is written out as null because the ineligible shape refuses a missing one.
 */
const none = {
  status: 'ineligible',
  entitlementId: null,
  grantedAt: null,
  expiresAt: null,
  usedAt: null,
  usedOrderId: null,
  benefitSnapshot: null,
  revision: 0,
};
/**
 * Keeps usedAt, usedOrderId and revision from the record above. The two times lie three days
 * apart, in step with validityHours 72, though the schema does not compare them.
 */
const unused = {
  ...none,
  status: 'unused',
  entitlementId: 'e1',
  grantedAt: '2026-05-01T10:00:00Z',
  expiresAt: '2026-05-04T10:00:00Z',
  benefitSnapshot: {
    benefitName: 'Gift',
    validityHours: 72,
    freeDurationSeconds: 300,
    decisionWindowSeconds: 90,
    masterResponseTimeoutSeconds: 60,
    subsidyCoins: 0,
  },
};
const used = { code: 'NEWCOMER_BENEFIT_USED', businessStatus: 'used', message: 'Used.', details: {} };

// The time with an offset is the same instant as the valid one, so it is refused for its form
// alone. The long id has 129 characters, one over the limit.
checkRecords([
  ['no benefit', benefit, none, 'accepted'],
  ['no benefit, with a revision', benefit, { ...none, revision: 1 }, 'refused'],
  ['a granted benefit', benefit, unused, 'accepted'],
  ['one without its terms', benefit, { ...unused, benefitSnapshot: null }, 'refused'],
  ['a time with an offset', benefit, { ...unused, expiresAt: '2026-05-04T18:00:00+08:00' }, 'refused'],
  ['an unlisted key', benefit, { ...unused, note: '' }, 'refused'],
  [
    'ids with blanks',
    start,
    { masterId: ' m ', commandId: 'c' },
    { gives: { masterId: 'm', commandId: 'c' } },
  ],
  ['an id too long', start, { masterId: 'm'.repeat(129), commandId: 'c' }, 'refused'],
  ['a cancel without a body', cancel, undefined, { gives: { recommendReplacement: false } }],
  ['a refusal', refusal, used, 'accepted'],
  ["a code with another's status", refusal, { ...used, businessStatus: 'expired' }, 'refused'],
  ['a refusal with details', refusal, { ...used, details: { at: 1 } }, 'refused'],
]);
