/*
 * Turns a table of names, faces and languages into approvable seed people, and finds one of them
 * by name. The position in the table sets the display id, phone number and invite code, so a row
 * put in the middle shifts those of all rows after it. Ids depend on the name alone and survive
 * such a move.
 */
import { createHash } from 'node:crypto';
import { mediaUrl } from '../media';
import type { Person } from './person';
import { known } from './seed';

/**
 * The face names the picture and also decides the gender: "male-2-0" starts with "male",
 * "female-0-2" doesn't. The first row gets display id 10004401 and code LS01.
 */
const NAMES: [name: string, face: string, language: Person['language']][] = [
  ['Amirah', 'female-0-2', 'ms'],
  ['Kwan', 'male-2-0', 'th'],
  ['Jia Hui', 'female-3-0', 'zh-CN'],
  ['Bayu', 'male-1-1', 'id'],
  ['Thu Hà', 'female-4-2', 'vi'],
  ['Sreyneang', 'female-2-2', 'km'],
  ['Daniel Ong', 'male-0-1', 'en'],
  ['Fah', 'female-1-0', 'th'],
  ['Hafiz', 'male-0-2', 'ms'],
  ['Wen', 'female-0-3', 'zh-CN'],
  ['Rizky', 'male-4-3', 'id'],
  ['Minh Anh', 'female-2-1', 'vi'],
  ['Grace Lim', 'female-4-1', 'en'],
  ['Vuthy', 'male-2-2', 'km'],
  ['Nok', 'female-3-2', 'th'],
  ['Dewi', 'female-1-2', 'id'],
  ['Haoran', 'male-1-0', 'zh-CN'],
  ['Quốc Bảo', 'male-3-0', 'vi'],
  ['Siti Aminah', 'female-2-3', 'ms'],
  ['Kevin', 'male-4-1', 'en'],
  ['Chanthy', 'female-3-1', 'km'],
  ['Beam', 'male-3-3', 'th'],
  ['Joshua', 'male-0-0', 'en'],
  ['Yu Ting', 'female-1-1', 'zh-CN'],
  ['Farah', 'female-4-3', 'ms'],
  ['Pim', 'female-0-1', 'th'],
  ['Gilang', 'male-4-0', 'id'],
  ['Ngọc', 'female-1-3', 'vi'],
  ['Bopha', 'female-3-3', 'km'],
  ['Emily', 'female-0-0', 'en'],
  ['Zikri', 'male-0-3', 'ms'],
  ['Zihan', 'male-1-3', 'zh-CN'],
  ['Ton', 'male-2-1', 'th'],
  ['Hải Đăng', 'male-3-1', 'vi'],
  ['Ayu', 'female-4-0', 'id'],
  ['Marcus', 'male-3-2', 'en'],
  ['Sokha', 'male-4-2', 'km'],
  ['Arjun', 'male-2-3', 'en'],
];

/** Strangers whom one meets in party rooms. */
export const LISTENERS: Person[] = NAMES.map(([name, face, language], index) => ({
  ...known,
  id: createHash('md5').update(name).digest('hex'),
  userIdDisplay: String(10_004_401 + index),
  phoneNumber: `+60 12300${4401 + index}`,
  inviteCode: `LS${String(index + 1).padStart(2, '0')}`,
  avatarUrl: mediaUrl(`soulmate/${face}.webp`),
  name,
  gender: face.startsWith('male') ? 'male' : 'female',
  language,
  bio: null,
}));

/**
 * The name must match exactly, accents included. The result is the seed object, not the copy that
 * a store keeps.
 */
export function listener(name: string): Person {
  const found = LISTENERS.find((one) => one.name === name);
  // Throws at once, so a misspelt name shows up here and not later as a missing person.
  if (!found) throw new Error(`No listener is called ${name}`);
  return found;
}
