// What letters take of their size in the brand's face. The faces of most phones are narrower.
const LETTERS: [RegExp, number][] = [
  [/\p{M}/u, 0],
  [/[ ijlI'"’.,:-]/, 0.28],
  [/[1frt°]/, 0.39],
  [/[kszxL]/, 0.54],
  [/[vyEFJTZ]/, 0.58],
  [/[abdgpqAUV]/, 0.71],
  [/[CDGHNOQ]/, 0.79],
  [/[mwMW]/, 1.04],
  [/[\u0E00-\u0E7F]/, 0.58],
  [/[\u1780-\u17FF]/, 0.9],
  [/[\u2E80-\uFFFF]/, 1.02],
];
const OTHER_LETTER = 0.67;

/** About the width of a line, so that a table can be laid out before it is drawn. */
export const estimateTextWidth = (text: string, fontSize: number): number =>
  [...text.normalize('NFD')].reduce(
    (width, letter) => width + fontSize * (LETTERS.find(([kind]) => kind.test(letter))?.[1] ?? OTHER_LETTER),
    0,
  );
