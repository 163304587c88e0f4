export interface NativeRequest {
  api: string;
  params?: object;
}

/** Code 0 is success. */
export interface NativeResponse {
  code: number;
  message: string;
  data?: unknown;
}

export interface ListenerHandle {
  remove(): void;
}

/** Gets a record, or the JSON text of one. */
export type PushListener = (value: unknown) => void;

export interface LiveCaptionOwnership {
  accountId: string;
  roomId: string;
  sessionId: string;
  mediaOwnerId: string;
  policyEpoch: number;
  collectorEpoch: number;
  collectorRequestSequence: number;
  requestSequence: number;
  nativeGeneration: string;
  captionRequired: boolean;
  /** On the transcriber's clock. */
  robotDeadline: number;
}

export interface LiveCaptionTask {
  robotId: string;
  sourceLanguage: string;
  userIds: string[];
  translationLanguages: string[];
  ownership: LiveCaptionOwnership;
}

export type LiveCaptionTaskDemand = LiveCaptionOwnership & { robotId: string };

export interface LiveCaptionJournalEntry {
  /** "released" once the task has finished. */
  phase: string;
  accountId: string;
  roomId: string;
  sessionId: string;
  robotId: string;
  nativeGeneration: string;
  speakerUserId: string;
  sourceLanguage: string;
  translationLanguages: string[];
}

export type LiveCaptionEvent = {
  roomId: string;
  robotId: string;
  nativeGeneration?: string;
  eventSequence?: number;
} & (
  | { type: 'started' | 'stopped' | 'error' }
  | { type: 'cleanup'; phase: string }
  | {
      type: 'message';
      speakerUserId: string;
      segmentId: string;
      sourceText: string;
      translationTexts: Record<string, string>;
      timestamp: number;
      isCompleted: boolean;
    }
);

/** Its events are pushed under "live.caption.events". */
export interface LiveCaptionTranscriber {
  startLiveCaptionTranscriber(task: LiveCaptionTask): void;
  stopLiveCaptionTranscriber(robotId: string): void;
  updateLiveCaptionTaskDemand(demand: LiveCaptionTaskDemand): void;
  readLiveCaptionTaskJournal(): Promise<LiveCaptionJournalEntry[]>;
  recoverLiveCaptionTask(robotId: string, accountId: string, roomId: string, sessionId: string): void;
  getLiveCaptionMonotonicTime(): Promise<number>;
}

/** Speaks JSON texts. A change of the evidence is pushed under "TencentLiveMediaObservationInvalidated". */
export interface LiveMediaObserver {
  subscribeLiveMediaObservation(scope: string): Promise<string>;
  readLiveMediaObservation(observationKey: string, nativeGeneration: string): Promise<string>;
  removeLiveMediaObservation(observationKey: string, nativeGeneration: string): unknown;
  getLiveMediaObservationCapabilities(): Promise<string>;
}

export interface HybridBridgeProxy extends LiveCaptionTranscriber, Partial<LiveMediaObserver> {
  callAPI(request: NativeRequest): Promise<NativeResponse>;
  /** The key is a plain channel's name, or the JSON text that names a store's field or event. */
  addListener(key: string, listener: PushListener): ListenerHandle | undefined;
  supportsLiveLoginEvents?: boolean;
}
