import { useState } from 'react';
import { mapLocaleToTranslationLanguage } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { useChatAgentCatalog } from '../../characters/use-chat-agent-catalog';
import { adoptChatConversation, useChatTalkConversation } from '../../dialogue/conversation-query';
import { useChatDialogueSession } from '../../dialogue/use-chat-dialogue-session';
import { useChatHandoff } from '../../dialogue/use-chat-handoff';
import { FORTUNE_MODES } from '../analysis/analysis-modes';

/** A conversation with everything that the server knows about it, and who is talking. */
export function useTalkConversation(conversationId: string) {
  const locale = mapLocaleToTranslationLanguage(useLocaleStore((state) => state.locale));
  const [deepThinking, setDeepThinking] = useState(false);
  const session = useChatDialogueSession({
    conversationId,
    locale,
    deepThinking,
    onConversation: adoptChatConversation,
  });
  const conversationQuery = useChatTalkConversation(conversationId);
  const catalogQuery = useChatAgentCatalog();
  const conversation = conversationQuery.data;
  const handoff = useChatHandoff({
    conversation,
    execute: session.runHandoffStream,
    onConversation: adoptChatConversation,
  });

  const agents = catalogQuery.data?.agents;
  const agent = agents?.find(({ roleId }) => roleId === conversation?.currentRoleId);
  const isAgentAvailable = agent?.availability === 'available';
  const isReadOnly = session.state?.conversation.readOnly ?? false;
  return {
    conversationId,
    locale,
    deepThinking,
    toggleDeepThinking: () => setDeepThinking((isOn) => !isOn),
    session,
    conversationQuery,
    conversation,
    catalogQuery,
    agents,
    agent,
    isAgentAvailable,
    isReadOnly,
    /** A question can be asked as soon as one is there. */
    isReady: isAgentAvailable && session.state !== undefined && !isReadOnly,
    fortuneMode: conversation ? FORTUNE_MODES[conversation.currentRoleId] : null,
    handoff,
  };
}

export type TalkConversation = ReturnType<typeof useTalkConversation>;
