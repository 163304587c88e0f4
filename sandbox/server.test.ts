/*
 * Runs one sandbox with a tiny build and talks to it over real HTTP and sockets. `call` sends JSON
 * to the API and merges status and body; `statusOf` gives the status alone and can set any Host.
 * The tests share the sandbox, its people and its clock, so a new name or an advanced clock
 * carries over to later tests, and their order counts.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { crc32 } from 'node:zlib';
import type { Context } from 'hono';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { buildHost } from './app-host';
import { MINUTE_MS } from './clock';
import { CHEN, CODE, LIN, NEW_PHONE_NUMBER } from './people/seed';
import { PROFILES } from './profiles/seed';
import { type RunningSandbox, startSandbox } from './server';
import { isFromThisMachine } from './this-machine';

const device = { deviceId: 'd-1', platform: 'android', appVersion: '1.0.0', buildVersion: '1' };
let sandbox: RunningSandbox;

beforeAll(async () => {
  const build = mkdtempSync(join(tmpdir(), 'sandbox-'));
  writeFileSync(join(build, 'index.html'), 'the app');
  writeFileSync(join(build, 'app.js'), 'code');
  sandbox = await startSandbox({ app: buildHost(build) });
});
afterAll(() => sandbox.close());

/**
 * `route` is a method and a path, such as "GET /auth/profile". The body's fields are spread over
 * the HTTP status, so a `status` field in the answer would replace it, and an answer that is not
 * JSON makes the call reject.
 */
async function call(route: string, body?: object, token?: string, more?: Record<string, string>) {
  const [method, path] = route.split(' ');
  const answer = await fetch(`${sandbox.url}/api${path}`, {
    method,
    headers: {
      'content-type': 'application/json',
      ...(token && { authorization: `Bearer ${token}` }),
      ...more,
    },
    body: body && JSON.stringify(body),
  });
  return { status: answer.status, ...(await answer.json()) };
}

test('turns both tokens over at a refresh, and signs out whom the refresh token names', async () => {
  const first = sandbox.signIn(LIN.phoneNumber);
  sandbox.expireToken(LIN.phoneNumber);
  expect(await call('GET /auth/profile', undefined, first.accessToken)).toMatchObject({ status: 401 });

  const refresh = ({ refreshToken }: { refreshToken: string }) =>
    call('POST /auth/refresh', { refreshToken, device });
  // Acts as if this answer never arrived: asking again with the same refresh token must give the
  // same pair, or the client would be signed out.
  const lost = await refresh(first);
  expect(await refresh(first)).toEqual(lost);
  expect(await call('GET /auth/profile', undefined, first.accessToken)).toMatchObject({ status: 401 });
  const second = await refresh(lost);
  // Using the new refresh token shows that it has arrived, so from then on the old one is refused.
  expect(await refresh(first)).toMatchObject({
    status: 401,
    code: 'REFRESH_TOKEN_INVALID',
  });
  const somebodyElse = sandbox.signIn(CHEN.phoneNumber);
  // The bearer and the refresh token belong to different people: the session of the refresh token
  // must end, the bearer's must go on.
  await call('POST /auth/logout', { refreshToken: second.refreshToken }, somebodyElse.accessToken);
  expect(await call('GET /auth/profile', undefined, second.accessToken)).toMatchObject({ status: 401 });
  expect(await call('GET /auth/profile', undefined, somebodyElse.accessToken)).toMatchObject({ status: 200 });
});

test('lets somebody join once, however often the answer is lost', async () => {
  const { pendingAuthToken } = await call('POST /auth/phone/verify-otp', {
    phoneNumber: NEW_PHONE_NUMBER,
    otpCode: CODE,
    device,
  });
  const accept = () => call('POST /auth/terms/complete-login', { version: 1, pendingAuthToken, device });
  // The client cannot know whether it has joined, as `fetch` rejects. Both retries with the same
  // pending token must then give one account.
  sandbox.next('POST /auth/terms/complete-login', { loseAnswer: true });
  await expect(accept()).rejects.toThrow();
  const [one, other] = [await accept(), await accept()];
  expect(one).toMatchObject({ status: 200, onboardingEntry: 'new_user_onboarding' });
  expect(other.user.id).toBe(one.user.id);
});

