import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { MAX_UPLOAD_BYTES } from '@orlavo/shared-types/upload';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { z } from 'zod';
import { type AppHost, NO_APP } from './app-host';
import { personWithToken } from './auth/sessions';
import { Clock } from './clock';
import { read } from './contract';
import { loadDomains, type Router, type Sandbox } from './domain';
import { Hub } from './hub';
import { createInterceptions } from './interceptions';
import { limitBody } from './limits';
import { serveMediaFile } from './media';
import { noteLanguage } from './people/reading-languages';
import { Refusal } from './refusal';
import { Store } from './store';
import { onlyThisMachine } from './this-machine';

interface SandboxOptions {
  port?: number;
  app?: AppHost;
  /** Where its clock starts, if not at the machine's time. */
  startsAt?: string;
}

/** The longest talk that somebody reports has some hundred kilobytes. */
const LARGEST_REQUEST = 2 * 1024 ** 2;

/** The app's tokens lie under its origin. Whatever leads a frame here, its page gets none of them. */
const WITHOUT_ORIGIN = 'sandbox allow-scripts allow-forms';

export type RunningSandbox = Awaited<ReturnType<typeof startSandbox>>;

export async function startSandbox({ port = 0, app = NO_APP, startsAt }: SandboxOptions = {}) {
  const faults: string[] = [];
  const clock = new Clock(startsAt, (error) => {
    console.error(error);
    faults.push(`A timer failed in the sandbox: ${error}`);
  });
  const store = new Store(clock);
  const hub = new Hub();
  const interceptions = createInterceptions();
  const sandbox: Sandbox = {
    api: new Hono(),
    site: new Hono(),
    media: new Hono(),
    store,
    clock,
    hub,
    interceptions,
    reportFault: (fault) => void faults.push(fault),
    signedIn(c) {
      const person = personWithToken(store, c.req.header('authorization')?.replace(/^Bearer /, ''));
      noteLanguage(store, person.id, c.req.header('accept-language'));
      return person;
    },
  };
  const { next, hold, release, clear, requests } = interceptions;
  const switches = {
    next,
    hold,
    release,
    clear,
    now: () => clock.iso(),
    /** Moves the sandbox's clock alone. In a flow, `passTime` moves the browser's with it. */
    advanceClock: (ms: number) => clock.advance(ms),
    /** Nothing falls due while a flow does what takes a busy machine long. */
    pauseClock: () => clock.pause(),
    resumeClock: () => clock.resume(),
    ...(await loadDomains(sandbox)),
  };

  const answer = getRequestListener(createRouter(sandbox, switches, faults).fetch);
  const isOurs = (url = '/') => /^\/(api|site|media)(\/|\?|$)/.test(url);
  const server = createServer((request, response) => {
    if (request.headers['sec-fetch-dest'] === 'iframe')
      response.setHeader('Content-Security-Policy', WITHOUT_ORIGIN);
    return isOurs(request.url) ? answer(request, response) : app.serve(request, response);
  });
  // Tests share its process. After one has held that up, closing idle connections would cut a request just sent.
  server.keepAliveTimeout = 0;
  server.on('upgrade', (request, connection, head) => {
    // Node has let go of it here: without a listener, one that breaks off ends the whole server.
    connection.on('error', () => connection.destroy());
    if (isOurs(request.url)) hub.accept(request, connection, head);
    else app.upgrade(request, connection, head);
  });
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    store,
    requests,
    /** Requests that nothing answers yet, and answers that the sandbox got wrong. */
    faults,
    ...switches,
    async close() {
      clock.stop();
      hub.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

function createRouter(
  { api, site, media, interceptions, clock }: Sandbox,
  switches: object,
  faults: string[],
) {
  const root: Router = new Hono();
  // POST /api/__sandbox/expireToken with ["+60 123000001"]: a switch by its name, with its arguments.
  root.post('/api/__sandbox/:name', onlyThisMachine, async (c) => {
    const act = new Map(Object.entries(switches)).get(c.req.param('name'));
    if (!act) throw new Refusal(404, 'NOT_FOUND', Object.keys(switches).join(', '));
    const given = (await c.req.text()) ? await read(c, z.array(z.unknown())) : [];
    return c.json({ result: (await act(...given)) ?? null });
  });
  root.use(
    '*',
    cors({
      origin: '*',
      allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
      exposeHeaders: ['x-request-id', 'Retry-After', 'Date'],
    }),
  );
  root.use('/api/*', async (c, goOn) => {
    await goOn();
    const requestId = c.req.header('x-request-id');
    if (requestId) c.header('x-request-id', requestId);
    c.header('Date', new Date(clock.now()).toUTCString());
    // Phones keep answers by their address, and show them to the next user too.
    c.header('Cache-Control', 'no-store');
  });
  for (const path of ['/api/*', '/site/*']) root.use(path, limitBody(LARGEST_REQUEST));
  root.use('/media/*', limitBody(MAX_UPLOAD_BYTES));
  root.use('/api/*', interceptions.apply);
  root.use('/media/*', interceptions.apply);
  root.route('/api', api);
  root.route('/site', site);
  root.route('/media', media);
  root.get('/media/*', serveMediaFile);
  root.notFound((c) => {
    const message = `${c.req.method} ${c.req.path} has no route in the sandbox`;
    faults.push(message);
    return c.json({ code: 'NOT_FOUND', message }, 404);
  });
  root.onError((error, c) => {
    if (error instanceof Refusal) return c.json(error.answer, error.status, error.headers);
    console.error(`${c.req.method} ${c.req.path}`, error);
    faults.push(`${c.req.method} ${c.req.path} failed in the sandbox: ${error.message}`);
    return c.json({ code: 'INTERNAL_ERROR', message: error.message }, 500);
  });
  return root;
}
