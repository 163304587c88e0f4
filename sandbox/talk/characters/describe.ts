import { isolateText } from '../../../src/core/text/isolate-text';
import type { Birth } from './birth';
import type { Language, Meaning } from './language';

/** Thai and Khmer set no blank between words, but one after a number. */
const NUMBER_END = /(?<=\d)(?=[\p{Script=Thai}\p{Script=Khmer}])(?=\p{L})/gu;

/** Puts values into a text with `{{words}}`. A name that runs from right to left doesn't turn the others round. */
export const fill = (text: string, values: Record<string, string | number> = {}): string =>
  text
    .replace(/{{(\w+)}}/g, (_, word: string) => isolateText(String(values[word] ?? '')))
    .replace(NUMBER_END, ' ');

export const at = (meanings: readonly Meaning[], index: number): Meaning => meanings[index] ?? ['', ''];

/** What a birth has to offer to the texts of a language. */
export function describeBirth({ chart, tarot }: Language, birth: Birth) {
  const nameElement = (element = 0) => at(chart.elements, element)[0];
  const [needed = 0] = birth.helpful;
  const signAcross = (steps: number) => at(chart.signs, (birth.sign + steps) % chart.signs.length)[0];
  const [sign, signMeaning] = at(chart.signs, birth.sign);
  const [element, masterMeaning] = at(chart.elements, birth.master.element);
  const [planet, planetMeaning] = at(chart.planets, birth.weekday);
  const [birthCard, birthCardMeaning] = at(tarot.majors, birth.card);
  return {
    sign,
    signMeaning,
    // A third of the circle away stand the signs of the same element.
    friend: signAcross(4),
    otherFriend: signAcross(8),
    opposite: signAcross(6),
    animal: chart.animals[birth.animal] ?? '',
    master: fill(birth.master.isYang ? chart.yang : chart.yin, { element, stem: birth.master.stem }),
    masterMeaning,
    most: nameElement(birth.mostElement),
    least: nameElement(birth.leastElement),
    strength: fill(chart.strength[birth.isStrong ? 1 : 0], {
      helpful: birth.helpful.map(nameElement).join('\u00a0· '),
    }),
    needed: nameElement(needed),
    burden: nameElement(birth.harmful.at(-1)),
    care: chart.cares[needed] ?? '',
    planet,
    planetMeaning,
    birthCard,
    birthCardMeaning,
  };
}