test('asks whatever lies between to keep no answer', async () => {
  const { headers } = await fetch(`${sandbox.url}/api/users/me`);
  expect(headers.get('cache-control')).toBe('no-store');
});

// A path without a file extension gets the page, a missing file with one gets a 404. To `fetch`,
// `%2f` is no separator, so the dots reach the server unresolved and must not lead out of the
// build. The last path is broken percent-encoding.
test.each([
  ['/', 200, 'the app'],
  ['/my-wallet', 200, 'the app'],
  ['/app.js', 200, 'code'],
  ['/missing.js', 404, ''],
  ['/..%2f..%2fetc%2fpasswd', 200, 'the app'],
  ['/%E0%A4%A', 400, ''],
])('answers %s with the build', async (path, status, text) => {
  const answer = await fetch(sandbox.url + path);
  expect([answer.status, await answer.text()]).toEqual([status, text]);
});

test('outlives connections that ask for a WebSocket and break off', async () => {
  // Written by hand, so that the client can leave before the handshake ends.
  const upgrade =
    'GET /api/nowhere HTTP/1.1\r\nHost: localhost\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n';
  for (let visitor = 0; visitor < 10; visitor += 1) {
    await new Promise<void>((resolve) => {
      const socket = connect(Number(new URL(sandbox.url).port), 'localhost');
      socket.on('error', () => {}).on('close', () => resolve());
      // Resets the connection once the request is written, instead of closing it in order.
      socket.write(upgrade, () => socket.resetAndDestroy());
    });
    // Vitest fails here for an error that would end the process.
    expect(await statusOf('GET /', {})).toBe(200);
  }
});

const LINS_NUMBER = JSON.stringify([LIN.phoneNumber]);

/** `fetch` lets nobody name a Host. */
const statusOf = (route: string, headers: Record<string, string>, body = '') =>
  new Promise((resolve, reject) => {
    const [method, path] = route.split(' ');
    // `resume` throws the body away, which frees the connection, and returns the answer itself.
    request(sandbox.url + path, { method, headers }, (answer) => resolve(answer.resume().statusCode))
      .on('error', reject)
      .end(body);
  });

/**
 * Tries four ways in, one after the other; `OPEN` and `SHUT` list the statuses in the same order.
 */
async function shortcuts(headers: Record<string, string>) {
  const code = JSON.stringify({ phoneNumber: CHEN.phoneNumber, otpCode: CODE, device });
  return [
    await statusOf('POST /api/__sandbox/signIn', headers, LINS_NUMBER),
    await statusOf('GET /site/google/authorize?redirect_uri=http://localhost/', headers),
    await statusOf('GET /site/wechat/app', headers),
    await statusOf('POST /api/auth/phone/verify-otp', headers, code),
  ];
}
const OPEN = [200, 200, 200, 200];
/**
 * The phone route does not shut others out, but it does not take `CODE` from them either: hence
 * the 400 in last place.
 */
const SHUT = [403, 403, 403, 400];

// A host that only begins or ends with "localhost" does not count, nor does the origin "null". A
// foreign `Referer` is enough for a refusal, even without an `Origin`.
test.each([
  [{}, OPEN],
  [{ host: 'lin.localhost:8080', origin: 'http://chen.localhost:8080' }, OPEN],
  [{ host: '[::1]:8080', origin: 'http://127.0.0.1:8081' }, OPEN],
  [{ host: 'localhost.elsewhere.example' }, SHUT],
  [{ origin: 'https://notlocalhost' }, SHUT],
  [{ origin: 'null' }, SHUT],
  [{ referer: 'https://elsewhere.example/' }, SHUT],
])('keeps switches and sign-in shortcuts for this machine: %j', async (headers, statuses) => {
  expect(await shortcuts(headers)).toEqual(statuses);
});

