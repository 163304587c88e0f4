export { FollowingRoute as default } from '@/features/follow/routes/relationship-routes';
