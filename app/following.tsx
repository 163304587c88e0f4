export { FollowingRoute as default } from '@/features/follow/relationships/relationship-routes';
