import type { LiveRoomMediaMode, LiveRoomVoiceConfig } from '@orlavo/shared-types/live-streaming';
import type { LiveHost } from '@/features/live-kit/hosts/co-host-state';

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

/** What a host's page asks of the server while it shows a room. */
export interface LivePageBusiness {
  /** Answers whether the server has removed a viewer of its own. Absent until the room is confirmed. */
  onAudienceRemovalRequested?(viewer: { providerUserId: string }): Promise<boolean>;
  coHostCandidates?: {
    queryKey: readonly unknown[];
    load(): Promise<{ liveID: string; liveOwner: Pick<LiveHost, 'userID' | 'userName' | 'avatarURL'> }[]>;
  };
  battle?: LivePageBattle;
}
