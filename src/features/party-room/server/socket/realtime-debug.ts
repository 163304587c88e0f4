/*
 * Records what happens to each room's connection as one snapshot per room, with its status, times
 * and latest entries. Callers publish an event by name, and a table says which status it brings,
 * which time it stamps and whether it also goes to the room's log. Each publish reads the
 * connection's numbers anew, replaces the snapshot and then tells the listeners. The simulated
 * outage is only a flag here: whoever receives messages has to ask for it.
 */
import { createListeners } from '@/core/listeners';
import type { Clock } from '@/core/time/clock';
import { logVoiceRoomDebug } from '../../runtime/log';

type Status = 'idle' | 'missing-token' | 'opening' | 'open' | 'reconnecting' | 'error' | 'closed';
type Stamp = 'lastOpenedAt' | 'lastClosedAt' | 'lastEventAt';

/**
 * What publishing an event changes. A field left out changes nothing, so an event without a status
 * keeps the one the room had.
 */
interface EntryKind {
  status?: Status;
  stamp?: Stamp;
  /** Its name in the room's console log, where it has a place there. */
  log?: string;
}

/**
 * Checked with satisfies and not annotated, so the keys stay literal and publish accepts only
 * these names.
 */
const ENTRY_KINDS = {
  'subscription:added': {},
  'subscription:removed': {},
  'socket:missing-token': { status: 'missing-token', log: 'realtime:socket:missing-token' },
  'socket:opening': { status: 'opening', log: 'realtime:socket:opening' },
  'socket:open': { status: 'open', stamp: 'lastOpenedAt', log: 'realtime:socket:open' },
  'socket:error': { status: 'error', log: 'realtime:socket:error' },
  'socket:close': { status: 'closed', stamp: 'lastClosedAt', log: 'realtime:socket:close' },
  'socket:manual-close': { status: 'closed' },
  'socket:reconnect-scheduled': { status: 'reconnecting' },
  'socket:recover-stale': { status: 'reconnecting', log: 'realtime:socket:recover-stale' },
  'heartbeat:ack-timeout': { status: 'reconnecting' },
  'message:stale-ignored': { log: 'realtime:socket:stale-message-ignored' },
  'message:dropped-server-offline': {},
  'message:unsupported-ignored': {},
  'message:snapshot': { stamp: 'lastEventAt', log: 'realtime:snapshot:received' },
  'message:event': { stamp: 'lastEventAt', log: 'realtime:event:received' },
  'message:parse-error': {},
  'command:heartbeat:sent': {},
  'command:leave:sent': {},
  'command:chat-clear:sent': {},
  'command:likes:sent': { log: 'realtime:likes:sent' },
  'command:likes:queued': { log: 'realtime:likes:queued' },
  'command:likes:flush': { log: 'realtime:likes:flush' },
  'debug:server-offline': {},
  'debug:server-online': {},
} satisfies Record<string, EntryKind>;

interface Connection {
  pendingLikes: number;
  subscriptionCount: number;
  /** A WebSocket's. */
  readyState: number | null;
}

interface RoomState extends Connection {
  roomId: string;
  status: Status;
  reconnectAttempt: number;
  simulatedServerStatus: 'online' | 'offline';
}

interface EntryDetails {
  code?: number;
  eventType?: string;
  generation?: number;
  message?: string;
  reason?: string;
  reconnectAttempt?: number;
  reconnectDelayMs?: number;
  stateVersion?: number;
  wasClean?: boolean;
}

/**
 * The optional attempt number of the details is left out because the room's state already brings
 * one that is required.
 */
export interface VoiceRoomRealtimeDebugEntry extends RoomState, Omit<EntryDetails, 'reconnectAttempt'> {
  at: string;
  event: keyof typeof ENTRY_KINDS;
  id: string;
}

export interface VoiceRoomRealtimeDebugSnapshot extends RoomState, Record<Stamp, string | null> {
  consoleLoggingEnabled: boolean;
  generation: number;
  /** The newest ones, oldest first. */
  logs: VoiceRoomRealtimeDebugEntry[];
}

const MAX_ENTRIES = 120;

