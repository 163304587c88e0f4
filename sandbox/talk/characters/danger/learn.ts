import { plain, TRAITS, type Traits, traitsOf } from './traits';

const ROUNDS = 6;
const PACE = 1;
const SMALL_MISTAKE = 0.05;
/** How much letters, words and meanings tell. */
const WEIGHTS = [1, 1.3, 1.5] as const;

/** All at once, which is much quicker than one by one. */
const linesOf = (messages: readonly string[]) =>
  plain(messages.join('\n'))
    .split('\n')
    .map((line) => line.trim());

/** Mixes the examples, always alike and however many there are. */
const placeOf = (index: number) => Math.imul(index + 1, 0x9e3779b1) >>> 0;

/** How often each trait was seen, and once more. */
function count(examples: readonly Traits[]): Float32Array {
  const seen = new Float32Array(TRAITS).fill(1);
  for (const groups of examples)
    for (const group of groups)
      for (let index = 0; index < group.length; index++) {
        const trait = group[index] ?? 0;
        seen[trait] = (seen[trait] ?? 0) + 1;
      }
  return seen;
}

/**
 * Learns from examples to tell some messages from others. What it gives back is above 0 for a message that is more like
 * the first ones, and knows the examples themselves by heart. It begins with how often each trait was seen on either
 * side, and then learns from its own mistakes.
 */
export function learnToTell(
  these: readonly string[],
  others: readonly string[],
): (message: string) => number {
  const [ourLines, theirLines] = [linesOf(these), linesOf(others)];
  const [ours, theirs] = [ourLines.map(traitsOf), theirLines.map(traitsOf)];
  const [seenHere, seenThere] = [count(ours), count(theirs)];
  const evenly = Math.log(theirs.length / ours.length);
  const weights = seenHere.map((here, trait) => {
    const there = seenThere[trait] ?? 1;
    // What was seen only once may be chance.
    return here + there > 3 ? (Math.log(here / there) + evenly) / 3 : 0;
  });
  let bias = 0;

  const shareOf = (group: Int32Array, kind: number) => (WEIGHTS[kind] ?? 1) / Math.sqrt(group.length + 1);
  const judge = (example: Traits) => {
    let sum = bias;
    for (let kind = 0; kind < example.length; kind++) {
      const group = example[kind] as Int32Array;
      let told = 0;
      for (let index = 0; index < group.length; index++) told += weights[group[index] ?? 0] ?? 0;
      sum += told * shareOf(group, kind);
    }
    return sum;
  };
  const correct = (group: Int32Array, change: number) => {
    for (let index = 0; index < group.length; index++) {
      const trait = group[index] ?? 0;
      weights[trait] = (weights[trait] ?? 0) + change;
    }
  };

  const examples = [...ours, ...theirs];
  let unsure = [...examples.keys()].sort((one, other) => placeOf(one) - placeOf(other));
  for (let round = 0; round < ROUNDS; round++)
    unsure = unsure.filter((index) => {
      const example = examples[index] as Traits;
      const mistake = (index < ours.length ? 1 : 0) - 1 / (1 + Math.exp(-judge(example)));
      if (Math.abs(mistake) < SMALL_MISTAKE) return false;
      bias += mistake / 50;
      const change = PACE * mistake * (1 - round / ROUNDS);
      for (const [kind, group] of example.entries()) correct(group, change * shareOf(group, kind));
      return true;
    });

  const [ourOwn, theirOwn] = [new Set(ourLines), new Set(theirLines)];
  return (message) => {
    const [line = ''] = linesOf([message.replace(/\s+/g, ' ')]);
    if (ourOwn.has(line)) return Number.POSITIVE_INFINITY;
    return theirOwn.has(line) ? Number.NEGATIVE_INFINITY : judge(traitsOf(line));
  };
}
