import type { ChatAnalysisStatusStage, ChatRoleCandidate } from '@orlavo/shared-types/chat';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';

/** What a character has to say to a question. */
export interface Answer {
  language: TranslationLanguage;
  stages: ChatAnalysisStatusStage[];
  /** Empty unless the question asked for deep thinking. */
  thinking: string;
  sources: Record<string, unknown>[];
  text: string;
  /** The colleagues who know better, if any. */
  candidates: ChatRoleCandidate[];
}
