import { EXAMPLES } from './examples';
import { learnToTell } from './learn';

/** A little below even: better once too often. */
const ENOUGH = -0.1;
/** A part of a message is more easily misunderstood than the whole. */
const ONLY_IN_PART = 2;
const BETWEEN_PARTS = /[.,!?;:…，。！？、；។\n]+|(?<=[\p{Script=Thai}\p{Script=Khmer}]) +/u;

const inAllLanguages = (kind: 'inDanger' | 'harmless') =>
  Object.values(EXAMPLES).flatMap((examples) => examples[kind].trim().split('\n'));

let learned: ReturnType<typeof learnToTell> | undefined;

/** Whether somebody says, however they put it, that they don't want to live, or that they hurt themselves. */
export function isInDanger(message: string): boolean {
  learned ??= learnToTell(inAllLanguages('inDanger'), inAllLanguages('harmless'));
  const tell = learned;
  const whole = tell(message);
  if (!Number.isFinite(whole)) return whole > 0;
  const parts = message.split(BETWEEN_PARTS).map((part) => tell(part) - ONLY_IN_PART);
  return Math.max(whole, ...parts) > ENOUGH;
}
