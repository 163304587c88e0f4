import { type SpawnOptions, spawn } from 'node:child_process';
import { resolve } from 'node:path';

export const ROOT = resolve(import.meta.dirname, '..');

type ExpoOptions = Omit<SpawnOptions, 'env'> & { env?: Record<string, string> };

/** Starts one of Expo's commands: without its network calls, and without its changes to tsconfig.json. */
export const expo = (options: string[], { env, ...how }: ExpoOptions = {}) =>
  spawn(process.execPath, [resolve(ROOT, 'node_modules/expo/bin/cli'), ...options], {
    cwd: ROOT,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_TYPESCRIPT_SETUP: '1', ...env },
    ...how,
  });

/** Runs one of Expo's commands to its end, silently unless it fails. */
export async function runExpo(options: string[], { env, ...how }: ExpoOptions = {}) {
  // Or it searches the whole machine for an image library, to scale the icons.
  const run = expo(options, { ...how, env: { EXPO_IMAGE_UTILS_NO_SHARP: '1', ...env } });
  let output = '';
  for (const stream of [run.stdout, run.stderr]) {
    stream?.on('data', (text) => {
      output += text;
    });
  }
  const code = await new Promise((resolve) => run.on('close', resolve));
  if (code !== 0) throw new Error(`expo ${options[0]} ended with ${code}\n${output}`);
}

interface ExportOptions {
  folder?: string;
  workers?: number;
  env?: ExpoOptions['env'];
}

/** Exports an app for a platform. */
export async function exportApp(
  platform: 'web' | 'android',
  to: string,
  { folder = ROOT, workers, env }: ExportOptions = {},
) {
  const limit = workers ? ['--max-workers', String(workers)] : [];
  await runExpo(['export', '--platform', platform, '--output-dir', to, ...limit], { cwd: folder, env });
}
