/*
 * Creates the one chat service that its importers share, and lets it read the signed-in user
 * afresh on each call.
 */
import { systemClock } from '@/core/time/clock';
import { useAuthStore } from '@/store/auth.store';
import { trimmed } from './to-room-message';
import { VoiceRoomChatService } from './VoiceRoomChatService';

export const voiceRoomChatService = new VoiceRoomChatService({
  clock: systemClock,
  // Imported on demand, so this module doesn't load the messaging client by itself.
  loadMessaging: () => import('@/features/chat-client/public/client'),
  getOwner() {
    const { authSession } = useAuthStore.getState();
    if (!authSession) return null;
    const { accessToken, user } = authSession;
    return { accessToken, userId: user.id, name: trimmed(user.name), avatarUrl: trimmed(user.avatarUrl) };
  },
});
