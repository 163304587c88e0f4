/*
 * Starts the sandbox from the command line with either a running app or a finished build, sets the
 * cast going and prints how to sign in.
 */
import { parseArgs } from 'node:util';
import { buildHost, metroHost } from './app-host';
import { HOW_TO_SIGN_IN, howToBeTwo } from './people/seed';
import { startSandbox } from './server';

const USAGE =
  'npx tsx sandbox/main.ts [--port 8080] (--app http://localhost:8081 [--live] | --build dist/web)';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '0' },
    app: { type: 'string' },
    live: { type: 'boolean', default: false },
    build: { type: 'string' },
  },
});
/**
 * The app wins if both are given; with neither, the usage is printed and the exit code is 2.
 */
const app = values.app ? metroHost(values.app, values.live) : values.build && buildHost(values.build);
if (!app) {
  console.error(USAGE);
  process.exit(2);
}

const { url, cast } = await startSandbox({ port: Number(values.port), app });
cast({ lively: true });
console.log(`ORLAVO is at ${url}  ${HOW_TO_SIGN_IN}\n${howToBeTwo(url)}`);
