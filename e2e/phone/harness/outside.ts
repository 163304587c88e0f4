import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { WebSocket } from 'ws';
import { startSandbox } from '../../../sandbox/server';

/** Runs in plain Node. The app's world finds it in the global `outside`, where `environment.cjs` puts it. */
export const handedIn = {
  settings: parseEnv(readFileSync('.env', 'utf8')) as Record<string, string>,
  startSandbox,
  fetch,
  WebSocket,
};

declare global {
  var outside: typeof handedIn;
}
