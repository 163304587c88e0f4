/*
 * Keeps who follows whom in one list, and answers questions through a view that hides follows
 * between people with a block. Hiding removes nothing, so a record counts again once their
 * interaction state is back to 'none'. New follows go to the front, which keeps the newest first,
 * and are then announced on a topic.
 */
import type { FollowStats } from '@orlavo/shared-types/follow';
import { interactionState } from '../safety/blocks';
import { type Store, shelf } from '../store';
import { topic } from '../topic';
import { FOLLOWERS } from './seed';

export interface Follow {
  followerId: string;
  targetId: string;
  since: string;
  /** Whether the follower wants to be told when the target goes live. */
  livePush: boolean;
}

export const followed = topic<Follow>();

/** The newest first. */
const follows = shelf((): Follow[] =>
  FOLLOWERS.flatMap(([target, followers]) =>
    followers.map(({ id, joinedAt }) => ({
      followerId: id,
      targetId: target.id,
      since: joinedAt,
      livePush: false,
    })),
  ),
);

/** A follow doesn't count while one of the two has blocked the other. */
const standing = (store: Store) =>
  store
    .get(follows)
    .filter(({ followerId, targetId }) => interactionState(store, followerId, targetId) === 'none');

export const followersOf = (store: Store, personId: string) =>
  standing(store).filter(({ targetId }) => targetId === personId);

export const followingOf = (store: Store, personId: string) =>
  standing(store).filter(({ followerId }) => followerId === personId);

/**
 * Hands out the stored record itself, not a copy, so a change to its livePush lasts.
 */
export const findFollow = (store: Store, followerId: string, targetId: string) =>
  followingOf(store, followerId).find((follow) => follow.targetId === targetId);

export const isFollowing = (store: Store, followerId: string, targetId: string) =>
  findFollow(store, followerId, targetId) !== undefined;

export const followStatsOf = (store: Store, personId: string): FollowStats => ({
  followerCount: followersOf(store, personId).length,
  followingCount: followingOf(store, personId).length,
});

export function follow(store: Store, followerId: string, targetId: string) {
  // An old follow that a block hides looks like no follow to isFollowing. The second check is what
  // keeps a duplicate of it from being added.
  if (isFollowing(store, followerId, targetId) || interactionState(store, followerId, targetId) !== 'none')
    return;
  const made = { followerId, targetId, since: store.clock.iso(), livePush: false };
  store.get(follows).unshift(made);
  followed.emit(store, made);
}

/**
 * Searches the whole list rather than the standing follows, so that a follow hidden by a block can
 * be removed too. Without a match nothing happens.
 */
export function unfollow(store: Store, followerId: string, targetId: string) {
  const all = store.get(follows);
  const index = all.findIndex((one) => one.followerId === followerId && one.targetId === targetId);
  if (index >= 0) all.splice(index, 1);
}
