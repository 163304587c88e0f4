import { basename, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { inject, test } from 'vitest';
import { buildHost, metroHost } from '../sandbox/app-host';
import { type RunningSandbox, startSandbox } from '../sandbox/server';
import { mediaFlags } from './media';
import { openVisitor, type Visitor, type VisitorOptions } from './visitor';

export { expect } from 'vitest';
export * from '../sandbox/people/seed';

interface FlowOptions extends VisitorOptions {
  /** The errors that may appear in the console. Any other fails the flow. */
  expectErrors?: RegExp;
  /** Gives the browsers the sandbox's clock, which `passTime` moves. As a time, it says where that clock starts. */
  clock?: true | string;
  /** Lets things move, which costs much without a graphics card: for flows about motion. */
  motion?: true;
}

export interface Stage extends Visitor {
  /** The flow's own server, which does as it is told. */
  sandbox: RunningSandbox;
  /** A second person, with a browser window of their own. */
  invite(options?: VisitorOptions): Promise<Visitor>;
  /** Moves the sandbox's clock ahead, and then every browser's. A browser's timer that falls due fires once. */
  passTime(ms: number): Promise<void>;
}

let browser: Promise<Browser> | undefined;

/** One for all flows that a process runs, and a new one after a crash. It ends with that process. */
async function findOpenBrowser(): Promise<Browser> {
  const last = await browser?.catch(() => null);
  if (last?.isConnected()) return last;
  browser = chromium.launch({
    executablePath: inject('browser'),
    args: ['--no-sandbox', ...mediaFlags()],
  });
  return browser;
}

/** One road through the app, as a person goes it: `flow('signs out', { as: LIN.phoneNumber }, async ({ press }) => …)` */
export function flow(name: string, options: FlowOptions, walk: (stage: Stage) => Promise<unknown>) {
  test(name, async ({ task }) => {
    const browser = await findOpenBrowser();
    const app = inject('app');
    const sandbox = await startSandbox({
      app: 'build' in app ? buildHost(app.build) : metroHost(app.metro, false),
      startsAt: options.clock === true ? undefined : options.clock,
    });
    sandbox.keepMediaOnLoopback();
    const pictures = join(inject('pictures'), basename(task.file.filepath).replace(/\..*/, ''));
    const visitors: Visitor[] = [];
    const invite = async (who: VisitorOptions = {}) => {
      const device = { motion: options.motion ?? false, ...who };
      const visitor = await openVisitor(browser, sandbox, device, pictures);
      visitors.push(visitor);
      if (options.clock) await visitor.page.clock.install({ time: sandbox.now() });
      return visitor;
    };
    const passTime = async (ms: number) => {
      if (!options.clock) throw new Error('passTime needs a flow with { clock: true }');
      await sandbox.advanceClock(ms);
      await Promise.all(visitors.map((visitor) => visitor.skipTime(ms)));
    };
    try {
      await walk({ ...(await invite(options)), sandbox, invite, passTime });
      const errors = [...visitors.flatMap(({ console }) => console.errors), ...sandbox.faults];
      const unexpected = [
        ...errors.filter((error) => !options.expectErrors?.test(error)),
        ...sandbox.auditLedger(),
      ];
      if (unexpected.length > 0) throw new Error(`Errors along the way:\n${unexpected.join('\n')}`);
    } catch (error) {
      // A second try that passes would hide it.
      process.stderr.write(`\n${name}: ${String(error).slice(0, 1000)}\n`);
      for (const [index, window] of visitors.flatMap(({ windows }) => windows).entries()) {
        const picture = await window.screenshot(`failed ${name} ${index || ''}`).catch(String);
        process.stderr.write(`\n${name}: ${window.page.url()} ${picture}\n`);
      }
      for (const line of visitors.flatMap(({ console }) => console.lines))
        process.stderr.write(`  ${line}\n`);
      throw error;
    } finally {
      await Promise.all(visitors.map((visitor) => visitor.close()));
      await sandbox.close();
    }
  });
}
