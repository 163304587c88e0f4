/*
 * Holds the sockets of voice rooms: each subscription has its own, reopened after a loss until the
 * subscription is closed. Incoming messages are parsed and handed to that subscriber, and gifts
 * also to the room's gift listeners. Commands go by room id through the room's newest connection,
 * so subscribe has to come before sending. Likes that find no open socket wait in a queue for the
 * next opening, while other commands are not kept. A heartbeat expects a snapshot back, and a
 * socket that brings none in time is replaced.
 */
import {
  VOICE_ROOM_LIKES_PER_COMMAND,
  type VoiceRoomClientCommand,
  type VoiceRoomGiftEvent,
  voiceRoomClientCommandSchema,
} from '@orlavo/shared-types/voice-room';
import type { Clock } from '@/core/clock';
import { getErrorMessage } from '@/core/failure';
import { createListeners } from '@/core/listeners';
import { getUnknownType, type RoomEvent, readEvent } from './read-event';
import { createRealtimeDebug } from './realtime-debug';

export type RealtimeSocket = Pick<
  WebSocket,
  'readyState' | 'send' | 'close' | 'onopen' | 'onmessage' | 'onerror' | 'onclose'
>;

interface RealtimeDependencies {
  clock: Clock;
  /** Looked up at each attempt: a reconnect takes the newest one. */
  getAccessToken(): string | undefined;
  openSocket(roomId: string, accessToken: string): RealtimeSocket;
  getCaptionRequest(): object;
  /** Gives back its own end. */
  subscribeCaptionLanguage(listener: () => void): () => void;
}

export interface RealtimeSubscriber {
  roomId: string;
  onEvent(event: RoomEvent): void;
  onOpen?(): void;
  /** Every opening after the first socket, also when that one never opened. */
  onReconnect?(): void;
  onError?(failure: unknown): void;
}

/**
 * What the senders outside subscribe may do with a subscription, whose socket and timers stay in
 * its closure.
 */
interface Connection {
  getSocket(): RealtimeSocket | null;
  /** Replaces a socket that is closing or closed. */
  recover(reason: string): void;
  awaitSnapshot(): void;
}

const OPEN = 1;
const SNAPSHOT_WITHIN_MS = 8000;
const RETRY_STEP_MS = 1000;
const LONGEST_RETRY_MS = 5000;

/**
 * By the WebSocket standard 0 is connecting and 1 open, so both pass; 2 (closing) and 3 (closed)
 * don't.
 */
const isUsable = (socket: RealtimeSocket) => socket.readyState <= OPEN;

