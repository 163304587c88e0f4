import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { exportApp, ROOT } from './expo';

const SOURCES = [
  'app',
  'src',
  'packages',
  'index.ts',
  'app.json',
  'app.config.js',
  '.env',
  'babel.config.js',
  'metro.config.js',
  'tools/metro',
  'public',
  'package-lock.json',
];
const NOT_BUILT = /\.test\.tsx?$|\.d\.ts$|\/(?:testing|node_modules)\//;
const BUILDS = join(ROOT, '.cache/web');
const BUILDS_KEPT = 3;

/** The browser build of the sources as they are now. It is made once and reused until they change. */
export async function buildForWeb(): Promise<string> {
  const build = join(BUILDS, fingerprint());
  if (existsSync(build)) {
    utimesSync(build, new Date(), new Date());
    return build;
  }
  console.log('Building the app for the browser...');
  const unfinished = `${build}.${process.pid}`;
  // After the first build few files are left to compile, and starting a worker costs more than it saves.
  await exportApp('web', unfinished, { workers: existsSync(BUILDS) ? 2 : undefined });
  if (existsSync(build)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, build);
  dropOldBuilds();
  return build;
}

function fingerprint(): string {
  const hash = createHash('sha256');
  const files = SOURCES.flatMap(filesOf).filter((file) => !NOT_BUILT.test(file));
  for (const file of files.sort()) hash.update(file).update(readFileSync(join(ROOT, file)));
  // Settings from the environment go before those of the file.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex').slice(0, 16);
}

/** Named from the repository's root, so that it doesn't matter where that lies. */
function filesOf(source: string): string[] {
  if (statSync(join(ROOT, source)).isFile()) return [source];
  return readdirSync(join(ROOT, source), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => relative(ROOT, join(entry.parentPath, entry.name)).replaceAll(sep, '/'));
}

function dropOldBuilds() {
  const age = (name: string) => statSync(join(BUILDS, name)).mtimeMs;
  const builds = readdirSync(BUILDS).sort((one, other) => age(other) - age(one));
  for (const name of builds.slice(BUILDS_KEPT)) rmSync(join(BUILDS, name), { recursive: true });
}
