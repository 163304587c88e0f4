import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { buildHost } from './app-host';
import { CHEN, CODE, LIN, NEW_PHONE_NUMBER } from './people/seed';
import { type RunningSandbox, startSandbox } from './server';

const device = { deviceId: 'd-1', platform: 'android', appVersion: '1.0.0', buildVersion: '1' };
let sandbox: RunningSandbox;

beforeAll(async () => {
  const build = mkdtempSync(join(tmpdir(), 'sandbox-'));
  writeFileSync(join(build, 'index.html'), 'the app');
  writeFileSync(join(build, 'app.js'), 'code');
  sandbox = await startSandbox({ app: buildHost(build) });
});
afterAll(() => sandbox.close());

async function call(route: string, body?: object, token?: string) {
  const [method, path] = route.split(' ');
  const answer = await fetch(`${sandbox.url}/api${path}`, {
    method,
    headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
    body: body && JSON.stringify(body),
  });
  return { status: answer.status, ...(await answer.json()) };
}

test('turns both tokens over at a refresh, and signs out whom the refresh token names', async () => {
  const first = sandbox.signIn(LIN.phoneNumber);
  sandbox.expireToken(LIN.phoneNumber);
  expect(await call('GET /auth/profile', undefined, first.accessToken)).toMatchObject({ status: 401 });

  const second = await call('POST /auth/refresh', { refreshToken: first.refreshToken, device });
  expect(await call('POST /auth/refresh', { refreshToken: first.refreshToken, device })).toMatchObject({
    status: 401,
    code: 'REFRESH_TOKEN_INVALID',
  });
  const somebodyElse = sandbox.signIn(CHEN.phoneNumber);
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
  sandbox.next('POST /auth/terms/complete-login', { loseAnswer: true });
  await expect(accept()).rejects.toThrow();
  const [one, other] = [await accept(), await accept()];
  expect(one).toMatchObject({ status: 200, onboardingEntry: 'new_user_onboarding' });
  expect(other.user.id).toBe(one.user.id);
});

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
