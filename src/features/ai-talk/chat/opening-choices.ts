import type { AnalysisPicks } from './analysis/use-analysis-choice';
import type { TarotSelection } from './tarot/tarot-selection';

/** What was chosen for the first question, before there was a conversation. */
export interface OpeningChoices {
  picks: AnalysisPicks;
  /** The question is about the chart that was picked. */
  wantsAnalysis: boolean;
  tarotSelection: TarotSelection;
  deepThinking: boolean;
}

let left: { conversationId: string; choices: OpeningChoices } | null = null;

/** Leaves them to the conversation that is about to open. */
export function leaveOpeningChoices(conversationId: string, choices: OpeningChoices): void {
  left = { conversationId, choices };
}

export const readOpeningChoices = (conversationId: string): OpeningChoices | undefined =>
  left?.conversationId === conversationId ? left.choices : undefined;

export function forgetOpeningChoices(): void {
  left = null;
}
