import { MEANINGS } from './meanings';

/** What can be told of a message, each trait by a number below `TRAITS`: how it is written, and what it speaks of. */
export type Traits = readonly [letters: Int32Array, meanings: Int32Array];

export const TRAITS = 2 ** 17;

/**
 * Neither capitals, apostrophes, doubled letters nor the marks of Vietnamese tell words apart, and some Khmer is spelled
 * in more than one way. Lines stay lines.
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
    .replace(/[^\p{L}\p{M}\n ]+/gu, ' ')
    .replace(/ {2,}/g, ' ');

/** The words of `MEANINGS`, letter by letter: where each leads from each place, and what a word that ends there means. */
const steps = new Map<number, number>();
const meaningAt = [0];
const step = (place: number, text: string, at: number) => place * 2 ** 16 + text.charCodeAt(at);
for (const [index, list] of Object.values(MEANINGS).entries())
  for (const word of plain(list.replaceAll(', ', '\n')).split('\n')) {
    // Blanks part words in Latin letters alone.
    const text = /[a-z]/.test(word) ? ` ${word} ` : word;
    let place = 0;
    for (let at = 0; at < text.length; at++) {
      const key = step(place, text, at);
      place = steps.get(key) ?? meaningAt.push(0) - 1;
      steps.set(key, place);
    }
    meaningAt[place] ||= index + 1;
  }
const NOTHING = Object.keys(MEANINGS).indexOf('nothing') + 1;
const UNKNOWN = Object.keys(MEANINGS).length + 1;

/** What the words mean, in their order. The longest counts: "wake up" before "wake". */
function meaningsIn(text: string): number[] {
  const found: number[] = [];
  for (let start = 0; start < text.length; start++) {
    let end = start;
    let meaning = 0;
    for (let at = start, place: number | undefined = 0; at < text.length; at++) {
      place = steps.get(step(place, text, at));
      if (!place) break;
      if (!meaningAt[place]) continue;
      meaning = meaningAt[place] ?? 0;
      end = at;
    }
    if (meaning) {
      if (meaning !== NOTHING) found.push(meaning);
      // A blank ends one word and begins the next.
      start = text.charAt(end) === ' ' ? end - 1 : end;
    } else if (text.charAt(start) !== ' ' && found.at(-1) !== UNKNOWN) found.push(UNKNOWN);
  }
  return found;
}

/** One room for the traits of many messages: thousands of small ones would take much longer. */
let notes = new Int32Array(0);
let noted = 0;
const MOST_FOR_A_LETTER = 16;
const note = (number: number) => {
  notes[noted++] = (Math.imul(number, 0x2c1b3c6d) >>> 13) & (TRAITS - 1);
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
  const words: number[] = [];
  let word = 0;
  for (let start = 0; start < text.length; start++) {
    const letter = text.charCodeAt(start);
    const isBlank = text.charAt(start) === ' ';
    if (isBlank && start > 0) words.push(word);
    word = isBlank ? 1 : after(word, letter);
    const two = after(letter, text.charCodeAt(start + 1));
    note(two);
    note(after(two, text.charCodeAt(start + 2)));
  }
  noteTogether(words, 2);
  const middle = noted;
  noteTogether(meaningsIn(text), 4);
  return [notes.subarray(begin, middle), notes.subarray(middle, noted)];
}
