import type { ChatAnalysisMode } from '@orlavo/shared-types/chat';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useTranslation } from '@/i18n';
import type { TalkConversation } from '../talk/use-talk-conversation';
import { type AnalysisChoice, isSameAnalysis, useAnalysisChoice } from './use-analysis-choice';
import { useProfilePicker } from './use-profile-picker';

/** Choosing an analysis: its mode, its profiles, and the draft that is offered once both are known. */
export function useAnalysisDraft({
  session,
  fortuneMode,
  getInputValue,
  whyNotAsk,
  opening,
}: TalkConversation) {
  const { t } = useTranslation('chat');
  const choice = useAnalysisChoice(fortuneMode, session.activeAnalysis, opening?.picks);
  const profilePicker = useProfilePicker();
  const [isShown, setShown] = useState(false);
  const [preparedQuestion, setPreparedQuestion] = useState('');
  const isBlocked = whyNotAsk !== null;
  // Also what the session has prepared by itself.
  if (isShown && isSameAnalysis(session.activeAnalysis, choice)) setShown(false);

  function offer(chosen: AnalysisChoice) {
    if (!chosen.mode || chosen.mode === 'tarot-reading' || isBlocked) return;
    if (!chosen.isComplete) return;
    const isNew = !isSameAnalysis(session.activeAnalysis, chosen);
    if (isNew) Keyboard.dismiss();
    setShown(isNew);
  }

  /** Has the analysis prepared, after which its question goes out. If that fails, the next question wants it still. */
  async function prepare({ mode, profileIds }: AnalysisChoice, question: string) {
    if (!mode) return;
    setPreparedQuestion(question);
    const operation = await session.prepareAnalysis({ mode, profileIds: [...profileIds], question });
    const isReady = operation?.status === 'ready';
    setShown(!isReady);
    if (isReady) await session.sendPreparedQuestion();
  }

  return {
    ...profilePicker,
    choice,
    isShown: isShown && choice.mode !== 'tarot-reading' && !session.hasPendingPreparation,
    isBlocked,
    /** What was asked, while its analysis is being prepared. */
    awaitedQuestion: session.hasPendingPreparation && choice.mode !== 'tarot-reading' ? preparedQuestion : '',
    prepare,

    confirm() {
      if (isBlocked) return;
      if (!choice.isComplete) return profilePicker.openPicker(choice);
      Keyboard.dismiss();
      const question = getInputValue().trim() || t('dialogue.overviewQuestion', { mode: choice.modeLabel });
      void prepare(choice, question);
    },
    cancel() {
      setShown(false);
      choice.reset();
    },

    selectMode(mode: ChatAnalysisMode) {
      const chosen = choice.pick({ mode });
      if (isBlocked) return;
      if (chosen.isComplete) return offer(chosen);
      setShown(false);
      profilePicker.openPicker(chosen);
    },
    selectProfile: (profileId: string) => offer(choice.pick({ profileId })),
    selectPair(pairIds: readonly string[]) {
      profilePicker.closePicker();
      offer(choice.pick({ pairIds }));
    },
  };
}

export type AnalysisDraft = ReturnType<typeof useAnalysisDraft>;
