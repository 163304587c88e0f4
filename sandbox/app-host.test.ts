/*
 * Tests who may reach Metro through the sandbox, using real sockets and a small server in Metro's
 * place. Each row is a set of headers, sent once as a plain POST and once as a websocket upgrade,
 * and both must be let through or both refused.
 */
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { metroHost } from './app-host';
import { startSandbox } from './server';

/**
 * Answers any plain request with 200 and any upgrade with 101, so a 403 can't have come from here;
 * it is the sandbox's own.
 */
const metro = createServer((_request, response) => response.end('code')).on('upgrade', (_request, socket) =>
  socket.end('HTTP/1.1 101 Switching Protocols\r\nConnection: upgrade\r\nUpgrade: websocket\r\n\r\n'),
);
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  // Port 0 lets the system pick a free one. The port is known only after listening has begun, and
  // the sandbox needs it to start.
  await new Promise<void>((resolve) => metro.listen(0, resolve));
  const { port } = metro.address() as AddressInfo;
  sandbox = await startSandbox({ app: metroHost(`http://localhost:${port}`, true) });
});
afterAll(async () => {
  await sandbox.close();
  // Kept-alive connections would otherwise hold up the close.
  metro.closeAllConnections();
  metro.close();
});

/**
 * Node reports a 101 through the upgrade event and a refused upgrade as an ordinary response, so
 * both paths settle the promise. The body is drained and the upgraded socket destroyed, so that
 * neither is left hanging.
 */
const statusOf = (method: string, path: string, headers: Record<string, string>) =>
  new Promise((resolve, reject) => {
    const take = ({ statusCode }: { statusCode?: number }) => resolve(statusCode);
    request(sandbox.url + path, { method, headers }, (answer) => take(answer.resume()))
      .on('upgrade', (answer, socket) => {
        take(answer);
        socket.destroy();
      })
      .on('error', reject)
      .end();
  });

const SOCKET = { connection: 'Upgrade', upgrade: 'websocket' };
const FETCH = { 'sec-fetch-site': 'cross-site' };

// The host headers are made up: the connection goes to sandbox.url whatever they say, which lets
// one machine play another device or a foreign name.
test.each([
  ['the first window', { host: 'localhost:8080', origin: 'http://localhost:8080' }, true],
  ['the second', { host: 'chen.localhost:8080', origin: 'http://chen.localhost:8080' }, true],
  ['an address that was typed', { host: 'localhost:8080', 'sec-fetch-site': 'none' }, true],
  ['another site', { host: 'localhost:8080', origin: 'https://elsewhere.example', ...FETCH }, false],
  ['a site that keeps its name back', { host: 'localhost:8080', ...FETCH }, false],
  ['a name that was pointed here', { host: 'elsewhere.example' }, false],
  ['another device', { host: '192.168.1.20:8080' }, false],
])('lets %s through to Metro, or not', async (_, headers, isLet) => {
  expect(await statusOf('POST', '/open-stack-frame', headers)).toBe(isLet ? 200 : 403);
  expect(await statusOf('GET', '/hot', { ...headers, ...SOCKET })).toBe(isLet ? 101 : 403);
});
