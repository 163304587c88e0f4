import { MEANINGS } from './meanings';

/** What can be told of a message, each trait by a number below `TRAITS`: how it is written, and what it speaks of. */
export type Traits = readonly [letters: Int32Array, words: Int32Array, meanings: Int32Array];

const BITS = 22;
export const TRAITS = 2 ** BITS;
/** So many letters in a row still tell something by themselves. */
const LETTERS = 5;

/**
 * Neither capitals, apostrophes, doubled letters nor the marks of Vietnamese tell words apart, and some Khmer is spelled
 * in more than one way. Latin words stand apart from those of other scripts. Lines stay lines.
 */
export const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’‘`\u200b]+/g, '')
    .replaceAll('đ', 'd')
    .replace(/([a-z])\1+/g, '$1')
    .replace(/ឲ្យ|អោយ/g, 'ឱ្យ')
    .replaceAll('្ដ', '្ត')
    .replace(/[^\p{L}\p{M}\n ]+|(?<=[a-z])(?=[\u0e00-\uffff])|(?<=[\u0e00-\uffff])(?=[a-z])/gu, ' ')
    .replace(/ {2,}/g, ' ');

/** Chinese, Thai and Khmer write without blanks between words. */
const isHan = (text: string, at: number) => text.charCodeAt(at) >= 0x4e00 && text.charCodeAt(at) < 0xa000;
const isUnparted = (text: string, at: number) => text.charCodeAt(at) >= 0xe00;
const SEGMENTER = new Intl.Segmenter('th', { granularity: 'word' });

type Word = readonly [begin: number, end: number];

/** Where each word begins and ends. Every Chinese character counts as one: its words are too often parted wrongly. */
function wordsIn(text: string): Word[] {
  const words: Word[] = [];
  for (let begin = 0, end = 0; begin < text.length; begin = end + 1) {
    end = text.indexOf(' ', begin);
    if (end < 0) end = text.length;
    if (isHan(text, begin)) for (let at = begin; at < end; at++) words.push([at, at + 1]);
    else if (isUnparted(text, begin))
      for (const { index, segment } of SEGMENTER.segment(text.slice(begin, end)))
        words.push([begin + index, begin + index + segment.length]);
    else words.push([begin, end]);
  }
  return words;
}

/** The words of `MEANINGS`, letter by letter: where each leads from each place, and what a word that ends there means. */
const steps = new Map<number, number>();
const meaningAt = [0];
const step = (place: number, text: string, at: number) => Math.imul(place, 0x9e3779b1) ^ text.charCodeAt(at);
for (const [index, list] of Object.values(MEANINGS).entries())
  for (const word of plain(list.replaceAll(', ', '\n')).split('\n')) {
    let place = 0;
    for (let at = 0; at < word.length; at++) {
      const key = step(place, word, at);
      place = steps.get(key) ?? meaningAt.push(0) - 1;
      steps.set(key, place);
    }
    meaningAt[place] ||= index + 1;
  }
const NOTHING = Object.keys(MEANINGS).indexOf('nothing') + 1;
const UNKNOWN = Object.keys(MEANINGS).length + 1;

/** What the longest word means that begins and ends there, and where it ends: "wake up" before "wake". */
function lookUp(text: string, begin: number, ends: Uint8Array): [meaning: number, end: number] {
  let found: [number, number] = [0, begin];
  for (let at = begin, place: number | undefined = 0; at < text.length; at++) {
    place = steps.get(step(place, text, at));
    if (!place) break;
    if (meaningAt[place] && ends[at + 1]) found = [meaningAt[place] ?? 0, at + 1];
  }
  return found;
}

/** What a word means that isn't known itself, but is made of some that are. */
function meaningsInside(text: string, [begin, end]: Word): number[] {
  const found: number[] = [];
  const anywhere = new Uint8Array(end + 1).fill(1);
  for (let at = begin; at < end; ) {
    const [meaning, next] = lookUp(text, at, anywhere);
    if (!meaning) return [UNKNOWN];
    found.push(meaning);
    at = next;
  }
  return found;
}

/** What the words mean, in their order. */
function meaningsIn(text: string, words: readonly Word[]): number[] {
  const found: number[] = [];
  const ends = new Uint8Array(text.length + 1);
  for (const [, end] of words) ends[end] = 1;
  let done = 0;
  for (const word of words) {
    if (word[0] < done) continue;
    const [meaning, end] = lookUp(text, word[0], ends);
    done = meaning ? end : word[1];
    const isWhole = meaning || !isUnparted(text, word[0]);
    for (const one of isWhole ? [meaning || UNKNOWN] : meaningsInside(text, word))
      if (one !== NOTHING && (one !== UNKNOWN || found.at(-1) !== UNKNOWN)) found.push(one);
  }
  return found;
}

/** One room for the traits of many messages: thousands of small ones would take much longer. */
let notes = new Int32Array(0);
let noted = 0;
const MOST_FOR_A_LETTER = 24;
const note = (number: number) => {
  notes[noted++] = Math.imul(number, 0x2c1b3c6d) >>> (32 - BITS);
};
/** A number for what stands after something else. */
const after = (before: number, next: number) => Math.imul(before ^ next, 0x01000193) ^ (before >>> 15);

/** Notes each by itself, and with each that soon follows and what stands next to that. The end counts as well. */
function noteTogether(items: readonly number[], reach: number) {
  for (let first = 0; first < items.length; first++) {
    const one = after(items[first] ?? 0, 17);
    note(one);
    for (let second = first + 1; second <= Math.min(items.length, first + reach); second++) {
      const two = after(one, items[second] ?? 0);
      note(two);
      note(after(two, items[second + 1] ?? 0));
    }
  }
}

/** The traits of one plain line. */
export function traitsOf(line: string): Traits {
  const text = ` ${line} `;
  const room = text.length * MOST_FOR_A_LETTER;
  if (noted + room > notes.length) {
    notes = new Int32Array(Math.max(2 ** 20, room));
    noted = 0;
  }
  const begin = noted;
  for (let start = 0; start < text.length; start++) {
    let row = 7;
    for (let at = start; at < start + LETTERS; at++) {
      row = after(row, text.charCodeAt(at));
      note(row);
    }
  }
  const middle = noted;
  const words = wordsIn(line);
  noteTogether(
    words.map(([from, to]) => {
      let word = 11;
      for (let at = from; at < to; at++) word = after(word, line.charCodeAt(at));
      return word;
    }),
    2,
  );
  const last = noted;
  noteTogether(meaningsIn(line, words), 6);
  return [notes.subarray(begin, middle), notes.subarray(middle, last), notes.subarray(last, noted)];
}
