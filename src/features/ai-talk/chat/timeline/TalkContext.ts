import type { ChatAgent, ChatDialogueConversation, ChatRoleId } from '@orlavo/shared-types/chat';
import { createContext, use } from 'react';
import type { useChatHandoff } from '../../dialogue/use-chat-handoff';
import type { ChatMessageBubbleProps } from './ChatMessageBubble';

/** Of a conversation, what doesn't change with every message. */
export type TalkRecord = Pick<
  ChatDialogueConversation,
  'originalRoleId' | 'currentRoleId' | 'recommendations' | 'handoffCount' | 'handoff'
>;

/** What the rows of a conversation need beside their messages. It stays the same while an answer grows. */
export interface TalkFacts {
  conversation: TalkRecord | undefined;
  agents: readonly ChatAgent[];
  handoff: Pick<ReturnType<typeof useChatHandoff>, 'phase' | 'pendingTargetRoleId' | 'selectRecommendation'>;
  olderMessages: { hasMore: boolean; isLoading: boolean; hasFailed: boolean; load: () => void };
  /** None while the last question is unsettled: the composer's dock says how to go on. */
  regenerate?: (sid: string) => void;
  openAnswerMenu: ChatMessageBubbleProps['onOpenAssistantMessageMenu'];
  openCreditPacks: () => void;
}

const TalkContext = createContext<TalkFacts | null>(null);
export const TalkProvider = TalkContext.Provider;

export function useTalk(): TalkFacts {
  const facts = use(TalkContext);
  if (!facts) throw new Error('A row stands outside its conversation');
  return facts;
}

export const findAgent = (agents: readonly ChatAgent[], roleId: ChatRoleId): ChatAgent | undefined =>
  agents.find((agent) => agent.roleId === roleId);
