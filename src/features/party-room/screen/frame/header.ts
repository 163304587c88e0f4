/*
 * Works out what a room's header shows, in plain functions without hooks. The view model takes
 * over the content fields and boils the follow inputs down to one followAction, so the view needs
 * no follow rules of its own. The audience count is worked out separately and reaches the model
 * through its caller, as viewerCount.
 */
import type { VoiceRoomAudiencePreviewMember, VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';

export type FollowStatus = 'following' | 'not-following' | 'unknown';

/**
 * Label and disabled exist only on the visible kinds, so 'hidden' must be ruled out before they
 * are read.
 */
type FollowAction = { kind: 'hidden' } | { kind: 'follow' | 'following'; label: string; disabled: boolean };

interface HeaderContent {
  audiencePreview: readonly VoiceRoomAudiencePreviewMember[];
  avatarUrl?: string | null;
  closeLabel: string;
  roomId: string;
  roomTitle: string;
  viewerCount: number;
}

export interface LiveRoomHeaderViewModel extends HeaderContent {
  followAction: FollowAction;
}

interface HeaderInput extends HeaderContent {
  followLabel: string;
  followStatus: FollowStatus;
  isCurrentUserHost: boolean;
  isFollowPending: boolean;
  isUnfollowPending: boolean;
  unfollowLabel: string;
}

function followActionOf(input: HeaderInput): FollowAction {
  // An unknown status hides the button as well; guessing could offer a follow to somebody who
  // already follows.
  if (input.isCurrentUserHost || input.followStatus === 'unknown') return { kind: 'hidden' };
  return input.followStatus === 'following'
    ? { kind: 'following', label: input.unfollowLabel, disabled: input.isUnfollowPending }
    : { kind: 'follow', label: input.followLabel, disabled: input.isFollowPending };
}

export const createLiveRoomHeaderViewModel = (input: HeaderInput): LiveRoomHeaderViewModel => ({
  audiencePreview: input.audiencePreview,
  avatarUrl: input.avatarUrl,
  closeLabel: input.closeLabel,
  roomId: input.roomId,
  roomTitle: input.roomTitle,
  viewerCount: input.viewerCount,
  followAction: followActionOf(input),
});

/** Nobody is in a closed room. */
export function getVoiceRoomDisplayAudienceCount(snapshot?: VoiceRoomSnapshot | null): number {
  if (!snapshot || snapshot.room.status === 'closed') return 0;
  // A display count of 0 is kept: 0 beside an audienceCount of 7 gives 0, and only a missing one
  // gives 7.
  return snapshot.displayAudienceCount ?? snapshot.audienceCount;
}
