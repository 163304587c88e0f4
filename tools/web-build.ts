import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { exportApp, ROOT } from './expo';

const SOURCES = [
  'app',
  'src',
  'packages',
  'index.ts',
  'app.json',
  '.env',
  'babel.config.js',
  'metro.config.js',
  'tools/metro',
  'public',
];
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
  await exportApp('web', unfinished);
  if (existsSync(build)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, build);
  dropOldBuilds();
  return build;
}

function fingerprint(): string {
  const hash = createHash('sha256').update(readFileSync(join(ROOT, 'package-lock.json')));
  for (const source of SOURCES) {
    const path = join(ROOT, source);
    const files = statSync(path).isFile()
      ? [path]
      : readdirSync(path, { recursive: true, withFileTypes: true })
          .filter((entry) => entry.isFile())
          .map((entry) => join(entry.parentPath, entry.name))
          .sort();
    for (const file of files) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 16);
}

function dropOldBuilds() {
  const age = (name: string) => statSync(join(BUILDS, name)).mtimeMs;
  const builds = readdirSync(BUILDS).sort((one, other) => age(other) - age(one));
  for (const name of builds.slice(BUILDS_KEPT)) rmSync(join(BUILDS, name), { recursive: true });
}
