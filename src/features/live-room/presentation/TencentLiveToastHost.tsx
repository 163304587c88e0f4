import { usePathname } from 'expo-router';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { clearToasts, showToast } from '@/features/live-kit/toasts';
import { useUserId } from '@/store/auth.store';
import { registerToastPresenter, type ToastRequest } from '@/store/toast.store';
import { useBusinessLivePresentation } from './business-live.store';
import { isLiveRoute } from './live-routes';

/** Why a room is left is mostly said as an error, which has to outlive the room. */
const ERROR_PRIORITY = 2;

const present = ({ title, message, duration, variant }: ToastRequest) =>
  showToast(title ? `${title}\n${message}` : message, duration, {
    priority: variant === 'error' ? ERROR_PRIORITY : 0,
  });

/** In a live room, the app's own toasts wait for their turn as the room's do. */
export function TencentLiveToastHost() {
  const userId = useUserId();
  const sessionKey = useBusinessLivePresentation((state) => state.session?.key);
  const isVoice = useBusinessLivePresentation((state) => state.session?.mediaMode === 'voice');
  const pathname = usePathname();
  const isTaken = Boolean(userId) && (isVoice || isLiveRoute(pathname));

  const before = useRef({ userId, sessionKey });
  useLayoutEffect(() => {
    const { userId: earlierUser, sessionKey: earlierKey } = before.current;
    before.current = { userId, sessionKey };
    if (userId !== earlierUser || (sessionKey && sessionKey !== earlierKey)) clearToasts();
    else if (!sessionKey && earlierKey) clearToasts({ preservePriority: ERROR_PRIORITY });
  }, [userId, sessionKey]);

  useEffect(() => {
    if (!isTaken) return;
    return registerToastPresenter((request) => {
      present(request);
      return true;
    });
  }, [isTaken]);

  return null;
}
