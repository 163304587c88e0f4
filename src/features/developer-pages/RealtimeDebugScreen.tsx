/*
 * Shows the live debug state of the active voice room's socket and offers buttons that disturb or
 * probe it. The service is an external store: its subscribeDebug notifications redraw the figures,
 * the status and the log. The buttons act on the service and keep only a line of text about what
 * was done in local state. Without an active room the figures are empty and the room actions just
 * say so.
 */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  sendVoiceRoomHeartbeat,
  voiceRoomRealtimeService as service,
  type VoiceRoomRealtimeDebugEntry,
  type VoiceRoomRealtimeDebugSnapshot,
} from '@/features/party-room/public/developer';
import { selectActiveRoom, useVoiceRoomRuntimeStore } from '@/features/party-room/public/runtime';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { Action, Actions, Card, DeveloperPage, Fact } from './parts';

/**
 * Four colours cover seven statuses, since several statuses mean the same to a reader: opening and
 * reconnecting both count as pending.
 */
const [OPEN, PENDING, FAILED, CLOSED] = ['#0B7A45', '#9A5200', PALETTE.danger, '#5B6475'];
/**
 * The Record type makes the compiler demand an entry for each status, so a status added to the
 * service cannot be forgotten here.
 */
const STATUS_COLORS: Record<VoiceRoomRealtimeDebugSnapshot['status'], string | undefined> = {
  idle: CLOSED,
  closed: CLOSED,
  open: OPEN,
  opening: PENDING,
  reconnecting: PENDING,
  'missing-token': FAILED,
  error: FAILED,
};

/** The socket of the room that the user is in: what it went through, and how it takes an outage. */
export default function RealtimeDebugScreen() {
  // Selecting just the id spares this page a redraw when other parts of the runtime state change.
  const roomId = useVoiceRoomRuntimeStore((state) => selectActiveRoom(state)?.roomId);
  // React compares successive snapshots by identity, so getDebugSnapshot has to return the same
  // object until something has changed; a fresh object on each call would redraw without end. With
  // no room the snapshot is null.
  const snapshot = useSyncExternalStore(service.subscribeDebug, () =>
    roomId ? service.getDebugSnapshot(roomId) : null,
  );
  // The echo flag is read through the same subscription, so the service has to notify its debug
  // listeners when the flag changes for the button to follow.
  const isEchoing = useSyncExternalStore(service.subscribeDebug, service.isConsoleLoggingEnabled);
  const [result, setResult] = useState('No debug action has been run.');

  // Wraps a room action into a press handler. The action runs only if a room is active, and the
  // text it returns becomes the result line; otherwise the fixed message appears and the service
  // is not touched.
  const forRoom = (run: (roomId: string) => string) => () =>
    setResult(roomId ? run(roomId) : 'No active voice room is available.');

  function toggleEcho() {
    service.setConsoleLoggingEnabled(!isEchoing);
    // isEchoing still holds the value from before the switch, because it was read during render.
    // When it was true, echoing has just been turned off, hence the first text.
    setResult(
      isEchoing
        ? 'Realtime debug events will stay on this page only.'
        : 'Realtime debug events will be echoed to console.',
    );
  }

  // The log is copied before it is reversed, because reverse works in place and would reorder the
  // array that the snapshot holds. The entry added last then comes first.
  return (
    <DeveloperPage title="Party room socket">
      <Card title="Connection" aside={snapshot && <StatusPill status={snapshot.status} />}>
        <Fact label="Room" value={roomId} />
        <Fact label="Server" value={snapshot?.simulatedServerStatus} />
        <Fact label="Socket state" value={snapshot?.readyState} />
        <Fact label="Generation" value={snapshot?.generation} />
        <Fact label="Reconnect attempt" value={snapshot?.reconnectAttempt} />
        <Fact label="Subscriptions" value={snapshot?.subscriptionCount} />
        <Fact label="Likes waiting" value={snapshot?.pendingLikes} />
        <Fact label="Opened" value={snapshot?.lastOpenedAt} />
        <Fact label="Closed" value={snapshot?.lastClosedAt} />
        <Fact label="Last event" value={snapshot?.lastEventAt} />
      </Card>
      <Card title="Actions">
        <Actions>
          <Action
            label="Server offline"
            selected={snapshot?.simulatedServerStatus === 'offline'}
            onPress={forRoom((id) => {
              // This only starts the simulation. The Server row and the selected button change
              // once the service publishes a new snapshot.
              service.simulateServerOffline(id);
              return `Server offline simulation enabled for room ${id}. Heartbeat timeout should detect it.`;
            })}
            testID="realtime-debug-offline"
          />
          <Action
            label="Server online"
            onPress={forRoom((id) => {
              service.simulateServerOnline(id);
              return `Server online simulation enabled for room ${id}.`;
            })}
            testID="realtime-debug-online"
          />
          <Action
            label="Send heartbeat"
            onPress={forRoom((id) =>
              sendVoiceRoomHeartbeat(id)
                ? `Heartbeat sent for room ${id}.`
                : `Heartbeat could not be sent for room ${id}.`,
            )}
            testID="realtime-debug-heartbeat"
          />
          <Action
            label="Console echo"
            selected={isEchoing}
            onPress={toggleEcho}
            testID="realtime-debug-echo"
          />
        </Actions>
        <Text selectable variant="footnote">
          {result}
        </Text>
      </Card>
      <Card title={`Log (${snapshot?.logs.length ?? 0})`}>
        {snapshot?.logs.length ? (
          [...snapshot.logs].reverse().map((entry) => <Entry key={entry.id} entry={entry} />)
        ) : (
          <Text variant="footnote">Nothing yet.</Text>
        )}
      </Card>
    </DeveloperPage>
  );
}

/**
 * The overflow in its style is there so that the rounded corners clip the background of the text.
 */
const StatusPill = ({ status }: Pick<VoiceRoomRealtimeDebugSnapshot, 'status'>) => (
  <Text
    variant="caption1"
    weight="semiBold"
    style={[styles.pill, { backgroundColor: STATUS_COLORS[status] }]}
    testID="realtime-debug-status"
  >
    {status}
  </Text>
);

/**
 * Prints one log entry: the fixed fields get their own places, and whatever else the entry carries
 * follows as name and value pairs. A field newly added to the entry type thus shows up without a
 * change here.
 */
function Entry({ entry }: { entry: VoiceRoomRealtimeDebugEntry }) {
  // Server status, id and room are taken out under unused names only to keep them from the
  // details. Message has its own line below, so it must be taken out as well or it would appear
  // twice.
  const {
    at,
    event,
    message,
    status,
    simulatedServerStatus: _server,
    id: _id,
    roomId: _room,
    ...details
  } = entry;
  return (
    <View style={styles.entry}>
      <Text variant="footnote" weight="semiBold">
        {event}
      </Text>
      <Text selectable variant="caption1">{`${at} · ${status}`}</Text>
      <Text selectable variant="caption1">
        {Object.entries(details)
          .map(([name, value]) => `${name}: ${value}`)
          .join(' · ')}
      </Text>
      {message && (
        <Text selectable variant="caption1">
          {message}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    color: PALETTE.white,
  },
  entry: { paddingTop: 8, borderTopWidth: 1, borderColor: 'rgba(75, 28, 156, 0.12)' },
});
