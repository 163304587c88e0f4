import type { ChildProcess } from 'node:child_process';
import { createServer } from 'node:net';
import { metroHost } from '../sandbox/app-host';
import { HOW_TO_SIGN_IN, howToBeTwo } from '../sandbox/people/seed';
import { startSandbox } from '../sandbox/server';
import { expo } from './expo';

/** npm start: the app with its local server, reloading as files are saved. */
async function start() {
  const metroPort = await freePort(8081);
  const metroAddress = `http://localhost:${metroPort}`;
  console.log(`Starting Metro on port ${metroPort}...`);
  const metro = expo(['start', '--port', String(metroPort)], {
    stdio: ['ignore', 'inherit', 'inherit'],
    // Without the debugger's own window, which it would try to download.
    env: { EXPO_UNSTABLE_HEADLESS: '1' },
  });
  stopTogether(metro);

  await answers(metroAddress);
  console.log('Building the app. The first time takes a minute...');
  await loadFirstPage(metroAddress);

  const sandbox = await startSandbox({ port: await freePort(8080), app: metroHost(metroAddress, true) });
  sandbox.cast({ lively: true });
  console.log(`\nORLAVO is at ${sandbox.url}  ${HOW_TO_SIGN_IN}  Ctrl+C stops it.`);
  console.log(`${howToBeTwo(sandbox.url)}\n`);
}

function stopTogether(metro: ChildProcess) {
  let isStopping = false;
  const stop = () => {
    isStopping = true;
    metro.kill();
  };
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  metro.on('exit', (code) => process.exit(isStopping ? 0 : (code ?? 1)));
}

/** The wanted port, or the next one that nobody uses. */
async function freePort(wanted: number): Promise<number> {
  const isFree = await new Promise((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .listen(wanted, () => probe.close(() => resolve(true)));
  });
  return isFree ? wanted : freePort(wanted + 1);
}

async function answers(address: string): Promise<void> {
  while (!(await fetch(`${address}/status`).catch(() => null))?.ok) {
    await new Promise((resolve) => setTimeout(resolve, 250));
  }
}

/** Metro builds what it is asked for: asking now spares the first visitor the wait. */
async function loadFirstPage(address: string): Promise<void> {
  const page = await (await fetch(address)).text();
  const script = page.match(/<script src="([^"]+)"/)?.[1];
  if (script) await (await fetch(new URL(script.replaceAll('&amp;', '&'), address))).arrayBuffer();
}

await start();
