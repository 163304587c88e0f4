import { change, getActiveRoomId, selectActiveRoom, type VoiceRoomRuntimeState } from '../runtime/room-state';
import type { ReadyVoiceRoomChat } from './VoiceRoomChatService';

export type WhyNotWrite = 'hidden' | 'muted' | 'connecting';

type Writing = { whyNot: WhyNotWrite } | { whyNot: null; chat: ReadyVoiceRoomChat };

type Facts = Pick<VoiceRoomRuntimeState, 'activeEnvelope' | 'activeSnapshot' | 'isChatMuted'>;

/** The chat that the user may write in now, or why they may not. */
export function readWriting(state: Facts): Writing {
  if (selectActiveRoom(state)?.chatHidden) return { whyNot: 'hidden' };
  if (state.isChatMuted) return { whyNot: 'muted' };
  const chat = state.activeEnvelope?.chat;
  // What the chat itself says is as old as the answer that brought it: the upkeep asks for another.
  return chat?.status === 'ready' && chat.canSend ? { whyNot: null, chat } : { whyNot: 'connecting' };
}

export const selectWhyNotWrite = (state: Facts) => readWriting(state).whyNot;

interface ChatMuteDependencies {
  /** Asks the server whether the host has muted the user. */
  isMutedIn(roomId: string): Promise<boolean>;
}

export type ChatMute = ReturnType<typeof createChatMute>;

/** Keeps in the room's store whether the host has muted the user. */
export function createChatMute({ isMutedIn }: ChatMuteDependencies) {
  let check: { roomId: string; end: Promise<void> } | null = null;

  /** This is news: an answer that is still on its way may be older. */
  function take(isChatMuted: boolean) {
    check = null;
    change({ isChatMuted });
  }

  return {
    take,
    /** Never rejects: without an answer, what was known last holds. */
    refresh(): Promise<void> {
      const roomId = getActiveRoomId();
      if (!roomId) return Promise.resolve();
      if (check?.roomId === roomId) return check.end;
      const isCurrent = () => check === own && getActiveRoomId() === roomId;
      const end = isMutedIn(roomId).then(
        (isMuted) => {
          if (isCurrent()) take(isMuted);
        },
        () => {
          if (isCurrent()) check = null;
        },
      );
      const own = { roomId, end };
      check = own;
      return end;
    },
  };
}
