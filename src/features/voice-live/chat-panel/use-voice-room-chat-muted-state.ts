/*
 * Holds one muted state per mounted component, fed by `chatMuted` from the user's own management
 * state, and points it at the current room.
 */
import { useEffect, useState } from 'react';
import { getVoiceRoomManagementSelfState } from '../services/management';
import { createChatMutedState } from './create-chat-muted-state';

export function useVoiceRoomChatMutedState(roomId: string | null) {
  const [state] = useState(() =>
    createChatMutedState({
      isMutedIn: async (roomId) => (await getVoiceRoomManagementSelfState(roomId)).chatMuted,
    }),
  );
  useEffect(() => state.follow(roomId), [state, roomId]);
  return state;
}
