/*
 * Runs the socket of one subscriber as a state machine that is idle, waiting for a retry or
 * connected. Changes of phase go through go, which ends the timer or socket of the phase before.
 * connect opens a socket and sets its handlers, receive turns frames into events for the
 * subscriber, and a lost socket or a missing token leads to retry. A heartbeat deadline, set by
 * awaitSnapshot and lifted by a snapshot, replaces a socket that has gone silent.
 */
import { getErrorMessage } from '@/core/failure';
import type { Clock } from '@/core/time/clock';
import { getUnknownType, type RoomEvent, readEvent } from './read-event';
import type { RealtimeDebug } from './realtime-debug';

export type RealtimeSocket = Pick<
  WebSocket,
  'readyState' | 'send' | 'close' | 'onopen' | 'onmessage' | 'onerror' | 'onclose'
>;

export interface ConnectionPorts {
  clock: Clock;
  /** Looked up at each attempt: a reconnect takes the newest one. */
  getAccessToken(): string | undefined;
  openSocket(roomId: string, accessToken: string): RealtimeSocket;
}

export interface RealtimeSubscriber {
  roomId: string;
  onEvent(event: RoomEvent): void;
  onOpen?(): void;
  /** Every opening after the first socket, also when that one never opened. */
  onReconnect?(): void;
  onError?(failure: unknown): void;
}

type Phase =
  | { name: 'idle' }
  /** For the next attempt. */
  | { name: 'waiting'; cancel: () => void }
  /** On the way or open. While a heartbeat is unanswered, the socket has a deadline. */
  | { name: 'connected'; socket: RealtimeSocket; cancelDeadline: (() => void) | null };

const OPEN = 1;
const SNAPSHOT_WITHIN_MS = 8000;
const RETRY_STEP_MS = 1000;
const LONGEST_RETRY_MS = 5000;

/**
 * States 0 and 1, connecting and open, pass. 2 and 3, closing and closed, don't.
 */
const isUsable = (socket: RealtimeSocket) => socket.readyState <= OPEN;

