/*
 * Connects the push plugin to the app by offering each message or tap to one reader after another
 * until one takes it. Live starts come last and go to the caller's listeners. Both the start and
 * each change of app activity run takeOver.
 */
import type { LiveStartNotice } from '@orlavo/shared-types/live-streaming';
import { isAppActive } from '@/core/foreground';
import { binding } from '@/features/push/public/binding';
import { subscribeAppActivity } from '@/platform/app-state';
import { getImPush } from '@/platform/push/delivery';
import { getUserId } from '@/store/auth.store';
import { keepLiveStartTap, readLiveStartMessage } from '../live-start/live-start-push';
import {
  captureTimPushBusinessNotificationOpen,
  receiveTimPushBusinessNotification,
} from './business-pushes';
import { relayTimPushBusinessClick } from './marketing-pushes';

interface LiveStartListeners {
  onNotice(notice: LiveStartNotice): void;
  /** A tap on a live start has been kept. */
  onTap(): void;
}

/** Hands each of the plugin's messages and taps to whom it concerns. Gives back its own end. */
export function listenToImPush({ onNotice, onTap }: LiveStartListeners): () => void {
  const plugin = getImPush();
  // Without a plugin the caller still gets a function to call at the end.
  if (!plugin) return () => {};

  function takeTap(payload: unknown) {
    if (captureTimPushBusinessNotificationOpen(payload) || relayTimPushBusinessClick(payload)) return;
    if (keepLiveStartTap(payload)) onTap();
  }

  function takeMessage(message: unknown) {
    // A message that comes while the app isn't active is dropped before it is read.
    if (!isAppActive() || receiveTimPushBusinessNotification(message)) return;
    const notice = readLiveStartMessage(message);
    // The device's binding must belong to the signed-in user, or the notice is left out.
    if (notice && getUserId() && getUserId() === binding.get()?.userId) onNotice(notice);
  }

  const takeOver = (isInFront: boolean) => {
    // A throw here must not keep the early tap below from being read.
    try {
      plugin.disablePostNotificationInForeground(true);
    } catch {
      // Then the plugin shows them too.
    }
    // A tap may precede the listener, so it is fetched here and takes the same path.
    const earlyTap = isInFront && plugin.consumePendingOpen();
    if (earlyTap) takeTap(earlyTap);
  };

  const ends = [
    plugin.addPushListener('message_received', takeMessage),
    plugin.addPushListener('notification_clicked', takeTap),
    subscribeAppActivity((activity) => takeOver(activity === 'active')),
  ];
  takeOver(true);
  return () => {
    for (const end of ends) end();
  };
}
