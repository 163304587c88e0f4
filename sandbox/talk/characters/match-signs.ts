import { areFriends, type Birth } from './birth';
import type { Language } from './language';
import { PAIR } from './verdicts/asked-words';

/** The places of the names that a message holds. */
const namedIn = (names: readonly string[], message: string) =>
  names.flatMap((name, place) => (name && message.includes(name) ? place : []));

/** "Scorpio and Leo?", "Do I get on with a Leo?", "和属马的人合得来吗？" */
export function matchSigns({ chart }: Language, message: string, birth: Birth): string | undefined {
  const signs = namedIn(
    chart.signs.map(([sign]) => sign),
    message,
  );
  const isOfTwo = signs.length === 2 || (signs.length === 1 && PAIR.test(message));
  if (isOfTwo) {
    const [one = 0, other = birth.sign] = signs;
    // The same element; fire with air or earth with water; or neither.
    const steps = Math.abs(one - other);
    return chart.pairs[steps % 4 === 0 ? 0 : steps % 2 === 0 ? 1 : 2];
  }
  const [animal] = PAIR.test(message) ? namedIn(chart.animals, message) : [];
  if (animal === undefined) return undefined;
  return chart.pairs[animal === birth.animal ? 0 : areFriends(animal, birth.animal) ? 1 : 2];
}
