/*
 * Builds the app for Android and adds up the uncompressed size of its script files, in units of
 * 1,024 bytes.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { buildForAndroid } from '../../android-build';
import type { Figures } from '../measurement';

export default async function weighAndroidBundle(): Promise<Figures> {
  const androidBuild = await buildForAndroid();
  return { 'Android bundle, KB': (bundleBytes(androidBuild) / 1024).toFixed(0) };
}

/**
 * Subfolders count too, but only names that end in .hbc or .js.
 */
const bundleBytes = (build: string) =>
  readdirSync(build, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(hbc|js)$/.test(file))
    .reduce((sum, file) => sum + statSync(join(build, file)).size, 0);
