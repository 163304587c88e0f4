import { areFriends, type Birth } from './birth';
import { describeBirth, fill } from './describe';
import { holdsName } from './hearing';
import type { Language } from './language';
import { PAIR } from './verdicts/asked-words';
import { words } from './word-lists';

const WHICH_SIGN = words(
  'which signs?, which star signs?, which zodiac signs?, what signs?, what star signs?, what zodiac signs?, 什么星座, 哪个星座, 哪些星座, zodiak apa, zodiak mana, cung nào, cung gì, ราศีอะไร, ราศีไหน, រាសីអ្វី, រាសីណា',
);

/** The places of the names that a message holds, also of several: "Leos". */
const namedIn = (names: readonly string[], message: string) =>
  names.flatMap((name, place) => ([name, `${name}s`].some((one) => holdsName(message, one)) ? place : []));

/** 巨蟹座 is 巨蟹 for short, and ราศีกรกฎ just กรกฎ. */
export const signsIn = ({ signs }: Language['chart'], message: string) =>
  namedIn(
    signs.map(([sign]) => sign.replace(/座$|^ราศี/u, '')),
    message,
  );

/** "Scorpio and Leo?", "Do I get on with a Leo?", "Which sign goes with Leo?", "和属马的人合得来吗？" */
export function matchSigns(texts: Language, message: string, birth: Birth): string | undefined {
  const { chart, characters } = texts;
  const isOfPair = PAIR.test(message);
  const signs = signsIn(chart, message);
  if (isOfPair && signs.length < 2 && WHICH_SIGN.test(message)) {
    const [sign = birth.sign] = signs;
    return fill(characters.zodiac.answers[1] ?? '', describeBirth(texts, { ...birth, sign }));
  }
  if (signs.length === 2 || (signs.length === 1 && isOfPair)) {
    const [one = 0, other = birth.sign] = signs;
    // The same element; fire with air or earth with water; or neither.
    const steps = Math.abs(one - other);
    return chart.pairs[steps % 4 === 0 ? 0 : steps % 2 === 0 ? 1 : 2];
  }
  const [one, other = birth.animal] = isOfPair ? namedIn(chart.animals, message) : [];
  if (one === undefined) return undefined;
  return chart.pairs[one === other ? 0 : areFriends(one, other) ? 1 : 2];
}
