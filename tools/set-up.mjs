// Installs the packages where they are missing or aren't those of the lock file. Runs before anything is installed,
// so it is plain JavaScript.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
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