/** The rooms' sockets. Whatever a replaced socket still says or does changes nothing. */
export function createRoomRealtime(dependencies: RealtimeDependencies) {
  const { clock } = dependencies;
  /** The newest connection of a room sends for it. */
  const connections = new Map<string, Connection[]>();
  // Kept by room and not by connection, so waiting likes outlast a replaced socket.
  const queuedLikes = new Map<string, number>();
  const giftListeners = new Map<string, ReturnType<typeof createListeners<[VoiceRoomGiftEvent]>>>();
  const getConnection = (roomId: string) => connections.get(roomId)?.at(-1);

  const debug = createRealtimeDebug(clock, (roomId) => ({
    pendingLikes: queuedLikes.get(roomId) ?? 0,
    subscriptionCount: connections.get(roomId)?.length ?? 0,
    readyState: getConnection(roomId)?.getSocket()?.readyState ?? null,
  }));

  // True means handed to an open socket, not received by the server. A command that breaks the
  // schema throws before anything is sent.
  function send(roomId: string, type: VoiceRoomClientCommand['type'], payload: object): boolean {
    const socket = getConnection(roomId)?.getSocket();
    if (socket?.readyState !== OPEN) return false;
    // The random part keeps two commands of the same millisecond apart.
    const commandId = `voice-room-command-${clock.now()}-${Math.random().toString(36).slice(2)}`;
    const command = { stream: 'command', type, commandId, roomId, payload };
    socket.send(JSON.stringify(voiceRoomClientCommandSchema.parse(command)));
    return true;
  }

  function sendLikes(roomId: string, count: number) {
    // Splits a total into commands of the allowed size: were the limit 50, 120 likes would go as
    // 50, 50 and 20. Zero sends nothing.
    for (let left = count; left > 0; left -= VOICE_ROOM_LIKES_PER_COMMAND) {
      const batch = Math.min(left, VOICE_ROOM_LIKES_PER_COMMAND);
      send(roomId, 'voice-room.command.likes', { count: batch });
      debug.publish(roomId, 'command:likes:sent', { message: `Sent likes command with count ${batch}.` });
    }
  }

  function flushLikes(roomId: string) {
    const count = queuedLikes.get(roomId);
    if (!count) return;
    // Taken out before sending, so another opening can't send the same likes again.
    queuedLikes.delete(roomId);
    debug.publish(roomId, 'command:likes:flush', { message: `Flushing queued likes with count ${count}.` });
    sendLikes(roomId, count);
  }

  /** False: dropped, because nobody is in that room. */
  function sendVoiceRoomLikes(roomId: string, count: number): boolean {
    const connection = getConnection(roomId);
    if (!connection) return false;
    if (connection.getSocket()?.readyState === OPEN) {
      sendLikes(roomId, count);
      return true;
    }
    // Adds to what already waits: 3 queued and 2 more make 5, sent as one total.
    queuedLikes.set(roomId, (queuedLikes.get(roomId) ?? 0) + count);
    debug.publish(roomId, 'command:likes:queued', { message: `Queued likes command with count ${count}.` });
    // Does something only for a closing or closed socket. One that is still connecting is left to
    // open and flush the queue.
    connection.recover('likes');
    return true;
  }

  // Unlike likes, a leave is not queued: after false the caller has to send it again if it still
  // matters.
  function sendVoiceRoomLeave(roomId: string): boolean {
    const isSent = send(roomId, 'voice-room.command.leave', {});
    if (isSent) debug.publish(roomId, 'command:leave:sent');
    else getConnection(roomId)?.recover('leave');
    return isSent;
  }

  function sendVoiceRoomClearChat(roomId: string): boolean {
    const isSent = send(roomId, 'voice-room.command.chat.clear', {});
    if (isSent) debug.publish(roomId, 'command:chat-clear:sent');
    else getConnection(roomId)?.recover('clear-chat');
    return isSent;
  }

  function sendVoiceRoomHeartbeat(roomId: string): boolean {
    const connection = getConnection(roomId);
    const isSent = send(roomId, 'voice-room.command.heartbeat', dependencies.getCaptionRequest());
    if (isSent) {
      debug.publish(roomId, 'command:heartbeat:sent');
      // Only a heartbeat that went out can be answered, so the wait for a snapshot starts here.
      connection?.awaitSnapshot();
    } else {
      connection?.recover('heartbeat');
    }
    return isSent;
  }

  // Opens a socket at once and returns the handle that ends it. Two calls for one room make two
  // sockets, each with its own retries. The handle's senders work by room id, so an older handle
  // sends through the newest connection.
  function subscribe({ roomId, onEvent, onOpen, onReconnect, onError }: RealtimeSubscriber) {
    let isClosed = false;
    let socket: RealtimeSocket | null = null;
    // Counts the sockets opened, not the attempts: one that fails for lack of a token leaves it as
    // it was.
    let generation = 0;
    let reconnectAttempt = 0;
    // Not null means that a retry is waiting; scheduleReconnect relies on this.
    let cancelReconnect: (() => void) | null = null;
    let cancelSnapshotTimer: (() => void) | null = null;

    function stopTimers() {
      cancelReconnect?.();
      cancelSnapshotTimer?.();
      cancelReconnect = cancelSnapshotTimer = null;
    }

    function openSocket() {
      // The waiting retry is the one running now. If it stayed set, a missing token below would
      // schedule no further attempt.
      cancelReconnect = null;
      const accessToken = dependencies.getAccessToken();
      if (!accessToken) {
        const message = 'Missing voice room realtime access token';
        debug.publish(roomId, 'socket:missing-token', { message: `${message}.` });
        onError?.(new Error(message));
        scheduleReconnect();
        return;
      }
      const opened = dependencies.openSocket(roomId, accessToken);
      const ownGeneration = ++generation;
      // From here on this is the current socket. Its handlers compare themselves with it, which is
      // how events of a replaced one are told apart.
      socket = opened;
      debug.publish(roomId, 'socket:opening', { generation });

      opened.onopen = () => {
        if (socket !== opened) return;
        // The next loss starts again with the shortest delay.
        reconnectAttempt = 0;
        debug.publish(roomId, 'socket:open', { generation: ownGeneration, reconnectAttempt });
        // Comes before onOpen, so the queue is handled ahead of whatever the subscriber sends from
        // its callback.
        flushLikes(roomId);
        onOpen?.();
        if (ownGeneration > 1) onReconnect?.();
      };
      opened.onmessage = ({ data }) => {
        if (socket === opened) receive(data);
        else debug.publish(roomId, 'message:stale-ignored');
      };
      opened.onerror = (failure) => {
        if (socket !== opened) return;
        debug.publish(roomId, 'socket:error', { message: 'WebSocket error event received.' });
        // No retry is scheduled here: a WebSocket that fails also fires its close event, and that
        // one does it.
        onError?.(failure);
      };
      opened.onclose = ({ code, reason, wasClean }) => {
        if (socket !== opened) return;
        // Reached only when the socket ended by itself. Both close and replaceSocket clear the
        // variable first, so their closing stops at the check above and starts no retry.
        socket = null;
        debug.publish(roomId, 'socket:close', { code, reason, wasClean });
        cancelSnapshotTimer?.();
        cancelSnapshotTimer = null;
        scheduleReconnect();
      };
    }

    function receive(data: unknown) {
      // Dropped before parsing, so a snapshot doesn't count either and a waiting heartbeat can
      // still time out.
      if (debug.isServerOffline(roomId)) {
        const message = 'Dropped inbound realtime message while simulated server is offline.';
        debug.publish(roomId, 'message:dropped-server-offline', { message });
        return;
      }
      try {
        const frame: unknown = JSON.parse(String(data));
        const eventType = getUnknownType(frame);
        // Asked before readEvent, so a type reported as unknown is only logged and doesn't reach
        // onError.
        if (eventType) {
          debug.publish(roomId, 'message:unsupported-ignored', { eventType });
          return;
        }
        const event = readEvent(frame);
        if (event.type === 'voice-room.state.snapshot') {
          // Whichever snapshot comes first ends the wait; it isn't matched to a certain heartbeat.
          cancelSnapshotTimer?.();
          cancelSnapshotTimer = null;
          debug.publish(roomId, 'message:snapshot', { stateVersion: event.payload.stateVersion });
        } else {
          debug.publish(roomId, 'message:event', { eventType: event.type });
        }
        if (event.stream === 'gift') giftListeners.get(event.roomId)?.tell(event);
        // Still inside the try: what a subscriber throws here is logged as a parse error and given
        // to onError, and the socket stays open.
        onEvent(event);
      } catch (failure) {
        const message = getErrorMessage(failure) || 'Failed to parse realtime message.';
        debug.publish(roomId, 'message:parse-error', { message });
        onError?.(failure);
      }
    }

    function scheduleReconnect() {
      // One retry at a time, and none after the subscription has ended.
      if (isClosed || cancelReconnect) return;
      reconnectAttempt += 1;
      // The delay grows by a second per failed attempt: 1000, 2000, 3000, 4000, 5000, and then
      // stays at 5000.
      const reconnectDelayMs = Math.min(RETRY_STEP_MS * reconnectAttempt, LONGEST_RETRY_MS);
      cancelReconnect = clock.at(clock.now() + reconnectDelayMs, openSocket);
      debug.publish(roomId, 'socket:reconnect-scheduled', { reconnectAttempt, reconnectDelayMs });
    }

    function replaceSocket(reason: string) {
      // A retry left waiting would open a second socket beside the new one, and an old snapshot
      // wait would replace the new one too early.
      stopTimers();
      const replaced = socket;
      // Cleared before close(), so that the old socket's close event is ignored instead of
      // scheduling a retry.
      socket = null;
      replaced?.close();
      debug.publish(roomId, 'socket:recover-stale', { reason });
      openSocket();
    }

    const connection: Connection = {
      getSocket: () => socket,
      recover(reason) {
        // Without a socket a retry is already waiting, and its delay is kept.
        if (socket && !isUsable(socket)) replaceSocket(reason);
      },
      // A heartbeat that follows doesn't put it off.
      awaitSnapshot() {
        // Set only if no wait is running. A snapshot, a close or a replacement resets it to null,
        // and the next heartbeat can start a new one.
        cancelSnapshotTimer ??= clock.at(clock.now() + SNAPSHOT_WITHIN_MS, () => {
          const message = 'Heartbeat snapshot ack did not arrive before timeout.';
          debug.publish(roomId, 'heartbeat:ack-timeout', { message });
          replaceSocket('heartbeat-ack-timeout');
        });
      },
    };

    // Added at the end, which makes it the room's sender from now on.
    connections.set(roomId, [...(connections.get(roomId) ?? []), connection]);
    debug.publish(roomId, 'subscription:added');
    // The heartbeat carries the caption request, so a changed language is told to the server
    // without waiting for the next regular one.
    const stopFollowingLanguage = dependencies.subscribeCaptionLanguage(() => sendVoiceRoomHeartbeat(roomId));
    openSocket();

    return {
      close() {
        if (isClosed) return;
        // Set first: nothing that runs during the closing can schedule a retry, and a second close
        // does nothing.
        isClosed = true;
        stopFollowingLanguage();
        stopTimers();
        // When the newest connection leaves, the one before it becomes the sender again.
        const left = (connections.get(roomId) ?? []).filter((each) => each !== connection);
        if (left.length > 0) {
          connections.set(roomId, left);
        } else {
          connections.delete(roomId);
          // Likes still waiting are lost only when the room's last subscription ends.
          queuedLikes.delete(roomId);
        }
        debug.publish(roomId, 'subscription:removed');
        const closed = socket;
        socket = null;
        if (!closed) return;
        closed.close();
        debug.publish(roomId, 'socket:manual-close');
      },
      sendClearChat: () => sendVoiceRoomClearChat(roomId),
      sendHeartbeat: () => sendVoiceRoomHeartbeat(roomId),
      sendLeave: () => sendVoiceRoomLeave(roomId),
      sendLikes: (count: number) => sendVoiceRoomLikes(roomId, count),
    };
  }

  /** Gives back its own end. */
  function subscribeGiftEvents(roomId: string, listener: (event: VoiceRoomGiftEvent) => void) {
    const listeners = giftListeners.get(roomId) ?? createListeners<[VoiceRoomGiftEvent]>();
    giftListeners.set(roomId, listeners);
    const remove = listeners.add(listener);
    return () => {
      remove();
      // The set may have been removed and a new one made for the room since. Comparing them keeps
      // an end that is called twice from deleting the newer set.
      if (listeners.isEmpty() && giftListeners.get(roomId) === listeners) giftListeners.delete(roomId);
    };
  }

  return {
    service: {
      subscribe,
      getDebugSnapshot: debug.getSnapshot,
      isConsoleLoggingEnabled: debug.isConsoleLoggingEnabled,
      setConsoleLoggingEnabled: debug.setConsoleLoggingEnabled,
      simulateServerOffline: debug.simulateServerOffline,
      simulateServerOnline: debug.simulateServerOnline,
      subscribeGiftEvents,
      subscribeDebug: debug.subscribe,
    },
    sendVoiceRoomLikes,
    sendVoiceRoomLeave,
    sendVoiceRoomClearChat,
    sendVoiceRoomHeartbeat,
  };
}

export type VoiceRoomRealtime = ReturnType<typeof createRoomRealtime>;
/**
 * The handle that subscribe returns: close and the senders bound to its room.
 */
export type VoiceRoomRealtimeSubscription = ReturnType<VoiceRoomRealtime['service']['subscribe']>;
