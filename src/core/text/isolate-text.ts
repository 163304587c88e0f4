// They turn the direction of what follows, also beyond the text that they stand in. What is isolated stays so.
const TURNING_MARKS = /(\u200E\u2068[^\u202A-\u202E\u2066-\u2069]*\u2069)|[\u202A-\u202E\u2066-\u2069]/g;
const ISOLATED = /\u200E\u2068[^\u2068\u2069]*\u2069/g;
// Hebrew, Arabic and their neighbours.
const RIGHT_TO_LEFT =
  /[\u0590-\u08FF\u200F\uFB1D-\uFDFF\uFE70-\uFEFC\u{10800}-\u{10FFF}\u{1E800}-\u{1EFFF}]/u;

/** At the beginning of a line that runs from left to right, whatever its words are: a browser goes by the first letter. */
export const LEFT_TO_RIGHT = '\u200E';

/** For a name within a sentence: whichever way the name runs, the words around it keep their order. */
export function isolateText(text: string): string {
  const plain = text.replace(TURNING_MARKS, '$1');
  return RIGHT_TO_LEFT.test(plain.replace(ISOLATED, '')) ? `${LEFT_TO_RIGHT}\u2068${plain}\u2069` : plain;
}
