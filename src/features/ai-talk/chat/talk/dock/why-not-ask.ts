import type { ChatAgent, ChatDialogueAnalysisOperation } from '@orlavo/shared-types/chat';
import type { HandoffView } from '../../../dialogue/handoff/create-chat-handoff';
import { isSettled } from '../../../dialogue/session/state-facts';
import type { ChatDialogueSession } from '../../../dialogue/session/types';

interface AskingFacts {
  hasConversation: boolean;
  haveAgents: boolean;
  agent: Pick<ChatAgent, 'availability'> | undefined;
  handoff: Pick<HandoffView, 'phase'>;
  session: Pick<
    ChatDialogueSession,
    | 'state'
    | 'pendingAnalysis'
    | 'isPreparing'
    | 'hasPendingPreparation'
    | 'isStreaming'
    | 'isExecutionUnresolved'
  >;
}

/** The conversation as a whole takes no questions. */
type Closed = 'loading' | 'readOnly' | 'agentUnavailable';

/** Something has to be over first. */
type Busy = 'handingOver' | 'preparing' | 'answering' | 'unresolved';

/** Why the character takes no question now, or null if they do. Whatever asks, or lets ask, goes by this. */
export function whyNotAsk({
  hasConversation,
  haveAgents,
  agent,
  handoff,
  session,
}: AskingFacts): Closed | Busy | null {
  if (session.state?.conversation.readOnly) return 'readOnly';
  if (!hasConversation || !haveAgents) return 'loading';
  if (agent?.availability !== 'available') return 'agentUnavailable';
  if (!session.state) return 'loading';
  if (handoff.phase === 'verifying') return 'handingOver';
  if (session.isPreparing || (session.hasPendingPreparation && !waitsForCards(session.pendingAnalysis)))
    return 'preparing';
  if (session.isStreaming) return 'answering';
  return session.isExecutionUnresolved ? 'unresolved' : null;
}

const CLOSED: readonly unknown[] = ['loading', 'readOnly', 'agentUnavailable'] satisfies Closed[];

/** Questions are taken here, if not at this very moment. */
export const takesQuestions = (whyNot: ReturnType<typeof whyNotAsk>): boolean => !CLOSED.includes(whyNot);

/** Until its cards are drawn, a question can give way to another. */
const waitsForCards = (operation: ChatDialogueAnalysisOperation | null) =>
  operation?.mode === 'tarot-reading' && operation.status !== 'preparing' && !isSettled(operation);
