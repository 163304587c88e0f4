import { spawnSync } from 'node:child_process';
import { createRequire } from 'node:module';
import { basename, resolve } from 'node:path';

/** npm run test:android [-- word...]: all cases, or those of a file in features/, of a route, or with the word in their names. */
const wanted = process.argv.slice(2);
const literal = (text: string) => text.replace(/[^\w\s/-]/g, '\\$&');
const toPattern = (word: string) => {
  if (word.endsWith('.tsx')) return `^${literal(basename(word, '.tsx'))} `;
  return word.startsWith('/') ? `opens ${literal(word)}($|[ ?])` : literal(word);
};

const { status } = spawnSync(
  process.execPath,
  [
    // All cases share one world, which grows with each.
    '--max-old-space-size=8192',
    createRequire(import.meta.url).resolve('jest/bin/jest'),
    `--config=${resolve(import.meta.dirname, 'harness/jest.config.cjs')}`,
    // The app's own timers never end.
    '--forceExit',
    ...(wanted.length > 0 ? [`--testNamePattern=${wanted.map(toPattern).join('|')}`] : []),
  ],
  {
    cwd: resolve(import.meta.dirname, '../..'),
    stdio: 'inherit',
    env: { ...process.env, TZ: 'Asia/Kuala_Lumpur' },
    // A loop that never ends would keep a case's own time limit from being looked at.
    timeout: 20 * 60_000,
    killSignal: 'SIGKILL',
  },
);
process.exitCode = status ?? 1;
