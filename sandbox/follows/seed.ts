import { CROWD } from '../people/crowd';
import { ARIF, DARA, LINH, MEI, PLOY, PUTRI } from '../people/friends';
import { LISTENERS } from '../people/listeners';
import { AISYAH, MALI, MINH, RAVI, SU, WULAN } from '../people/masters';
import type { Person } from '../people/person';
import { CHEN, LIN, NURUL } from '../people/seed';

/** Those whom one meets in the rooms know some of the others. */
const STRANGERS = [...LISTENERS, ...CROWD];

const neighboursOf = (index: number) =>
  [...STRANGERS, ...STRANGERS].slice(index + 1, index + 4 + ((index * 7) % 16));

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
  ...STRANGERS.map((person, index): [Person, Person[]] => [person, neighboursOf(index)]),
];
