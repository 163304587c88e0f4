/*
 * Lets a flow make one person follow another, or ask whether they do, under the same block and
 * duplicate rules as the routes.
 */
import type { Sandbox } from '../domain';
import { follow, isFollowing } from './follows';

export default function followSwitches({ store }: Sandbox) {
  return {
    follow: (followerId: string, targetId: string) => follow(store, followerId, targetId),
    isFollowing: (followerId: string, targetId: string) => isFollowing(store, followerId, targetId),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof followSwitches> {}
}
