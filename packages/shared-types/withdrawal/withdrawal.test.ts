/*
 * Checks the withdrawal amounts, the defaults of the history query and the identity verification
 * requests, as rows of a label, a schema, an input and the expected outcome. An outcome is a plain
 * verdict, the parsed value under "gives", or the list of issues.
 */
import { describe } from 'vitest';
import {
  adminIdentityVerificationDecisionSchema,
  submitIdentityVerificationRequestSchema,
} from '../identity-verification';
import { checkRecords } from '../testing/check-records';
import { nonNegativeAmountSchema, positiveAmountSchema, withdrawHistoryQuerySchema } from '.';

/**
 * The messages repeat those in amount.ts word for word, so change them together.
 */
const notDecimal: [string, string] = ['', 'Expected decimal amount string'];
const notPositive: [string, string] = ['', 'Expected positive decimal amount string'];

describe('amounts', () => {
  // The refinement runs even after the pattern has failed. "abc" becomes NaN, which is not above
  // zero, so it raises both issues; "01" and "1e3" become 1 and 1000 and raise the first alone.
  checkRecords([
    ['with blanks', positiveAmountSchema, ' 10.00 ', { gives: '10.00' }],
    ['letters', positiveAmountSchema, 'abc', { issues: [notDecimal, notPositive] }],
    ['a leading zero', positiveAmountSchema, '01', { issues: [notDecimal] }],
    ['an exponent', positiveAmountSchema, '1e3', { issues: [notDecimal] }],
    ['nothing to withdraw', positiveAmountSchema, '0.00', { issues: [notPositive] }],
    ['no fee', nonNegativeAmountSchema, '0', 'accepted'],
    ['the first page', withdrawHistoryQuerySchema, {}, { gives: { page: 1, pageSize: 20 } }],
    ['a page before it', withdrawHistoryQuerySchema, { page: '0' }, 'refused'],
  ]);
});

describe('identity', () => {
  // A valid request with blanks around the name, which the first row expects to be trimmed. The
  // next two rows each spoil one field of it.
  const request = {
    realName: ' Mei ',
    idType: 'Malaysia Passport',
    idNumber: 'A1',
    idFrontPhotoUrl: 'https://example.com/front.png',
    idBackPhotoUrl: 'https://example.com/back.png',
  };
  const schema = submitIdentityVerificationRequestSchema;
  checkRecords([
    ['a passport', schema, request, { gives: { ...request, realName: 'Mei' } }],
    ['in small letters', schema, { ...request, idType: 'malaysia passport' }, 'refused'],
    ['a photo on the phone', schema, { ...request, idBackPhotoUrl: '/back.png' }, 'refused'],
    [
      'refused without a reason',
      adminIdentityVerificationDecisionSchema,
      { decision: 'rejected' },
      'refused',
    ],
  ]);
});
