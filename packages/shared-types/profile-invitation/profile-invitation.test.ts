/*
 * Checks the invitee's birth date rule, the refusal of extra fields and the pairing of error code
 * and status.
 */
import { checkRecords } from '../testing/check-records';
import { profileInvitationProfileSchema as profile, profileInvitationBusinessErrorSchema } from '.';

const place = { address: 'Penang' };
const born = (birthTime: string) => ({
  name: 'Mei',
  gender: 'female',
  birthTime,
  birthPlace: place,
  currentResidence: place,
});
const notPast = { issues: [['birthTime', 'Birth time must be a valid past date']] as [string, string][] };

// Midnight on 29 February at +08:00 is still 28 February in UTC, so the first row fails if the day
// is judged after conversion. The second has the right shape but names a day that 2001 lacks.
checkRecords([
  ['the first minute of a leap day', profile, born('2000-02-29T00:00+08:00'), 'accepted'],
  ['a leap day in another year', profile, born('2001-02-29T00:00+08:00'), notPast],
  ['a birth to come', profile, born('2999-01-01T00:00Z'), notPast],
  ['a relationship', profile, { ...born('2000-01-01T00:00Z'), relationship: 'self' }, 'refused'],
  [
    'the status of another code',
    profileInvitationBusinessErrorSchema,
    { code: 'PROFILE_INVITATION_EXPIRED', status: 'revoked', message: 'No' },
    'refused',
  ],
]);
