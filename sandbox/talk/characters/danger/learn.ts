import { plain, TRAITS, type Traits, traitsOf } from './traits';

const ROUNDS = 6;
const SMALL_MISTAKE = 0.05;
/** How much letters, words and meanings tell. */
const WEIGHTS = [1, 1.3, 0.5] as const;

/** All at once, which is much quicker than one by one. */
const linesOf = (messages: readonly string[]) =>
  plain(messages.join('\n'))
    .split('\n')
    .map((line) => line.trim());

/** Mixes the examples, always alike and however many there are. */
const placeOf = (index: number) => Math.imul(index + 1, 0x9e3779b1) >>> 0;

/** A number for a message, to know it again. Here its marks count: in Vietnamese they tell "slowly" from a suicide. */
function numberOf(message: string): number {
  const text =
    message
      .toLowerCase()
      .normalize()
      .match(/[\p{L}\p{M}]+/gu)
      ?.join(' ') ?? '';
  let number = 0;
  for (let at = 0; at < text.length; at++)
    number = Math.imul(number ^ text.charCodeAt(at), 0x01000193) ^ (number >>> 15);
  return number;
}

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

/** What was learned: how much each trait tells and, last, how much none does. The examples are known by heart. */
export interface Learned {
  weights: Float32Array;
  these: Int32Array;
  others: Int32Array;
}

const shareOf = (group: Int32Array, kind: number) => (WEIGHTS[kind] ?? 1) / Math.sqrt(group.length + 1);

function judge(weights: Float32Array, example: Traits): number {
  let sum = weights[TRAITS] ?? 0;
  for (let kind = 0; kind < example.length; kind++) {
    const group = example[kind] as Int32Array;
    let told = 0;
    for (let index = 0; index < group.length; index++) told += weights[group[index] ?? 0] ?? 0;
    sum += told * shareOf(group, kind);
  }
  return sum;
}

/**
 * Learns from examples to tell some messages from others. It begins with how often each trait was seen on either side,
 * and then learns from its own mistakes.
 */
export function learn(these: readonly string[], others: readonly string[]): Learned {
  const [ourLines, theirLines] = [linesOf(these), linesOf(others)];
  const [ours, theirs] = [ourLines.map(traitsOf), theirLines.map(traitsOf)];
  const [seenHere, seenThere] = [count(ours), count(theirs)];
  const evenly = Math.log(theirs.length / ours.length);
  const weights = new Float32Array(TRAITS + 1);
  for (let trait = 0; trait < TRAITS; trait++) {
    const [here, there] = [seenHere[trait] ?? 1, seenThere[trait] ?? 1];
    // What was seen only once may be chance.
    if (here + there > 3) weights[trait] = (Math.log(here / there) + evenly) / 3;
  }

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
      const mistake = (index < ours.length ? 1 : 0) - 1 / (1 + Math.exp(-judge(weights, example)));
      if (Math.abs(mistake) < SMALL_MISTAKE) return false;
      weights[TRAITS] = (weights[TRAITS] ?? 0) + mistake / 50;
      const change = mistake * (1 - round / ROUNDS);
      for (const [kind, group] of example.entries()) correct(group, change * shareOf(group, kind));
      return true;
    });
  return {
    weights,
    these: Int32Array.from([...these, ...ourLines], numberOf),
    others: Int32Array.from([...others, ...theirLines], numberOf),
  };
}

/** Above 0 for a message that is more like the first examples, and endless for one of them. */
export function tell({ weights, these, others }: Learned, message: string): number {
  const number = numberOf(message);
  if (these.includes(number)) return Number.POSITIVE_INFINITY;
  if (others.includes(number)) return Number.NEGATIVE_INFINITY;
  const [line = ''] = linesOf([message.replace(/\s+/g, ' ')]);
  return judge(weights, traitsOf(line));
}
