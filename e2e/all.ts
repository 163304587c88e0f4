import { spawn } from 'node:child_process';
import { resolve } from 'node:path';

function start(command: string, options: string[], stdio: 'inherit' | 'pipe') {
  const run = spawn(command, options, {
    cwd: resolve(import.meta.dirname, '..'),
    stdio: ['ignore', stdio, stdio],
  });
  const output: Buffer[] = [];
  for (const stream of [run.stdout, run.stderr]) stream?.on('data', (piece) => output.push(piece));
  const ended = new Promise<number>((end) => run.on('close', (code) => end(code ?? 1)));
  return { ended, output };
}

/**
 * npm test: the rules in Node and the app in a browser, and beside them the app as Android, which says what it found
 * when the others are done.
 */
const android = start('npx', ['tsx', 'e2e/android/run.ts'], 'pipe');
const browser = await start('npx', ['vitest', 'run'], 'inherit').ended;

console.log('\nThe app as Android:');
const phone = await android.ended;
process.stdout.write(Buffer.concat(android.output));
process.exitCode = browser || phone;
