/*
 * Hands a room's message list to two objects that live as long as the component: one copies texts
 * to the server, the other picks out warnings for the host. Both keep the room they were first
 * given, hence the key. The dialog shows the head of the queue, and dismissing it brings up the
 * next.
 */
import type { LiveRoomAlertTarget } from '@orlavo/shared-types/live-streaming';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { useBarrageState } from '@/features/live-kit/chat/use-barrage-state';
import { sendLiveRoomMessages } from '../server/live-room.service';
import { createMessageCapture } from './create-message-capture';
import { createViolationAlerts } from './create-violation-alerts';
import { ViolationAlert } from './ViolationAlert';

interface HostModerationProps {
  room: LiveRoomAlertTarget;
  /** In view, and not being left. */
  active: boolean;
}

/** The host's phone tells the server what is written in the room, and the host what the server minds. Key it by its session. */
export function HostModeration({ room, active }: HostModerationProps) {
  const { roomId, sessionId, binding } = room;
  const { messageList } = useBarrageState(binding.providerRoomId);
  const [capture] = useState(() =>
    createMessageCapture({
      clock: systemClock,
      send: (messages) => sendLiveRoomMessages(roomId, { sessionId, messages }),
    }),
  );
  // Stopping is final: a stopped capture starts no further delivery.
  useEffect(() => capture.stop, [capture]);
  useEffect(() => capture.read(messageList), [capture, messageList]);

  const [alerts] = useState(() => createViolationAlerts(systemClock, room));
  // Stands before the reading effect, since effects run in order: messages that come with a change
  // of `active` are judged by its new value.
  useEffect(() => {
    alerts.setLive(active);
    return () => alerts.setLive(false);
  }, [alerts, active]);
  useEffect(() => alerts.read(messageList), [alerts, messageList]);
  const [alert] = useStore(alerts.store).waiting;
  return alert ? <ViolationAlert alert={alert} onDismiss={alerts.dismiss} /> : null;
}
