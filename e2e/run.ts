import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';

/** npm run e2e [-- file...]: runs these flow files, wherever they lie, or all of the project's. */
const files = process.argv.slice(2).map((file) => resolve(process.env.INIT_CWD ?? '.', file));
const { status } = spawnSync('npx', ['vitest', 'run', '--project', 'flows'], {
  cwd: resolve(import.meta.dirname, '..'),
  stdio: 'inherit',
  env: { ...process.env, ...(files.length > 0 && { E2E_FLOWS: files.join('\n') }) },
});
process.exitCode = status ?? 1;
