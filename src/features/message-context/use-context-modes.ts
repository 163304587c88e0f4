import {
  getChatAnalysisModesForFortuneMode,
  getDefaultChatAnalysisModeForFortuneMode,
  normalizeChatFortuneMode,
} from '@/features/ai-talk/public/analysis-modes';
import { useFortuneModeStore } from '@/store/fortune-mode.store';
import type { ContextMode } from './message-context';

/** The charts that a message can be about, in the user's fortune mode. */
export function useContextModes() {
  const fortuneMode = useFortuneModeStore(({ selectedMode }) => normalizeChatFortuneMode(selectedMode));
  return {
    modes: getChatAnalysisModesForFortuneMode(fortuneMode) as readonly ContextMode[],
    defaultMode: getDefaultChatAnalysisModeForFortuneMode(fortuneMode) as ContextMode,
  };
}
