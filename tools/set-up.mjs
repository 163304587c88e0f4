// Installs the packages where they are missing or aren't those of the lock file, and lays out the files that the
// browser loads straight from them. Runs before anything is installed, so it is plain JavaScript.
import { execFileSync } from 'node:child_process';
import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const read = (file) => {
  const path = resolve(root, file);
  return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {};
};

// The drawing engine's binaries for phones, most of a gigabyte, which only a phone's build needs.
const PHONE_BINARIES = /^node_modules\/react-native-skia-/;

// npm leaves alone what says that it is the package of the lock file. `npm ci` brings the binaries themselves.
function leaveOutPhoneBinaries(packages) {
  for (const [path, { version, integrity, resolved }] of packages) {
    const folder = resolve(root, path);
    if (!PHONE_BINARIES.test(path) || existsSync(resolve(folder, 'libs'))) continue;
    mkdirSync(folder, { recursive: true });
    const stub = {
      name: path.slice('node_modules/'.length),
      version,
      _integrity: integrity,
      _resolved: resolved,
    };
    writeFileSync(resolve(folder, 'package.json'), JSON.stringify(stub));
  }
}

const wanted = Object.entries(read('package-lock.json'));
const installed = read('node_modules/.package-lock.json');
const isMissing = ([path, { version, optional, link }]) =>
  path.includes('node_modules/') && !optional && !link && installed[path]?.version !== version;

// Expo and React Native ask for Node 22.13 or later. Where the machine's is older, npm brings one into the folder that
// its scripts look into first, and keeps it there.
const { platform, arch, versions } = process;
const [major, minor] = versions.node.split('.').map(Number);
const isTooOld = major < 22 || (major === 22 && minor < 13);
const ownNode = join('node_modules', '.bin', 'node');
const isBrought = existsSync(resolve(root, ownNode));
const prefix = platform === 'darwin' && arch === 'arm64' ? 'node-bin' : 'node';
const newerNode = `${prefix}-${platform === 'win32' ? 'win' : platform}-${arch}@24.18.1`;

if (wanted.some(isMissing) || (isTooOld && !isBrought)) {
  console.log('Installing packages (a few minutes on a new machine)...');
  leaveOutPhoneBinaries(wanted);
  // The only scripts that packages run then set up those binaries, and a shortcut that isn't needed.
  const options = ['--no-save', '--ignore-scripts', '--no-audit', '--no-fund', '--loglevel=error'];
  const command = ['install', ...(isTooOld || isBrought ? [newerNode] : []), ...options];
  const place = { cwd: root, shell: platform === 'win32' };
  try {
    execFileSync('npm', command, { ...place, stdio: 'inherit' });
    // Some Linuxes, such as Alpine, can't run it.
    if (isTooOld) execFileSync(ownNode, ['--version'], place);
  } catch {
    if (isTooOld) {
      rmSync(resolve(root, ownNode), { force: true });
      console.error(`\nORLAVO needs Node 22.13 or later, and this is ${versions.node}.`);
      console.error('No newer one could be brought along: install it yourself, and start again.');
    }
    process.exit(1);
  }
}

const engine = resolve(root, 'node_modules/canvaskit-wasm/bin/full/canvaskit.wasm');
const served = resolve(root, 'public/canvaskit.wasm');
if (!existsSync(served) || statSync(served).size !== statSync(engine).size) copyFileSync(engine, served);
