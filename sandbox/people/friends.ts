/*
 * Defines six friends whose invitations lead back to Lin. Lin invited Mei and Arif, Mei invited
 * Ploy and Linh, Ploy invited Dara, and Dara invited Putri. Each inviter is passed as an object,
 * so it must be declared above those it invited.
 */
import { createHash } from 'node:crypto';
import { mediaUrl } from '../media';
import type { Person } from './person';
import { known, LIN } from './seed';

/**
 * The number feeds three fields: 1 gives display id 10003301, phone +60 123003301 and invite code
 * FR01. The id is hashed from the name, so renaming a friend changes the id.
 */
function friend(
  number: number,
  face: string,
  name: string,
  inviter: Person | null,
  joinedAt: string,
  bio: string | null,
): Person {
  return {
    ...known,
    id: createHash('md5').update(name).digest('hex'),
    userIdDisplay: String(10_003_300 + number),
    phoneNumber: `+60 12300${3300 + number}`,
    inviteCode: `FR0${number}`,
    invitedBy: inviter?.id ?? null,
    avatarUrl: mediaUrl(`people/${face}.webp`),
    name,
    joinedAt,
    bio,
  };
}

export const MEI = friend(
  1,
  'mei',
  'Mei Ling',
  LIN,
  '2026-02-14T06:07:00Z',
  'One card every morning, before coffee.',
);
export const ARIF = friend(
  2,
  'arif',
  'Arif Rahman',
  LIN,
  '2026-01-28T12:40:00Z',
  'Leo sun, night-market moon.',
);
export const PLOY = friend(
  3,
  'ploy',
  'Ploy',
  MEI,
  '2026-02-20T03:15:00Z',
  'Wears the lucky colour. Every day.',
);
export const LINH = friend(
  4,
  'linh',
  'Khánh Linh',
  MEI,
  '2026-02-17T13:52:00Z',
  'Learning bazi, a pillar at a time.',
);
export const DARA = friend(5, 'dara', 'Sok Dara', PLOY, '2026-02-25T09:30:00Z', null);
export const PUTRI = friend(
  6,
  'putri',
  'Putri Ayu',
  DARA,
  '2026-03-02T11:05:00Z',
  'Keeps a diary of her dreams.',
);

/** Lin's circle: they have invited each other, and they follow back whoever follows them. */
export const FRIENDS = [MEI, ARIF, PLOY, LINH, DARA, PUTRI];
