import type { ChatDialogueErrorCode } from '@orlavo/shared-types/chat';
import { type Store, shelf } from '../store';

/** What a test or a curious developer asks of the next answer. */
export interface AnswerScript {
  /** Say exactly this. */
  text?: string;
  /** How many letters a piece of the answer has, in place of one word. */
  pieceLength?: number;
  /** The time between two pieces. */
  paceMs?: number;
  /** It doesn't end before this does. */
  until?: Promise<unknown>;
  /** How it ends, if not well: cut at its length, with its outcome unknown, waiting for a payment, or failed. */
  end?: 'length' | 'unknown' | 'payment' | ChatDialogueErrorCode;
}

/** What is asked of the next analysis: to take its time, or to fail. */
export interface AnalysisScript {
  takesMs?: number;
  /** It isn't ready before this is. */
  until?: Promise<unknown>;
  fails?: ChatDialogueErrorCode;
}

export const answerScripts = shelf((): AnswerScript[] => []);
export const analysisScripts = shelf((): AnalysisScript[] => []);

export const takeAnswerScript = (store: Store): AnswerScript => store.get(answerScripts).shift() ?? {};
export const takeAnalysisScript = (store: Store): AnalysisScript => store.get(analysisScripts).shift() ?? {};
