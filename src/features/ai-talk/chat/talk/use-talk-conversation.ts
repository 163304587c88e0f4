/*
 * Gathers the dialogue session, the conversation query, the handoff and the catalog of characters
 * into one talk object, and keeps what is being typed apart from it. The session's fields feed the
 * handoff, and both feed whyNotAsk. Each group passes through useSteady, so a render that changes
 * none of its fields hands on the same object. Typing therefore reaches composerDraft without by
 * itself renewing talk.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { mapLocaleToTranslationLanguage } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { useChatAgentCatalog } from '../../characters/use-chat-agent-catalog';
import { adoptChatConversation, useChatTalkConversation } from '../../dialogue/conversation-query';
import { ChatTalkServiceError } from '../../dialogue/server/chat-talk.service';
import { useChatDialogueSession } from '../../dialogue/use-chat-dialogue-session';
import { useChatHandoff } from '../../dialogue/use-chat-handoff';
import { FORTUNE_MODES } from '../analysis/analysis-modes';
import { forgetOpeningChoices, readOpeningChoices } from '../opening-choices';
import { whyNotAsk } from './dock/why-not-ask';
import { useSteady } from './use-steady';

/** A conversation with everything that the server knows about it, who is talking, and what is being typed. */
export function useTalkConversation(conversationId: string) {
  const locale = mapLocaleToTranslationLanguage(useLocaleStore((state) => state.locale));
  // Read once, in the state's initializer, because the effect below forgets the choices after the
  // first mount. A later read couldn't count on them.
  const [opening] = useState(() => readOpeningChoices(conversationId));
  useEffect(forgetOpeningChoices, []);
  const [deepThinking, setDeepThinking] = useState(opening?.deepThinking ?? false);
  // The input's fields and messages are taken out here so that their changes don't renew the
  // session object. Messages aren't passed on by this hook.
  const { inputValue, inputHeight, isExpandedInput, messages, ...otherFields } = useChatDialogueSession({
    conversationId,
    locale,
    deepThinking,
    onConversation: adoptChatConversation,
  });
  const session = useSteady(otherFields);
  const composerDraft = useSteady({ inputValue, inputHeight, isStreaming: session.isStreaming });
  // Written on each render and read through getInputValue, whose identity never changes. Callers
  // get the current text without being rendered for each letter.
  const latestInput = useRef('');
  latestInput.current = inputValue;

  const conversationQuery = useChatTalkConversation(conversationId);
  const conversation = conversationQuery.data;
  const handoff = useSteady(
    useChatHandoff({
      conversation,
      execute: session.runHandoffStream,
      onConversation: adoptChatConversation,
    }),
  );

  const catalogQuery = useChatAgentCatalog();
  const agents = catalogQuery.data?.agents;
  // Undefined until both the catalog and the conversation are there, and also when the catalog
  // doesn't list the role. whyNotAsk gets the two loading states separately, so it can tell these
  // cases apart.
  const agent = agents?.find(({ roleId }) => roleId === conversation?.currentRoleId);
  const whyNot = whyNotAsk({
    hasConversation: conversation !== undefined,
    haveAgents: agents !== undefined,
    agent,
    handoff,
    session,
  });
  const latestWhyNot = useRef(whyNot);
  latestWhyNot.current = whyNot;
  const talk = useSteady({
    conversationId,
    locale,
    opening,
    deepThinking,
    toggleDeepThinking: useCallback(() => setDeepThinking((isOn) => !isOn), []),
    session,
    getInputValue: useCallback(() => latestInput.current, []),
    conversation,
    hasConversationFailed: conversationQuery.isLoadingError,
    conversationErrorCode:
      conversationQuery.error instanceof ChatTalkServiceError ? conversationQuery.error.errorCode : null,
    reloadConversation: conversationQuery.refetch,
    agents,
    haveAgentsFailed: catalogQuery.isLoadingError,
    reloadAgents: catalogQuery.refetch,
    agent,
    whyNotAsk: whyNot,
    /** The page is drawn a moment later than the conversation changes: what is sent asks for the present. */
    getWhyNotAsk: useCallback(() => latestWhyNot.current, []),
    fortuneMode: conversation ? FORTUNE_MODES[conversation.currentRoleId] : null,
    handoff,
  });
  return { talk, composerDraft };
}

export type TalkConversation = ReturnType<typeof useTalkConversation>['talk'];
