import { EXAMPLES } from './examples';
import { learnToTell } from './learn';

/** A little below even, since better once too often. */
const ENOUGH = -0.25;

const inAllLanguages = (kind: 'inDanger' | 'harmless') =>
  Object.values(EXAMPLES).flatMap((examples) => examples[kind].trim().split('\n'));

let tell: ReturnType<typeof learnToTell> | undefined;

/** Whether somebody says, however they put it, that they don't want to live, or that they hurt themselves. */
export function isInDanger(message: string): boolean {
  tell ??= learnToTell(inAllLanguages('inDanger'), inAllLanguages('harmless'));
  return tell(message) > ENOUGH;
}
