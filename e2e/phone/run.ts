import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { basename, resolve } from 'node:path';

/**
 * npm run test:android or test:iphone [-- word...]: all cases, or those of a file in features/, of a route, or with the word in their names.
 * PHONE_WORLDS says how many processes share all cases out.
 */
const [system = 'android', ...wanted] = process.argv.slice(2);
const worlds = Number(process.env.PHONE_WORLDS ?? 3);
const config = process.env.PHONE_CONFIG ?? 'harness/jest.config.cjs';
const literal = (text: string) => text.replace(/[^\w\s/-]/g, '\\$&');
const toPattern = (word: string) => {
  if (word.endsWith('.tsx')) return `^${literal(basename(word, '.tsx'))} `;
  return word.startsWith('/') ? `opens ${literal(word)}($|[ ?])` : literal(word);
};

/** Runs its share of the cases that fit, and says whether they have passed. */
function runWorld(pattern: string, share = '0/1') {
  const world = spawn(
    process.execPath,
    [
      // Rendering makes much that is soon forgotten. With more room, little of it is taken for lasting.
      '--max-semi-space-size=32',
      createRequire(import.meta.url).resolve('jest/bin/jest'),
      `--config=${resolve(import.meta.dirname, config)}`,
      // The app's own timers never end.
      '--forceExit',
      `--testNamePattern=${pattern}`,
    ],
    {
      cwd: resolve(import.meta.dirname, '../..'),
      stdio: 'inherit',
      env: { ...process.env, TZ: 'Asia/Kuala_Lumpur', PHONE_SYSTEM: system, PHONE_WORLD: share },
      // A loop that never ends would keep a case's own time limit from being looked at.
      timeout: 20 * 60_000,
      killSignal: 'SIGKILL',
    },
  );
  return new Promise<boolean>((end) => world.on('close', (status) => end(status === 0)));
}

const results: boolean[] = [];
if (wanted.length > 0) results.push(await runWorld(wanted.map(toPattern).join('|')));
else {
  // Alone, since side by side each world would compile the same files.
  results.push(await runWorld('^loads every route'));
  const shares = Array.from({ length: worlds }, (_, place) =>
    runWorld('^(?!loads every route)', `${place}/${worlds}`),
  );
  results.push(...(await Promise.all(shares)));
}
process.exitCode = results.every(Boolean) ? 0 : 1;
