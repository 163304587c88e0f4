/*
 * Gives the relationships screen its routes: one reads the tab from the address, the other two fix
 * it.
 */
import { useLocalSearchParams } from 'expo-router';
import { firstParam } from '@/core/route-params';
import { RelationshipsScreen } from './RelationshipsScreen';

export function RelationshipsRoute() {
  // Anything but 'following', a missing value included, opens the followers.
  const tab = firstParam(useLocalSearchParams().tab);
  return <RelationshipsScreen initialTab={tab === 'following' ? 'following' : 'followers'} />;
}

export const FollowersRoute = () => <RelationshipsScreen initialTab="followers" />;
export const FollowingRoute = () => <RelationshipsScreen initialTab="following" />;
