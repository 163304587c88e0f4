/*
 * Defines seven approved masters from the few fields in which they differ. What a master writes
 * goes over the shared defaults, and the derived fields go over both, so nothing passed in can
 * change an id, a number or the approved status.
 */
import { createHash } from 'node:crypto';
import { mediaUrl } from '../media';
import type { Person } from './person';
import { known } from './seed';

/**
 * Nationality may be left out, as for MALI; whatever the shared defaults hold then stays.
 */
type Own = Pick<Person, 'name' | 'gender' | 'nationality' | 'bio'>;

/**
 * The number 6 gives display id 10002206, phone +60 123002206 and invite code MS06. The id is the
 * md5 of the name, so names must differ.
 */
const master = (number: number, face: string, own: Own): Person => ({
  ...known,
  ...own,
  id: createHash('md5').update(own.name).digest('hex'),
  userIdDisplay: String(10_002_200 + number),
  phoneNumber: `+60 12300${2200 + number}`,
  inviteCode: `MS0${number}`,
  avatarUrl: mediaUrl(`masters/${face}.webp`),
  masterStatus: 'approved',
});

export const MALI = master(1, 'mali', {
  name: 'Ajarn Mali',
  gender: 'female',
  bio: 'The cards ask better questions than we do.',
});
export const AISYAH = master(2, 'aisyah', {
  name: 'Aisyah',
  gender: 'female',
  nationality: 'malaysia',
  bio: 'The sky as a calendar, never as a verdict.',
});
export const MINH = master(3, 'minh', {
  name: 'Thầy Minh',
  gender: 'male',
  bio: 'Good days for weddings, shops and journeys.',
});
export const WULAN = master(4, 'wulan', {
  name: 'Ibu Wulan',
  gender: 'female',
  bio: 'Tell me what you dreamt.',
});
export const RAVI = master(5, 'ravi', {
  name: 'Ravi Kumar',
  gender: 'male',
  nationality: 'malaysia',
  bio: 'An accountant who kept on counting.',
});
export const SU = master(6, 'su', {
  name: 'Su Qing',
  gender: 'female',
  nationality: 'china',
  bio: 'Twelve palaces, one life.',
});
export const SOPHEAK = master(7, 'sopheak', {
  name: 'Kru Sopheak',
  gender: 'male',
  bio: 'Often away in the hills.',
});

/** The masters beside Master Chen. What they offer is in `masters/seed.ts`. */
export const MASTER_PEOPLE = [MALI, AISYAH, MINH, WULAN, RAVI, SU, SOPHEAK];
