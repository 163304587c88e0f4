/*
 * Connects one user's session to local, Firebase and chat pushes until the returned function is
 * called. Arriving pushes go to the receiver, which refreshes data, and taps go to queuePushOpen,
 * which claims and queues them. Subscriptions are set up before the launch taps are read, so one
 * tap may come twice, and its claim lets it through once. isCurrent guards late callbacks against
 * a run that has ended or a user who has changed.
 */
import type { AppPushNotification } from '@/features/push/public/data';
import {
  ensurePushNotificationToken,
  getInitialPushNotification,
  subscribeToForegroundPushMessages,
  subscribeToNotificationOpenedApp,
  subscribeToPushTokenRefresh,
  toAppPushNotificationFromFirebaseMessage as toPush,
} from '@/features/push/public/messaging';
import {
  configureLocalPushNotifications,
  getInitialLocalPushNotification,
  subscribeToForegroundLocalPushNotifications,
  subscribeToLocalNotificationResponses,
} from '@/features/push/public/tray';
import { subscribeAppActivity } from '@/platform/app-state';
import { syncCurrentAuthDeviceContext } from '@/services/auth';
import { getUserId, useAuthStore } from '@/store/auth.store';
import {
  consumeTimPushBusinessNotificationOpen,
  subscribeToTimPushBusinessNotificationOpens,
  subscribeToTimPushBusinessNotifications,
} from '../im-push/business-pushes';
import { classifyPushNotificationOpen } from '../opens/open-envelope';
import { queuePushOpen } from '../opens/queue-open';
import { consumePendingPushNotificationOpen } from '../opens/stored-pending-open';
import { dropOpenOfAnotherUser } from '../opens/waiting-open.store';
import { catchUpWithPushes, createImPushPresenter, createPushReceiver } from './receive-pushes';

const none = () => null;

/** Takes this user's pushes and taps from all three roads. Gives back its own end. */
export function startPushRun(userId: string): () => void {
  let isStopped = false;
  const isCurrent = () => !isStopped && getUserId() === userId;
  // Read once at the start, as the count may rise while the launch taps are awaited.
  const hasJustSignedIn = useAuthStore.getState().completionEventId > 0;
  const receive = createPushReceiver(userId);
  const present = createImPushPresenter(isCurrent);

  function receiveIfBusiness(push: AppPushNotification) {
    // Marketing, legacy and unknown pushes refresh nothing here.
    if (classifyPushNotificationOpen(push).kind === 'business') receive(push);
  }

  function open(push: AppPushNotification | null) {
    // queuePushOpen takes whoever is signed in at that moment, so a late answer from an ended run
    // could otherwise queue a tap for the next user.
    if (push && isCurrent()) queuePushOpen(push);
  }

  function openImTap() {
    // The argument is evaluated before open makes its own check, so an ended run has to be stopped
    // here.
    if (isCurrent()) open(consumeTimPushBusinessNotificationOpen(userId));
  }

  async function openLaunchTaps() {
    // Each failure becomes null by itself and doesn't cost the other road its tap.
    const [local, message] = await Promise.all([
      getInitialLocalPushNotification().catch(none),
      getInitialPushNotification().catch(none),
    ]);
    // The system may be asking for the permission.
    if ((local || message) && hasJustSignedIn) await tokenAttempt;
    // Only one open waits at a time. If several of these differ, a later one replaces an earlier
    // one that is still waiting.
    open(local);
    open(message && toPush(message));
    openImTap();
  }

  // Comes before any tap is queued, to clear what another user left waiting.
  dropOpenOfAnotherUser(userId);
  configureLocalPushNotifications().catch(none);
  const tokenAttempt = ensurePushNotificationToken().catch(none);
  // The server learns the token from a refresh of the session.
  void tokenAttempt.then(() => (isCurrent() ? syncCurrentAuthDeviceContext() : null));

  const ends = [
    subscribeToPushTokenRefresh(() => syncCurrentAuthDeviceContext()),
    subscribeToForegroundLocalPushNotifications(receiveIfBusiness),
    subscribeToForegroundPushMessages((message) => receiveIfBusiness(toPush(message))),
    subscribeToTimPushBusinessNotifications((push) => {
      // Stricter than the receiver, which accepts a push that names nobody: a chat push must name
      // this user.
      if (push.data.recipientUserId !== userId) return;
      receive(push);
      void present(push);
    }),
    subscribeToLocalNotificationResponses(open),
    subscribeToNotificationOpenedApp((message) => open(toPush(message))),
    subscribeToTimPushBusinessNotificationOpens(openImTap),
    subscribeAppActivity((activity) => {
      // Coming back to the front makes up for what was missed: data is refreshed, the device
      // context synced and a chat tap looked for.
      if (activity !== 'active' || !isCurrent()) return;
      catchUpWithPushes(userId);
      void syncCurrentAuthDeviceContext();
      openImTap();
    }),
  ];
  openImTap();
  open(consumePendingPushNotificationOpen());
  // Not awaited, because the end must be returned at once. By now tokenAttempt has been assigned,
  // which the function relies on.
  void openLaunchTaps();

  return () => {
    // Set before unsubscribing, so that work still awaiting an answer finds isCurrent false.
    isStopped = true;
    for (const end of ends) end();
  };
}
