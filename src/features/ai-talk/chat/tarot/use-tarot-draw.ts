import type { ChatDialogueAnalysisOperation, TarotReading } from '@orlavo/shared-types/chat';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { TalkConversation } from '../talk/use-talk-conversation';
import { FIRST_TAROT_SELECTION } from './tarot-selection';

type Operation = ChatDialogueAnalysisOperation;

const SETTLED: readonly Operation['status'][] = ['ready', 'failed', 'cancelled'];
const WAITS_FOR_USER: readonly Operation['status'][] = ['awaiting_draw', 'drawing', 'awaiting_confirmation'];

/** The tarot reading that a question waits for: choosing a spread, drawing the cards, confirming them. */
export function useTarotDraw(
  { session, conversationId, locale, fortuneMode, opening }: TalkConversation,
  // Another number of readings is left today.
  onReadingsChange: () => void,
) {
  const [selection, setSelection] = useState(opening?.tarotSelection ?? FIRST_TAROT_SELECTION);
  // A new spread wants new cards, and so does the first question.
  const [wantsCards, setWantsCards] = useState(true);
  const [isOpen, setOpen] = useState(false);

  const operation = session.pendingAnalysis?.mode === 'tarot-reading' ? session.pendingAnalysis : null;
  const status = operation?.status;
  const pending = operation && !SETTLED.includes(operation.status) ? operation : null;
  useEffect(() => {
    if (status === 'failed' || status === 'cancelled') setWantsCards(true);
  }, [status]);

  const isPreparing = fortuneMode === 'tarot' && (session.isPreparing || pending?.status === 'preparing');

  return {
    selection,
    wantsCards,
    isPreparing,
    pendingOperationId: pending?.operationId,
    action: pending?.question
      ? {
          actionId: pending.operationId,
          question: pending.question,
          isReady: WAITS_FOR_USER.includes(pending.status),
        }
      : null,
    request: { conversationId, locale, ...selection, ...pending?.tarot },
    isOpen: isOpen && pending !== null,
    minimize: () => setOpen(false),
    reopen: useCallback(() => setOpen(true), []),
    reading: pending?.reading,
    loadReading: session.drawAnalysis,

    selectSpread(spreadId: number) {
      setWantsCards(true);
      setSelection((now) => ({ ...now, spreadId }));
    },
    selectTopic: (topicId: number) => setSelection((now) => ({ ...now, topicId })),

    /** Asks the cards. A question that still waits for its cards gives way to this one. */
    async prepare(question: string, replaceOperationId?: string): Promise<Operation | null> {
      const prepared = await session.prepareAnalysis(
        { mode: 'tarot-reading', profileIds: [], tarot: selection, question },
        replaceOperationId,
      );
      if (!prepared) onReadingsChange();
      if (prepared && WAITS_FOR_USER.includes(prepared.status)) {
        setWantsCards(false);
        Keyboard.dismiss();
        setOpen(true);
      }
      // Not every question needs cards.
      if (prepared?.status === 'ready') await session.sendPreparedQuestion();
      return prepared;
    },

    /** Answers whether the cards are confirmed; if not, the draw stays open. */
    async complete(reading: TarotReading): Promise<boolean> {
      const confirmed = await session.confirmAnalysis(reading);
      if (!confirmed || confirmed.status === 'failed' || confirmed.status === 'cancelled') return false;
      setOpen(false);
      // A reading that isn't registered yet asks its question by itself as soon as it is.
      const asked = confirmed.status === 'ready' ? session.sendPreparedQuestion() : Promise.resolve();
      asked.catch(() => {}).finally(onReadingsChange);
      return true;
    },
  };
}

export type TarotDraw = ReturnType<typeof useTarotDraw>;