/** Keeps one socket to a room. Whatever a replaced one still says or does changes nothing. */
export function createRoomConnection(
  { clock, getAccessToken, openSocket }: ConnectionPorts,
  { roomId, onEvent, onOpen, onReconnect, onError }: RealtimeSubscriber,
  debug: RealtimeDebug,
) {
  let phase: Phase = { name: 'idle' };
  // Counts sockets, not attempts: one that lacks a token leaves it as it is.
  let generation = 0;
  let failedAttempts = 0;

  /** Ends what was there before. */
  function go(next: Phase) {
    const before = phase;
    // Has to come before the old socket is closed. Its handlers compare themselves with the
    // current socket, so its onclose then returns without planning a retry.
    phase = next;
    if (before.name === 'waiting') before.cancel();
    if (before.name !== 'connected') return;
    before.cancelDeadline?.();
    before.socket.close();
  }

  const getSocket = () => (phase.name === 'connected' ? phase.socket : null);

  function connect() {
    const accessToken = getAccessToken();
    if (!accessToken) {
      const message = 'Missing voice room realtime access token';
      debug.publish(roomId, 'socket:missing-token', { message: `${message}.` });
      // Planned before onError is called, so a subscriber that closes the connection in its
      // handler cancels this attempt too.
      retry();
      onError?.(new Error(message));
      return;
    }
    const socket = openSocket(roomId, accessToken);
    const ownGeneration = ++generation;
    go({ name: 'connected', socket, cancelDeadline: null });
    debug.publish(roomId, 'socket:opening', { generation });

    socket.onopen = () => {
      if (getSocket() !== socket) return;
      // Only an opening resets the count. Sockets that fail before it go on lengthening the wait.
      failedAttempts = 0;
      debug.publish(roomId, 'socket:open', { generation: ownGeneration, reconnectAttempt: 0 });
      onOpen?.();
      if (ownGeneration > 1) onReconnect?.();
    };
    socket.onmessage = ({ data }) => {
      if (getSocket() === socket) receive(data);
      else debug.publish(roomId, 'message:stale-ignored');
    };
    socket.onerror = (failure) => {
      if (getSocket() !== socket) return;
      debug.publish(roomId, 'socket:error', { message: 'WebSocket error event received.' });
      onError?.(failure);
    };
    socket.onclose = ({ code, reason, wasClean }) => {
      if (getSocket() !== socket) return;
      // Also cancels a heartbeat deadline that is still running for the lost socket.
      go({ name: 'idle' });
      debug.publish(roomId, 'socket:close', { code, reason, wasClean });
      retry();
    };
  }

  function retry() {
    failedAttempts += 1;
    // The waits are 1000, 2000, 3000, 4000 and 5000 ms for the first five failures in a row, then
    // 5000 each time.
    const reconnectDelayMs = Math.min(RETRY_STEP_MS * failedAttempts, LONGEST_RETRY_MS);
    go({ name: 'waiting', cancel: clock.at(clock.now() + reconnectDelayMs, connect) });
    debug.publish(roomId, 'socket:reconnect-scheduled', {
      reconnectAttempt: failedAttempts,
      reconnectDelayMs,
    });
  }

  function replaceSocket(reason: string) {
    // The new attempt follows at once, without a wait, and the count of failures stays.
    go({ name: 'idle' });
    debug.publish(roomId, 'socket:recover-stale', { reason });
    connect();
  }

  function receive(data: unknown) {
    if (debug.isServerOffline(roomId)) {
      const message = 'Dropped inbound realtime message while simulated server is offline.';
      debug.publish(roomId, 'message:dropped-server-offline', { message });
      return;
    }
    // Covers onEvent too: what the subscriber throws is published and reported like a broken
    // frame, and the socket stays.
    try {
      const frame: unknown = JSON.parse(String(data));
      const eventType = getUnknownType(frame);
      if (eventType) {
        debug.publish(roomId, 'message:unsupported-ignored', { eventType });
        return;
      }
      const event = readEvent(frame);
      if (event.type === 'voice-room.state.snapshot') {
        // Comes after readEvent, so a snapshot that can't be read doesn't count as an answer, and
        // before onEvent, so a subscriber that throws can't keep the deadline running.
        settleHeartbeat();
        debug.publish(roomId, 'message:snapshot', { stateVersion: event.payload.stateVersion });
      } else {
        debug.publish(roomId, 'message:event', { eventType: event.type });
      }
      onEvent(event);
    } catch (failure) {
      const message = getErrorMessage(failure) || 'Failed to parse realtime message.';
      debug.publish(roomId, 'message:parse-error', { message });
      onError?.(failure);
    }
  }

  function settleHeartbeat() {
    if (phase.name !== 'connected') return;
    phase.cancelDeadline?.();
    phase.cancelDeadline = null;
  }

  return {
    open: connect,
    getReadyState: () => getSocket()?.readyState ?? null,
    isOpen: () => getSocket()?.readyState === OPEN,

    // Nothing is kept for later: with no current socket the text is dropped.
    send: (text: string) => getSocket()?.send(text),

    /** Replaces a socket that is closing or closed. */
    recover(reason: string) {
      // While a retry is waiting there is no socket, so the planned attempt keeps its time.
      const socket = getSocket();
      if (socket && !isUsable(socket)) replaceSocket(reason);
    },

    /** The server answers each heartbeat with a snapshot. One that follows doesn't put the deadline off. */
    awaitSnapshot() {
      if (phase.name !== 'connected') return;
      // Heartbeats at 0 and 5000 ms share the deadline at 8000 ms, because ??= keeps the one
      // already set.
      phase.cancelDeadline ??= clock.at(clock.now() + SNAPSHOT_WITHIN_MS, () => {
        const message = 'Heartbeat snapshot ack did not arrive before timeout.';
        debug.publish(roomId, 'heartbeat:ack-timeout', { message });
        replaceSocket('heartbeat-ack-timeout');
      });
    },

    close() {
      // Read before go, which gives the socket up.
      const hadSocket = getSocket() !== null;
      go({ name: 'idle' });
      if (hadSocket) debug.publish(roomId, 'socket:manual-close');
    },
  };
}

export type RoomConnection = ReturnType<typeof createRoomConnection>;
