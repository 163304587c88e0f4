/*
 * Removes audience members and loads co-host candidates for one account, room and session, which
 * are fixed when the functions are created. Neither asks the server once `isCurrent` says no. The
 * same three ids are part of the query keys, which keeps cached answers of different sessions
 * apart.
 */
import { queryClient } from '@/core/query-client';
import { newUuid } from '@/platform/ids';
import { getLiveCoHostCandidates } from '../../server/live-pk.service';
import { requestLiveRoomMemberRemoval } from '../../server/live-room.service';
import type { LivePageBusiness } from '../live-page-business';
import { failFlow, type LiveRoomIdentity } from './live-room-flow';

type Room = Pick<LiveRoomIdentity, 'roomId' | 'sessionId'>;

/** Takes out somebody whom only the server shows in the room. Answers whether it was one of those. */
export const createAudienceRemoval =
  (accountId: string, { roomId, sessionId }: Room, isCurrent: () => boolean) =>
  async ({ providerUserId }: { providerUserId: string }): Promise<boolean> => {
    if (!isCurrent()) failFlow('ACCOUNT_CHANGED');
    const { robot } = await requestLiveRoomMemberRemoval(roomId, {
      sessionId,
      targetProviderUserId: providerUserId,
      idempotencyKey: newUuid(),
    });
    // The removal is already done here, so a change of account skips the refresh instead of
    // failing.
    if (robot && isCurrent()) {
      const queryKey = ['live-streaming', 'audience-display', accountId, roomId, sessionId];
      // Nobody waits for the refresh, and its failure must not make the removal look failed.
      queryClient.invalidateQueries({ queryKey }).catch(() => {});
    }
    return robot;
  };

/** The hosts who can be asked to connect. */
export const createCoHostCandidates = (
  accountId: string,
  { roomId, sessionId }: Room,
  isCurrent: () => boolean,
): NonNullable<LivePageBusiness['coHostCandidates']> => ({
  queryKey: ['live-streaming', 'cohost-candidates', accountId, roomId, sessionId],
  async load() {
    if (!isCurrent()) failFlow('ACCOUNT_CHANGED');
    const { items } = await getLiveCoHostCandidates(roomId);
    if (!isCurrent()) failFlow('ACCOUNT_CHANGED');
    // `||` also replaces empty strings: a blank display name becomes the title, a blank avatar
    // undefined.
    return items.map(({ providerRoomId, providerUserId, title, host }) => ({
      liveID: providerRoomId,
      liveOwner: {
        userID: providerUserId,
        userName: host.displayName || title,
        avatarURL: host.avatarUrl || undefined,
      },
    }));
  },
});
