import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { asksForOwnChart } from '../../analysis/own-chart-question';
import { type AnalysisChoice, isSameAnalysis } from '../../analysis/use-analysis-choice';
import type { AnalysisDraft } from '../../analysis/use-analysis-draft';
import type { TarotDraw } from '../../tarot/use-tarot-draw';
import type { TalkConversation } from '../use-talk-conversation';

/**
 * Where a question comes from. All but a suggestion stand in the composer until the server has taken them, also
 * those from another screen, of which some want an analysis in any case.
 */
type SendOrigin = 'suggestion' | 'composer' | 'analysis';

/** Sends a question: to the cards, after an analysis has been prepared, or plainly. */
export function useChatSending(talk: TalkConversation, draft: AnalysisDraft, tarot: TarotDraw) {
  const { t } = useTranslation('chat');
  const [inlineError, setInlineError] = useState<string | null>(null);
  const { session, agent, fortuneMode } = talk;
  const { activeAnalysis, consultationOnly } = session;

  /** Answers whether the question is one for the cards. */
  async function askCards(question: string, origin: SendOrigin): Promise<boolean> {
    const { pendingOperationId } = tarot;
    const isFromComposer = origin === 'composer';
    const wantsCards =
      tarot.wantsCards ||
      origin === 'analysis' ||
      (!consultationOnly && (!isFromComposer || activeAnalysis?.mode === 'tarot-reading'));
    if (!pendingOperationId && !wantsCards) return false;
    if (!question) setInlineError(t('dialogue.questionRequired'));
    else if (!pendingOperationId) await tarot.prepare(question);
    else if (isFromComposer) await tarot.prepare(question, pendingOperationId);
    return true;
  }

  async function handleChatSend(
    text: string,
    origin: SendOrigin = 'suggestion',
    choice: AnalysisChoice = draft.choice,
  ): Promise<void> {
    // Of an earlier question that is still open, the session itself tells.
    const whyNot = talk.getWhyNotAsk();
    if (whyNot && whyNot !== 'unresolved') return;
    setInlineError(null);
    const question = text.trim();
    if (fortuneMode === 'tarot') {
      if (await askCards(question, origin)) return;
    } else {
      const isAboutOwnChart =
        agent?.roleId === 'bazi' &&
        activeAnalysis?.status !== 'active' &&
        !consultationOnly &&
        asksForOwnChart(question);
      if (choice.mode && (draft.isShown || origin === 'analysis' || isAboutOwnChart)) {
        if (!question) return;
        if (!choice.isComplete) return draft.openPicker(choice);
        if (!isSameAnalysis(activeAnalysis, choice)) return draft.prepare(choice, question);
      }
    }
    const composerDraftRevision = origin === 'suggestion' ? undefined : session.getComposerDraftRevision();
    await session.sendMessage(text, { composerDraftRevision });
  }

  return { handleChatSend, inlineError };
}

export type HandleChatSend = ReturnType<typeof useChatSending>['handleChatSend'];
