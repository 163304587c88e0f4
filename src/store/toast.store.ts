/*
 * Settles how long a toast stays and hands it either to a registered presenter or to the store
 * made by `createToasts`. The helpers for success, error, info and invites go through `showToast`,
 * so presenters get to see those too. Both ways draw their id from the same `toasts`, and the
 * caller gets a number back in either case.
 */
import { systemClock } from '@/core/time/clock';
import { appI18n } from '@/i18n';
import { createToasts, type ToastVariant } from './create-toasts';

export type { Toast } from './create-toasts';

export interface ToastRequest {
  message: string;
  title?: string;
  variant?: ToastVariant;
  duration?: number;
}

// Shows a toast itself and returns true, or leaves it to the app.
export type ToastPresenter = (request: ToastRequest) => boolean;

const toasts = createToasts(systemClock);

export const { useToastStore } = toasts;

// A live room's toasts wait for their turn. `@/features/live-kit/toasts` says them.
export const { showInRoom: showRoomToast, clearRoom: clearRoomToasts } = toasts;

export const { hide: hideToast, clear: clearToast, draw: drawToasts } = toasts;

export const MIN_TOAST_DURATION = 2000;
export const DEFAULT_TOAST_DURATION = 2200;
export const MAX_TOAST_DURATION = 3800;

/**
 * The highest limit must stand first, because the first match wins: with 24 on top, a message of
 * 60 characters would get 2800 instead of 3200.
 */
const LONG_MESSAGES = [
  { above: 48, duration: 3200 },
  { above: 24, duration: 2800 },
];

/**
 * A finite duration is rounded and then held between the two limits, so 1000 becomes 2000 and 5000
 * becomes 3800. Otherwise the trimmed message decides; the title doesn't count.
 */
function resolveDuration({ message, duration }: ToastRequest): number {
  if (duration !== undefined && Number.isFinite(duration)) {
    return Math.min(Math.max(Math.round(duration), MIN_TOAST_DURATION), MAX_TOAST_DURATION);
  }
  const { length } = message.trim();
  return LONG_MESSAGES.find(({ above }) => length > above)?.duration ?? DEFAULT_TOAST_DURATION;
}

const presenters = new Set<ToastPresenter>();

/**
 * The set holds a function once, so registering it again neither adds a second call nor moves it
 * forward in the order.
 */
export function registerToastPresenter(presenter: ToastPresenter): () => void {
  presenters.add(presenter);
  return () => {
    presenters.delete(presenter);
  };
}

/**
 * `some` stops at the first presenter that returns true, and older ones don't hear of the request.
 */
export function showToast(request: ToastRequest): number {
  // The newest presenter is asked first; one that comes or goes meanwhile changes nothing for this request.
  if ([...presenters].reverse().some((present) => present(request))) return toasts.takeId();
  const { message, title, variant = 'info' } = request;
  return toasts.show({ message, title, variant, duration: resolveDuration(request) });
}

export const showSuccessToast = (message: string, duration?: number): number =>
  showToast({ message, duration, variant: 'success' });

export const showErrorToast = (message: string, duration?: number): number =>
  showToast({ message, duration, variant: 'error' });

export const showInfoToast = (message: string, duration?: number): number =>
  showToast({ message, duration, variant: 'info' });

export const showInviteCopiedToast = (duration?: number): number =>
  showToast({
    title: appI18n.t('party:voiceRoom.toast.inviteCopied.title'),
    message: appI18n.t('party:voiceRoom.toast.inviteCopied.message'),
    variant: 'invite-copied',
    duration,
  });
