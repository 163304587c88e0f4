/** Also where a pattern begins with a group, or looks at what stands before it. */
export const latinWord = /^(?:\(\?(?:<?[=!][^)]*\)|:))*\p{Script=Latin}/u;

/** Finds any of these words, in all languages at once. A `*` stands for the rest of a word. */
export function words(list: string): RegExp {
  const patterns = list
    .trim()
    .split(/,\s*/)
    // Khmer writes this sound in two ways.
    .map((word) => word.replaceAll('*', '\\p{L}*').replaceAll('្ដ', '្[ដត]'));
  const latin = patterns.filter((pattern) => latinWord.test(pattern));
  const others = patterns.filter((pattern) => !latinWord.test(pattern));
  // Looking once where a word ends, and not for each, spares engines most of their work.
  const whole = latin.length > 0 ? [`(?<!\\p{L})(?:${latin.join('|')})(?!\\p{L})`] : [];
  return new RegExp([...whole, ...others].join('|'), 'iu');
}

export const anyOf = (...heard: RegExp[]) => new RegExp(heard.map(({ source }) => source).join('|'), 'iu');

/** Finds both, in any order. */
export const both = (one: RegExp, other: RegExp) =>
  new RegExp(`^(?=[^]*(?:${one.source}))(?=[^]*(?:${other.source}))`, 'iu');

const PARTICLES =
  'please, then, though, la, lah, ya, sih, dong, deh, kok, vậy, thế, ạ, nhỉ, nhé, ครับ, ค่ะ, คะ, นะ, ล่ะ, 啊, 呢, 呀, 吧, 嘛, 哦, 了';
const LINKS =
  'but, and, so, then, ok, okay, lol, hmm, oh, 好的?, 那, 但是, 可是, 哦, tapi, lalu, terus, mà, nhưng, แล้ว, แต่, ចុះ, តែ';
const oneOf = (list: string) => `(?:${list.split(/,\s*/).join('|')})`;

/** Messages that say this and no more, but for what stands before and behind it when people talk. */
export const whole = (list: string) =>
  new RegExp(
    `^[\\s\\p{P}]*(?:${oneOf(LINKS)}[\\s,，]*)?${oneOf(list)}(?:\\s*${oneOf(PARTICLES)})*[\\s\\p{P}\\p{S}\\p{M}]*$`,
    'iu',
  );

export const firstHeard = <Key extends string>(heard: Partial<Record<Key, RegExp>>, message: string) =>
  (Object.keys(heard) as Key[]).find((key) => heard[key]?.test(message));
