/*
 * Joins the room's stored messages with the windows in which their senders are hidden, and hands
 * the remaining ones on to be translated, so hidden messages aren't translated.
 */
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { usePolling } from '@/ui/states/use-polling';
import { useShownRoom } from '../../runtime/shown-room';
import { getVoiceRoomManagementMessageVisibility } from '../../server/management';
import { filterVoiceRoomChatMessages } from './hidden-messages';
import { useVoiceRoomMessageTranslations } from './use-voice-room-message-translations';

// The room doesn't tell when its host hides somebody.
const ASK_EVERY_MS = 5000;

/**
 * One shared array, because a new `[]` on each render would make the memo below filter again as
 * long as there is no data.
 */
const NO_WINDOWS: Awaited<ReturnType<typeof getVoiceRoomManagementMessageVisibility>>['items'] = [];

export const hiddenMessagesKey = (roomId: string) => ['party', 'hidden-messages', roomId];

/** The room's chat as this user sees it. */
export function useRoomMessages(roomId: string) {
  const chat = useShownRoom((state) => state.activeEnvelope?.chat);
  const all = useShownRoom((state) => state.chatMessages);
  const { data: windows = NO_WINDOWS, refetch } = useQuery({
    queryKey: hiddenMessagesKey(roomId),
    queryFn: async () => (await getVoiceRoomManagementMessageVisibility(roomId)).items,
  });
  // Polls only while somebody else's message is there that could be hidden. With `cancelRefetch:
  // false` a round joins a request still under way instead of starting it over.
  usePolling(() => refetch({ cancelRefetch: false }), {
    intervalMs: ASK_EVERY_MS,
    immediately: true,
    enabled: all.some(({ kind, sender }) => kind !== 'system' && sender === 'peer'),
    scope: roomId,
  });
  const messages = useMemo(() => filterVoiceRoomChatMessages(all, windows), [all, windows]);
  return { messages, ...useVoiceRoomMessageTranslations({ chat, messages }) };
}
