/*
 * Picks genuine warnings out of a room's messages and keeps them in a short queue, whose head is
 * the one to show. Each change of the queue goes through `show`, which also sets a single timer
 * for the earliest expiry. Ids are remembered apart from the queue, so a dismissed warning doesn't
 * return.
 */
import {
  LIVE_ROOM_VIOLATION_ALERT_TTL_MS,
  type LiveRoomAlertTarget,
  type LiveRoomViolationAlert,
  parseLiveRoomViolationAlert,
} from '@orlavo/shared-types/live-streaming';
import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import { getServerTime, toDeviceClock } from '@/core/time/server-time';
import { type BarrageMessage, barrageMessageId } from '@/features/live-kit/chat/barrage-message';
import { MessageWindow } from '../captions/message-window';

const MOST_WAITING = 5;
const MOST_REMEMBERED = 512;

/**
 * The issue time is the server's. It is converted because it is compared with the device's clock.
 */
const expiryOf = ({ issuedAt }: LiveRoomViolationAlert) =>
  toDeviceClock(issuedAt) + LIVE_ROOM_VIOLATION_ALERT_TTL_MS;

/** The warnings that the content monitoring sends into a host's room, one after the other. */
export function createViolationAlerts(clock: Clock, room: LiveRoomAlertTarget) {
  const store = createStore<{ waiting: readonly LiveRoomViolationAlert[] }>(() => ({ waiting: [] }));
  const window = new MessageWindow();
  const seen = new Map<string, number>();
  let hasLooked = false;
  let isLive = false;
  let stopTimer = () => {};

  function show(waiting: readonly LiveRoomViolationAlert[]) {
    stopTimer();
    store.setState({ waiting });
    // One millisecond past the expiry, since dropExpired still keeps an alert that expires exactly
    // now.
    if (waiting.length > 0) stopTimer = clock.at(Math.min(...waiting.map(expiryOf)) + 1, dropExpired);
  }

  function dropExpired() {
    show(store.getState().waiting.filter((alert) => expiryOf(alert) >= clock.now()));
  }

  // Asking also remembers the id. When the memory is full of unexpired ids, a new alert is
  // refused, as forgetting one could let it appear twice.
  function isNew(alert: LiveRoomViolationAlert) {
    for (const [id, expiry] of seen) if (expiry < clock.now()) seen.delete(id);
    if (seen.has(alert.alertId) || seen.size >= MOST_REMEMBERED) return false;
    seen.set(alert.alertId, expiryOf(alert));
    return true;
  }

  return {
    store,

    /** What arrives while the room is out of view is never shown, and neither is what stood there before. */
    read(messages: readonly BarrageMessage[]) {
      // Runs even while out of view, so that those messages count as seen and don't surface later.
      const arrived = window.takeNew(messages, barrageMessageId).flatMap((message) => {
        const { sender, liveID, businessID, data } = message;
        const custom = {
          senderUserId: sender?.userID ?? '',
          providerRoomId: liveID ?? '',
          businessId: businessID ?? '',
          data,
        };
        const alert = parseLiveRoomViolationAlert(custom, room, getServerTime());
        return alert && isNew(alert) ? [alert] : [];
      });
      // Keeps the earliest five. A sixth is dropped for good, as its id is already remembered.
      if (hasLooked && isLive && arrived.length > 0)
        show([...store.getState().waiting, ...arrived].slice(0, MOST_WAITING));
      hasLooked = true;
    },

    setLive(next: boolean) {
      isLive = next;
      if (!isLive) show([]);
    },

    dismiss: () => show(store.getState().waiting.slice(1)),
  };
}
