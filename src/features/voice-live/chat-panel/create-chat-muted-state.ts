interface ChatMutedDependencies {
  /** Asks the server whether the host has turned off the user's chat. */
  isMutedIn(roomId: string): Promise<boolean>;
}

/** What was last known, and one question at a time for each room. */
export function createChatMutedState({ isMutedIn }: ChatMutedDependencies) {
  let roomId: string | null = null;
  let isMuted = false;
  let check: { roomId: string; answer: Promise<boolean> } | null = null;

  async function ask(asked: string): Promise<boolean> {
    const answer = await isMutedIn(asked).catch(() => null);
    if (asked !== roomId) return false;
    if (answer !== null) isMuted = answer;
    return isMuted;
  }

  /** Never rejects. */
  async function refreshChatMuted(): Promise<boolean> {
    if (!roomId) return false;
    if (check?.roomId === roomId) return check.answer;
    const own = { roomId, answer: ask(roomId) };
    check = own;
    const answer = await own.answer;
    if (check === own) check = null;
    return answer;
  }

  return {
    isChatMuted: () => isMuted,
    refreshChatMuted,
    follow(nextRoomId: string | null): void {
      if (nextRoomId === roomId) return;
      roomId = nextRoomId;
      isMuted = false;
      void refreshChatMuted();
    },
  };
}
