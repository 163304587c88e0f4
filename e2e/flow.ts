import { basename, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { afterAll, inject, test } from 'vitest';
import { buildHost, metroHost } from '../sandbox/app-host';
import { type RunningSandbox, startSandbox } from '../sandbox/server';
import { openVisitor, type Visitor, type VisitorOptions } from './visitor';

export { expect } from 'vitest';
export * from '../sandbox/people/seed';

interface FlowOptions extends VisitorOptions {
  /** The errors that may appear in the console. Any other fails the flow. */
  expectErrors?: RegExp;
}

export interface Stage extends Visitor {
  /** The flow's own server, which does as it is told. */
  sandbox: RunningSandbox;
  /** A second person, with a browser window of their own. */
  invite(options?: VisitorOptions): Promise<Visitor>;
}

let browser: Promise<Browser> | undefined;
afterAll(async () => (await browser)?.close());

/** One road through the app, as a person goes it: `flow('signs out', { as: LIN.phoneNumber }, async ({ press }) => …)` */
export function flow(name: string, options: FlowOptions, walk: (stage: Stage) => Promise<unknown>) {
  test(name, async ({ task }) => {
    browser ??= chromium.launch({ executablePath: inject('browser'), args: ['--no-sandbox'] });
    const app = inject('app');
    const sandbox = await startSandbox({
      app: 'build' in app ? buildHost(app.build) : metroHost(app.metro, false),
    });
    const pictures = join(inject('pictures'), basename(task.file.filepath).replace(/\..*/, ''));
    const visitors: Visitor[] = [];
    const invite = async (who: VisitorOptions = {}) => {
      const visitor = await openVisitor(await (browser as Promise<Browser>), sandbox, who, pictures);
      visitors.push(visitor);
      return visitor;
    };
    try {
      await walk({ ...(await invite(options)), sandbox, invite });
      const errors = [...visitors.flatMap(({ console }) => console.errors), ...sandbox.faults];
      const unexpected = [
        ...errors.filter((error) => !options.expectErrors?.test(error)),
        ...sandbox.auditLedger(),
      ];
      if (unexpected.length > 0) throw new Error(`Errors along the way:\n${unexpected.join('\n')}`);
    } catch (error) {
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
