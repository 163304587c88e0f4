/*
 * Takes a notification to the screen it is about: loads its detail, marks it read, asks whether
 * its subject still stands, then navigates. Outside effects go through the app object, and the
 * flow itself keeps only the user id read at the start. That id is compared again before marking,
 * before asking and before navigating, so a change of user ends the flow. findDestination answers
 * with a path, with 'stale' for a notice plus the message centre, or with 'stay' for no
 * navigation.
 */
import {
  type CompatibleNotificationItem,
  type NotificationAction,
  type NotificationResource,
  notificationNotFoundErrorSchema,
} from '@orlavo/shared-types/notification';
import { getErrorCode } from '@/core/failure';
import { getServerTime } from '@/core/time/server-time';
import { ApiError } from '@/services/api';

const MESSAGE_CENTER = '/notifications';
/** Where an application is read once it has been decided. */
const REVIEWED = new Map<string, Path>([
  ['rejected', '/become-a-master'],
  ['approved', '/master-center'],
]);

type Path =
  | typeof MESSAGE_CENTER
  | '/become-a-master'
  | '/master-center'
  | `/master-detail?masterId=${string}`
  | '/master-withdraw-history'
  | '/user-withdraw-history'
  | `/master-chat/${string}`;
type Detail = Pick<CompatibleNotificationItem, 'id'> & {
  action?: NotificationAction;
  resource?: NotificationResource | null;
  /**
   * Null or absent means that it doesn't run out. A time equal to the server's now has already
   * passed.
   */
  expiresAt?: string | null;
};

export interface BusinessOpenDependencies {
  getAuthSession(): { accessToken: string; userId: string } | null;
  loadNotificationDetail(notificationId: string): Promise<Detail>;
  markNotificationRead(notificationId: string): Promise<unknown>;
  /**
   * Null says that the user is no master, which isPaidOutOfGifts tells apart from a failed call.
   */
  getCurrentMaster(): Promise<{ id: string; status: string; latestReviewId?: string | null } | null>;
  syncRealtimeInvitation(): Promise<{
    direction: string | null;
    invitation: { invitationId: string; status: string; expiresAt?: string | null } | null;
  }>;
  syncTextConsultation(sessionId: string): Promise<{ order: { orderId: string; status: string } | null }>;
  /** Whether gifts brought in what was withdrawn, and not consultations. */
  isOfUserEarnings(withdrawalId: string): Promise<boolean>;
  navigate(path: Path): void;
  notifyStale(): void;
}

// A time that doesn't parse has passed.
const isOver = (expiresAt?: string | null) =>
  Boolean(expiresAt) && !(Date.parse(expiresAt ?? '') > getServerTime());

/**
 * The code alone isn't enough: the body must also carry a businessStatus that the schema accepts.
 * Other errors reach the caller.
 */
const isGone = (error: unknown) =>
  error instanceof ApiError &&
  getErrorCode(error) === 'NOTIFICATION_NOT_FOUND' &&
  notificationNotFoundErrorSchema.pick({ businessStatus: true }).safeParse(error.data).success;

/**
 * If the lookup fails, the current master decides: null gives true, a master gives false. A second
 * failure becomes undefined and gives false as well, which leads to the master's history.
 */
async function isPaidOutOfGifts(withdrawalId: string, app: BusinessOpenDependencies): Promise<boolean> {
  try {
    // Without this await a rejection would leave the function instead of reaching the catch.
    return await app.isOfUserEarnings(withdrawalId);
  } catch {
    // Whoever is no master has withdrawn nothing else.
    return (await app.getCurrentMaster().catch(() => undefined)) === null;
  }
}

/** Asks whether what the notification tells of still stands. */
async function findDestination(
  { action, resource, expiresAt }: Detail,
  app: BusinessOpenDependencies,
): Promise<Path | 'stale' | 'stay'> {
  if (!action || isOver(expiresAt)) return MESSAGE_CENTER;
  switch (action.type) {
    case 'open_master_review': {
      const master = await app.getCurrentMaster();
      // Both ids must match. With latestReviewId 'r2', an action for 'r1' ends in the message
      // centre even if the status is 'approved'.
      const stands = master?.id === action.masterId && master.latestReviewId === action.reviewId;
      // A status that REVIEWED lacks, such as 'pending', gives undefined and falls through to the
      // message centre.
      return (stands && REVIEWED.get(master.status)) || MESSAGE_CENTER;
    }
    case 'open_master':
      return `/master-detail?masterId=${encodeURIComponent(action.masterId)}`;
    case 'open_realtime_call_invitation': {
      const { direction, invitation } = await app.syncRealtimeInvitation();
      const isRinging =
        direction === 'incoming' &&
        invitation?.invitationId === action.invitationId &&
        invitation.status === 'pending' &&
        !isOver(invitation.expiresAt);
      // A call that rings is on the screen by itself.
      return isRinging ? 'stay' : MESSAGE_CENTER;
    }
    case 'open_master_chat_session': {
      const { order } = await app.syncTextConsultation(action.sessionId);
      // A missing order, another order or one that isn't ACTIVE gives 'stale', so the user is
      // told, unlike with a call that no longer rings.
      const isRunning = order?.orderId === action.orderId && order.status === 'ACTIVE';
      return isRunning ? `/master-chat/${action.sessionId}` : 'stale';
    }
    case 'open_withdraw_history':
      // Without a withdrawal to ask about, the master's history is the answer.
      return resource?.type === 'withdrawal' && (await isPaidOutOfGifts(resource.withdrawalId, app))
        ? '/user-withdraw-history'
        : '/master-withdraw-history';
    default:
      return MESSAGE_CENTER;
  }
}

/** Reads a notification, marks it read and follows its action. Stops in silence when its user has gone. */
export async function executeBusinessNotificationOpen(
  notificationId: string,
  app: BusinessOpenDependencies,
): Promise<void> {
  const userId = app.getAuthSession()?.userId;
  if (!userId) return;
  // Signing in as somebody else counts as leaving, just like signing out.
  const hasLeft = () => app.getAuthSession()?.userId !== userId;

  // Null covers a user who has left and a notification that is gone. The hasLeft check after
  // marking sorts out the first, so only the second becomes 'stale'.
  const detail = await app.loadNotificationDetail(notificationId).catch((error) => {
    if (hasLeft() || isGone(error)) return null;
    throw error;
  });
  // Where that fails, it only stays unread.
  if (detail && !hasLeft()) await app.markNotificationRead(notificationId).catch(() => {});
  if (hasLeft()) return;

  const destination = detail ? await findDestination(detail, app) : 'stale';
  if (hasLeft() || destination === 'stay') return;
  if (destination === 'stale') app.notifyStale();
  app.navigate(destination === 'stale' ? MESSAGE_CENTER : destination);
}