// The first address is the IPv4 loopback written as IPv6. Loopback with a forwarding header is
// refused, because a proxy on this machine connects from there on behalf of others.
test.each([
  ['::ffff:127.0.0.1', {}, true],
  ['::ffff:192.168.1.20', {}, false],
  ['fe80::1', {}, false],
  ['127.0.0.1', { 'x-forwarded-for': '127.0.0.1' }, false],
  ['127.0.0.1', { 'x-forwarded-proto': 'https' }, false],
  ['127.0.0.1', { forwarded: 'for=127.0.0.1' }, false],
  ['::1', { via: '1.1 proxy' }, false],
])('goes by who asks, whatever Host they name: %s %j', (remoteAddress, headers, isLocal) => {
  const incoming = { socket: { remoteAddress }, headers: { host: 'localhost', ...headers } };
  expect(isFromThisMachine({ env: { incoming } } as Context)).toBe(isLocal);
});

test('sends no identity to another site', async () => {
  // The caller is on this machine, so it is the place the answer would go to that is refused.
  expect(await statusOf('GET /site/google/authorize?redirect_uri=https://elsewhere.example', {})).toBe(400);
});

test('lets a stranger in by the code in the terminal, for ten minutes and a few guesses', async () => {
  const stranger = { host: '192.168.1.20' };
  const { phoneNumber } = CHEN;
  const receiveCode = async (): Promise<string> => {
    // The code is printed with `console.log`: the spy keeps it off the screen and gives its last
    // six characters.
    const terminal = vi.spyOn(console, 'log').mockImplementation(() => {});
    await statusOf('POST /api/auth/phone/send-otp', stranger, JSON.stringify({ phoneNumber, device }));
    const code = terminal.mock.lastCall?.[0].slice(-6);
    terminal.mockRestore();
    return code;
  };
  const enter = (otpCode: string) =>
    statusOf('POST /api/auth/phone/verify-otp', stranger, JSON.stringify({ phoneNumber, otpCode, device }));

  const code = await receiveCode();
  expect(await enter(code)).toBe(200);
  // At exactly ten minutes the code has already run out.
  await sandbox.advanceClock(10 * MINUTE_MS);
  expect(await enter(code)).toBe(400);

  // With the expired code above, these make five failed entries. After that even a fresh, right
  // code gives 429.
  for (let guess = 0; guess < 4; guess += 1) await enter('000000');
  const next = await receiveCode();
  expect(await enter(next)).toBe(429);
  await sandbox.advanceClock(10 * MINUTE_MS);
  expect(await enter(await receiveCode())).toBe(200);
});

test('awaits a switch and gives its result', async () => {
  const { clock } = sandbox.store;
  const bonus = async () => {
    // Each sleep starts only when the one before it has ended, so the clock must let waiting code
    // run as it advances. The 50 steps take 50,000 ms, within the 60,000 ms below.
    for (let step = 0; step < 50; step += 1) await clock.sleep(1000);
    sandbox.setCoins(LIN.phoneNumber, 7);
  };
  // Not awaited, as it cannot end before the clock is moved.
  bonus();
  await call('POST /__sandbox/advanceClock', [60_000]);
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(7);
  expect(await call('POST /__sandbox/coinsOf', [LIN.phoneNumber])).toEqual({ status: 200, result: 7 });
  // Plain objects inherit `constructor`, so a lookup by name must not take it for a switch.
  expect(await call('POST /__sandbox/constructor')).toMatchObject({ status: 404 });
});

