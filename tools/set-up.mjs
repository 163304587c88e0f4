// Installs the packages where they are missing or aren't those of the lock file, and lays out the files that the
// browser loads straight from them. Runs before anything is installed, so it is plain JavaScript.
import { execFileSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync, statSync } from 'node:fs';
import { resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const read = (file) => {
  const path = resolve(root, file);
  return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {};
};

const installed = read('node_modules/.package-lock.json');
const isMissing = ([path, { version, optional, link }]) =>
  path.includes('node_modules/') && !optional && !link && installed[path]?.version !== version;

if (Object.entries(read('package-lock.json')).some(isMissing)) {
  console.log('Installing packages (a few minutes on a new machine)...');
  const options = ['install', '--no-save', '--no-audit', '--no-fund', '--loglevel=error'];
  execFileSync('npm', options, { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' });
}

const engine = resolve(root, 'node_modules/canvaskit-wasm/bin/full/canvaskit.wasm');
const served = resolve(root, 'public/canvaskit.wasm');
if (!existsSync(served) || statSync(served).size !== statSync(engine).size) copyFileSync(engine, served);
