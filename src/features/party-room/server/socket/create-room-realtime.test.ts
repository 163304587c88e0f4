/*
 * Drives createRoomRealtime with fake sockets and fake timers. enter subscribes to one room and
 * returns the sockets opened so far, what the subscriber heard in order, and a session whose token
 * can change on the way. The tests then play the server through open, receive and lose on the last
 * socket, move the clock, and check what was opened, sent or heard.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createListeners } from '@/core/listeners';
import { systemClock } from '@/core/time/clock';
import { roomSnapshot } from '../../testing/room';
import type { RealtimeSocket } from './create-room-connection';
import { createRoomRealtime } from './create-room-realtime';

const ROOM = 'room-1';
const sentAt = '2026-03-01T20:00:00.000Z';
const event = { eventId: 'e', roomId: ROOM, sentAt };
const snapshot = {
  ...event,
  stream: 'state',
  type: 'voice-room.state.snapshot',
  payload: roomSnapshot(),
};

beforeEach(() => {
  // Date is faked along with the timers, so times measured with Date.now() follow the advances
  // exactly.
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function createSocket(accessToken: string) {
  const sent: { type: string; commandId: string; payload: Record<string, unknown> }[] = [];
  const socket = {
    readyState: 0,
    send: (text: string) => void sent.push(JSON.parse(text)),
    // Stops at closing and doesn't call onclose, as a real socket reports its end later. A test
    // calls lose for that.
    close: () => {
      socket.readyState = 2;
    },
  } as RealtimeSocket & { readyState: number };
  return {
    socket,
    accessToken,
    sent,
    open() {
      socket.readyState = 1;
      socket.onopen?.call(socket as WebSocket, {} as Event);
    },
    lose() {
      socket.readyState = 3;
      socket.onclose?.call(socket as WebSocket, {} as CloseEvent);
    },
    receive(frame: unknown) {
      const data = typeof frame === 'string' ? frame : JSON.stringify(frame);
      socket.onmessage?.call(socket as WebSocket, { data } as MessageEvent);
    },
  };
}

function enter(accessToken = 'first') {
  const sockets: ReturnType<typeof createSocket>[] = [];
  const session = { accessToken };
  const language = createListeners<[]>();
  const heard: string[] = [];
  const realtime = createRoomRealtime({
    clock: systemClock,
    getAccessToken: () => session.accessToken || undefined,
    openSocket(_roomId, token) {
      const opened = createSocket(token);
      sockets.push(opened);
      return opened.socket;
    },
    getCaptionRequest: () => ({ captionLanguage: 'en-US' }),
    subscribeCaptionLanguage: language.add,
  });
  const subscription = realtime.service.subscribe({
    roomId: ROOM,
    onEvent: ({ type }) => heard.push(type),
    onOpen: () => heard.push('open'),
    onReconnect: () => heard.push('reconnect'),
    onError: () => heard.push('error'),
  });
  // Looks the socket up at each call, because a reconnect adds another one.
  const last = () => sockets.at(-1) as (typeof sockets)[number];
  return { realtime, subscription, sockets, session, language, heard, last };
}

it('replaces a socket that leaves a heartbeat unanswered, counted from the oldest one', () => {
  const { subscription, sockets, heard, last } = enter();
  last().open();
  // Sets a deadline at 8000 ms, which the snapshot at 7000 lifts. The next heartbeat sets one at
  // 15000, and the third, at 12000, doesn't move it: there is still one socket at 14999 and a
  // second at 15000.
  subscription.sendHeartbeat();
  vi.advanceTimersByTime(7000);
  last().receive(snapshot);
  subscription.sendHeartbeat();
  vi.advanceTimersByTime(5000);
  subscription.sendHeartbeat();
  vi.advanceTimersByTime(2999);
  expect(sockets).toHaveLength(1);
  vi.advanceTimersByTime(1);
  expect(sockets).toHaveLength(2);

  // The replaced socket still delivers a snapshot and closes. Neither may reach the subscriber or
  // open a third socket.
  const [old] = sockets;
  last().open();
  old?.receive(snapshot);
  old?.lose();
  vi.advanceTimersByTime(60_000);
  expect(sockets).toHaveLength(2);
  expect(heard).toEqual(['open', 'voice-room.state.snapshot', 'open', 'reconnect']);
});

it('waits longer after each failure, takes the newest token, and stays closed once closed', () => {
  // Starts without a token, so subscribing fails at once and no socket is opened until the first
  // retry.
  const { subscription, sockets, session, heard, last } = enter('');
  const openedAt: number[] = [];
  const start = Date.now();
  session.accessToken = 'second';
  for (let attempt = 0; attempt < 7; attempt++) {
    vi.advanceTimersToNextTimer();
    openedAt.push(Date.now() - start);
    last().lose();
  }
  // The missing token is the first failure, so the waits are 1, 2, 3, 4, 5, 5 and 5 seconds, which
  // add up to these times.
  expect(openedAt).toEqual([1, 3, 6, 10, 15, 20, 25].map((seconds) => seconds * 1000));
  vi.advanceTimersToNextTimer();
  last().open();
  last().lose();
  // The opening has reset the count, so one second is enough again. Seven sockets from the loop,
  // the one that opened and this one make nine.
  vi.advanceTimersByTime(1000);
  expect(sockets).toHaveLength(9);
  expect(last().accessToken).toBe('second');
  // The first socket never opened, and what was missed since has to be asked for.
  expect(heard).toEqual(['error', 'open', 'reconnect']);

  subscription.close();
  // A late onclose after closing must not plan a retry, so no timer may be left either.
  last().lose();
  vi.advanceTimersByTime(60_000);
  expect(sockets).toHaveLength(9);
  expect(vi.getTimerCount()).toBe(0);
});

it('keeps likes until the socket is open, and sends them in parts that the server takes', () => {
  const { realtime, subscription, last, sockets } = enter();
  const counts = () => last().sent.map(({ payload }) => payload.count);
  // True means that the likes were taken, though the socket isn't open yet. A leave isn't kept in
  // the same way and gives false.
  expect(realtime.sendVoiceRoomLikes(ROOM, 90)).toBe(true);
  expect(realtime.sendVoiceRoomLikes(ROOM, 160)).toBe(true);
  expect(realtime.sendVoiceRoomLeave(ROOM)).toBe(false);
  last().open();
  // 90 and 160 make 250 likes, which go out as 100, 100 and 50, each part with a command id of its
  // own.
  expect(counts()).toEqual([100, 100, 50]);
  expect(new Set(last().sent.map(({ commandId }) => commandId)).size).toBe(3);

  // It is closing, and nobody has been told yet.
  last().socket.close();
  // The socket is closing, but its onclose hasn't run. Sending likes brings a second socket at
  // once, and they go out when it opens.
  realtime.sendVoiceRoomLikes(ROOM, 3);
  expect(sockets).toHaveLength(2);
  last().open();
  expect(counts()).toEqual([3]);

  subscription.close();
  expect(realtime.sendVoiceRoomLikes(ROOM, 1)).toBe(false);
});

it('passes over what it does not know, and reports what is broken', () => {
  const { realtime, language, heard, last } = enter();
  const gifts = vi.fn();
  realtime.service.subscribeGiftEvents(ROOM, gifts);
  last().open();
  // A type that isn't known leaves no trace in heard, not even an error.
  last().receive({ ...event, stream: 'management', type: 'voice-room.management.invite.received' });
  last().receive({
    ...event,
    type: 'voice-room.management.updated',
    payload: { sessionId: 's', generation: 1, targetUserId: 'u', kind: 'chat_mute', active: true },
  });
  // The first frame isn't JSON, and the second has a known type with an empty payload. Each gives
  // one error, and the socket stays in use.
  last().receive('{');
  last().receive({ ...snapshot, payload: {} });
  expect(heard).toEqual(['open', 'voice-room.management.updated', 'error', 'error']);
  expect(gifts).not.toHaveBeenCalled();

  language.tell();
  expect(last().sent).toMatchObject([{ payload: { captionLanguage: 'en-US' } }]);
  realtime.service.simulateServerOffline(ROOM);
  // Dropped while the server is simulated as offline, so heard stays at four entries although the
  // socket is open.
  last().receive(snapshot);
  expect(heard).toHaveLength(4);
  expect(realtime.service.getDebugSnapshot(ROOM)).toMatchObject({
    status: 'open',
    subscriptionCount: 1,
    simulatedServerStatus: 'offline',
    logs: expect.arrayContaining([expect.objectContaining({ event: 'message:dropped-server-offline' })]),
  });
  // Reading twice with no change between must give the same object, not just an equal one.
  expect(realtime.service.getDebugSnapshot(ROOM)).toBe(realtime.service.getDebugSnapshot(ROOM));
});
