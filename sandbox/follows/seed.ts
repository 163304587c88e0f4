import { ARIF, DARA, LINH, MEI, PLOY, PUTRI } from '../people/friends';
import { AISYAH, MALI, MINH, RAVI, SU, WULAN } from '../people/masters';
import type { Person } from '../people/person';
import { CHEN, LIN, NURUL } from '../people/seed';

/** Each person with their followers, the newest first. */
export const FOLLOWERS: [Person, Person[]][] = [
  [LIN, [PLOY, MEI, DARA, ARIF, NURUL]],
  [MEI, [LIN, PLOY, LINH]],
  [ARIF, [LIN]],
  [PUTRI, [LIN, DARA]],
  [CHEN, [LINH, MEI, ARIF, PUTRI]],
  [MALI, [PLOY, PUTRI, MEI]],
  [AISYAH, [ARIF, DARA]],
  [MINH, [LINH]],
  [WULAN, [PUTRI, PLOY]],
  [RAVI, [DARA]],
  [SU, [MEI, LINH]],
];
