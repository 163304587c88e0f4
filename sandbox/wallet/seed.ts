import { LIN } from '../people/seed';
import type { Entry } from './entry';

/** The coins that people have from the start. Who isn't listed has none. */
export const OPENING_ENTRIES: Entry[] = [
  {
    personId: LIN.id,
    kind: 'grant',
    key: 'opening-balance',
    reason: 'opening_balance',
    permanent: 2600,
    daily: 80,
    at: LIN.joinedAt,
  },
];
