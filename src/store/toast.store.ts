import { create } from 'zustand';
import { appI18n } from '@/i18n';

export type ToastVariant = 'success' | 'error' | 'info' | 'invite-copied';

export interface ToastRequest {
  message: string;
  title?: string;
  variant?: ToastVariant;
  duration?: number;
}

export interface Toast extends ToastRequest {
  id: number;
  variant: ToastVariant;
  duration: number;
}

// Shows a toast itself and returns true, or leaves it to the app's host.
export type ToastPresenter = (request: ToastRequest) => boolean;

interface ToastState {
  nextToastId: number;
  toast: Toast | null;
  showToast: (request: ToastRequest) => number;
  hideToast: () => void;
  clearToast: (id: number) => void;
}

export const MIN_TOAST_DURATION = 2000;
export const DEFAULT_TOAST_DURATION = 2200;
export const MAX_TOAST_DURATION = 3800;

const LONG_MESSAGES = [
  { above: 48, duration: 3200 },
  { above: 24, duration: 2800 },
];

function resolveDuration({ message, duration }: ToastRequest): number {
  if (duration !== undefined && Number.isFinite(duration)) {
    return Math.min(Math.max(Math.round(duration), MIN_TOAST_DURATION), MAX_TOAST_DURATION);
  }
  const { length } = message.trim();
  return LONG_MESSAGES.find(({ above }) => length > above)?.duration ?? DEFAULT_TOAST_DURATION;
}

const presenters = new Set<ToastPresenter>();

export function registerToastPresenter(presenter: ToastPresenter): () => void {
  presenters.add(presenter);
  return () => {
    presenters.delete(presenter);
  };
}

export const useToastStore = create<ToastState>()((set, get) => ({
  nextToastId: 1,
  toast: null,

  showToast: (request) => {
    // The newest presenter is asked first; one that comes or goes meanwhile changes nothing for this request.
    const isTaken = [...presenters].reverse().some((present) => present(request));
    const { nextToastId: id, toast } = get();
    if (isTaken) {
      set({ nextToastId: id + 1, toast: null });
      return id;
    }

    const { message, title, variant = 'info' } = request;
    if (toast?.message === message && toast.title === title && toast.variant === variant) return toast.id;
    set({ nextToastId: id + 1, toast: { id, message, title, variant, duration: resolveDuration(request) } });
    return id;
  },

  hideToast: () => set({ toast: null }),

  clearToast: (id) => {
    if (get().toast?.id === id) set({ toast: null });
  },
}));

export const showToast = (request: ToastRequest): number => useToastStore.getState().showToast(request);

export const hideToast = (): void => useToastStore.getState().hideToast();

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
