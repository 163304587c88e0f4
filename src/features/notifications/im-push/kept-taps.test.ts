/*
 * Follows taps on pushes from being kept to being opened, for business notifications, marketing
 * offers and live starts. Each test begins on a wiped device with lin signed in and nothing
 * waiting. Just the live rooms and the foreground check are mocked, so storing, claiming and
 * opening are tested together. Fake time brings a kept tap to its age limit, and changing the user
 * shows who may open it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { binding } from '@/features/push/public/binding';
import { keyValueStore } from '@/platform/key-value-store';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { keepLiveStartTap, readLiveStartTap } from '../live-start/live-start-push';
import { createKeptTapOpener } from '../live-start/open-live-start';
import { claimPushNotificationOpen } from '../opens/open-claims';
import { queuePushOpen } from '../opens/queue-open';
import { clearWaitingOpen, useWaitingOpenStore } from '../opens/waiting-open.store';
import {
  captureTimPushBusinessNotificationOpen as capture,
  consumeTimPushBusinessNotificationOpen as consume,
} from './business-pushes';
import { relayTimPushBusinessClick, resumeTimPushBusinessOpen } from './marketing-pushes';

/**
 * vi.mock runs before the imports, so what its factories use has to come from vi.hoisted. One
 * object serves both modules.
 */
const rooms = vi.hoisted(() => ({ resolveLiveRoomRoute: vi.fn(), openLiveRoom: vi.fn() }));
vi.mock('@/features/live-room/public/rooms', () => rooms);
vi.mock('@/features/live-room/public/open-room', () => rooms);
vi.mock('@/core/foreground', () => ({ isAppActive: () => true }));

const DAY_MS = 86_400_000;
const BUSINESS = { kind: 'business', schemaVersion: '3', notificationId: 'n', recipientUserId: 'lin' };
const OFFER = {
  type: 'marketing',
  marketingDeliveryId: 'd',
  marketingJump: { page: 'home', fallbackPage: 'home' },
};
const LIVE = { type: 'live_started', roomId: 'r', sessionId: 's' };

const waiting = () => useWaitingOpenStore.getState().pending?.identity;

beforeEach(() => {
  vi.useFakeTimers();
  wipeDevice();
  signInAs('lin');
  clearWaitingOpen();
});
afterEach(() => void vi.useRealTimers());

it('keeps a business tap for its recipient, for a day from the first tap', () => {
  // An extra field makes the payload invalid, while the same data as JSON text is accepted.
  expect(capture({ ...BUSINESS, more: 1 })).toBe(false);
  capture(JSON.stringify(BUSINESS));
  // Asking as mei already removes the tap, so lin finds nothing afterwards.
  expect([consume('mei'), consume('lin')]).toEqual([null, null]);
  capture(BUSINESS);
  expect(consume('lin')?.id).toBe('tim-business:n');
  capture(BUSINESS);
  vi.advanceTimersByTime(DAY_MS - 1);
  // The same notification again doesn't renew the stored time. One millisecond later the first tap
  // is exactly a day old, which no longer counts.
  capture(BUSINESS);
  vi.advanceTimersByTime(1);
  expect(consume('lin')).toBeNull();
});

it('opens an offer that was tapped before the sign-in, once', () => {
  signInAs(null);
  expect(relayTimPushBusinessClick({ ...OFFER, Ext: 'live_started' })).toBe(false);
  relayTimPushBusinessClick({ title: 'Coins', ext: JSON.stringify(OFFER) });
  signInAs('lin');
  resumeTimPushBusinessOpen();
  expect(waiting()).toBe('marketing:d');
  clearWaitingOpen();
  // The same delivery again leaves nothing waiting, as it has already been opened.
  relayTimPushBusinessClick(OFFER);
  expect(waiting()).toBeUndefined();
});

it('finds an offer where earlier versions kept it', () => {
  const legacy = JSON.stringify({ data: OFFER, storedAt: Date.now() });
  keyValueStore.set('push-notifications.tim-business-pending-open.v1', legacy);
  // Reading the record as a business tap gives null but must leave it stored, or the resume below
  // would find nothing.
  expect(consume('lin')).toBeNull();
  resumeTimPushBusinessOpen();
  expect(waiting()).toBe('marketing:d');
});

it('gives back the claim of a tap that another has replaced, and ignores another user’s', () => {
  queuePushOpen({ id: '1', data: BUSINESS });
  queuePushOpen({ id: '2', data: {} });
  queuePushOpen({ id: '3', data: { recipientUserId: 'mei' } });
  // The second tap took the place of the first, and the one for mei changed nothing. That the
  // first can be claimed again shows its claim was given back.
  expect(waiting()).toBe('unknown:2');
  expect(claimPushNotificationOpen('business:n', 'lin')).toBe(true);
});

it('opens a live start once, also after a tap that failed, and not for the next user', async () => {
  binding.set({
    userId: 'lin',
    registrationId: 'x',
    packageId: 'p',
    boundAt: 0,
    businessNotifications: true,
  });
  const tapAs = (userId: string) => {
    signInAs(userId);
    keepLiveStartTap(JSON.stringify(LIVE));
    return createKeptTapOpener(userId).replay();
  };
  rooms.resolveLiveRoomRoute.mockResolvedValue({ ...LIVE, businessDomain: 'live_streaming' });
  rooms.openLiveRoom.mockResolvedValue(true);
  await tapAs('mei');
  expect(readLiveStartTap()).toBeNull();
  // The failure must not count as an opening: the next tap opens the room, and the one after it
  // leaves the count at 1.
  rooms.resolveLiveRoomRoute.mockRejectedValueOnce(new Error('Offline'));
  await tapAs('lin');
  expect(rooms.openLiveRoom).not.toHaveBeenCalled();
  await tapAs('lin');
  await tapAs('lin');
  expect(rooms.openLiveRoom).toHaveBeenCalledTimes(1);
});
