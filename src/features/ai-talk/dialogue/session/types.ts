import type {
  ChatAnalysisStatusStage,
  ChatDialogueAnalysis,
  ChatDialogueAnalysisCreateInput,
  ChatDialogueAnalysisOperation,
  ChatDialogueConversation,
  ChatDialogueExecution,
  ChatDialogueSseEvent,
  ChatTalkHandoffRequest,
  TarotReading,
} from '@orlavo/shared-types/chat';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import type { ChatDialogueState } from '../server/chat-dialogue.service';
import type { RenderedMessage } from '../timeline/rendered-message';

/** What a screen may change while its conversation goes on. */
export interface DialogueSettings {
  locale: TranslationLanguage;
  deepThinking: boolean;
  onConversation: (conversation: ChatDialogueConversation) => void;
}

export interface SendOptions {
  /** Talks without the active analysis. */
  consultationOnly?: boolean;
  /** The analysis to talk about. When left out, the active one is. */
  analysisId?: string | null;
  /** The edit of the composer that the text comes from; that text goes once the server has taken it. */
  composerDraftRevision?: number;
}

export type AnalysisInput = Pick<
  ChatDialogueAnalysisCreateInput,
  'mode' | 'profileIds' | 'question' | 'tarot' | 'targetDate'
>;

export interface DialogueOperations {
  clearError(): void;
  setConsultationOnly(value: boolean): void;
  setInputValue(text: string): void;
  updateInputHeight(height: number): void;
  getComposerDraftRevision(): number;

  /** Sends the given text, or what stands in the composer. */
  sendMessage(text?: string, options?: SendOptions): Promise<void>;
  stopStreaming(): void;
  /** Asks the question of a settled answer again, as a new turn. */
  regenerate(sid: string): Promise<void>;
  /** Sends the request whose outcome is unknown once more; the server answers it once. */
  retryUnresolved(): Promise<void>;
  recoverExecution(): Promise<ChatDialogueExecution | undefined>;
  recoverPayment(): Promise<void>;
  /** Fails when the server can't be asked. */
  refresh(): Promise<ChatDialogueState>;
  retryHistory(): Promise<void>;
  loadMore(): Promise<void>;

  prepareAnalysis(
    input: AnalysisInput,
    replaceOperationId?: string,
  ): Promise<ChatDialogueAnalysisOperation | null>;
  pollPreparation(): Promise<ChatDialogueAnalysisOperation | null>;
  /** Fails with a ChatDialogueError or with the failure of the call. */
  drawAnalysis(redraw?: boolean): Promise<TarotReading>;
  /** A reading that is still "registering" asks its question by itself once it is ready. */
  confirmAnalysis(reading: { readingId: string }): Promise<ChatDialogueAnalysisOperation | null>;
  cancelAnalysis(): Promise<void>;
  sendPreparedQuestion(): Promise<void>;

  /** Fails as the stream does. */
  runHandoffStream(
    request: ChatTalkHandoffRequest,
    onEvent: (event: ChatDialogueSseEvent) => void,
  ): Promise<void>;
}

/** Everything that a screen shows of a conversation, and everything it can do there. */
export interface ChatDialogueSession extends DialogueOperations {
  /** None until the server has answered for the first time. */
  state: ChatDialogueState | undefined;
  activeAnalysis: ChatDialogueAnalysis | null;
  pendingAnalysis: ChatDialogueAnalysisOperation | null;
  activeExecution: ChatDialogueExecution | null;
  tarotReading: TarotReading | null;
  preparedDraftRevision: number | undefined;
  hasPreparedQuestion: boolean;
  errorCode: string | null;
  consultationOnly: boolean;

  inputValue: string;
  inputHeight: number;
  isExpandedInput: boolean;

  isStreaming: boolean;
  progressStage: ChatAnalysisStatusStage | null;
  isStopping: boolean;
  isExecutionUnresolved: boolean;
  canRetryUnresolved: boolean;
  isPreparing: boolean;
  hasPendingPreparation: boolean;

  /**
   * Oldest first. An unchanged bubble stays the same object. While an answer grows, only `liveMessages` follow it:
   * the screen renders again when something else changes.
   */
  messages: readonly RenderedMessage[];
  liveMessages: {
    subscribe: (listener: () => void) => () => void;
    get: () => readonly RenderedMessage[];
  };
  historyStatus: 'error' | 'loading' | 'loaded';
  hasMore: boolean;
  isLoadingMore: boolean;
  hasOlderPageError: boolean;
}
