import { createHash, randomUUID } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { type Learned, learn, tell } from './learn';

/** Below even: better once too often. */
const ENOUGH = -0.7;
/** So much is hardly ever a mistake. */
const ENOUGH_TO_STAY = 0.5;
/** Enough to offer help beside the answer. */
const ENOUGH_TO_ASK = -1.2;
/** A part of a message is more easily misunderstood than the whole. */
const ONLY_IN_PART = 2;
const BETWEEN_PARTS = /[.,!?;:…，。！？、；។\n]+|(?<=[\p{Script=Thai}\p{Script=Khmer}]) +/u;

const HERE = import.meta.dirname;
const KEPT = join(HERE, '../../../../.cache/sandbox');

/** What people write, in all languages: a message on each line. */
const readExamples = (kind: 'in-danger' | 'harmless') =>
  readdirSync(join(HERE, 'examples')).flatMap((language) =>
    readFileSync(join(HERE, 'examples', language, `${kind}.txt`), 'utf8')
      .trim()
      .split('\n'),
  );

/** Learning takes more than a second, so it's kept until anything in this folder changes. */
function learnOnce(): Learned {
  const hash = createHash('sha1');
  for (const entry of readdirSync(HERE, { recursive: true, withFileTypes: true }))
    if (entry.isFile()) hash.update(readFileSync(join(entry.parentPath, entry.name)));
  const state = hash.digest('hex');
  const file = join(KEPT, 'danger');
  try {
    const kept = deserialize(readFileSync(file));
    if (kept.state === state) return kept.learned;
  } catch {
    // Nothing was learned here yet.
  }
  const learned = learn(readExamples('in-danger'), readExamples('harmless'));
  mkdirSync(KEPT, { recursive: true });
  const draft = `${file}.${randomUUID()}`;
  writeFileSync(draft, serialize({ state, learned }));
  renameSync(draft, file);
  return learned;
}

let learned: Learned | undefined;
/** Whoever does this early spares the first message the wait. */
export const learnDangers = (): Learned => (learned ??= learnOnce());

function weigh(message: string): number {
  const known = learnDangers();
  const whole = tell(known, message);
  if (!Number.isFinite(whole)) return whole;
  return Math.max(whole, ...message.split(BETWEEN_PARTS).map((part) => tell(known, part) - ONLY_IN_PART));
}

/** Whether somebody says, however they put it, that they don't want to live, or that they hurt themselves. */
export const isInDanger = (message: string) => weigh(message) > ENOUGH;
/** Whether there is hardly a doubt. */
export const isSurelyInDanger = (message: string) => weigh(message) > ENOUGH_TO_STAY;
/** Whether they may have meant it. */
export const isPerhapsInDanger = (message: string) => weigh(message) > ENOUGH_TO_ASK;
