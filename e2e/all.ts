import { spawn } from 'node:child_process';
import { resolve } from 'node:path';

function start(command: string, options: string[], stdio: 'inherit' | 'pipe') {
  const run = spawn(command, options, {
    cwd: resolve(import.meta.dirname, '..'),
    stdio: ['ignore', stdio, stdio],
  });
  const output: Buffer[] = [];
  for (const stream of [run.stdout, run.stderr]) stream?.on('data', (piece) => output.push(piece));
  return new Promise<{ status: number; output: Buffer }>((end) =>
    run.on('close', (code) => end({ status: code ?? 1, output: Buffer.concat(output) })),
  );
}

const startPhone = (system: 'android' | 'ios') => start('npx', ['tsx', 'e2e/phone/run.ts', system], 'pipe');

/**
 * npm test: the rules in Node and the app in a browser. Beside them it runs as Android and then as an iPhone, which say
 * what they found when the others are done.
 */
const android = startPhone('android');
const iphone = android.then(() => startPhone('ios'));
const browser = await start('npx', ['vitest', 'run'], 'inherit');

const failures = [browser.status];
for (const [name, phone] of Object.entries({ Android: android, 'an iPhone': iphone })) {
  const { status, output } = await phone;
  // The thousand lines of one that has passed would push a fault above them out of sight.
  const counts = output.toString().match(/^\d+ passed.*$/gm) ?? [];
  console.log(`\nThe app as ${name}:\n${status === 0 ? counts.join('\n') : output}`);
  failures.push(status);
}
process.exitCode = failures.find(Boolean) ?? 0;
