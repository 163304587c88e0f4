import { ARIF, DARA, LINH, MEI, PLOY, PUTRI } from '../people/friends';
import { LISTENERS } from '../people/listeners';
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
  // Those whom one meets in the rooms know some of the others.
  ...LISTENERS.map((person, index): [Person, Person[]] => [
    person,
    LISTENERS.filter((other, place) => other !== person && (index * 3 + place * 5) % 7 < 1 + (index % 4)),
  ]),
];