test('holds routes waiting or down until they are released', async () => {
  const { accessToken } = sandbox.signIn(LIN.phoneNumber);
  const rename = (name: string) =>
    call('PATCH /auth/profile', { ...LIN, expertise: null, name }, accessToken);
  const profile = () => call('GET /auth/profile', undefined, accessToken);

  sandbox.hold('PATCH /auth/**');
  const waiting = rename('Late');
  // Waits until the request has arrived; otherwise the name could be unchanged just because
  // nothing had been sent yet.
  await expect.poll(() => sandbox.requests).toContain('PATCH /auth/profile');
  expect((await profile()).user.name).toBe(LIN.name);
  sandbox.release('PATCH /auth/**');
  expect(await waiting).toMatchObject({ status: 200, user: { name: 'Late' } });

  // With a status, a held route answers at once and does nothing: "Never" does not become the
  // name. `release` without a pattern then lets all routes go.
  sandbox.hold('* /**', { status: 503 });
  expect([await rename('Never'), await profile()]).toEqual([{ status: 503 }, { status: 503 }]);
  sandbox.release();
  expect((await profile()).user.name).toBe('Late');

  // Here the change is made before the failure is answered, so the client sees a 504 for something
  // that has happened.
  sandbox.next('PATCH /auth/profile', { status: 504, actFirst: true });
  expect(await rename('Done')).toEqual({ status: 504 });
  expect((await profile()).user.name).toBe('Done');
});

test('names an uploaded picture under the media host, and serves it to any page as nothing else', async () => {
  const { accessToken } = sandbox.signIn(LIN.phoneNumber);
  // The name says HTML and the type says PNG; the type must decide how the file is served.
  const file = { purpose: 'generic-file', fileName: 'moon.html', contentType: 'image/png' };
  const { uploadUrl, headers, publicUrl } = await call('POST /uploads/credentials', file, accessToken);
  await fetch(uploadUrl, { method: 'PUT', headers, body: 'moon' });
  // What follows the media host in `publicUrl` is the path under the sandbox's own `/media/`.
  const answer = await fetch(`${sandbox.url}/media/${publicUrl.split('https://media.orlavo.example/')[1]}`);
  expect(await answer.text()).toBe('moon');
  expect(Object.fromEntries(answer.headers)).toMatchObject({
    'access-control-allow-origin': '*',
    'content-type': 'image/png',
    'x-content-type-options': 'nosniff',
  });
  // A page on HTTPS could not send to an HTTP address, so the upload address follows the scheme
  // that the proxy reports.
  const behindProxy = { 'x-forwarded-proto': 'https' };
  expect((await call('POST /uploads/credentials', file, accessToken, behindProxy)).uploadUrl).toMatch(
    /^https:/,
  );
  // Browsers can open these as documents of their own, and HTML and SVG can carry scripts.
  for (const contentType of ['text/html', 'image/svg+xml', 'application/pdf'])
    expect(await call('POST /uploads/credentials', { ...file, contentType }, accessToken)).toMatchObject({
      status: 400,
    });
});

/** One red point that says it is a square with so long sides. */
function pictureOf(side: number) {
  const picture = Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGP4z8AAAAMBAQDJ/pLvAAAAAElFTkSuQmCC',
    'base64',
  );
  // In a PNG the width stands at byte 16 and the height at byte 20, each in four bytes, the
  // highest first.
  picture.writeUInt32BE(side, 16);
  picture.writeUInt32BE(side, 20);
  // The checksum covers the type and data of the chunk, bytes 12 to 28. It has to be made after
  // the sizes are written, or a reader could refuse the picture as damaged.
  picture.writeUInt32BE(crc32(picture.subarray(12, 29)), 29);
  return picture;
}

// 10,392 squared is 107,993,664 points, 16,000 squared is 256 million. The first three bodies are
// equally small, so the sizes they declare decide; the last is one byte over 20 MiB.
test.each([
  ['a photo with 108 million points', () => pictureOf(10_392), 200],
  ['a picture that fills the memory of who sees it', () => pictureOf(16_000), 413],
  ['one that no library opens', () => pictureOf(60_000), 413],
  ['more than an upload may have', () => Buffer.alloc(20 * 1024 ** 2 + 1), 413],
])('takes %s, or not', async (_, bodyOf, status) => {
  const { accessToken } = sandbox.signIn(LIN.phoneNumber);
  const file = { purpose: 'generic-file', fileName: 'cover.png', contentType: 'image/png' };
  const { uploadUrl, headers } = await call('POST /uploads/credentials', file, accessToken);
  const answer = await fetch(uploadUrl, { method: 'PUT', headers, body: bodyOf() });
  expect(answer.status).toBe(status);
});

