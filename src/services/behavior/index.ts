/*
 * Turns what the user does into validated events, stores them on the device and posts them to the
 * server. `queueEvent` builds an event for the signed-in user, enqueues it and starts a flush,
 * which comes back to `send` here for each entry of that user. All of this hangs on `isEnabled`,
 * which is false until `setUserBehaviorEnabled` turns it on.
 */
import {
  type BehaviorPointId,
  type UserBehaviorKind,
  userBehaviorEventSchema,
} from '@orlavo/shared-types/behavior';
import { behaviorEnvironment, setIdentifiedPointSender } from '@/core/analytics';
import { isFinalRefusal } from '@/core/failure';
import { appInfo } from '@/platform/app-info';
import { newUuid } from '@/platform/ids';
import { keyValueStore } from '@/platform/key-value-store';
import { apiPost } from '@/services/api';
import { captureAuthGeneration } from '@/services/auth';
import { getUserId } from '@/store/auth.store';
import { createUserBehaviorQueue, type UserBehaviorEntry } from './create-user-behavior-queue';

const QUEUE_KEY = 'analytics.user-behavior.pending.v1';

let isEnabled = false;

const queue = createUserBehaviorQueue({
  owner: getUserId,
  read: () => keyValueStore.get(QUEUE_KEY),
  write: (text) => keyValueStore.set(QUEUE_KEY, text),
  send,
  retryable: (error) => !isFinalRefusal(error),
});

async function send({ ownerId, event }: UserBehaviorEntry): Promise<void> {
  const generation = captureAuthGeneration();
  // The switch or the user may have changed while the queue was draining. The owner is compared
  // with the same generation that the request carries as its scope.
  if (!isEnabled || generation.ownerUserId !== ownerId) throw new Error('inactive identity');
  await apiPost('/behavior-analytics/user-events', event, {
    timeout: 10_000,
    skipGlobalErrorToast: true,
    _authSessionScope: generation,
  });
}

// Reports what the signed-in user did, while that is allowed.
export const sendUserBehaviorEvent = (kind: UserBehaviorKind, value?: number): void =>
  queueEvent({ kind, value });

const sendUserBehaviorPointEvent = (pointId: BehaviorPointId): void => queueEvent({ kind: 'point', pointId });

function queueEvent(details: { kind: UserBehaviorKind; pointId?: BehaviorPointId; value?: number }): void {
  const ownerId = getUserId();
  if (!isEnabled || !ownerId) return;
  const event = userBehaviorEventSchema.safeParse({
    ...details,
    eventId: newUuid(),
    occurredAt: new Date().toISOString(),
    platform: appInfo.platform,
    appVersion: appInfo.version ?? undefined,
    environment: behaviorEnvironment,
  });
  // Neither an event outside the schema nor a store that throws reaches the caller: the event is
  // dropped.
  if (!event.success) return;
  try {
    queue.enqueue({ ownerId, event: event.data });
  } catch {
    return;
  }
  flushUserBehavior();
}

export function flushUserBehavior(): void {
  // The flush rejects when the storage throws. Whatever is still stored waits for the next flush.
  if (isEnabled) queue.flush().catch(() => {});
}

/**
 * Switching off leaves the stored events where they are. Switching on doesn't send them by itself:
 * that takes the next event or a call of `flushUserBehavior`.
 */
export function setUserBehaviorEnabled(enabled: boolean): void {
  isEnabled = enabled;
  setIdentifiedPointSender(enabled ? sendUserBehaviorPointEvent : null);
}
