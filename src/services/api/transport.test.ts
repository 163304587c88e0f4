import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { getServerTime } from '@/core/time/server-time';
import { fetchTransport } from './transport';

const server = createServer((request, response) => {
  if (request.url === '/page') response.setHeader('Date', 'Sun, 01 Mar 2026 20:00:00 GMT').end('<html>');
  if (request.url === '/half') response.setHeader('Content-Type', 'application/json').end('{"coins":1');
  if (request.url === '/headers') response.end(JSON.stringify(request.headers));
});
let origin = '';
beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, resolve));
  origin = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const get = (url: string, options: { timeout?: number; signal?: AbortSignal } = {}) =>
  fetchTransport({ method: 'GET', url, headers: new Headers(), timeout: 2000, ...options });

it('says why no answer arrived', async () => {
  await expect(get(`${origin}/silent`, { timeout: 20 })).rejects.toMatchObject({
    code: 'ECONNABORTED',
    message: expect.stringContaining('timeout'),
  });
  await expect(get('http://localhost:1')).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  await expect(get(`${origin}/silent`, { signal: AbortSignal.timeout(20) })).rejects.toMatchObject({
    code: 'ERR_CANCELED',
  });
});

it('hands over a page that a proxy answered with', async () => {
  expect(await get(`${origin}/page`)).toMatchObject({ status: 200, body: '<html>' });
});

it('takes no half for an answer, and waits for the rest no longer than it may', async () => {
  await expect(get(`${origin}/half`)).rejects.toMatchObject({ code: 'ERR_NETWORK' });

  const answer = Object.assign(new Response(), { text: () => new Promise<string>(() => {}) });
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(answer);
  await expect(get('', { timeout: 20 })).rejects.toMatchObject({ code: 'ECONNABORTED' });
  await expect(get('', { signal: AbortSignal.timeout(20) })).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  vi.restoreAllMocks();
});

it('lets nobody keep an answer, which the next user would be shown', async () => {
  expect((await get(`${origin}/headers`)).body).toMatchObject({ 'cache-control': 'no-store' });
});

it('learns from an answer what the time is at the server', async () => {
  await get(`${origin}/page`);
  expect(getServerTime()).toBeCloseTo(Date.parse('2026-03-01T20:00:00Z'), -4);
});
