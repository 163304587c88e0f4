import { readdirSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener, type HttpBindings } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import type { AppDoor } from './app-door';
import { createHappenings } from './happenings';
import { Hub } from './hub';
import type { Person } from './people/people';
import { personWithToken } from './people/sessions';
import { Refusal } from './refusal';
import { Store } from './store';
import { createSwitches } from './switches';

/** What a file in `routes/` is given. Its default export adds its routes. */
export interface Sandbox {
  /** Paths under /api. */
  api: Hono<{ Bindings: HttpBindings }>;
  /** Paths under /site: the web pages that the app shows. */
  site: Hono<{ Bindings: HttpBindings }>;
  store: Store;
  hub: Hub;
  /** Who sends this request; refuses it when nobody is signed in. */
  signedIn(c: Context): Person;
}

export type RunningSandbox = Awaited<ReturnType<typeof startSandbox>>;

export async function startSandbox({ port = 0, app }: { port?: number; app: AppDoor }) {
  const store = new Store();
  const hub = new Hub();
  const happenings = createHappenings();
  const switches = createSwitches(store, happenings);
  const faults: string[] = [];
  const root = new Hono<{ Bindings: HttpBindings }>();
  root.use(
    '*',
    cors({
      origin: '*',
      allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
      exposeHeaders: ['x-request-id', 'Retry-After'],
    }),
  );
  root.use('/api/*', async (c, goOn) => {
    await goOn();
    const requestId = c.req.header('x-request-id');
    if (requestId) c.header('x-request-id', requestId);
  });
  // POST /api/__sandbox/expireToken with ["+60 123000001"]: a switch by its name, with its arguments.
  root.post('/api/__sandbox/:name', async (c) => {
    const name = c.req.param('name');
    if (!Object.hasOwn(switches, name)) throw new Refusal(404, 'NOT_FOUND', Object.keys(switches).join(', '));
    const act = switches[name as keyof typeof switches] as (...given: unknown[]) => void;
    act(...(await c.req.json()));
    return c.json({ done: true });
  });
  root.use('/api/*', happenings.apply);

  const sandbox: Sandbox = {
    api: new Hono(),
    site: new Hono(),
    store,
    hub,
    signedIn: (c) => personWithToken(store, c.req.header('authorization')?.replace(/^Bearer /, '')),
  };
  for (const file of readdirSync(new URL('./routes/', import.meta.url))) {
    const { default: addRoutes } = await import(new URL(`./routes/${file}`, import.meta.url).href);
    addRoutes(sandbox);
  }
  root.route('/api', sandbox.api);
  root.route('/site', sandbox.site);
  root.notFound((c) => {
    const message = `${c.req.method} ${c.req.path} has no route in the sandbox`;
    faults.push(message);
    return c.json({ code: 'NOT_FOUND', message }, 404);
  });
  root.onError((error, c) => {
    if (error instanceof Refusal) {
      return c.json(error.answer, error.status, error.headers);
    }
    console.error(`${c.req.method} ${c.req.path}`, error);
    faults.push(`${c.req.method} ${c.req.path} failed in the sandbox: ${error.message}`);
    return c.json({ code: 'INTERNAL_ERROR', message: error.message }, 500);
  });

  const answer = getRequestListener(root.fetch);
  const isOurs = (url = '/') => /^\/(api|site)(\/|\?|$)/.test(url);
  const server = createServer((request, response) =>
    isOurs(request.url) ? answer(request, response) : app.serve(request, response),
  );
  server.on('upgrade', (request, connection, head) =>
    isOurs(request.url) ? hub.accept(request, connection, head) : app.upgrade(request, connection, head),
  );
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    store,
    requests: happenings.requests,
    /** Requests that nothing answers yet, and answers that the sandbox got wrong. */
    faults,
    ...switches,
    async close() {
      hub.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
