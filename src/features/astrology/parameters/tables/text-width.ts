// What letters take of their size in the brand's face. The faces of most phones are narrower.
const LETTERS: [RegExp, number][] = [
  [/\p{M}/u, 0],
  [/['’.,:]/, 0.22],
  [/[ ijlI"]/, 0.28],
  [/[1frt]/, 0.36],
  [/[°Lz]/, 0.43],
  [/[ksxEF]/, 0.51],
  [/[vyJTZ7-]/, 0.56],
  [/[abdgpqAUVHND]/, 0.69],
  [/[CGOQ]/, 0.78],
  [/[mwMW]/, 0.98],
  [/[\u0E00-\u0E7F]/, 0.58],
  [/[\u1780-\u17FF]/, 0.9],
  [/[\u2E80-\uFFFF]/, 1.02],
];
const OTHER_LETTER = 0.63;

/** About the width of a line, so that a table can be laid out before it is drawn. */
export const estimateTextWidth = (text: string, fontSize: number): number =>
  [...text.normalize('NFD')].reduce(
    (width, letter) => width + fontSize * (LETTERS.find(([kind]) => kind.test(letter))?.[1] ?? OTHER_LETTER),
    0,
  );
