/*
 * Drives the free newcomer call and the master reminders over HTTP, against a sandbox server whose
 * clock the tests move by hand. Every test gets its own sandbox, in which LIN holds a free call
 * and three of the masters never answer. Requests go through call, while the benefit and the
 * reminders are read straight from the sandbox, past the API.
 */
import { randomUUID } from 'node:crypto';
import type { NewcomerConsultationAttempt } from '@orlavo/shared-types/newcomer-consultation';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { HOUR_MS, MINUTE_MS } from '../clock';
import { LIN } from '../people/seed';
import { type RunningSandbox, startSandbox } from '../server';

const ATTEMPTS = '/newcomer-consultation/attempts';
let sandbox: RunningSandbox;

beforeEach(async () => {
  sandbox = await startSandbox();
  sandbox.grantFreeCall(LIN.phoneNumber);
  for (const id of ['aisyah', 'wulan', 'su']) sandbox.master(id, { manner: 'never-answers' });
});
afterEach(async () => {
  // A test whose own checks pass still fails here if the sandbox gathered a fault or the ledger
  // audit returns anything.
  expect([...sandbox.faults, ...sandbox.auditLedger()]).toEqual([]);
  await sandbox.close();
});

async function call(method: string, path: string, body?: object) {
  const { accessToken } = await sandbox.signIn(LIN.phoneNumber);
  const headers = { authorization: `Bearer ${accessToken}` };
  // Without a body JSON.stringify gives undefined, so a GET goes out with none, as fetch demands.
  const answer = await fetch(`${sandbox.url}/api${path}`, { method, headers, body: JSON.stringify(body) });
  // The HTTP status is not looked at: a refusal is told by the code in its JSON.
  return (await answer.json()) as { code?: string; attempt: NewcomerConsultationAttempt };
}

const start = (masterId: string, commandId = randomUUID()) => call('POST', ATTEMPTS, { masterId, commandId });
const current = async () => (await call('GET', `${ATTEMPTS}/current`)).attempt;
const benefit = () => sandbox.freeCallOf(LIN.phoneNumber).status;
/**
 * Candidate and revision come from the attempt handed in, so a test can play a late client by
 * passing an altered copy.
 */
const replace = ({ attemptId, revision, replacementCandidate }: NewcomerConsultationAttempt) =>
  call('POST', `${ATTEMPTS}/${attemptId}/replace`, {
    candidateMasterId: replacementCandidate?.id,
    commandId: randomUUID(),
    expectedRevision: revision,
  });

test('rings once for one command, and gives the benefit back after a cancel', async () => {
  expect(await start('sopheak')).toMatchObject({ code: 'NEWCOMER_MASTER_NOT_ELIGIBLE' });
  const commandId = randomUUID();
  const { attempt } = await start('chen', commandId);
  // The same command id brings back the same attempt. A new command, as on the next line, finds
  // the benefit occupied.
  expect(await start('chen', commandId)).toMatchObject({ attempt });
  expect(await start('aisyah')).toMatchObject({ code: 'NEWCOMER_BENEFIT_OCCUPIED' });
  expect(await call('POST', `${ATTEMPTS}/${attempt.attemptId}/cancel`, {})).toMatchObject({
    attempt: { status: 'cancelled' },
    benefit: { status: 'unused' },
  });
});

test('offers every featured master once to somebody whom nobody answers', async () => {
  await start('chen');
  // Ordinal 1 was chen, so 2, 3 and 4 are aisyah, wulan and su.
  for (const ordinal of [2, 3, 4]) {
    await sandbox.advanceClock(MINUTE_MS);
    const offer = await current();
    // The outdated revision goes first: its refusal must leave the offer standing, for the same
    // offer is accepted right after.
    expect(await replace({ ...offer, revision: offer.revision - 1 })).toMatchObject({
      code: 'NEWCOMER_REPLACEMENT_STALE',
    });
    expect(await replace(offer)).toMatchObject({
      attempt: { status: 'inviting', invitationOrdinal: ordinal },
    });
  }
  await sandbox.advanceClock(MINUTE_MS);
  expect(await current()).toMatchObject({
    status: 'exhausted',
    attemptedMasterIds: ['chen', 'aisyah', 'wulan', 'su'],
  });
  expect(benefit()).toBe('unused');
});

test('refuses a replacement once the benefit has run out', async () => {
  await start('chen');
  await sandbox.advanceClock(MINUTE_MS);
  const offer = await current();
  await sandbox.advanceClock(72 * HOUR_MS);
  expect(await replace(offer)).toMatchObject({ code: 'NEWCOMER_BENEFIT_EXPIRED' });
  expect(benefit()).toBe('expired');
});

test('delivers a reminder when its master is back, unless it was cancelled', async () => {
  await call('PUT', '/newcomer-consultation/reminders/minh');
  await call('PUT', '/newcomer-consultation/reminders/mali');
  await call('DELETE', '/newcomer-consultation/reminders/mali');
  const statuses = () => ['minh', 'mali'].map((id) => sandbox.reminderOf(LIN.phoneNumber, id)?.status);
  await sandbox.advanceClock(MINUTE_MS);
  // A minute holds twelve looks of five seconds, yet minh's is still active: the master's return
  // delivers it, not time.
  expect(statuses()).toEqual(['active', 'cancelled']);
  for (const id of ['minh', 'mali']) sandbox.master(id, { isAvailable: true, isBusy: false });
  await sandbox.advanceClock(MINUTE_MS);
  expect(statuses()).toEqual(['delivered', 'cancelled']);
});
