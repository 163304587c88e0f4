export { FollowersRoute as default } from '@/features/follow/relationships/relationship-routes';
