import type {
  ChatAnalysisStatusStage,
  ChatDialogueAnalysisCreateRequest,
  ChatDialogueSendInput,
  ChatDialogueTimelineItem,
  ChatRoleId,
} from '@orlavo/shared-types/chat';
import type { TransientMessage } from '../timeline/transient-messages';

/** The answer that is being streamed. Its own work changes it as the server names things. */
export interface ActiveStream {
  /** Of a hand-off, the id of its operation until the server has accepted it. */
  sid: string;
  /** The id of the bubble that grows. */
  messageId: string;
  /** The character that answers. */
  role: ChatRoleId;
  /** The active analysis at the start. */
  baseAnalysisId: string | null;
  handoffOperationId?: string;
  isAccepted: boolean;
  abort: AbortController;
}

export interface LastRequest {
  payload: ChatDialogueSendInput;
  draftRevision?: number;
}

/** An analysis that this session has asked for, until its operation is settled. */
interface PendingPreparation {
  input: ChatDialogueAnalysisCreateRequest;
  /** The sid of the question that follows; fixed now, so that it is asked once however often it is sent. */
  firstSid: string;
  draftRevision: number;
}

export interface PreparedQuestion {
  operationId: string;
  analysisId: string;
  question: string;
  sid: string;
  draftRevision?: number;
}

/** What a session remembers besides the server's state. */
export interface DialogueFields {
  errorCode: string | null;
  consultationOnly: boolean;

  /** The bubbles of turns that the server's timeline doesn't show yet. */
  transients: readonly TransientMessage[];
  activeStream: ActiveStream | null;
  progressStage: ChatAnalysisStatusStage | null;

  /** A turn whose outcome is unknown. Until it is known, no new turn starts. */
  unresolvedSid: string | null;
  /** The unresolved turn was stopped. */
  isStopping: boolean;
  lastRequest: LastRequest | null;
  isRecovering: boolean;
  isRegenerating: boolean;

  /** The call about an analysis that is under way. */
  analysisCall: 'create' | 'draw' | 'confirm' | null;
  pendingPreparation: PendingPreparation | null;
  preparedQuestion: PreparedQuestion | null;
  /** The operation whose question goes out by itself as soon as it is ready. */
  selfAskingOperationId: string | null;

  /** What is older than the newest page. */
  olderTimeline: readonly ChatDialogueTimelineItem[];
  /** Where the next older page ends; undefined until one was loaded, null when there is no more. */
  olderCursor: string | null | undefined;
  isLoadingMore: boolean;
  hasOlderPageError: boolean;
}

/** No work is under way. */
export const IDLE = {
  activeStream: null,
  progressStage: null,
  isRecovering: false,
  isRegenerating: false,
  analysisCall: null,
  isLoadingMore: false,
} satisfies Partial<DialogueFields>;

export const INITIAL_FIELDS: DialogueFields = {
  ...IDLE,
  errorCode: null,
  consultationOnly: false,
  transients: [],
  unresolvedSid: null,
  isStopping: false,
  lastRequest: null,
  pendingPreparation: null,
  preparedQuestion: null,
  selfAskingOperationId: null,
  olderTimeline: [],
  olderCursor: undefined,
  hasOlderPageError: false,
};
