/*
 * Turns a tap into a waiting open for the signed-in user. The push is classified, claimed under
 * its identity and put into the waiting store, from where PushWatch runs it once navigation is
 * ready.
 */
import { type AppPushNotification, isAddressedToAnother } from '@/features/push/public/data';
import { getUserId, useAuthStore } from '@/store/auth.store';
import { claimPushNotificationOpen } from './open-claims';
import { classifyPushNotificationOpen, getEnvelopeIdentity } from './open-envelope';
import { enqueueWaitingOpen } from './waiting-open.store';

/** Takes a tap, by whichever road it came. It waits until the app can navigate, and opens once. */
export function queuePushOpen(push: Pick<AppPushNotification, 'id' | 'data'>): void {
  const userId = getUserId();
  if (!userId || isAddressedToAnother(push.data, userId)) return;
  const envelope = classifyPushNotificationOpen(push);
  const identity = getEnvelopeIdentity(envelope, push.id);
  // Claiming before queueing lets only the first copy of a tap through. If another open replaces
  // this one while it waits, the store gives the claim back.
  if (!claimPushNotificationOpen(identity, userId)) return;
  // Legacy and unknown pushes carry neither a notificationId nor marketing, and so lead to the
  // message centre when run.
  enqueueWaitingOpen({
    completionEventId: useAuthStore.getState().completionEventId,
    identity,
    userId,
    ...(envelope.kind === 'business' && { notificationId: envelope.notificationId }),
    ...(envelope.kind === 'marketing' && {
      marketing: { deliveryId: envelope.deliveryId, jump: envelope.jump },
    }),
  });
}
