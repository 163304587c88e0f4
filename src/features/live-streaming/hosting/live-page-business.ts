import type { LiveRoomMediaMode, LiveRoomVoiceConfig } from '@orlavo/shared-types/live-streaming';
import type { LiveHost } from '@/features/live-kit/public/co-hosts';

/** A room as the live SDK knows it. */
export interface LivePageBinding {
  providerRoomId: string;
  /** The host's id in the SDK. */
  ownerUserId: string;
  /** Only of voice rooms. */
  voiceConfig?: LiveRoomVoiceConfig;
  /** Only of a room that is about to be created. */
  isPublicVisible?: boolean;
}

export interface LiveStartInput {
  title: string;
  coverUrl: string | null;
  category: string;
  mediaMode: LiveRoomMediaMode;
  visibility: 'public' | 'private';
}

/** A page starts a room once for each id. */
export interface LivePageStartRequest {
  id: number;
  input: LiveStartInput;
}

export interface LivePageStartFailure {
  /** "unknown" when the SDK may have made a room. */
  outcome: 'failed' | 'unknown';
  sdkCode?: number;
  binding?: LivePageBinding;
  code: 'SDK_CREATE_FAILED' | 'SDK_CREATE_UNKNOWN' | 'PLATFORM_PREPARE_FAILED' | 'VOICE_START_FAILED';
}

/** "reentry" when the SDK's room had to be joined again, "reused" when the SDK was still in it. */
export type LiveEntryKind = 'initial' | 'reentry' | 'reused';

export interface LivePageBattle {
  /** The app shows the invitations to a battle itself. */
  incomingInvitationOwner: 'app';
  prepare(request: {
    peerUserIDs: string[];
    durationSeconds: 180 | 300 | 600;
    isRequestCurrent?: () => boolean;
  }): Promise<{ pkSessionId: string }>;
  observe(battle: { battleID: string; pkSessionId?: string }): Promise<void>;
  end(battle: { battleID: string; pkSessionId?: string }): Promise<void>;
  unfinished(): Promise<{ pkSessionId: string; battleId: string } | null>;
}

/**
 * What a host's page tells the server through. The page itself only creates, joins and ends the SDK's room. Read
 * it anew for each call: it is replaced whenever the room behind it changes.
 */
export interface LivePageBusiness {
  /** The room that is to be entered, and not created. */
  existingBinding?: LivePageBinding;
  startRequest?: LivePageStartRequest;
  beforeStart(input: Pick<LiveStartInput, 'title' | 'coverUrl' | 'mediaMode'>): Promise<LivePageBinding>;
  onStarted(binding: LivePageBinding, entry?: LiveEntryKind): Promise<void>;
  onStartFailed(failure: LivePageStartFailure): Promise<void>;
  onBeforeEnd(): Promise<void>;
  onEnded(end: { binding: LivePageBinding; outcome: 'succeeded'; reason: 'local' | 'remote' }): Promise<void>;
  /** Answers whether the server has removed a viewer of its own. Absent until the room is confirmed. */
  onAudienceRemovalRequested?(viewer: { providerUserId: string }): Promise<boolean>;
  /** Null when no picture was chosen. */
  onSelectCover(): Promise<string | null>;
  coHostCandidates?: {
    queryKey: readonly unknown[];
    load(): Promise<{ liveID: string; liveOwner: Pick<LiveHost, 'userID' | 'userName' | 'avatarURL'> }[]>;
  };
  battle?: LivePageBattle;
}
