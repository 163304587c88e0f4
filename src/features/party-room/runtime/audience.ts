/*
 * Keeps the audience preview and the like banners of the active room in the runtime store. Preview
 * changes name their room and are dropped when another one is active, so a late answer cannot
 * write into the next room. Likes are added up per sender, and the latest burst is stored beside
 * the list.
 */
import {
  VOICE_ROOM_AUDIENCE_PREVIEW_LIMIT,
  type VoiceRoomAudiencePreviewMember,
} from '@orlavo/shared-types/voice-room';
import { logVoiceRoomDebug } from './log';
import { change, getActiveRoomId, useVoiceRoomRuntimeStore, type VoiceRoomLikeBurst } from './room-state';

const { getState, setState } = useVoiceRoomRuntimeStore;

export function setVoiceRoomAudiencePreview(roomId: string, members: VoiceRoomAudiencePreviewMember[]): void {
  if (getActiveRoomId() !== roomId) return;
  // The first entry of a user wins: the users a, b, a become a, b. Duplicates go before the cut,
  // so they take no places from others.
  const isFirst = ({ userId }: VoiceRoomAudiencePreviewMember, index: number) =>
    members.findIndex((member) => member.userId === userId) === index;
  change({ audiencePreview: members.filter(isFirst).slice(0, VOICE_ROOM_AUDIENCE_PREVIEW_LIMIT) });
}

/**
 * The newcomer goes to the end. In a full preview the cut drops them again, and a user who is
 * already there keeps the old entry.
 */
export const appendVoiceRoomAudiencePreview = (
  roomId: string,
  member: VoiceRoomAudiencePreviewMember,
): void => setVoiceRoomAudiencePreview(roomId, [...getState().audiencePreview, member]);

/** Whether the user stood in the preview: then somebody else may take the place. */
export function removeVoiceRoomAudiencePreview(roomId: string, userId: string): boolean {
  const { audiencePreview } = getState();
  const others = audiencePreview.filter((member) => member.userId !== userId);
  if (getActiveRoomId() !== roomId || others.length === audiencePreview.length) return false;
  setState({ audiencePreview: others });
  return true;
}

export function recordVoiceRoomLikeBurst(likes: Omit<VoiceRoomLikeBurst, 'presentationKey'>): void {
  const { likeBursts } = getState();
  const held = likeBursts.find(({ senderUserId }) => senderUserId === likes.senderUserId);
  // A sender with a count of 3 and key 2 who sends 5 more gets a count of 8 and key 3. A new
  // sender starts from 0, so the first key is 1.
  const latestLikeBurst = {
    ...likes,
    count: (held?.count ?? 0) + likes.count,
    presentationKey: (held?.presentationKey ?? 0) + 1,
  };
  // A known sender keeps their position in the list; a new one is added at the end.
  const next = held
    ? likeBursts.map((burst) => (burst === held ? latestLikeBurst : burst))
    : [...likeBursts, latestLikeBurst];
  setState({ likeBursts: next, latestLikeBurst });
  const { count, presentationKey, senderUserId } = latestLikeBurst;
  logVoiceRoomDebug('runtime-store:likes:upsert', {
    count,
    presentationKey,
    senderUserId,
    totalSenders: next.length,
  });
}

export function clearVoiceRoomLikeBurst(senderUserId: string): void {
  const { likeBursts, latestLikeBurst } = getState();
  // The latest burst is cleared only if it is this sender's. With their entry gone, their next
  // likes count from 0 again.
  change({
    likeBursts: likeBursts.filter((burst) => burst.senderUserId !== senderUserId),
    latestLikeBurst: latestLikeBurst?.senderUserId === senderUserId ? null : latestLikeBurst,
  });
}
