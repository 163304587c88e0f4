import { dirname, join } from 'node:path';
import type { Request } from 'playwright-core';
import type { RunningSandbox } from '../sandbox/server';
import { flow } from './flow';
import { writeSheet } from './sheet';
import type { Visitor, VisitorOptions } from './visitor';

/** A test id to press (texts differ from language to language), or anything else that a visitor does. */
type Step = string | ((visitor: Visitor) => Promise<unknown>);

interface Screen {
  /** Where the way to the screen begins. As a function, it can prepare the sandbox first. */
  path: string | ((sandbox: RunningSandbox) => string | Promise<string>);
  as?: string;
  steps?: Step[];
}

interface View extends VisitorOptions {
  title: string;
  /** What the server is like from the last step on. */
  server?: 'slow' | 'down';
}

const VIEWS: View[] = [
  { title: 'English' },
  { title: 'Chinese', locale: 'zh-CN' },
  { title: 'Thai, small', locale: 'th', size: 'small' },
  { title: 'Slow server', server: 'slow' },
  { title: 'Server down', server: 'down' },
];

// Without these answers every picture would show the gate in front of the screen.
const GATE_REQUESTS = /^\/api\/(?:auth\/refresh|onboarding\/state|app\/remote-config)/;
const isForScreen = ({ pathname }: URL) => pathname.startsWith('/api/') && !GATE_REQUESTS.test(pathname);

// A failed request is sent once more after a second, before the screen says so.
const RETRY_MS = 1500;

/** Puts a screen on one sheet five times: in English, in Chinese, small in Thai, with a slow server and with none. */
export function look(name: string, { path, as, steps = [] }: Screen) {
  flow(`a look at ${name}`, { expectErrors: /./, motion: true }, async ({ sandbox, invite }) => {
    const pictures = [];
    for (const { title, server, ...device } of VIEWS) {
      const visitor = await invite({ as, ...device });
      const start = typeof path === 'string' ? path : await path(sandbox);
      await goThrough(visitor, [({ open }) => open(start), ...steps], server);
      pictures.push({ title, file: await visitor.screenshot(`${name} ${title}`) });
      const faults = [...visitor.console.errors, ...sandbox.faults.splice(0)];
      for (const fault of faults) process.stderr.write(`${name}, ${title}: ${fault}\n`);
      await visitor.close();
    }
    const sheet = join(dirname(pictures[0]?.file ?? ''), `${name.replace(/[^\p{L}\p{N}]+/gu, '-')}.png`);
    await writeSheet(pictures, sheet);
    process.stdout.write(`${sheet}\n`);
  });
}

async function goThrough(visitor: Visitor, steps: Step[], server: View['server']) {
  const unanswered = new Set<Request>();
  for (const [index, step] of steps.entries()) {
    if (server && index === steps.length - 1) {
      if (index > 0) await visitor.settle();
      await visitor.page.route(isForScreen, (route) =>
        server === 'down' ? route.abort('connectionrefused') : unanswered.add(route.request()),
      );
    }
    await (typeof step === 'string' ? visitor.press(step) : step(visitor));
  }
  await visitor.settle((request) => unanswered.has(request));
  if (server !== 'down') return;
  await visitor.page.waitForTimeout(RETRY_MS);
  await visitor.settle();
}
