import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from 'playwright-core';

// The distribution's browser without windows: those cost as much processor time as the app's pages in them.
const PACKAGE = 'chromium-headless-shell';

const PLACES = [
  process.env.CHROMIUM_PATH,
  `/usr/bin/${PACKAGE}`,
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
  '/usr/bin/google-chrome',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
];

// Thai and Khmer, Chinese, and emoji.
const FONTS = ['fonts-noto-core', 'fonts-noto-cjk', 'fonts-noto-color-emoji'];

/** The browser of this machine. Where there is none, the distribution's is installed, or the test tool's own. */
export async function findBrowser(): Promise<string> {
  const present = PLACES.find((path) => path && existsSync(path));
  if (present) return present;
  if (process.platform === 'linux' && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', '--no-upgrade', PACKAGE, ...FONTS]);
    return `/usr/bin/${PACKAGE}`;
  }
  if (!existsSync(chromium.executablePath())) run('npx', ['playwright-core', 'install', 'chromium']);
  return chromium.executablePath();
}

function run(command: string, options: string[]) {
  console.log(`> ${command} ${options.join(' ')}`);
  execFileSync(command, options, {
    stdio: 'inherit',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
}
