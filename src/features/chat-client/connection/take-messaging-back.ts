import { getUserId } from '@/store/auth.store';
import { createSingleFlight } from '@/ui/press/single-flight';
import { clearMasterChatRuntimeForUser } from '../runtime/master-chat-runtime.service';
import { useMessagingTakeover } from './takeover';

const flight = createSingleFlight(() => {});

/** Only ever on the user's own word: two windows would otherwise keep throwing each other out. */
export const takeMessagingBack = () =>
  flight.run(async () => {
    const appUserId = getUserId();
    if (!appUserId || !useMessagingTakeover.getState().isTakenOver) return;
    const login = await import('@/features/communication/public/chat-login');
    await login.forgetKickedLogin();
    await clearMasterChatRuntimeForUser(appUserId);
    useMessagingTakeover.setState(({ returns }) => ({ isTakenOver: false, returns: returns + 1 }));
  });
