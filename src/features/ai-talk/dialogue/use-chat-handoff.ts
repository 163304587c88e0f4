import { useEffect, useMemo, useRef } from 'react';
import { useStore } from 'zustand';
import { newUuid } from '@/platform/ids';
import { createChatHandoff, type HandoffInputs } from './handoff/create-chat-handoff';
import { getChatTalkHandoff } from './server/chat-talk.service';

/** The hand-over of the conversation that the screen shows. `execute` is the session's runHandoffStream. */
export function useChatHandoff({ conversation, execute, onConversation }: HandoffInputs) {
  const inputs = useRef<HandoffInputs>({ conversation, execute, onConversation });
  useEffect(() => {
    inputs.current = { conversation, execute, onConversation };
  }, [conversation, execute, onConversation]);

  const conversationId = conversation?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every conversation has a hand-off of its own
  const handoff = useMemo(
    () =>
      createChatHandoff({
        getInputs: () => inputs.current,
        getHandoff: getChatTalkHandoff,
        newId: newUuid,
      }),
    [conversationId],
  );
  useEffect(() => handoff.open(), [handoff]);

  const view = useStore(handoff.store);
  const { selectRecommendation, verifyPendingOperation } = handoff;
  return { ...view, selectRecommendation, verifyPendingOperation };
}