const name = 'x'.repeat(201);
const photo = 'https://media.orlavo.example/uploads/paper.png';

test.each([
  ['POST /astrology/natal', { name, sex: 1, year: 1990, month: 5, day: 1, hours: 8, city: 'Ipoh' }],
  [
    'POST /master/becomeMaster',
    {
      nickname: name,
      realName: 'Lin Yue',
      idType: 'Other',
      idNumber: '1',
      idFrontPhoto: photo,
      idBackPhoto: photo,
      certification: null,
      serviceScope: 'global',
      professionalExperience: '1',
      introduction: null,
      serviceIntroduction: null,
      specialties: ['tarot'],
    },
  ],
])('takes no name that fills a page: %s', async (route, body) => {
  const { accessToken } = sandbox.signIn(LIN.phoneNumber);
  // Checks the message and not just a status, so that a refusal of some other field cannot make
  // the test pass.
  expect((await call(route, body, accessToken)).message).toContain('A name has at most');
});

/**
 * One byte over 2 MiB, as each letter takes one byte.
 */
const TOO_LONG = 'x'.repeat(2 * 1024 ** 2 + 1);

// A length lets the server refuse before it reads; a chunked body names none, so its bytes have to
// be counted as they come.
test.each<Record<string, string>>([
  { 'content-length': String(TOO_LONG.length) },
  { 'transfer-encoding': 'chunked' },
])('reads no request that holds up all others: %j', async (headers) => {
  expect(await statusOf('POST /api/auth/phone/send-otp', headers, TOO_LONG)).toBe(413);
});

test('ends a WebSocket that brings too much at once', async () => {
  const socket = new WebSocket(`${sandbox.url.replace('http', 'ws')}/api/marketing/updates/ws`);
  socket.onopen = () => socket.send(TOO_LONG);
  const end = await new Promise<CloseEvent>((resolve) => {
    socket.onclose = resolve;
  });
  // 1009 is the WebSocket close code for a message that is too big.
  expect(end.code).toBe(1009);
});

test.each([
  ['PATCH /auth/profile', { ...LIN, expertise: null }, 'avatarUrl'],
  ['POST /user-profiles', PROFILES[0], 'avatarUrl'],
  [
    'POST /voice-rooms',
    { title: 'Tea', category: 'chill', mediaMode: 'voice', captionLanguage: 'en-US' },
    'coverUrl',
  ],
])('takes no picture that lies elsewhere: %s', async (route, fields, name) => {
  const { accessToken } = sandbox.signIn(LIN.phoneNumber);
  const sent = (url: string) => call(route, { ...fields, [name]: url }, accessToken);
  // The two requests differ only in the picture's address, so that alone explains the 400.
  expect(await sent('https://elsewhere.example/seen-by')).toMatchObject({ status: 400 });
  expect(await sent('https://media.orlavo.example/uploads/me.png')).toMatchObject({ status: 200 });
});

// A `sandbox` policy without `allow-same-origin` gives the framed page an opaque origin. It must
// be there even for a path that leads nowhere.
test.each(['/', '/site/user-agreement/en-sg/', '/media/nowhere'])(
  'gives %s no origin in a frame',
  async (path) => {
    const { headers } = await fetch(sandbox.url + path, { headers: { 'sec-fetch-dest': 'iframe' } });
    expect(headers.get('content-security-policy')).toBe('sandbox allow-scripts allow-forms');
  },
);

// The second and third try to go up a folder by an encoded slash and backslash, which stay encoded
// until the server reads them.
test.each(['people/seed.ts', 'people/..%2fseed.ts', 'people/..%5cseed.ts'])(
  'serves no %s as media',
  async (path) => {
    expect(await statusOf(`GET /media/${path}`, {})).toBe(404);
  },
);
