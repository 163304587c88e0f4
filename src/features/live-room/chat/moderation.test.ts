/*
 * Runs the message capture and the violation alerts on fake timers, feeding both with growing
 * message lists as the chat would. The capture is judged by the batches its send mock receives,
 * the alerts by the queue in their store.
 */
import { randomUUID } from 'node:crypto';
import type { LiveRoomCapturedMessage } from '@orlavo/shared-types/live-streaming';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { getServerTime, learnServerTime } from '@/core/time/server-time';
import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';
import { createMessageCapture } from './create-message-capture';
import { createViolationAlerts } from './create-violation-alerts';

vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  // The learned server time outlives a test, so the ten minutes set by one case are undone here.
  learnServerTime(new Date().toUTCString());
  vi.useRealTimers();
});

const textFrom = (messageID: string, more: BarrageMessage = {}): BarrageMessage => ({
  messageID,
  messageType: 0,
  sender: { userID: 'ploy', userName: 'Ploy' },
  textContent: 'Hello',
  ...more,
});

test('copies what is written in batches, and again what the server hasn’t taken', async () => {
  const send = vi.fn(async (_batch: LiveRoomCapturedMessage[]) => {});
  const capture = createMessageCapture({ clock: systemClock, send });
  const sizes = () => send.mock.calls.map(([batch]) => batch.length);
  const list = Array.from({ length: 120 }, (_, index) => textFrom(`m${index}`));
  // Neither is a written text: one carries custom data, the other is blank. Of the 122 messages
  // read, 120 are therefore sent.
  const unwritten = [
    textFrom('custom', { businessID: 'x', data: '{}' }),
    textFrom('blank', { textContent: ' ' }),
  ];
  capture.read([...list, ...unwritten]);
  await vi.advanceTimersByTimeAsync(299);
  expect(sizes()).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(sizes()).toEqual([50, 50, 20]);

  send.mockRejectedValueOnce(new Error('Down'));
  // The whole list is read again, yet just the new message goes out. It has no messageID, so its
  // sequence gives the id seq:42.
  capture.read([...list, ...unwritten, textFrom('late', { messageID: undefined, sequence: 42 })]);
  // Covers 300 ms of gathering and the 2000 ms before the second try, hence the same id twice.
  await vi.advanceTimersByTimeAsync(300 + 2000);
  expect(send.mock.calls.slice(3).map(([[message]]) => message?.messageId)).toEqual(['seq:42', 'seq:42']);

  capture.read([...list, ...unwritten, textFrom('last')]);
  // Stopped while still gathering, so the last message isn't sent and the count stays at five.
  capture.stop();
  await vi.advanceTimersByTimeAsync(5000);
  expect(send).toHaveBeenCalledTimes(5);
});

test.each([
  { sender: { userID: 'ploy', nickname: 'Ploy' }, textContent: 'Hello' },
  { userID: 'ploy', nickname: 'Ploy', content: 'Hello' },
  { sender: 'ploy', nickname: 'Ploy', text: 'Hello' },
])('copies a message in whichever form the native side gives it: %o', async (form) => {
  const send = vi.fn(async (_batch: LiveRoomCapturedMessage[]) => {});
  createMessageCapture({ clock: systemClock, send }).read([{ messageID: 'm', ...form } as BarrageMessage]);
  await vi.advanceTimersByTimeAsync(300);
  // These forms carry no timestamp, so the copy has no sentAt at all.
  const copy = { messageId: 'm', senderProviderUserId: 'ploy', senderName: 'Ploy', text: 'Hello' };
  expect(send).toHaveBeenCalledWith([copy]);
});

test.each([
  ['right', 0],
  ['ten minutes fast', 600_000],
])('warns a host of what arrives in view, until it is outdated, by a clock that is %s', (_case, aheadMs) => {
  // Sets the server behind the device by aheadMs, which makes the device's clock the fast one.
  learnServerTime(new Date(Date.now() - aheadMs).toUTCString());
  const binding = { sdkAppId: 1_400_000_001, providerRoomId: 'live', monitorMessageUserId: 'lm_a_b' };
  const alerts = createViolationAlerts(systemClock, { roomId: 'r', sessionId: 's', binding });
  const messages: BarrageMessage[] = [];
  function warn(violationType: string, { ageMs = 0, userID = 'lm_a_b' } = {}) {
    // Stamped in server time, as an alert's issue time is.
    const at = new Date(getServerTime() - ageMs).toISOString();
    const alert = {
      version: '1.0',
      messageSource: 'live_background',
      messageType: 'violation_alert',
      content: {
        violationType,
        violationTime: at,
        violationContent: 'A number',
        handleSuggestion: 'Hide it',
      },
      scope: { roomId: 'r', sessionId: 's', providerRoomId: 'live', sdkAppId: binding.sdkAppId },
      alertId: randomUUID(),
      issuedAt: at,
    };
    const data = JSON.stringify(alert);
    messages.push({
      messageID: alert.alertId,
      liveID: 'live',
      sender: { userID },
      businessID: 'violation_alert',
      data,
    });
    // Hands over the full list each time, so the alerts must find the new one themselves.
    alerts.read([...messages]);
  }
  const waiting = () => alerts.store.getState().waiting.map(({ content }) => content.violationType);

  alerts.setLive(true);
  // Part of the first look, so it counts as having stood there before and isn't shown.
  warn('before');
  warn('forged', { userID: 'ploy' });
  // The queue holds five, so 6 is lost. Dismissing 1 below frees a place but doesn't bring it
  // back.
  for (const name of ['1', '2', '3', '4', '5', '6']) warn(name);
  expect(waiting()).toEqual(['1', '2', '3', '4', '5']);
  alerts.dismiss();
  expect(waiting()).toEqual(['2', '3', '4', '5']);

  alerts.setLive(false);
  // Arrives out of view and is noted as seen, so returning doesn't show it.
  warn('minimised');
  alerts.setLive(true);
  expect(waiting()).toEqual([]);
  // At 299 seconds it is still shown, and 1002 ms later it is gone: the timer fires just past 300
  // seconds, whichever way the device's clock is off.
  warn('old', { ageMs: 299_000 });
  expect(waiting()).toEqual(['old']);
  vi.advanceTimersByTime(1002);
  expect(waiting()).toEqual([]);
});
