/*
 * Holds what the user settles before a conversation exists: the kind of fortune, the analysis
 * picks, the tarot selection and deep thinking. The kind of fortune feeds useAnalysisChoice, so
 * changing it also resets picks there. Everything is gathered in `opening`, the bundle meant for
 * the conversation that follows.
 */
import type { ChatFortuneMode } from '@orlavo/shared-types/chat';
import { useState } from 'react';
import { getDefaultFortuneModeForLocale, useFortuneModeStore } from '@/store/fortune-mode.store';
import { useLocaleStore } from '@/store/locale.store';
import { useAnalysisChoice } from '../analysis/use-analysis-choice';
import { useProfilePicker } from '../analysis/use-profile-picker';
import type { OpeningChoices } from '../opening-choices';
import { FIRST_TAROT_SELECTION } from '../tarot/tarot-selection';

/** What the first question is about, and whom it goes to. */
export function useFirstChoices() {
  // The function itself is passed, so the stores are read on the first render only; later changes
  // there do not move this state.
  const [fortuneMode, setFortuneMode] = useState(getAppFortuneMode);
  const choice = useAnalysisChoice(fortuneMode, null);
  const { closePicker, ...profilePicker } = useProfilePicker();
  const [tarotSelection, setTarotSelection] = useState(FIRST_TAROT_SELECTION);
  const [deepThinking, setDeepThinking] = useState(false);
  // With no pick made, wantsAnalysis stays false even if the choice calls itself complete.
  const isPicked = Object.values(choice.picks).some(Boolean);

  return {
    fortuneMode,
    selectFortuneMode(mode: ChatFortuneMode) {
      setFortuneMode(mode);
      // The mode and the pair were picked under the former kind of fortune, so both are cleared
      // together with the switch.
      choice.pick({ mode: undefined, pairIds: undefined });
      // Only these two kinds are written back to the app-wide store. Choosing 'tarot' stays within
      // this hook.
      if (mode === 'zodiac' || mode === 'eastern-fortune-telling') {
        useFortuneModeStore.getState().setSelectedMode(mode);
      }
    },

    profiles: {
      ...profilePicker,
      closePicker,
      choice,
      selectProfile: (profileId: string) => void choice.pick({ profileId }),
      selectPair(pairIds: readonly string[]) {
        closePicker();
        choice.pick({ pairIds });
      },
    },
    tarot: {
      selection: tarotSelection,
      // Spreading the current selection keeps the topic when the spread changes, and the other way
      // round below.
      selectSpread: (spreadId: number) => setTarotSelection((now) => ({ ...now, spreadId })),
      selectTopic: (topicId: number) => setTarotSelection((now) => ({ ...now, topicId })),
    },
    deepThinking,
    toggleDeepThinking: () => setDeepThinking((isOn) => !isOn),

    /** For the conversation that answers the question. */
    opening: {
      picks: choice.picks,
      wantsAnalysis: isPicked && choice.isComplete,
      tarotSelection,
      deepThinking,
    } satisfies OpeningChoices,
  };
}

/** The kind of fortune that the rest of the app shows, if a character reads it. */
function getAppFortuneMode(): ChatFortuneMode {
  const { selectedMode, hasExplicitSelection } = useFortuneModeStore.getState();
  const mode = hasExplicitSelection
    ? selectedMode
    : getDefaultFortuneModeForLocale(useLocaleStore.getState().locale);
  return mode === 'islamic-calendar' ? 'zodiac' : mode;
}
