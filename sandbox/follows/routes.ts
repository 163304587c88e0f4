/*
 * Serves the lists of followers and followed people, the counts, and the follow, unfollow and
 * live-push actions of whoever is signed in. The follow list gives ids, and each is joined with
 * the person's name, bio and picture. Following and unfollowing answer with what the store then
 * says, not with what was asked, so a follow that a block prevented comes back as not following.
 */
import {
  FOLLOW_REQUIRED_CODE,
  type FollowUserSummary,
  followActionResponseSchema,
  followersListResponseSchema,
  followingListResponseSchema,
  followLivePushPreferenceRequestSchema,
  followLivePushPreferenceResponseSchema,
  followStatsResponseSchema,
} from '@orlavo/shared-types/follow';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { FRIENDS } from '../people/friends';
import { personById } from '../people/people';
import { Refusal } from '../refusal';
import {
  findFollow,
  follow,
  followersOf,
  followingOf,
  followStatsOf,
  isFollowing,
  unfollow,
} from './follows';

const FOLLOW_BACK_AFTER_MS = 2000;

export default function followRoutes({ api, store, clock, signedIn }: Sandbox) {
  // Doubles as the check that a user exists. In the lists, one id without a person refuses the
  // whole request. A bio that is missing or only blanks becomes null.
  function summaryOf(userId: string): FollowUserSummary {
    const person = personById(store, userId);
    if (!person) throw new Refusal(404, 'USER_NOT_FOUND', 'There is no such user.');
    return { userId, name: person.name, bio: person.bio?.trim() || null, avatarUrl: person.avatarUrl };
  }

  // Reads the store afresh, so it has to come after the change that it reports.
  const state = (c: Context, id: string, targetUserId: string) =>
    reply(c, followActionResponseSchema, { targetUserId, following: isFollowing(store, id, targetUserId) });

  api.get('/follows/followers', (c) => {
    const { id } = signedIn(c);
    const items = followersOf(store, id).map(({ followerId }) => ({
      ...summaryOf(followerId),
      isFollowing: isFollowing(store, id, followerId),
    }));
    return reply(c, followersListResponseSchema, { items });
  });

  api.get('/follows/following', (c) => {
    const items = followingOf(store, signedIn(c).id).map(({ targetId, livePush }) => ({
      ...summaryOf(targetId),
      livePushEnabled: livePush,
    }));
    return reply(c, followingListResponseSchema, { items });
  });

  api.get('/follows/stats', (c) =>
    reply(c, followStatsResponseSchema, { stats: followStatsOf(store, signedIn(c).id) }),
  );

  api.get('/follows/:id/status', (c) => state(c, signedIn(c).id, c.req.param('id')));

  api.post('/follows/:id', (c) => {
    const { id } = signedIn(c);
    const { userId } = summaryOf(c.req.param('id'));
    if (userId === id) throw new Refusal(400, 'INVALID_REQUEST', 'You cannot follow yourself.');
    follow(store, id, userId);
    // Friends follow back two seconds later by the sandbox clock, after this answer has been
    // built. The call makes its own checks at that time, so a block made meanwhile stops it, and a
    // friend who already follows isn't added twice.
    if (FRIENDS.some((friend) => friend.id === userId)) {
      clock.after(FOLLOW_BACK_AFTER_MS, () => follow(store, userId, id));
    }
    return state(c, id, userId);
  });

  api.delete('/follows/:id', (c) => {
    const { id } = signedIn(c);
    unfollow(store, id, c.req.param('id'));
    return state(c, id, c.req.param('id'));
  });

  api.put('/follows/:id/live-push', async (c) => {
    const targetUserId = c.req.param('id');
    const found = findFollow(store, signedIn(c).id, targetUserId);
    const { enabled } = await read(c, followLivePushPreferenceRequestSchema);
    if (!found) throw new Refusal(409, FOLLOW_REQUIRED_CODE, 'Follow this host first.');
    // This changes the record in the store. Unfollowing drops the preference with the record, and
    // a new follow starts with it off.
    found.livePush = enabled;
    return reply(c, followLivePushPreferenceResponseSchema, { targetUserId, enabled });
  });
}