/** What each room's connection went through, for the developer page. */
export function createRealtimeDebug(clock: Clock, readConnection: (roomId: string) => Connection) {
  const snapshots = new Map<string, VoiceRoomRealtimeDebugSnapshot>();
  const offlineRooms = new Set<string>();
  // Shared by all rooms and told without an argument, so a listener has to read the snapshot of
  // its own room to see whether it changed.
  const listeners = createListeners<[]>();
  let entryCount = 0;
  let consoleLoggingEnabled = false;

  const readRoom = (roomId: string) => ({
    ...readConnection(roomId),
    roomId,
    simulatedServerStatus: offlineRooms.has(roomId) ? ('offline' as const) : ('online' as const),
  });

  /** The same object while nothing changes. */
  function getSnapshot(roomId: string): VoiceRoomRealtimeDebugSnapshot {
    const held = snapshots.get(roomId);
    // A room without a snapshot fails this test too, as undefined equals neither true nor false.
    // After the logging switch was turned, a new object is built, but the held values are spread
    // last: the connection's numbers stay those of the latest publish.
    if (held?.consoleLoggingEnabled === consoleLoggingEnabled) return held;
    const snapshot: VoiceRoomRealtimeDebugSnapshot = {
      status: 'idle',
      generation: 0,
      reconnectAttempt: 0,
      lastOpenedAt: null,
      lastClosedAt: null,
      lastEventAt: null,
      logs: [],
      ...readRoom(roomId),
      ...held,
      consoleLoggingEnabled,
    };
    snapshots.set(roomId, snapshot);
    return snapshot;
  }

  function publish(roomId: string, event: keyof typeof ENTRY_KINDS, details: EntryDetails = {}) {
    const held = getSnapshot(roomId);
    const { status = held.status, stamp, log }: EntryKind = ENTRY_KINDS[event];
    // Defaults step in only for undefined, so an attempt number of 0 is taken over and resets the
    // count.
    const { reconnectAttempt = held.reconnectAttempt, generation = held.generation } = details;
    const at = new Date(clock.now()).toISOString();
    const state = { ...readRoom(roomId), status, reconnectAttempt };
    // Drops undefined and empty text from the entry, while 0 and false stay because they say
    // something.
    const given = Object.entries(details).filter(([, value]) => value !== undefined && value !== '');
    // Counts over all rooms, so ids stay unique when entries of several rooms are put together.
    const id = `voice-room-realtime-debug-${++entryCount}`;
    // The order decides who wins: details can't overwrite the room's state, the time, the event or
    // the id.
    const entry = { ...Object.fromEntries(given), ...state, at, event, id };
    // The 121st entry pushes out the first. A new array is made, so snapshots handed out earlier
    // don't change.
    const logs = [...held.logs, entry].slice(-MAX_ENTRIES);
    // The held snapshot comes first, so a time that this event doesn't stamp is kept.
    snapshots.set(roomId, { ...held, ...state, generation, ...(stamp && { [stamp]: at }), logs });
    if (consoleLoggingEnabled) console.info('[voice-room][realtime-debug]', entry);
    // The room's log gets the details as they were given, without the state that the entry adds.
    if (log) logVoiceRoomDebug(log, { roomId, ...details });
    listeners.tell();
  }

  function simulateOutage(roomId: string, isOffline: boolean) {
    if (isOffline) offlineRooms.add(roomId);
    else offlineRooms.delete(roomId);
    publish(roomId, isOffline ? 'debug:server-offline' : 'debug:server-online', {
      message: isOffline
        ? 'Simulated server offline: inbound realtime messages are dropped until server online is simulated.'
        : 'Simulated server online: inbound realtime messages are processed again.',
    });
    return true;
  }

  return {
    publish,
    getSnapshot,
    subscribe: listeners.add,
    isServerOffline: (roomId: string) => offlineRooms.has(roomId),
    simulateServerOffline: (roomId: string) => simulateOutage(roomId, true),
    simulateServerOnline: (roomId: string) => simulateOutage(roomId, false),
    isConsoleLoggingEnabled: () => consoleLoggingEnabled,
    setConsoleLoggingEnabled(enabled: boolean) {
      if (consoleLoggingEnabled === enabled) return;
      consoleLoggingEnabled = enabled;
      // Listeners are told because the switch is part of every snapshot: the next read of a room
      // gives a new object.
      listeners.tell();
    },
  };
}

export type RealtimeDebug = ReturnType<typeof createRealtimeDebug>;
