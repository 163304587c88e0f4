/*
 * Keeps the open connections of each room and turns commands for a room into messages on the
 * newest one. A subscriber opens a connection through subscribe and hears its events through
 * onEvent, while gifts also go to listeners kept per room. Likes are the one command that waits
 * for a socket: they are summed while it isn't open and sent from onOpen. The other commands
 * answer false when they can't be sent and ask the connection to recover. The debug log reads its
 * numbers from the same maps.
 */
import {
  VOICE_ROOM_LIKES_PER_COMMAND,
  type VoiceRoomClientCommand,
  type VoiceRoomGiftEvent,
  voiceRoomClientCommandSchema,
} from '@orlavo/shared-types/voice-room';
import { createListeners } from '@/core/listeners';
import {
  type ConnectionPorts,
  createRoomConnection,
  type RealtimeSubscriber,
  type RoomConnection,
} from './create-room-connection';
import { createRealtimeDebug } from './realtime-debug';

interface RealtimePorts extends ConnectionPorts {
  getCaptionRequest(): object;
  /** Gives back its own end. */
  subscribeCaptionLanguage(listener: () => void): () => void;
}

/** The rooms' sockets: what is sent over them, and who hears what comes. */
export function createRoomRealtime(ports: RealtimePorts) {
  const { clock } = ports;
  /** The newest connection of a room sends for it. */
  const connections = new Map<string, RoomConnection[]>();
  // Likes by room that wait for an open socket. The sum goes away when it is flushed or when the
  // room's last connection closes, so it doesn't carry over into a later visit.
  const queuedLikes = new Map<string, number>();
  // Kept apart from the connections: a listener may be added before a room has any, and stays when
  // they close.
  const giftListeners = new Map<string, ReturnType<typeof createListeners<[VoiceRoomGiftEvent]>>>();
  const getConnection = (roomId: string) => connections.get(roomId)?.at(-1);

  const debug = createRealtimeDebug(clock, (roomId) => ({
    pendingLikes: queuedLikes.get(roomId) ?? 0,
    subscriptionCount: connections.get(roomId)?.length ?? 0,
    readyState: getConnection(roomId)?.getReadyState() ?? null,
  }));

  function send(roomId: string, type: VoiceRoomClientCommand['type'], payload: object): boolean {
    const connection = getConnection(roomId);
    if (!connection?.isOpen()) return false;
    // The random part keeps two commands of the same millisecond apart.
    const commandId = `voice-room-command-${clock.now()}-${Math.random().toString(36).slice(2)}`;
    const command = { stream: 'command', type, commandId, roomId, payload };
    // A command that breaks the schema throws here, so the caller gets an error and not false, and
    // nothing goes out.
    connection.send(JSON.stringify(voiceRoomClientCommandSchema.parse(command)));
    return true;
  }

  function sendLikes(roomId: string, count: number) {
    // With a limit of 50, for example, a count of 120 would go as 50, 50 and 20. A count of zero
    // sends nothing.
    for (let left = count; left > 0; left -= VOICE_ROOM_LIKES_PER_COMMAND) {
      const batch = Math.min(left, VOICE_ROOM_LIKES_PER_COMMAND);
      send(roomId, 'voice-room.command.likes', { count: batch });
      debug.publish(roomId, 'command:likes:sent', { message: `Sent likes command with count ${batch}.` });
    }
  }

  function flushLikes(roomId: string) {
    const count = queuedLikes.get(roomId);
    if (!count) return;
    // Taken out before sending, so another flush finds nothing and the same likes don't go twice.
    queuedLikes.delete(roomId);
    debug.publish(roomId, 'command:likes:flush', { message: `Flushing queued likes with count ${count}.` });
    sendLikes(roomId, count);
  }

  /** False: dropped, because nobody is in that room. */
  function sendVoiceRoomLikes(roomId: string, count: number): boolean {
    const connection = getConnection(roomId);
    if (!connection) return false;
    if (connection.isOpen()) {
      sendLikes(roomId, count);
      return true;
    }
    // Adds to what already waits: 3 queued and 5 more leave one sum of 8. The answer is true here
    // although nothing has been sent yet.
    queuedLikes.set(roomId, (queuedLikes.get(roomId) ?? 0) + count);
    debug.publish(roomId, 'command:likes:queued', { message: `Queued likes command with count ${count}.` });
    connection.recover('likes');
    return true;
  }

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
    // Read before sending because the snapshot is awaited on this same connection. The payload is
    // the caption request, so a heartbeat also carries the current caption choice.
    const connection = getConnection(roomId);
    const isSent = send(roomId, 'voice-room.command.heartbeat', ports.getCaptionRequest());
    if (isSent) {
      debug.publish(roomId, 'command:heartbeat:sent');
      connection?.awaitSnapshot();
    } else {
      connection?.recover('heartbeat');
    }
    return isSent;
  }

  function subscribe(subscriber: RealtimeSubscriber) {
    const { roomId } = subscriber;
    const connection = createRoomConnection(
      ports,
      {
        ...subscriber,
        // Queued likes go first, so whatever the subscriber sends on opening comes after them.
        onOpen() {
          flushLikes(roomId);
          subscriber.onOpen?.();
        },
        onEvent(event) {
          if (event.stream === 'gift') giftListeners.get(event.roomId)?.tell(event);
          subscriber.onEvent(event);
        },
      },
      debug,
    );
    // Registered before it opens, because sending, flushing and the debug numbers look the
    // connection up in this map.
    connections.set(roomId, [...(connections.get(roomId) ?? []), connection]);
    debug.publish(roomId, 'subscription:added');
    // A change of caption language is sent at once as a heartbeat and doesn't wait for the next
    // regular one.
    const stopFollowingLanguage = ports.subscribeCaptionLanguage(() => sendVoiceRoomHeartbeat(roomId));
    connection.open();

    return {
      close() {
        const held = connections.get(roomId) ?? [];
        // A second close finds the connection gone and does nothing.
        if (!held.includes(connection)) return;
        stopFollowingLanguage();
        // With connections A and B, closing B leaves A as the newest, and A sends for the room
        // again. Queued likes stay as long as one is left.
        const left = held.filter((each) => each !== connection);
        if (left.length > 0) {
          connections.set(roomId, left);
        } else {
          connections.delete(roomId);
          queuedLikes.delete(roomId);
        }
        debug.publish(roomId, 'subscription:removed');
        // Closed only after it left the map, so nothing that closing sets off can pick it as the
        // room's sender.
        connection.close();
      },
      // These go by the room, so they use its newest connection, which may belong to another
      // subscriber.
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
      // The identity check matters when an end is called late or twice: by then another list may
      // stand under this room, and its listeners must stay.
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
export type VoiceRoomRealtimeSubscription = ReturnType<VoiceRoomRealtime['service']['subscribe']>;
