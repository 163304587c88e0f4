// They turn the direction of what follows, also beyond the text that they stand in.
const TURNING_MARKS = /[\u202A-\u202E\u2066-\u2069]/g;
// Hebrew, Arabic and their neighbours.
const RIGHT_TO_LEFT =
  /[\u0590-\u08FF\u200F\uFB1D-\uFDFF\uFE70-\uFEFC\u{10800}-\u{10FFF}\u{1E800}-\u{1EFFF}]/u;

/** For a name within a sentence: whichever way the name runs, the words around it keep their order. */
export function isolateText(text: string): string {
  const plain = text.replace(TURNING_MARKS, '');
  return RIGHT_TO_LEFT.test(plain) ? `\u2068${plain}\u2069` : plain;
}
